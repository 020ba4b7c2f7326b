/**
 * Holds the promotions that listings and product details look up by code. Both helpers return the
 * same shape, so readers need not care which one made an entry. The text carries no end date,
 * because readers append until in their own wording, and stickers are bare names to which they add
 * ".png".
 */
export type Offer = { text: string; until: string; template: string; stickers: string[] };

/**
 * Takes any number of stickers after the date; the first entry below has two.
 */
const offer = (text: string, until: string, ...stickers: string[]): Offer => ({
  ...{ text, until, stickers },
  template: 'GENERIC',
});
/**
 * The template comes first here, and the end date is the same for all.
 */
const lowered = (template: string, text: string, sticker: string): Offer => ({
  ...{ template, text, stickers: [sticker] },
  until: '17 November 2022',
});

/** The promotions of the sample products, by their codes. */
export const offers = {
  '202210142345231135': offer('M&M Purple Sticker', '24 December 2022', 'Christmas-3f2-90x90', 'new'),
  '202211182345131046': offer(
    'Buy One Get One Free on Yardley Lips and Eye colour products',
    '10 December 2022',
    'bogof',
  ),
  '202210202345501163': offer(
    'Buy any 3 Revolution  Eyes & Lips & Nails, cheapest 1 FREE',
    '24 December 2022',
    '3for2',
  ),
  '202211042347291617': offer('Buy any 3 Sorbet Makeup and cheapest 1 FREE', '24 December 2022', '3for2'),
  '202211042347301621': offer(
    'Buy any 3 Wet n Wild Eyes, Lips, Nails or face and Cheapest 1 Free',
    '24 December 2022',
    '3for2',
  ),
  '202211212345081017': offer('Buy any 3 Smudge Eyes-lips-Nail and get Cheapest 1 FREE', '24 December 2022', '3for2'),
  '202212200644471420': offer('Buy any 3 Rimmel Product and get cheapest 1 Free', '19 January 2023', '3for2'),
  '202210062345461178': offer('Buy any 3 Axe Aerosols 200 ml, cheapest 1 FREE', '17 November 2022', '3for2'),
  '202210062346241387': offer(
    "Buy any 3 The Body Shop women's fragrances, bath and body or men's products, cheapest 1 FREE",
    '17 November 2022',
    '3for2',
  ),
  '202210062346471513': offer('Buy any 3 Halwen products, cheapest 1 FREE', '17 November 2022', '3for2'),
  '202210062346301420': lowered('FIXEDPERCENTAGE', 'English Blazer EDP or EDT Spray 50 ml', 'save30'),
  '202210192345151028': lowered('FIXEDPERCENTAGE', 'Eye, Lip and Nail Products', 'save20'),
  '202210062347101644': lowered('FIXEDPRICE', 'SAVE on selected products', 'priceoff'),
};
/**
 * Limits rows and products to codes in the table, so a mistyped one fails to compile.
 */
export type OfferCode = keyof typeof offers;
