/** Texts that only favourites and lists show. */
export const listTexts = {
  MyFavourites: 'My Favourites',
  /** Stands behind any number. */
  Items: ' items',

  AddToWishlist: 'Add to wishlist',
  TakeOut: 'Take out of your list',
  AddedTo: 'Added to ',
  DeletedFrom: 'Successully deleted from ',

  MyLists: 'My Lists',
  SignInForLists: 'Sign in to see your lists',
  Created: 'List successfully created.',
  NotCreated: 'List not created.',
  Renamed: 'List successfully renamed.',
  NotRenamed: 'List not renamed.',
  Deleted: 'List successfully deleted.',
  NotDeleted: 'List not deleted.',

  SelectAll: 'Select All',
  AddSelected: 'Add selected to cart',
  SelectProduct: 'Please select a product',
  AddedToCart: 'Product(s) added to cart.',
  NotAddedToCart: 'Product(s) cannot be added to cart.',
  OneUnsold: 'One product of this list is no longer sold.',
  /** Stands behind a number above one. */
  Unsold: ' products of this list are no longer sold.',
  TakeOff: 'Take off the list',
  MoveOne: 'Move to another list',
  MoveToList: 'Move to list',

  AddToList: 'Add to list',
  CreateList: 'Create list',
};
