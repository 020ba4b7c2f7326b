/** Texts that only the carts show. */
export const cartTexts = {
  // What the buttons of a quantity do, for screen readers
  OneMore: 'One more',
  OneLess: 'One less',
  InCart: 'In your cart',
  AddedToCart: 'Added to cart',
};
