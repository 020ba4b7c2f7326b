import { onlyShown } from '../../core/onlyShown';
import { apiConstants } from '../../core/apiConstants';
import { appConstants } from '../../core/appConstants';
import { recordsIn } from '../../core/records';
import { getService } from '../../core/services';
import { readPostalCode } from '../location/shoppingMode';
import type { PlpProduct } from './listedProducts';

/** `url` is the site link of the same listing with this value switched on, or off when it is `selected`. */
export type FacetValue = { code: string; name: string; count?: number; selected?: boolean; url: string };

/** A property by which a listing can be filtered. */
export type Facet = { code: string; name: string; values: FacetValue[] };

/** One page of a listing; the fields that we read. */
export type PlpData = {
  products: PlpProduct[];
  /** `totalCount` counts the products of all pages. */
  pageData: { totalCount?: number };
  sortData: { code: string; name: string }[];
  filters: Facet[];
};

/** Queries come from links as well: before its question mark none may lead out of the listing service. */
const leadsAstray = (query: string) => !query || /(\.|%2e){2}|[\\#]|:\/\//i.test(query.split('?')[0]);

/**
 * The products of a listing query with the prices, stock and delivery times of where orders go at present. Nothing when
 * the back end gives no answer or refuses one; a listing without products is an answer.
 */
export async function loadListing(query: string): Promise<PlpData | undefined> {
  if (leadsAstray(query)) return { products: [], pageData: {}, sortData: [], filters: [] };
  const postalCode = encodeURIComponent(await readPostalCode());
  const path = `${apiConstants.CategoryListingUrl}${query}&postalCode=${postalCode}`;
  const answer = await onlyShown(getService.serviceCall<Partial<PlpData>>(path, {}, true));
  if (answer.fetch_status === 'Fail' || 'errors' in answer || 'error' in answer) return undefined;
  return {
    products: recordsIn(answer.products),
    pageData: answer.pageData ?? {},
    sortData: recordsIn(answer.sortData),
    filters: recordsIn(answer.filters).map((facet) => ({ ...facet, values: recordsIn(facet.values) })),
  };
}

/*
 * A listing query is a category code and "?q=" with the order, then pairs of a filter and its value, each behind an
 * encoded colon: "OH10001?q=%3Arelevance%3AnewFlag%3Atrue&page=1&count=12&source=halwenApp". The queries below are
 * rewritten as text, since the back end reads them byte for byte.
 */
const { AmpSource, CountInitial, Percentage: colon, PromoSticker, QuestionQ } = appConstants;

const pageSize = 12;
const pageNumber = /&page=(\d+)/;
const orders = 'relevance|price-asc|price-desc|brand-asc|brand-desc|newest|topRated';
const orderAtStart = new RegExp(`\\?q=((?:${colon}(?:${orders})(?=${colon}|&|$))*)`);

/** The query of the first page. Links to a single promotion name no page size; from here on they need one. */
function firstPage(query: string) {
  const at = query.search(pageNumber);
  if (at >= 0) return `${query.slice(0, at)}&page=0${CountInitial}${AmpSource}`;
  const asked = query.includes(QuestionQ) ? query : query + QuestionQ;
  return asked.includes('&count=') ? asked : asked + CountInitial + AmpSource;
}

/** The query of the page after this one; nothing when all products of the listing are known. */
export function nextPage(query: string, totalCount = 0): string | undefined {
  const page = Number(pageNumber.exec(query)?.[1] ?? 0) + 1;
  if (page >= Math.ceil(totalCount / pageSize)) return undefined;
  if (pageNumber.test(query)) return query.replace(pageNumber, `&page=${page}`);
  return firstPage(query).replace('&count=', `&page=${page}&count=`);
}

/** The order that a query asks for. A promotion's own order stands behind a chosen one. */
export function orderOf(query: string): string {
  const chosen = orderAtStart.exec(query)?.[1].split(colon).filter(Boolean) ?? [];
  return chosen.find((code) => code !== 'relevance') ?? 'relevance';
}

/** The same products from the first one on, in another order. */
export const inOrder = (query: string, code: string) =>
  firstPage(query).replace(orderAtStart, () => QuestionQ + colon + code);

/** Where a type of promotion stands in a query, which may name type "10" and not type "1". */
function placeOf(query: string, token: string) {
  const isWhole = (at: number) => /^(%3A|&|$)/.test(query.slice(at + token.length));
  let at = query.indexOf(token);
  while (at >= 0 && !isWhole(at)) at = query.indexOf(token, at + 1);
  return at;
}

export const hasPromotionType = (query: string, code: string) => placeOf(query, PromoSticker + code) >= 0;

/** Adds the products of one type of promotion to the choice, or takes them out of it. */
export function switchPromotionType(query: string, code: string): string {
  const ordered = inOrder(query, orderOf(query));
  const token = PromoSticker + code;
  const at = placeOf(ordered, token);
  if (at >= 0) return ordered.slice(0, at) + ordered.slice(at + token.length);
  return ordered.replace(/\?q=[^&]*/, (choice) => choice + token);
}

/** Whether two queries choose the same products, in whatever order and on whatever page. */
export function isSameChoice(query: string, other: string): boolean {
  const [choice, otherChoice] = [query, other].map((one) => inOrder(one, 'relevance').split('&')[0]);
  return choice === otherChoice;
}
