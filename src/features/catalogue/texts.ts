/** Texts that only the catalogue shows. */
export const catalogueTexts = {
  SoldOutOnline: 'Sold out online',

  // Where orders go, before a choice
  ShoppingPreferences: 'Shopping preferences',
  SetLocation: 'Set Location',

  Sorry: "We're sorry",
  NoProducts: "We don't have any products to show here.",

  /** What the chips of a history of payments say before a choice, and the label by which one of them is known. */
  AllTransactions: 'All transactions',
  Time: 'Time',
  Bills: 'Bills',
};
