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

  AddressAdded: 'Address added',
  AddressUpdated: 'Address updated',
  AddressDeleted: 'Address deleted',
  YesDelete: 'Yes, delete',
};
