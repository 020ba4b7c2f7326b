/*
 * Answers lists of search requests over the seeded products, each request on its own through
 * resultOf. There productsFor finds the products that fit the typed words, choose applies the
 * chosen facet values, inOrder sorts what is left, and one page is cut out. The facet counts start
 * again from the products found by words, because a facet's own choice must not reduce its counts.
 * The word lists and filters are built once on loading and are not changed by requests.
 */
import settings from '../settings/development.json';
import { type BackEnd, type Fields, fieldsOf, isRecord, Refusal, textOf } from './backEnd';
import { pictureOf, stickersOf } from './catalogue';
import {
  type Choice,
  catalogueNameOf,
  choose,
  countValues,
  type Filter,
  factOf,
  inOrder,
  priceBand,
  promotionOf,
  shelfOf,
} from './filters';
import { type Product, products, promotionTypes } from './seeds/products';
import { ratingOf } from './seeds/reviews';
import { type Facts, factNames } from './seeds/shelves';

/** The indices hold the same products; each has its own order, the first by how well a product fits. */
const indices: Record<string, string | undefined> = {
  Prod_ProductIndex: 'relevance',
  Prod_ProductIndex_brand_AZ: 'brand-asc',
  Prod_ProductIndex_brand_ZA: 'brand-desc',
  Prod_ProductIndex_price_asc: 'price-asc',
  Prod_ProductIndex_price_desc: 'price-desc',
  Prod_ProductIndex_new: 'newest',
  Prod_ProductIndex_highest_rated: 'topRated',
};

/**
 * The name of the maker must stay first: hitOf skips the first filter, since it writes brandName
 * itself as a single text and not as a list.
 */
const filters: Filter[] = [
  { code: 'brandName', valuesOf: ({ brand }) => [brand] },
  ...(Object.keys(factNames) as (keyof Facts)[]).map((fact) => ({
    code: fact,
    valuesOf: (product: Product) => factOf(product, fact),
  })),
  { code: 'priceRange', valuesOf: (product) => [priceBand(product)] },
  { code: 'promoCatalogues', valuesOf: catalogueNameOf },
  {
    code: 'promoType',
    // Without a promotion the list is empty, so the product adds to no count of this facet.
    valuesOf: (product) => {
      const promotion = promotionOf(product);
      return promotion ? [promotionTypes[promotion.type]] : [];
    },
  },
];

/**
 * NFD parts a letter from its accent so that the accent can be removed; it has to come before the
 * replacement. Apostrophes vanish without splitting the word, so L'Oréal becomes loreal.
 * Pictographs are kept as words, which stops a query of one emoji from counting as empty.
 */
const wordsOf = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f'’]/g, '')
    .toLowerCase()
    .split(/[^a-z0-9\p{Extended_Pictographic}]+/u)
    .filter(Boolean);

/** Customers may name the product, its maker or its category. */
const entries = products.map((product) => ({
  product,
  words: wordsOf(`${product.name} ${product.brand} ${shelfOf(product).category[0]}`),
}));

/** Whether one letter is wrong, missing or too much, or two neighbours have changed places. */
function isNear(typed: string, word: string): boolean {
  let start = 0;
  // The test of the length ends the loop where both words are used up; there undefined would equal
  // undefined for ever.
  while (start < typed.length && typed[start] === word[start]) start++;
  // What follows the common beginning is compared in four ways: one letter replaced, one too much,
  // one missing, two exchanged. For vlevet and velvet the rests are levet and elvet; their first
  // two letters are crossed and vet remains on both sides, so they are near. Equal words pass as
  // well.
  const [a, b] = [typed.slice(start), word.slice(start)];
  return (
    a.slice(1) === b.slice(1) ||
    a.slice(1) === b ||
    a === b.slice(1) ||
    (a[0] === b[1] && a[1] === b[0] && a.slice(2) === b.slice(2))
  );
}

/** The same for the beginning of a word, as it stands while the customer types. */
const beginsNear = (typed: string, word: string) =>
  [-1, 0, 1].some((more) => isNear(typed, word.slice(0, typed.length + more)));

/** Those that hold every typed word; where a whole word agrees they come first. */
function productsFor(query: string): Product[] {
  // Each query gets its own copies with a count of 0, so the counts never build up in the shared
  // entries.
  let found = entries.map((entry) => ({ ...entry, whole: 0 }));
  // Each typed word narrows what the words before it left. An empty query has no words and keeps
  // all products.
  for (const typed of wordsOf(query)) {
    const begins = found.filter(({ words }) => words.some((word) => word.startsWith(typed)));
    // Only a word that nothing holds as it was typed can be a slip, and short ones say too little to be corrected.
    const near = () => found.filter(({ words }) => words.some((word) => beginsNear(typed, word)));
    // The near comparison runs only when it is needed. It holds rooibs against the first five, six
    // and seven letters of a word, and so finds rooibos; qzx has fewer than four letters and
    // simply finds nothing.
    found = begins.length || typed.length < 4 ? begins : near();
    found = found.map((entry) => ({ ...entry, whole: entry.whole + Number(entry.words.includes(typed)) }));
  }
  // The sort is stable, so products with the same number of whole words keep the order of the
  // seeds.
  return found.sort((a, b) => b.whole - a.whole).map(({ product }) => product);
}

