import { appConstants } from '../../../core/appConstants';
import type { Facet, FacetValue } from '../listing';

const quickFilters = [
  { name: appConstants.DiscoveryVitality, code: appConstants.DiscoveryVitalityFlag },
  { name: appConstants.OnlineOnlyExclusives, code: appConstants.OnlineOnlyFlag },
  { name: appConstants.OnlyAtHalwen, code: appConstants.OnlyAtHalwenFlag },
  { name: appConstants.New, code: appConstants.NewFlag },
  { name: appConstants.SourcedLocally, code: appConstants.SourcedInSAFlag },
];

/** The filters that are on or off. One of them can be switched only while there are products of either kind. */
export const quickFiltersOf = (facets: Facet[], query: string) =>
  quickFilters.map(({ name, code }) => {
    const values = facets.find((facet) => facet.code === code)?.values ?? [];
    return {
      name,
      isOn: query.includes(appConstants.Percentage + code + appConstants.PercentageTrue),
      value: values.length > 1 ? values.find((value) => value.code === 'true') : undefined,
    };
  });

const elsewhere: string[] = [
  ...quickFilters.map(({ code }) => code),
  appConstants.AllCategoriesFlag,
  appConstants.PromoStickerPLP,
];

/** Collections repeat the names of departments and sections, which are no collections to a customer. */
const sections = [
  ...['brands', 'brand', 'beauty', 'luxury beauty', 'toiletries', 'electrical', 'home', 'brands a - z', 'brand a - z'],
  ...['mom and baby', 'mom & baby', 'categories', 'category', 'health and pharmacy', 'health & pharmacy'],
];

const isCollection = ({ name, code }: FacetValue, hidden: string[]) =>
  !hidden.includes(name.toLowerCase().trim()) && !/oh[12]/i.test(code);

/**
 * The filters with their values, as the sheet lists them. `titles` are names in lower case that are no collections: those
 * of the departments, and of the way to this listing.
 */
export function listedFacets(facets: Facet[], titles: string[]): Facet[] {
  const hidden = [...sections, ...titles];
  return facets
    .filter(({ code }) => !elsewhere.includes(code))
    .map((facet) =>
      /collection/i.test(facet.code)
        ? { ...facet, values: facet.values.filter((value) => isCollection(value, hidden)) }
        : facet,
    )
    .filter(({ values }) => values.length > 0);
}

const isRating = (facet: Facet) => facet.code === appConstants.AvgRating;

export const headingOf = (facet: Facet) =>
  isRating(facet) ? appConstants.Ratings : facet.name.charAt(0).toUpperCase() + facet.name.slice(1).toLowerCase();

const grades = [appConstants.FourStar, appConstants.ThreeStar, appConstants.TwoStar, appConstants.OneStar];

/** The fewest stars that a value of the ratings stands for; nothing for a value of any other filter. */
export function starsOf(facet: Facet, { name }: FacetValue): number | undefined {
  if (!isRating(facet)) return undefined;
  const place = grades.findIndex((grade) => name.includes(grade));
  return place < 0 ? 5 : 4 - place;
}

/** "pressed POWDER" as "Pressed Powder" */
export const inTitleCase = (name: string) =>
  name.toLowerCase().replace(/(^| )\S/g, (beginning) => beginning.toUpperCase());
