/** Texts that only checkout and payment show. */
export const checkoutTexts = {
  AmountAboveZero: 'Enter an amount greater than 0',
  AboveCashback: 'Cashback amount entered is more than the available cashback. Please enter lower value',
  AboveOrder: 'Cashback amount entered is more than the order total. Please enter lower value',
  /** Stands before the amount, and the other one behind it. */
  Using: 'Using ',
  Cashback: ' Cashback.',
};
