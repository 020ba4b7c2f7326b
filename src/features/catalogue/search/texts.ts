/** Texts that only the product search shows. */
export const searchTexts = {
  /** What the switch is about, and its halves. */
  View: 'View',
  Grid: 'Grid',
  List: 'List',

  SoldOut: 'Sold out ',
  NoResultsNote: 'Check the spelling, or try a shorter word.',
  FiltersInForce: 'Your filters are still on. Without them there may be more.',
  /** What analytics are told when the field has been emptied. */
  NoTerm: 'search product',

  BrandsAToZ: 'Brands A to Z',
  BrandsZToA: 'Brands Z to A',
  New: 'New',
  HighestRated: 'Highest Rated',
  Relevance: 'Relevance',
};
