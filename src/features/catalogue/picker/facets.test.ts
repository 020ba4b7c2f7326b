import type { Facet, FacetValue } from '../listing';
import { headingOf, inTitleCase, listedFacets, quickFiltersOf, starsOf } from './facets';

const value = (code: string, name = code): FacetValue => ({ code, name, url: `/c/OH1?q=%3A${code}` });
const facet = (code: string, ...values: FacetValue[]): Facet => ({ code, name: code.toUpperCase(), values });

test('collections leave out departments and sections; what has a place of its own or no value isn’t listed', () => {
  const facets = [
    facet(
      'productCollections',
      value('b1', 'Beauty'),
      value('m1', ' Makeup'),
      value('n1', 'Novara'),
      value('OH200001'),
    ),
    facet('brand', value('b1', 'Beauty')),
    ...['newFlag', 'allCategories', 'promoStickerplp'].map((code) => facet(code, value('true'))),
    facet('empty'),
  ];
  const listed = listedFacets(facets, ['beauty', 'makeup']).map(({ code, values }) => [
    code,
    ...values.map((one) => one.code),
  ]);
  expect(listed).toEqual([
    ['productCollections', 'n1'],
    ['brand', 'b1'],
  ]);
});

test.each([
  ['four-star', 4],
  ['one-star', 1],
  ['five-star', 5],
  ['unknown', 5],
])('a rating of "%s" means %s stars and up', (name, stars) => {
  expect(starsOf(facet('avgRating'), value('1', name))).toBe(stars);
  expect(starsOf(facet('brand'), value('1', name))).toBeUndefined();
});

test('texts of the back end are written like names', () => {
  expect(headingOf(facet('avgRating'))).toBe('Ratings');
  expect(headingOf(facet('skin TYPE'))).toBe('Skin type');
  expect(inTitleCase('pressed POWDER')).toBe('Pressed Powder');
});

test('a quick filter is on by the query, and can be switched while there are products of either kind', () => {
  const both = facet('newFlag', value('true'), value('false'));
  const one = facet('onlineOnlyFlag', value('true'));
  const filters = quickFiltersOf([both, one], 'OH1?q=%3Arelevance%3AonlineOnlyFlag%3Atrue&count=12');
  const told = filters.map(({ name, isOn, value: link }) => [name, isOn, !!link]);
  expect(told).toContainEqual(['New', false, true]);
  expect(told).toContainEqual(['Online-Only Exclusives', true, false]);
  expect(told).toContainEqual(['Sourced Locally', false, false]);
});
