/** Texts that only the payment screens show. */
export const paymentTexts = {
  /** Stands before the name of the payment method. */
  ContinueWith: 'Continue with ',
  BillNotStarted: 'Something went wrong, try again',
  /** The gateway's page was left, and the back end could not be asked. */
  PaymentUnclear:
    'We could not find out how your payment ended. Please look at your orders or transactions before you pay again.',

  /** The gateway's page was closed as it had opened. */
  NoNews: 'We have no news of your payment yet. If you did pay, look at your transactions before you pay again.',
  /** Stands by the loader while a page is left whose payment may have been made. */
  Checking: 'Checking your payment...',

  /** A payment of the same bill or of vouchers was opened and left. */
  PaymentOpen: 'A payment is still open. Please complete or cancel it before you start another.',
  /** What was found paid is not what is about to be paid. */
  EarlierPaid: 'Your earlier payment went through. Please look at your orders or transactions before you pay again.',
  /** What is about to be paid was paid before. */
  PaidBefore: 'Your earlier payment went through. Nothing more was charged.',

  // eBucks
  CardNumber: 'SA ID Number or eBucks Card Number',
  WrongCardNumber: 'Please provide valid details',
  Pin: '4 Digit eBucks PIN',
  WrongPin: 'Please provide valid pin',
  Next: 'Next',
  EB: 'eB',
  AboveTotal: 'Please enter a value less or equal to the total',
  AboveEBucks: 'Amount entered is more than the available value. Please enter lower value',
  OtpNotSent: 'OTP could not be sent',
  OtpResent: 'An OTP has been resent',
  InvalidOtp: 'INVALID OTP',
  /** Stands behind the amount. */
  EBucksUsed: ' as eBucks used.',

  // Gift vouchers
  NewVoucher: 'New Voucher',
  CustomAmount: 'Custom Amount',
  WrongName: 'Please enter valid name(10 characters)',
  WrongPhone: 'Please enter valid phone number',
  // What the buttons beside the amount do, for screen readers
  Less: 'Lower amount',
  More: 'Higher amount',
};
