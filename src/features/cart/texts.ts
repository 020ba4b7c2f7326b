/** Texts that only the carts show. */
export const cartTexts = {
  // What the buttons of a quantity do, for screen readers
  OneMore: 'One more',
  OneLess: 'One less',
  InCart: 'In your cart',
  AddedToCart: 'Added to cart',

  /** Leads to the page where the cart is being paid for. */
  OpenPayment: 'Open payment',

  SignInForCart: 'Sign in to see your cart',

  VoucherApplied: 'Voucher applied.',
  VoucherRemoved: 'Voucher removed.',
  VoucherCode: 'voucher code',
  Checkout: 'Checkout',

  /** Stands before a number of days. */
  DeliveredIn: 'Delivered in ',
  /** Stands behind it; a single day does without the last letter. */
  WorkingDays: ' working days',
};
