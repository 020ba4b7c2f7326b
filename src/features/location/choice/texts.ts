import { appConstants } from '../../../core/appConstants';

/** Texts of the sheets in which customers choose how they get their orders. */
export const choiceTexts = {
  /** The question without the name that goes before it. */
  Question: `H${appConstants.HowWouldYouShop.slice(3)}`,
  YourLocation: 'Your location',
  AddLocation: 'Add shopping location',
  EnableGps: 'Enable GPS settings',
  LookAgain: 'No address found. Tap to look again',
  ChooseOnMap: 'Choose location on map',

  StoresNearYou: ' stores near you',
  Change: 'Change',
  ChooseAStore: 'Choose a store to collect from',
  RecommendedStores: 'Recommended stores',
  ChooseAnotherStore: 'Choose another store',

  ChoosePickUpPoint: 'Choose your pick-up point',
  FindStoresNearMe: 'Find stores near me',
  Showing: 'Showing ',
  Stores: ' stores',
  NoStoresThere: "We can't find a store for pick-up near there. Please search near another place.",

  EnterStreetAddress: 'Enter street address',
  Cancel: 'Cancel',
  UseThisLocation: 'Use this location',
  NoAddressThere: "We can't find that address. Please search for another.",
};
