/*
 * Turns terse tuples into two complete answers for a category page, one of eyeshadows and one of
 * lip glosses. Product rows pass through productOf, which looks up their promotions by code, while
 * brand counts pass through brands to gain their codes. The function listing then joins products,
 * filters, breadcrumb and sort orders. Each export shapes its own filters, because only those of
 * the lip glosses carry addresses. Everything is computed once as the module loads, so the
 * constants have to stand above the exports that read them.
 */
import { brandCodes } from './brands';
import { type OfferCode, offers } from './offers';
import { media, price, withoutGaps } from './pieces';

/**
 * The code comes before the name: byCount settles equal counts by the code, and addressWith puts
 * the code, not the name, into the address.
 */
type Value = [code: string, name: string, count: number];
/**
 * Values appear in the answer in the order they have here, so a facet that should be sorted has to
 * pass them through byCount first.
 */
type Facet = [code: string, name: string, values: Value[]];

/** Values whose code is also their name, such as "matte". */
const named = (counts: Record<string, number>): Value[] =>
  Object.entries(counts).map(([name, count]) => [name, name, count]);

/** Those with the most products come first. */
const byCount = (values: Value[]) =>
  [...values].sort(([one, , count], [other, , others]) => others - count || (one < other ? -1 : 1));

/** Makers whom the shop sells no more. */
const formerBrands: Record<string, string> = {
  'BX Cosmetics': '0002LO1A',
  Catrice: '0001VNPP',
  Clinique: '000003O6',
  Essence: '00000FUR',
  Playgirl: '000002JC',
  Stila: '0000436R',
};
/**
 * Looks in brandCodes first and in formerBrands only if the name is missing there. Each name has
 * to be in one of the two, spelled the same way, or its code ends up undefined. The order of the
 * names is kept.
 */
const brands = (counts: Record<string, number>): Value[] =>
  Object.entries(counts).map(([name, count]) => [brandCodes[name] ?? formerBrands[name], name, count]);

/**
 * Members are told apart by place alone, so a new product without a promotion needs an explicit
 * undefined before its true, as the row of sku 235328 shows.
 */
type Row = [
  sku: string,
  brand: string,
  name: string,
  value: number,
  stock: 'instock' | 'lowstock',
  otherVariant: boolean,
  /** What the longer title adds to the name; null: there is no such title. */
  pack: string | null,
  promotion?: OfferCode,
  isNew?: boolean,
];

/**
 * The name serves both as the seed of the digest and as the file name, so one sticker has the same
 * address on every product.
 */
const sticker = (file: string) => media(file, `${file}.png`);

/**
 * Serves as the callback of rows.map, so place counts from 0 and position from "1". An empty pack
 * still gives a description, and trim removes the blank it would leave: sku 304163 becomes "The
 * Body Shop Bronze Shimmer Waves 01 8.2g" at position "5". A null pack, a missing promotion or a
 * missing isNew yields undefined, and withoutGaps then drops that member altogether.
 */
const productOf = ([sku, brand, name, value, stockStatus, otherVariant, pack, code, isNew]: Row, place: number) =>
  withoutGaps({
    brand,
    description: pack === null ? undefined : `${brand} ${name} ${pack}`.trim(),
    id: sku,
    images: ['product', 'productListing'].map((format) => ({
      format,
      imageType: 'PRIMARY',
      url: media(`${sku} ${format}`),
    })),
    name,
    nonPromoStickerUrls: isNew ? [sticker('new-sticker')] : undefined,
    otcFlag: false,
    otherVariant,
    position: `${place + 1}`,
    potentialPromotions: code && [
      {
        code,
        promotionDescription: `${offers[code].text}. Valid until ${offers[code].until}`,
        promotionTemplate: offers[code].template,
        stickers: offers[code].stickers.map(sticker),
      },
    ],
    price: price(value),
    sku,
    stockStatus,
  });

/**
 * Crumbs run from the broadest category to the narrowest, and the breadcrumb keeps that order.
 */
type Crumb = [code: string, name: string];

/**
 * The total is taken as given and not checked against rows or facet counts. With 12 products a
 * page, 95 eyeshadows make 8 pages and 36 lip glosses make 3; the rows are the first of these,
 * page 0. Label, sort orders and superCategoryURL are fixed for both listings.
 */