/** ["brandName:Novara", "brandName:Brillo"] and the lists beside it. */
function choiceOf(facetFilters: unknown): Choice {
  const choice: Choice = {};
  // A single text, a list and a list of lists are all accepted. Values of one name are gathered
  // together, even from separate lists, so they act as alternatives.
  for (const text of [facetFilters ?? []].flat(2).map(textOf)) {
    // The name ends at the first colon, so a value may contain colons itself. A text without this
    // form leaves the name undefined, which matches no filter and is refused.
    const [, name, value] = /^(\w+):(.*)$/.exec(text) ?? [];
    if (!filters.some(({ code }) => code === name)) {
      throw new Refusal(400, 'ValidationError', `"${text}" names no attribute for faceting`);
    }
    choice[name] = [...(choice[name] ?? []), value];
  }
  return choice;
}

function hitOf(product: Product) {
  // Fields that end up undefined are missing from the JSON: the picture of a product without one,
  // and the rating where it is 0.
  const { code, brand, name, price, promotion, promotionPrice, nappiCode, vendor, onlineOnly } = product;
  return {
    objectID: code,
    data_id: code,
    brandName: brand,
    productName: name,
    img300Wx300H: product.noPictures ? undefined : pictureOf(product),
    price,
    promoWithAppliedGrossPriceValue: promotionPrice,
    reviewAvgRating: ratingOf(product) || undefined,
    stockLevelStatus: product.stock ?? 'inStock',
    stickerUrls: stickersOf(product),
    promoPrimaryCode: promotion,
    otcFlag: !!nappiCode,
    vendorCode: vendor ?? 'OTD',
    onlineOnlyFlag: !!onlineOnly,
    ...Object.fromEntries(filters.slice(1).map(({ code: attribute, valuesOf }) => [attribute, valuesOf(product)])),
  };
}

/** The texts of a product as the service shows what was sought in them. */
function marked({ brand, name }: Product, query: string) {
  const words = new Set(wordsOf(query));
  const mark = (text: string) => ({
    value: text.replace(/[^\s-]+/g, (word) => {
      // Only the typed beginning is marked: velv marks four letters of Velvet and leaves the last
      // two plain. The typed words are compared exactly, so a slip that was corrected in the
      // search, such as vlevet, finds its product without a mark.
      const sought = [...words].find((start) => word.toLowerCase().startsWith(start));
      return sought ? `<em>${word.slice(0, sought.length)}</em>${word.slice(sought.length)}` : word;
    }),
  });
  return { brandName: mark(brand), productName: mark(name) };
}

function resultOf(request: Fields) {
  const index = textOf(request.indexName);
  const order = indices[index];
  if (!order) throw new Refusal(404, 'UnknownIdentifierError', `Index ${index} does not exist`);
  const query = textOf(request.query);
  const page = Number(request.page) || 0;
  // A number that is missing, unreadable or 0 becomes 20, and 1000 is the most that one page
  // holds. Pages count from 0.
  const hitsPerPage = Math.min(Number(request.hitsPerPage) || 20, 1000);
  const choice = choiceOf(request.facetFilters);
  // Kept apart from the filtered list because countValues needs the products as they were before
  // any facet was chosen.
  const matching = productsFor(query);
  const found = inOrder(choose(matching, filters, choice), order);
  const wanted = [request.facets ?? []].flat().map(textOf);
  // An asterisk asks for all the facets. Those that have no values among the products are dropped
  // from the answer further down.
  const asked = filters.filter(({ code }) => wanted.includes(code) || wanted.includes('*'));
  // With 48 hits at 20 to a page there are 3 pages, and page 2 takes hits 40 to 47. A page beyond
  // the end has no hits but still reports the totals.
  return {
    index,
    query,
    page,
    hitsPerPage,
    nbPages: Math.ceil(found.length / hitsPerPage),
    nbHits: found.length,
    hits: found
      .slice(page * hitsPerPage, (page + 1) * hitsPerPage)
      .map((product) => ({ ...hitOf(product), _highlightResult: marked(product, query) })),
    facets: Object.fromEntries(
      asked
        .map((filter) => [filter.code, Object.fromEntries(countValues(matching, filters, choice, filter))] as const)
        .filter(([, counts]) => Object.keys(counts).length),
    ),
  };
}

/** The search service, which the app asks without the shop's own services. */
export function search({ routes }: BackEnd) {
  routes.post('/1/indexes/*/queries', (context) => {
    const { req } = context;
    const { searchAppId, searchKey } = settings;
    // Both headers must agree before the body is looked at.
    if (req.header('x-algolia-application-id') !== searchAppId || req.header('x-algolia-api-key') !== searchKey) {
      throw new Refusal(403, 'ForbiddenError', 'Invalid Application-ID or API key');
    }
    const { requests } = fieldsOf(context);
    // The items must be records before resultOf reads their fields. An empty list passes and gives
    // an empty list of results.
    if (!Array.isArray(requests) || !requests.every(isRecord)) {
      throw new Refusal(400, 'ValidationError', 'A list of requests is needed');
    }
    // The results stand in the order of the requests. A refusal thrown for one request, such as an
    // unknown index, ends the whole call, so the others get no result either.
    return context.json({ results: requests.map(resultOf) });
  });
}
