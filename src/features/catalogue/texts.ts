/** Texts that only the catalogue shows. */
export const catalogueTexts = {
  /** Stands before a number of days. */
  DeliveryIn: 'Delivery in ',
  /** Stands behind it; a single day does without the last letter. */
  Days: ' days',
  SoldOutOnline: 'Sold out online',
};