const listing = (totalCount: number, superCategory: string, crumbs: Crumb[], facets: object[], rows: Row[]) => ({
  breadcrumb: crumbs.map(([facetValueCode, facetValueName]) => ({
    facetCode: 'category',
    facetName: 'Category',
    facetValueCode,
    facetValueName,
  })),
  filters: facets,
  label: 'Beauty',
  pageData: { countPerPage: 12, currentPage: 0, totalCount },
  products: rows.map(productOf),
  sortData: Object.entries({
    relevance: 'Relevance',
    'price-asc': 'Price - Low to High',
    'price-desc': 'Price - High to Low',
    'brand-asc': 'Brand A-Z',
    'brand-desc': 'Brand Z-A',
    newest: 'New',
  }).map(([code, name]) => ({ code, name, selected: code === 'relevance' })),
  superCategory,
  superCategoryURL: '/OH1',
});

/**
 * The counts add up to 242, the same sum as in the price facet and in the flags such as newFlag,
 * so a changed count should be balanced there too. The brand facet shows this order as it is;
 * allCategories sorts a copy.
 */
const eyeshadowBrands = brands({
  ...{ 'BX Cosmetics': 4, Catrice: 14, Clinique: 5, Essence: 10, "L'Oreal": 1, Maybelline: 7, Playgirl: 64 },
  ...{ 'Portia M': 1, Revlon: 17, Revolution: 51, Rimmel: 22, Smudge: 7, Sorbet: 3, Stila: 7, 'The Body Shop': 3 },
  ...{ 'Wet n Wild': 17, Yardley: 9 },
});

// biome-ignore format: one facet a line
const eyeshadowFacets: Facet[] = [
  ['brand', 'Brand', eyeshadowBrands],
  ['allCategories', 'allCategories', byCount([...eyeshadowBrands, ['OH300005', 'Face', 1], ['OH400025', 'Bronzers', 1], ['OH400029', 'Highlighter', 1]])],
  ['promoCatalogue', 'Promotion', named({ HALWEN2022NOV0001: 120, 'Mid Month Savings': 12, 'Online Only': 9, 'Summer Beauty': 6, HALWEN2022NOV0002: 5, HALWEN2022DEC0001: 3, 'Festive Gift Guide': 2 })],
  ['promoStickerplp', 'Promotion Type', [['3', '3 for 2 offers', 134], ['4', 'Buy one get one free offers', 9], ['0', 'Christmas 3for2 Purple Sticker', 2]]],
  ['price', 'Price', named({ 'R100 - R199.99': 82, 'R200 - R299.99': 58, 'R20 - R49.99': 40, 'R50 - R99.99': 40, 'R400 - R499.99': 9, 'R300 - R399.99': 7, 'R500 - R599.99': 3, 'R700 - R799.99': 3 })],
  ['FORMAT', 'Format', named({ 'cream to powder': 4, liquid: 3, 'loose powder': 4, 'pressed powder': 62 })],
  ['FINISH', 'Finish', named({ glitter: 4, matte: 1, shimmer: 5 })],
  ['KEY FEATURES', 'Key Features', named({ 'cruelty free': 37, 'fragrance free': 3, 'paraben free': 5, vegan: 20 })],
  ['onlyAtHalwenFlag', 'Only at Halwen', named({ true: 152, false: 90 })],
  ['sourcedInSAFlag', 'Show Sourced in SA', named({ false: 242 })],
  ['newFlag', 'Hide out of new items', named({ false: 175, true: 67 })],
  ['discoveryVitalityFlag', 'Show discovery vitality', named({ false: 242 })],
  ['onlineOnlyFlag', 'Show online-only items', named({ false: 236, true: 6 })],
];

