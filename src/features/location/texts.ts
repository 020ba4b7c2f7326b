/** Texts that only the choice of places shows. */
export const locationTexts = {
  /** In a browser, which opens no settings. */
  AllowInBrowser: 'Please allow your location for this page: tap the sign beside the web address, then try again.',
  SwitchOnInBrowser: "Please switch location on in your device's settings, then try again.",
  NotFoundInBrowser: "We can't find where you are. Please try again, or search for an address.",
  EnableFromSettings: 'Please enable location from settings.',
  EnableLocationButton: 'Enable location',

  AddressError: 'Address error',
  AddressErrorText:
    'We could not find a valid address or the address does not contain a postal code. You can add it later or search for a new address.',
  SearchNewAddress: 'Search new address',

  Clear: 'Clear',
  SearchByAddress: 'Search by address or store',

  Optional: ' (optional)',
  /** The nickname that the customer makes up. */
  Custom: 'Custom',
  NamePlaceholder: 'Address Name',
  SaveName: 'Save Address',

  SignInForAddresses: 'Sign in to see your addresses',
  AddressAdded: 'Address added',
  AddressUpdated: 'Address updated',
  AddressDeleted: 'Address deleted',
  YesDelete: 'Yes, delete',

  Closes: 'Closes ',
  Closed: 'Closed',
  NearYou: 'you',
  NearCapeTown: 'Cape Town CBD',
  Stores: ' stores',
  NoStoresFound: 'No results were found for your search criteria',
  FindStores: 'Find your nearest store',
  FindStoresNote: 'Allow your location to see the stores around you, or search for one by name.',
  MyLocation: 'My location',
  NoPharmacy: 'This store has no pharmacy. Please choose another one.',
  /** After a number. */
  StoresNearYou: ' stores near you',
  NoStoresNear: 'We found no stores near this place.',
  Showing: 'Showing ',
  Change: 'Change',
  UseGpsLocation: 'Use my current GPS location',
  AllowGps: 'Allow GPS location to show stocked stores close to you.',
  OutOfStock: 'Out of stock',
};
