/** "1,250.00" */
export const amountText = (amount: number) =>
  amount.toLocaleString('en-US', { minimumFractionDigits: 2, maximumFractionDigits: 2 });

/** "R 1,250.00" */
export const randText = (amount: number) => `R ${amountText(amount)}`;

export const inCents = (amount: number) => Math.round(amount * 100) / 100;
