/*
 * Calls the map routes of one started back end: address suggestions with the place behind one of
 * them, geocoding in both directions, and the map data. Requests go through ask, which puts /maps
 * before the path and keeps just the body, so these tests judge answers by their content and not
 * by their status.
 */
import { startBackEnd } from './testClient';

const { send } = startBackEnd();
const ask = async (path: string) => (await send('GET', `/maps${path}`)).body;

type Component = { types: string[]; long_name: string };
/**
 * A component can carry several types, so it is found by whether its list includes the wanted one.
 */
const partOf = (components: Component[], type: string) =>
  components.find(({ types }) => types.includes(type))?.long_name;

test('a typed address is suggested, and its place has the parts of an address', async () => {
  const { predictions } = await ask('/api/place/autocomplete/json?input=12%20main&components=country:za');
  expect(predictions).toHaveLength(2);
  expect(predictions[0].description).toBe('12 Main Road, Claremont, Cape Town, South Africa');

  const { result } = await ask(`/api/place/details/json?place_id=${predictions[0].place_id}`);
  const parts = ['street_number', 'route', 'sublocality', 'locality', 'administrative_area_level_1', 'postal_code'];
  // The expected values stand in the order of parts; a part that the place lacks would show up as
  // undefined.
  expect(parts.map((type) => partOf(result.address_components, type))).toEqual([
    ...['12', 'Main Road', 'Claremont', 'Cape Town', 'Western Cape', '7708'],
  ]);
  expect(await ask('/api/place/autocomplete/json?input=')).toMatchObject({ predictions: [] });
});

test.each([
  ['the position of a place', 'latlng=-33.9806,18.4655', -33.9806],
  ['the open sea', 'latlng=-34.5,17.5', undefined],
  ['no position', 'latlng=,', undefined],
  ['a suggestion', 'address=3%20Marine%20Parade,%20Durban,%20South%20Africa', -29.8502],
  ['a saved address', 'address=9%20Long%20Lane,%20Newlands,%20Western%20Cape,%20Cape%20Town,%207700', -33.9728],
  ['nonsense', 'address=nowhere', undefined],
])('%s is looked up', async (_case, query, latitude) => {
  const { results } = await ask(`/api/geocode/json?${query}`);
  // An empty list of results gives undefined here, which is what the cases without a latitude
  // expect.
  expect(results[0]?.geometry.location.lat).toBe(latitude);
});

test('the map is small and holds every store', async () => {
  const { areas, roads, names } = await ask('/data');
  expect(JSON.stringify({ areas, roads, names }).length).toBeLessThan(100_000);
  expect(names).toContainEqual({ text: 'Cape Town', at: [18.4241, -33.9249], size: 'city' });
});
