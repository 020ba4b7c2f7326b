/*
 * Checks the product listing and the list of makers through requests like the app's. `visitor`
 * starts a back end and asks with a device token; `listings` builds on it, turns a link into a
 * listing address with `LinkGenerate` and picks the answer apart. The expected totals, codes and
 * prices follow from the seeds, so a change of the seeds can break them.
 */
import { LinkGenerate } from '../src/features/content/contentLinks';
import { brandCodes } from '../src/data/samples/brands';
import { products } from './seeds/products';
import { startBackEnd } from './testClient';

const shop = '/rest/v2/halwen';

/**
 * The token is fetched once and serves every request of the returned function. Paths are given
 * without the shop's base.
 */
async function visitor() {
  const { send, deviceToken } = startBackEnd();
  const token = await deviceToken();
  return async (path: string) => (await send('GET', `${shop}${path}`, undefined, { token })).body;
}

type Listed = { id: string; price: { value: number }; position: string };
type Value = { code: string; count: number; selected: boolean; url: string };
type Facet = { code: string; values: Value[] };

/**
 * `codes` and `valuesOf` fall back to empty arrays, but `listed` stays undefined when the answer
 * has no products, so that tests can tell.
 */
async function listings() {
  const ask = await visitor();
  return async (link: string) => {
    const {
      products: listed,
      pageData,
      filters,
      sortData,
    } = await ask(`/fetchProductList/getPLPData/${LinkGenerate(link)}&postalCode=`);
    const valuesOf = (code: string): Value[] => filters.find((facet: Facet) => facet.code === code)?.values ?? [];
    const codes = (listed ?? []).map(({ id }: Listed) => id);
    return { listed: listed as Listed[], codes, total: pageData.totalCount, valuesOf, sortData };
  };
}

// Each row has a link, the total and the code of the first product; undefined skips that last
// check. Some rows belong together: a maker's code and name must give the same 32 products, and a
// value that nothing has must leave the 3 heel balms as they are, not empty the listing.
test.each([
  ['what is new in beauty', '/beauty/c/OH10001?q=%3Arelevance%3AnewFlag%3Atrue&text=&count=12', 36, '100002'],
  ['the soaps', '/toiletries/c/OH10010?clppage=sc', 48, '600001'],
  ['the smallest category', '/toiletries/foot-care/heel-balm/c/OH300278', 3, '600001'],
  ['a category within others', '/beauty/c/OH10001?q=:relevance:category:OH200001:category:OH400016', 18, undefined],
  ['one promotion', 'OH1?q=%3Arelevance%3AallPromotions%3A202211182345131046', 2, '272178'],
  ['a maker by code', '/0000MKRO', 32, '100002'],
  ['a maker by name', '/brands/maison-karoo', 32, '100002'],
  ['an unknown category', '/c/OH999999', 24, '359785'],
  ['a value that nothing has', '/c/OH300278?q=%3Arelevance%3ACONCERNS%3Aboredom', 3, '600001'],
])('%s', async (_case, link, total, first) => {
  const answer = await (await listings())(link);
  expect(answer.total).toBe(total);
  if (first) expect(answer.codes[0]).toBe(first);
});

test('a category without products has none', async () => {
  // The field is left out rather than sent as an empty array, while the total is still there.
  const { listed, total } = await (await listings())('/c/OH10099');
  expect([listed, total]).toEqual([undefined, 0]);
});

test('pages follow one another in the order asked for', async () => {
  const list = await listings();
  const soaps = '/c/OH10010?q=%3Aprice-desc';
  const first = await list(`${soaps}&page=0&count=12`);
  const second = await list(`${soaps}&page=1&count=12`);
  // Two pages of 12 run from 57 down to 34 without a gap or a repeat. Positions count on across
  // pages, so the second starts at 13. The 48 soaps fill pages 0 to 3, which leaves nothing for
  // page 4.
  const prices = [...first.listed, ...second.listed].map(({ price }) => price.value);
  expect(prices).toEqual(Array.from({ length: 24 }, (_, i) => 57 - i));
  expect(second.listed[0].position).toBe('13');
  expect((await list(`${soaps}&page=4&count=12`)).listed).toBeUndefined();
});

test('a value is switched on and off by its address and leaves the other values of its filter on offer', async () => {
  const list = await listings();
  const all = await list('/c/OH10010');
  const [combo] = all.valuesOf('promoStickerplp').filter(({ code }) => code === '6');
  const onlyHere = all.valuesOf('onlyAtHalwenFlag').find(({ code }) => code === 'true');
  expect([combo.count, onlyHere?.count, all.valuesOf('FORMAT').length]).toEqual([16, 16, 6]);

  const chosen = await list(combo.url);
  expect(chosen.total).toBe(16);
  // One value is chosen, yet three are offered, as a filter's own choice does not narrow its
  // values.
  expect(
    chosen
      .valuesOf('promoStickerplp')
      .map(({ selected }) => selected)
      .sort(),
  ).toEqual([false, false, true]);
  // The address of a selected value leaves that value out, which brings back all 48 soaps.
  const again = chosen.valuesOf('promoStickerplp').find(({ selected }) => selected);
  expect((await list(again?.url ?? '')).total).toBe(48);

  // This count was taken with the promotion type still chosen, so it must equal the total under
  // both filters.
  const [liquid] = chosen.valuesOf('FORMAT');
  const both = await list(liquid.url);
  expect(both.total).toBe(liquid.count);
  const beauty = await list('/c/OH10001');
  // The blanks and the ampersand in this value must survive being encoded into an address and read
  // back.
  const violet = beauty.valuesOf('FRAGRANCE FAMILY').find(({ code }) => code === 'citrus & florals');
  expect((await list(violet?.url ?? '')).total).toBe(violet?.count);
});

test('beauty is a department to get lost in', async () => {
  expect((await (await listings())('/beauty/c/OH10001')).total).toBeGreaterThan(1000);
});

test('every maker has a code and an initial', async () => {
  const ask = await visitor();
  const { brandInitials, brandList } = await ask('/all-brands?category=');
  expect(brandList).toHaveLength(new Set(products.map(({ brand }) => brand)).size);
  expect(brandList).toContainEqual({ brandName: '7 Dunes', brandCode: brandCodes['7 Dunes'] });
  // Comparing the makers without a code, not their number, lets a failure show which they are.
  expect(brandList.filter(({ brandCode }: { brandCode?: string }) => !brandCode)).toEqual([]);
  expect(brandInitials.slice(0, 3)).toEqual(['7', 'A', 'B']);
  expect((await ask('/all-brands?category=OH10008')).brandInitials).toEqual(['7', 'H', 'L']);
});
