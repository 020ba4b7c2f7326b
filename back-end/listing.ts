/*
 * Answers requests for product pages, the main menu and the makers. A listing's address names a
 * category, and its `q` holds an order and pairs of filter and value: the pairs become a choice,
 * which narrows the category's products before they are sorted and cut into pages. The same table
 * of filters serves the choosing and the facets sent back, in which each value carries a count and
 * an address that switches it.
 */
import { type BackEnd, shopBase } from './backEnd';
import { listedProduct } from './catalogue';
import { productsIn } from './categories';
import {
  brandCodeOf,
  type Choice,
  catalogueNameOf,
  choose,
  countValues,
  type Filter,
  factOf,
  inOrder,
  isOrder,
  priceBand,
  promotionOf,
  shelfOf,
} from './filters';
import { navigation, queryText } from '../src/data/samples/departmentTree';
import { brandCodes } from '../src/data/samples/brands';
import { isNewInBeauty, type Product, products, promotionTypes } from './seeds/products';
import { ratingOf } from './seeds/reviews';
import { type Facts, factNames } from './seeds/shelves';

/** A filter of the listing; without `nameOf` a value is its own name. */
type ListingFilter = Filter & { name: string; nameOf?: (value: string) => string };

/**
 * The values are the texts 'true' and 'false', so a link writes `newFlag:true`, and both sides are
 * counted.
 */
const flag = (code: string, name: string, isOn: (product: Product) => boolean): ListingFilter => ({
  code,
  name,
  valuesOf: (product) => [`${isOn(product)}`],
});

/**
 * Turned round from name to code, because the filters work with codes and need names only to show
 * them.
 */
const brandNames = new Map(Object.entries(brandCodes).map(([name, code]) => [code, name]));
const southAfrican = [
  'Karoo Care',
  'Maison Karoo',
  'Kaapse Hare',
  'Duinsand',
  'Zuurberg',
  'Tuinroos',
  'Fynveld',
  'Halwen',
];
const stars = ['one', 'two', 'three', 'four', 'five'];

/**
 * Built from the shelves of existing products. A category without products has no name here, and
 * `nameOf` falls back to its code.
 */
const categoryNames = new Map<string, string>([
  ['OH1', 'categories'],
  ...products.flatMap((product): [string, string][] => {
    const { category, parent } = shelfOf(product);
    return [category, parent].map(([name, code]) => [code, name.trim()]);
  }),
]);

/** In the order in which the app lists them. */
const filters: ListingFilter[] = [
  {
    code: 'brand',
    name: 'Brand',
    valuesOf: (product) => [brandCodeOf(product)],
    nameOf: (code) => brandNames.get(code) ?? code,
  },
  {
    code: 'allCategories',
    name: 'allCategories',
    valuesOf: (product) => [shelfOf(product).category[1]],
    nameOf: (code) => categoryNames.get(code) ?? code,
  },
  { code: 'promoCatalogue', name: 'Promotion', valuesOf: catalogueNameOf },
  {
    code: 'promoStickerplp',
    name: 'Promotion Type',
    // A product without a promotion gives an empty array, which `flat` removes. Type 0 is kept,
    // because `??` passes over only null and undefined.
    valuesOf: (product) => [promotionOf(product)?.type ?? []].flat().map(String),
    nameOf: (type) => promotionTypes[Number(type) as keyof typeof promotionTypes],
  },
  {
    code: 'collections',
    name: 'Collections',
    // A product belongs to several collections at once, so the counts of this filter add up to
    // more than the products.
    valuesOf: (product) => ['OH1', shelfOf(product).parent[1], brandCodeOf(product)],
    nameOf: (code) => categoryNames.get(code) ?? brandNames.get(code) ?? code,
  },
  { code: 'price', name: 'Price', valuesOf: (product) => [priceBand(product)] },
  {
    code: 'avgRating',
    name: 'Rating',
    // A rating of 3 gives 'one', 'two' and 'three', so choosing 'three' finds everything with
    // three stars or more. A rating of 0 gives no value.
    valuesOf: (product) => stars.slice(0, ratingOf(product)),
    nameOf: (count) => `${count}-star`,
  },
  ...(Object.keys(factNames) as (keyof Facts)[]).map((fact) => ({
    code: factNames[fact].toUpperCase(),
    name: factNames[fact],
    valuesOf: (product: Product) => factOf(product, fact),
  })),
  flag('onlyAtHalwenFlag', 'Only at Halwen', (product) => !!product.onlyAtHalwen || product.brand === 'Halwen'),
  flag('sourcedInSAFlag', 'Show Sourced in SA', ({ brand }) => southAfrican.includes(brand)),
  flag('newFlag', 'Hide out of new items', isNewInBeauty),
  flag('discoveryVitalityFlag', 'Show discovery vitality', ({ shelf }) => shelf === 'vitamins' || shelf === 'sunCare'),
  flag('onlineOnlyFlag', 'Show online-only items', ({ onlineOnly }) => !!onlineOnly),
];
/** Links choose one promotion by its code; nobody sees it as a filter. */
const hidden: Filter = { code: 'allPromotions', valuesOf: ({ promotion }) => (promotion ? [promotion] : []) };
/**
 * Choosing and counting use this list, so a promotion from a link narrows the counts too; only
 * `filters` is sent to the app.
 */
const allFilters = [...filters, hidden];

/**
 * The orders offered to customers. A link may also ask for 'topRated', which `isOrder` accepts;
 * then none of these is marked as selected.
 */
const sorts = {
  relevance: 'Relevance',
  'price-asc': 'Price - Low to High',
  'price-desc': 'Price - High to Low',
  'brand-asc': 'Brand A-Z',
  'brand-desc': 'Brand Z-A',
  newest: 'New',
};