// biome-ignore format: one product a line
const eyeshadows: Row[] = [
  ['359785', 'Portia M', 'Smokey Eye Set', 159.99, 'instock', false, '3 Piece', '202210142345231135'],
  ['272178', 'Yardley', 'Mono Eyeshadow Husk', 119.95, 'instock', true, '2g', '202211182345131046'],
  ['326526', 'Yardley', 'Quad Eyeshadow Vexed', 159.95, 'instock', true, '4g', '202211182345131046'],
  ['199818', 'Revlon', 'Colorstay 16 Hour Quad Eye Shadow Moonlit 4.8g', 249.95, 'lowstock', true, ''],
  ['304163', 'The Body Shop', 'Bronze Shimmer Waves 01 8.2g', 420, 'instock', true, ''],
  ['272257', 'The Body Shop', 'Eye Colour Stick Cairo Granite', 210, 'lowstock', false, '1.5g'],
  ['309301', 'Revolution', 'SophX Eyeshadow Palette Ultra', 275, 'lowstock', false, '26.4g', '202210202345501163'],
  ['290522', 'Sorbet', 'Eye To Eye Eyeshadow Quad Cocoa Crush 6g', 170, 'lowstock', false, '', '202211042347291617'],
  ['309535', 'Wet n Wild', 'Color Icon Eyeshadow Sugar', 49.95, 'instock', true, null, '202211042347301621'],
  ['303802', 'Maybelline', 'The Nudes Eyeshadow', 339.95, 'lowstock', false, '9.6g'],
  ['315920', 'Smudge', 'Quad Eyeshadow Smokey', 49.99, 'instock', true, '4g', '202211212345081017'],
  ['317372', 'Revolution', 'SophX Eyeshdow Palette Extra Spice', 275, 'lowstock', false, '26.4g', '202210202345501163'],
];

/** The first page of the eyeshadows. Its filters have no addresses. */
export const DataCategoryNew = listing(
  95,
  'Products',
  [
    ['OH200001', 'Makeup'],
    ['OH300004', 'Eyes'],
    ['OH400018', 'Eyeshadow'],
  ],
  eyeshadowFacets.map(([facet, name, values]) => ({
    code: facet,
    name,
    values: values.map(([code, shown, count]) => ({ code, count, name: shown, selected: code === 'cruelty free' })),
  })),
  eyeshadows,
);

/**
 * These counts add up to 162, the figure that the liquid format and the broad collections carry
 * too. Three facets reuse the list, and byCount copies before it sorts, so none of them disturbs
 * another.
 */
const glossBrands = brands({
  ...{ 'NYX Professional Makeup': 54, 'Max Factor': 37, Clinique: 12, Essence: 12, Smudge: 11, Rimmel: 8, Sorbet: 8 },
  ...{ "L'Oreal": 7, 'Wet n Wild': 5, 'Black Opal': 4, Yardley: 4 },
});
/**
 * All four counts are equal, so byCount falls back to comparing the codes as text. OH10012,
 * OH200005, OH300037 and OH400190 therefore keep the order of the path.
 */
const luxuryPath: Value[] = [
  ['OH10012', 'Luxury Beauty', 12],
  ['OH200005', 'Makeup', 12],
  ['OH300037', 'lips', 12],
  ['OH400190', 'lip gloss', 12],
];
/**
 * Feeds the breadcrumb, the collections, where each step gets the count 162, and the address of
 * every filter value. A changed code or order shows up in all three.
 */
const glossPath: Crumb[] = [
  ['OH200001', 'Makeup'],
  ['OH300006', 'lips'],
  ['OH400033', 'lip gloss'],
];

// biome-ignore format: one collection a line
const collections: Value[] = [
  ...[['OH1', 'categories'], ['OH10001', 'Beauty'], ...glossPath, ['brands', 'brands']].map(([code, name]): Value => [code, name, 162]),
  ...glossBrands,
  ...luxuryPath,
  ...[['62062', 'NYX'], ['62062008', 'LIPS'], ['Departments', 'Departments']].map(([code, name]): Value => [code, name, 54]),
  ['3for2onColourCosmetics7to20Septembe2018', '3 for 2 on Colour Cosmetics 7 to 20 September 2018', 73],
  ['NYXLipsCollection', 'Lips', 30],
  ['PerklineMembersEarnDoublePointsOnallHalwenbrandedproductsExcludinglegislatedproducts', 'Perkline members earn double points on all Halwen branded products. Excluding legislated products (in-store only)', 15],
  ['NYXDuoChromaticsLipGlossCollection', 'Duo Chromatics Lip Gloss', 9],
  ['NYXStrictlyVinylLipGlossCollection', 'Strictly Vinyl Lip Gloss', 8],
  ['SorbetLipglossCollection', ' Sorbet Lip Gloss', 8],
  ['mothersday2018Collection', 'Mothers Day 23 April To 13 May 2018', 8],
];

