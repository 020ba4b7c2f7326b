/** Texts that only the payment screens show. */
export const paymentTexts = {
  /** The gateway's page was left, and the back end could not be asked. */
  PaymentUnclear: 'We could not find out how your payment ended. Please look at your orders before you pay again.',
};
