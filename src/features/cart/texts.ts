/** Texts that only the carts show. */
export const cartTexts = {
  // What the buttons of a quantity do, for screen readers
  OneMore: 'One more',
  OneLess: 'One less',
  InCart: 'In your cart',
  AddedToCart: 'Added to cart',

  VoucherApplied: 'Voucher applied.',
  VoucherRemoved: 'Voucher removed.',
  VoucherCode: 'voucher code',
  Checkout: 'Checkout',

  /** Stands before a number of days. */
  DeliveredIn: 'Delivered in ',
  /** Stands behind it; a single day does without the last letter. */
  WorkingDays: ' working days',
};
