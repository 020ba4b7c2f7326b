/** Texts that only bills and prepaid purchases show. */
export const billTexts = {
  SignInForBills: 'Sign in to pay bills',
  SignInForBillsNote: 'Your payments, meters and accounts belong to your Halwen account.',
  /** The list of earlier payments could not be had; the rest of the page could. */
  NoTransactions: 'We couldn’t get your recent transactions.',
  NotPayable: 'EasyPay Number is not payable',
} as const;