// biome-ignore format: one facet a line
const glossFacets: Facet[] = [
  ['newFlag', 'newFlag', named({ true: 113, false: 49 })],
  ['brand', 'Brand', byCount(glossBrands)],
  ['allCategories', 'allCategories', byCount([...glossBrands, ...luxuryPath])],
  ['promoCatalogue', 'Promotion', named({ 'You Pay Less': 16 })],
  ['promoStickerplp', 'Promotion Type', [['1', 'Discount offers', 8], ['3', '3 for 2 offers', 8]]],
  ['collections', 'Collections', byCount(collections)],
  ['price', 'Price', named({ 'R100 - R199.99': 114, 'R20 - R49.99': 19, 'R300 - R399.99': 12, 'R50 - R99.99': 12, 'R0 - R19.99': 5 })],
  ['FORMAT', 'FORMAT', named({ liquid: 162 })],
  ['FINISH', 'FINISH', named({ 'high shine': 133, matte: 7, shimmer: 22 })],
  ['BENEFITS', 'BENEFITS', named({ hydrating: 12, 'long wearing': 30 })],
  ['onlyAtHalwenFlag', 'Only at Halwen', named({ false: 103, true: 59 })],
  ['discoveryVitalityFlag', 'Show discovery vitality', named({ false: 162 })],
  ['onlineOnlyFlag', 'Show online-only items', named({ false: 162 })],
];

// biome-ignore format: one product a line
const lipGlosses: Row[] = [
  ['36680', 'Max Factor', 'Lipfinity Lip Colour Caffeinated', 165.95000000000002, 'lowstock', true, '2.3ml'],
  ['224934', 'Max Factor', 'Colour Elixir Gloss Lustrous Sand', 159.95000000000002, 'instock', true, '3.8ml'],
  ['237863', 'Rimmel', 'Oh My Gloss Crystal Clear Lip Gloss 6.5ml', 89.95, 'lowstock', true, '', '202212200644471420'],
  ['237864', 'Rimmel', 'London Oh My Gloss Lip gloss 6.5ml', 89.95, 'lowstock', false, '', '202212200644471420'],
  ['213758', 'Black Opal', 'Color Splurge Patent Lip Gloss Impassionate Pink', 170, 'lowstock', true, '6ml'],
  ['235328', 'Smudge', 'Lip Gloss Pink Parfait 15ml', 35.99, 'lowstock', true, '', undefined, true],
  ['226900', 'Max Factor', 'Lipfinity Lip Colour Just Bewitching', 165.95000000000002, 'lowstock', false, '2.3ml', undefined, true],
  ['236439', 'Yardley', 'Stayfast Liquid Matte Lip Vinyl Electric Tangerine 8ml', 119.95, 'lowstock', true, ''],
  ['245840', "L'Oreal", 'Infallible Lip Gloss U Know You Love Me', 159, 'lowstock', true, '8ml'],
  ['259863', "L'Oreal", 'Lipgloss Infallible Matte Fx Oops I Pink It', 179.95000000000002, 'instock', true, '8ml', undefined, true],
  ['237262', 'NYX Professional Makeup', 'Butter Gloss Devil Food Cake 8.0ml', 130, 'lowstock', true, ''],
  ['254022', 'Black Opal', 'Coloursplurge LipGloss Violicious', 170, 'lowstock', false, '6ml', undefined, true],
];

/** The site's address of a listing that is narrowed down by one value more. */
function addressWith(facet: string, value: string) {
  // Gives "category:OH200001:category:OH300006:category:OH400033", so that each link keeps the
  // categories already chosen.
  const path = glossPath.map(([code]) => `category:${code}`).join(':');
  // The new value goes last, after the sort order and the path. "You Pay Less" of promoCatalogue
  // ends the query as ":promoCatalogue:You+Pay+Less".
  const query = `:relevance:${path}:${facet}:${value.replaceAll(' ', '+')}`;
  // Encoding has to come after the blanks are replaced. It turns each colon into %3A and each plus
  // into %2B, so decoding the parameter once gives back the plus signs and not blanks.
  return `/beauty/c/OH10001?q=${encodeURIComponent(query)}`;
}

/** The first page of the lip glosses. */
export const DataCategory = listing(
  36,
  'categories',
  glossPath,
  glossFacets.map(([facet, name, values]) => ({
    code: facet,
    name,
    values: values.map(([code, shown, count]) => ({
      ...{ code, count, name: shown, selected: false },
      url: addressWith(facet, code),
    })),
  })),
  lipGlosses,
);
