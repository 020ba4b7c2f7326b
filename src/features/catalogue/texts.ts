/** Texts that only the catalogue shows. */
export const catalogueTexts = {
  SoldOutOnline: 'Sold out online',

  // Where orders go, before a choice
  ShoppingPreferences: 'Shopping preferences',
  SetLocation: 'Set Location',

  Sorry: "We're sorry",
  NoProducts: "We don't have any products to show here.",
};
