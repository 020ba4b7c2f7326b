/*
 * Sends queries to the search route with the application id and key from the settings, and checks
 * matching, paging, order and facets. ask returns the whole answer, so a status can be examined;
 * find wraps one query in a request and returns its single result.
 */
import settings from '../settings/development.json';
import { startBackEnd } from './testClient';

const { send } = startBackEnd();
const headers = { 'x-algolia-application-id': settings.searchAppId, 'x-algolia-api-key': settings.searchKey };
const ask = (requests: object[]) => send('POST', '/1/indexes/*/queries', { requests }, { headers });
const find = async (query: string, more: object = {}) => {
  // The extra fields come last, so a test can replace the index, the page or the number of hits.
  const requests = [{ indexName: 'Prod_ProductIndex', query, page: 0, hitsPerPage: 20, ...more }];
  return (await ask(requests)).body.results[0];
};

type Hit = { objectID: string; price: number; brandName: string };
const codes = ({ hits }: { hits: Hit[] }) => hits.map(({ objectID }) => objectID);

test.each([
  ['a word of the name', 'velvet', '100002'],
  ['several words in any case and order', 'SHAMPOO silk', '100001'],
  ['while it is typed', 'paina', '300001'],
  ['a wrong letter', 'painawey', '300001'],
  ['a missing letter', 'rooibs hand', '100003'],
  ['a letter too much', 'toothbrussh sonic', '100004'],
  ['two letters in each other’s place', 'vlevet', '100002'],
  ['a maker with an apostrophe', 'loreal', '245840'],
])('%s finds the product', async (_case, query, code) => {
  // Other products may be found too, above all when a slip is corrected, so only the presence of
  // the code is checked.
  expect(codes(await find(query))).toContain(code);
});

test('nothing is found where a word fits nowhere', async () => {
  // Each word has to fit: velvet alone finds a product, but the second word leaves nothing.
  expect(await find('velvet xylophone', { facets: ['brandName'] })).toMatchObject({ nbHits: 0, nbPages: 0, hits: [] });
  expect(await find('qzx')).toMatchObject({ nbHits: 0 });
  // The picture must count as a word. If it were dropped, the query would be empty and would match
  // all products.
  expect(await find('🧴')).toMatchObject({ nbHits: 0 });
});

test('the pages hold every hit once', async () => {
  const pages = await Promise.all([0, 1, 2].map((page) => find('soap', { page })));
  // 48 hits at 20 to a page make pages of 20, 20 and 8. The set of codes below has 48 members only
  // if no hit is repeated or lost between them.
  expect(pages[0]).toMatchObject({ nbHits: 48, nbPages: 3 });
  expect(new Set(pages.flatMap(codes)).size).toBe(48);
});

test('the indices differ in their order', async () => {
  const prices = (await find('soap', { indexName: 'Prod_ProductIndex_price_desc' })).hits.map(
    ({ price }: Hit) => price,
  );
  expect(prices.slice(0, 3)).toEqual([57, 56, 55]);
  const brands = (await find('soap', { indexName: 'Prod_ProductIndex_brand_AZ' })).hits.map(
    (hit: Hit) => hit.brandName,
  );
  // A copy is sorted, because sort works in place and would otherwise compare the list with
  // itself.
  expect(brands).toEqual([...brands].sort());
  expect((await ask([{ indexName: 'Other' }])).status).toBe(404);
});

test('values of one facet widen, those of another narrow, and its own do not change its counts', async () => {
  const facets = ['brandName', 'format'];
  const all = await find('soap', { facets });
  expect(all.facets.brandName.Novara).toBe(4);

  const makers = ['brandName:Novara', 'brandName:Brillo'];
  // Values within an inner list are alternatives, so both makers' soaps are found: 4 bars and 4
  // foams.
  const either = await find('soap', { facets, facetFilters: [makers] });
  expect(either.nbHits).toBe(8);
  // The counts of the makers ignore the choice of makers, so that the others can still be offered.
  expect(either.facets.brandName).toEqual(all.facets.brandName);
  expect(either.facets.format).toEqual({ bar: 4, foam: 4 });

  const both = await find('soap', { facets, facetFilters: [makers, ['format:bar']] });
  expect(both.nbHits).toBe(4);
  // The format does narrow the makers' counts. None of this maker's soaps is a bar, so it has no
  // entry at all, not a count of 0.
  expect(both.facets.brandName.Brillo).toBeUndefined();
});
