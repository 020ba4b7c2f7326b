/** Texts that only favourites and lists show. */
export const listTexts = {
  MyFavourites: 'My Favourites',
  /** Stands behind any number. */
  Items: ' items',

  AddToWishlist: 'Add to wishlist',
  TakeOut: 'Take out of your list',
  AddedTo: 'Added to ',
  DeletedFrom: 'Successully deleted from ',

  AddToList: 'Add to list',
  CreateList: 'Create list',
};
