/** Sums are whole cents, so that nothing is lost in adding up; products are priced in rand, and answers name rand. */
export const toCents = (rand: number) => Math.round(rand * 100);

/** "1250.00" */
export const decimalText = (cents: number) => (cents / 100).toFixed(2);

/** "1,250.00" */
export const amountText = (rand: number) =>
  rand.toLocaleString('en-US', { minimumFractionDigits: 2, maximumFractionDigits: 2 });

/** "R 1,250.00" */
export const moneyText = (cents: number) => `R ${amountText(cents / 100)}`;
