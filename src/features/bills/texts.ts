/** Texts that only bills and prepaid purchases show. */
export const billTexts = {
  SignInForBills: 'Sign in to pay bills',
  SignInForBillsNote: 'Your payments, meters and accounts belong to your Halwen account.',
  /** The list of earlier payments could not be had; the rest of the page could. */
  NoTransactions: 'We couldn’t get your recent transactions.',
  NotPayable: 'EasyPay Number is not payable',

  // History
  TransactionHistory: 'Transaction history',
  AllTransactions: 'All transactions',
  Time: 'Time',
  SortBy: 'Sort by',
  Latest: 'Latest',
  NoneHere: 'There are no transactions here.',

  /** Before the number of a saved meter. */
  Meter: 'Meter',

  // Help with a meter's number
  MeterLengthsVary: 'Each prepaid meter has a unique number and it can vary in length depending on the supplier.',
  UsualMeterLengths: 'The typical length is 11 or 7 digits but in some cases it can be 4, 5, 6, 8, 10 or 13.',
  MeterCard: 'This number can be located on the card supplied with the prepaid meter.',
  SupportedMeters: 'To see if your meter is supported, you can go to ',

  // Help with a television account's number
  SmartCardNumber: 'A Smart Card number is found on the back of your Smart Card, under the barcode.',
  CustomerNumber: 'An 8-digit Customer number that is assigned to your account and decoder.',
  IdNumber: 'Your National SA ID number is linked to the account numbers above.',

  // Amounts
  YouOwe: 'You owe ',
  ForTheFine: 'for the following traffic fine:',
  AccountNumber: 'Account number:',
  AccountStatus: 'Account status',
  MeterRenamed: 'Meter renamed.',
  removesMeter: (name: string) => `This will remove “${name}” \n from your saved prepaid meters.`,
  removesAccount: (number: string) => `Account ${number} will be removed from your saved DStv/BoxOffice accounts.`,

  // Results
  /** The back end doesn't know yet how a payment ended, and is asked on. */
  StillAsking: 'We keep asking. You can also find this payment in your transactions later.',
  UnclearNote: 'Please look at your transactions before you pay again.',
  InTheOrderBelow: 'in the order listed below',
  ShareToken: 'Share the sales token',
  TokenCopied: 'Token copied',
  NothingToShare: 'There is no sales token to share.',
} as const;
