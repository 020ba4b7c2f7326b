/** The parameters of this area's screens. */
export type ListRoutes = {
  MyListPage: undefined;
  /** A list as it was when it was opened; the page itself looks what it holds now. */
  MyFavoritesPage:
    | {
        listId?: string;
        /** Its product codes, one by one and as the server names them. */
        products?: string[];
        productsList?: string;
        /** The title. */
        listName?: string;
        listType?: string;
      }
    | undefined;
};