type Token = [name: string, value: string];

/** ":relevance:category:OH200001:FORMAT:pressed+powder" as its order and its pairs. */
function readQuery(text: string): { order: string; tokens: Token[] } {
  // The text begins with a colon, so the part before it is dropped.
  const parts = text.split(':').slice(1);
  // The order may be missing: in ":category:OH200001" the first part is no order, so 'relevance'
  // is taken and the pairs start at once.
  const order = isOrder(parts[0]) ? parts[0] : 'relevance';
  const rest = isOrder(parts[0]) ? parts.slice(1) : parts;
  const tokens: Token[] = [];
  // A name at the end without a value is left out.
  for (let i = 0; i + 1 < rest.length; i += 2) tokens.push([rest[i], plainText(rest[i + 1])]);
  return { order, tokens };
}

/** Values were encoded once more before they became a part of the query. */
function plainText(value: string) {
  try {
    // The plus signs go first: after decoding, a real plus that was written as %2B would become a
    // blank as well. Text with a broken percent sign comes back as it was.
    return decodeURIComponent(value.replaceAll('+', ' '));
  } catch {
    return value;
  }
}

/** The chosen values that any product has; links may name others, which would leave nothing. */
function choiceOf(tokens: Token[]): Choice {
  const choice: Choice = {};
  for (const [name, value] of tokens) {
    // Pairs named 'category' match no filter and drop out here; the route reads them itself.
    const filter = allFilters.find(({ code }) => code === name);
    if (filter && products.some((product) => filter.valuesOf(product).includes(value))) {
      choice[name] = [...(choice[name] ?? []), value];
    }
  }
  return choice;
}

/** The same listing with one value more or less. */
function switchedAddress(base: string, order: string, tokens: Token[], [name, value]: Token) {
  // If taking the pair out shortens the list, it was chosen and is now off; otherwise it is added
  // at the end. The address names no page, so the new listing starts at the first one.
  const others = tokens.filter(([otherName, other]) => otherName !== name || other !== value);
  const switched: Token[] = others.length < tokens.length ? others : [...tokens, [name, value]];
  return `/products/c/${base}?q=${queryText(order, switched)}`;
}

/** Products by category, sorted, filtered and page by page; the menu; the makers. */
export function listing({ routes }: BackEnd) {
  const listingPath = `${shopBase}/fetchProductList/getPLPData/`;

  routes.get(`${listingPath}*`, (context) => {
    const { pathname, search } = new URL(context.req.url);
    // Parameters may follow the category in the path after an ampersand; only the part before it
    // counts.
    const [base] = decodeURIComponent(pathname.slice(listingPath.length)).split('&');
    // Links with a query of their own get a second question mark.
    const asked = new URLSearchParams(search.replaceAll('?', '&'));
    const { order, tokens } = readQuery(asked.get('q') ?? '');
    // Categories narrow the products before the filters do, so the facets count only within them.
    const categories = tokens.flatMap(([name, value]) => (name === 'category' ? value : []));
    const all = productsIn(base, ...categories);
    const choice = choiceOf(tokens);
    const found = inOrder(choose(all, allFilters, choice), order);

    // A missing, unreadable or zero count becomes 12, and anything above 100 becomes 100.
    const countPerPage = Math.min(Number(asked.get('count')) || 12, 100);
    const currentPage = Number(asked.get('page')) || 0;
    // Pages count from 0: page 1 of 12 starts at index 12, and its first product has position 13.
    const first = currentPage * countPerPage;
    const page = found.slice(first, first + countPerPage);
    const postalCode = asked.get('postalCode') ?? '';

    // Counted from `all`, not from `found`: `countValues` applies the choices of the other filters
    // itself and leaves out this filter's own.
    const facets = filters.map((filter) => ({
      code: filter.code,
      name: filter.name,
      values: countValues(all, allFilters, choice, filter).map(([code, count]) => ({
        code,
        count,
        name: filter.nameOf?.(code) ?? code,
        selected: !!choice[filter.code]?.includes(code),
        url: switchedAddress(base, order, tokens, [filter.code, code]),
      })),
    }));
    // For an empty page the spread length is 0 and adds nothing, so `products` is missing. That
    // also happens past the last page, where `totalCount` still tells how many there are.
    return context.json({
      ...(page.length && { products: page.map((product, i) => listedProduct(product, postalCode, first + i + 1)) }),
      pageData: { countPerPage, currentPage, totalCount: found.length },
      sortData: Object.entries(sorts).map(([code, name]) => ({ code, name, selected: code === order })),
      filters: facets.filter(({ values }) => values.length),
    });
  });

  // Replacing in the JSON text reaches the placeholder at any depth of the menu.
  routes.get(`${shopBase}/fetchNavigation/ShopMainMenuNavNode`, (context) =>
    context.json(JSON.parse(JSON.stringify(navigation).replaceAll('{origin}', new URL(context.req.url).origin))),
  );

  routes.get(`${shopBase}/all-brands`, (context) => {
    // `||` lets an empty category stand for the whole shop, as a missing one does.
    const brands = new Set(productsIn(context.req.query('category') || 'OH1').map(({ brand }) => brand));
    // Sorted before the initials are taken: a Set keeps the order in which it first meets them.
    const names = [...brands].sort((a, b) => a.localeCompare(b, 'en'));
    return context.json({
      brandInitials: [...new Set(names.map((name) => name[0].toUpperCase()))],
      brandList: names.map((brandName) => ({ brandName, brandCode: brandCodes[brandName] })),
    });
  });
}
