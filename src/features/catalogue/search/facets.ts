import { appConstants } from '../../../core/appConstants';
import type { IndexAnswer } from '../../../platform/hostedSearch';

/** A property of products by which a search is narrowed. */
export type SearchFacet = {
  attribute: string;
  title: string;
  /** Its first values switch without the loader. */
  isQuick?: boolean;
};

/** The sections of the filter sheet, in their order. */
export const SearchFacets: SearchFacet[] = [
  { attribute: 'brandName', title: appConstants.Brand },
  { attribute: 'age', title: appConstants.Age },
  { attribute: 'benefits', title: appConstants.Benefits },
  { attribute: 'colour', title: appConstants.Colour },
  { attribute: 'concerns', title: appConstants.Concerns },
  { attribute: 'coverage', title: appConstants.Coverage },
  { attribute: 'finish', title: appConstants.Finish },
  { attribute: 'format', title: appConstants.Format },
  { attribute: 'fragranceFamily', title: appConstants.FragranceFamily },
  { attribute: 'gifts', title: appConstants.Gifts },
  { attribute: 'keyFeatures', title: appConstants.KeyFeatures },
  { attribute: 'nappieSize', title: appConstants.NappieSize },
  { attribute: 'priceRange', title: appConstants.PriceRange },
  { attribute: 'skinType', title: appConstants.SkinType },
  { attribute: 'sunProtection', title: appConstants.SunProtection },
  { attribute: 'promoCatalogues', title: appConstants.PromoCatalogue, isQuick: true },
];

export const promotionTypes: SearchFacet = { attribute: 'promoType', title: appConstants.PromoType };

/** The chosen values by their attribute. */
export type Chosen = { [attribute: string]: string[] };

export function toggled(chosen: Chosen, attribute: string, value: string): Chosen {
  const before = chosen[attribute] ?? [];
  const isChosen = before.includes(value);
  return { ...chosen, [attribute]: isChosen ? before.filter((other) => other !== value) : [...before, value] };
}

/** One of an attribute's values is enough, but every attribute must be met. */
export const filtersFor = (chosen: Chosen, except?: string) =>
  Object.entries(chosen)
    .filter(([attribute, values]) => attribute !== except && values.length > 0)
    .map(([attribute, values]) => values.map((value) => `${attribute}:${value}`));

/** The values that a search offers, by their attribute. */
export type Offered = { [attribute: string]: { counts: Record<string, number>; order?: string[] } };

/** Each answer tells of other attributes; what a later one says counts. */
export function offeredBy(answers: IndexAnswer<unknown>[]): Offered {
  const order = answers[0]?.renderingContent?.facetOrdering?.values;
  const counts = Object.assign({}, ...answers.map(({ facets }) => facets)) as NonNullable<
    IndexAnswer<unknown>['facets']
  >;
  return Object.fromEntries(
    Object.entries(counts).map(([attribute, values]) => [
      attribute,
      { counts: values, order: order?.[attribute]?.order },
    ]),
  );
}

const most = 10;

/**
 * What a section shows: the chosen values first, which stay even where nothing has them any more, then those of the most
 * products, unless the index has an order of its own.
 */
export function valuesOf(attribute: string, offered: Offered, chosen: Chosen): { value: string; isRefined: boolean }[] {
  const { counts = {}, order = [] } = offered[attribute] ?? {};
  const refined = chosen[attribute] ?? [];
  const placeOf = (value: string) => (order.includes(value) ? order.indexOf(value) : order.length);
  return [...new Set([...refined, ...Object.keys(counts)])]
    .map((value) => ({ value, isRefined: refined.includes(value) }))
    .sort(
      (a, b) =>
        placeOf(a.value) - placeOf(b.value) ||
        Number(b.isRefined) - Number(a.isRefined) ||
        (counts[b.value] ?? 0) - (counts[a.value] ?? 0) ||
        a.value.localeCompare(b.value, 'en'),
    )
    .slice(0, most);
}
