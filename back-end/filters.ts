import { priceOf } from './catalogue';
import { brandCodes } from '../src/data/samples/brands';
import { isNewInBeauty, type Product, promotions } from './seeds/products';
import { ratingOf } from './seeds/reviews';
import { type Facts, type Shelf, shelves } from './seeds/shelves';

/** A property by which customers choose products, with the values that a product has of it. */
export type Filter = { code: string; valuesOf: (product: Product) => string[] };

/** The chosen values by the code of their filter. One of them is enough, but every filter must be met. */
export type Choice = Record<string, string[]>;

export function choose(products: Product[], filters: Filter[], choice: Choice, except?: Filter): Product[] {
  const active = filters.filter((filter) => filter !== except && choice[filter.code]?.length);
  return products.filter((product) =>
    active.every(({ code, valuesOf }) => valuesOf(product).some((value) => choice[code].includes(value))),
  );
}

/**
 * How many products each value of a filter would show, most first. What is chosen of this filter itself does not count,
 * so that its other values stay on offer.
 */
export function countValues(products: Product[], filters: Filter[], choice: Choice, filter: Filter) {
  const counts = new Map<string, number>();
  for (const product of choose(products, filters, choice, filter)) {
    for (const value of filter.valuesOf(product)) counts.set(value, (counts.get(value) ?? 0) + 1);
  }
  return [...counts].sort(([a, countA], [b, countB]) => countB - countA || (a < b ? -1 : 1));
}

export const shelfOf = (product: Product): Shelf => shelves[product.shelf];

export const factOf = (product: Product, fact: keyof Facts): string[] => {
  const value = product.facts?.[fact] ?? shelfOf(product).facts?.[fact];
  return value ? [value] : [];
};

const bands = [0, 20, 50, ...Array.from({ length: 20 }, (_, i) => (i + 1) * 100)];

/** "R100 - R199.99" */
export function priceBand(product: Product): string {
  const next = bands.findIndex((from) => from > priceOf(product));
  return next < 0 ? `R${bands.at(-1)} and more` : `R${bands[next - 1]} - R${bands[next] - 0.01}`;
}

export const promotionOf = ({ promotion }: Product) => promotions[promotion ?? ''];

const catalogues: Record<number, string> = {
  0: 'Festive Gift Guide',
  1: 'You Pay Less',
  3: 'Summer Beauty',
  4: 'Mid Month Savings',
  6: 'Mid Month Savings',
  10: 'Online Only',
};
/** The leaflet that a product's promotion stands in. */
export const catalogueNameOf = (product: Product): string[] => {
  const promotion = promotionOf(product);
  return promotion ? [catalogues[promotion.type]] : [];
};

export const brandCodeOf = ({ brand }: Product) => brandCodes[brand];

const byName = (a: Product, b: Product) => a.brand.localeCompare(b.brand, 'en');
const byPrice = (a: Product, b: Product) => priceOf(a) - priceOf(b);

/** Orders in which products can be asked for; any other keeps what customers look for most in front. */
const orders: Record<string, (products: Product[]) => Product[]> = {
  'price-asc': (products) => [...products].sort(byPrice),
  'price-desc': (products) => [...products].sort((a, b) => byPrice(b, a)),
  'brand-asc': (products) => [...products].sort(byName),
  'brand-desc': (products) => [...products].sort((a, b) => byName(b, a)),
  newest: (products) => [...products].sort((a, b) => Number(isNewInBeauty(b)) - Number(isNewInBeauty(a))),
  topRated: (products) => {
    const ratings = new Map(products.map((product) => [product, ratingOf(product)]));
    return [...products].sort((a, b) => (ratings.get(b) ?? 0) - (ratings.get(a) ?? 0));
  },
};
export const inOrder = (products: Product[], order: string) => orders[order]?.(products) ?? products;

export const isOrder = (code: string) => code === 'relevance' || Object.hasOwn(orders, code);
