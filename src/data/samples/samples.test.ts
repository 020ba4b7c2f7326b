/*
 * Checks the sample data as the index hands it out: the counts in two listings, the form of the
 * addresses, and the texts, stock and prices of single products. Several tests flatten the data
 * with `inside`, a recursive walk that gives a value and then whatever lies below it, and filter
 * the resulting list. The expected numbers are counted from the data, so a record added to a
 * listing or taken away has to be followed here.
 */
import * as samples from '.';

const { DataCategory, DataCategoryNew, DataNavigate, OverlayData } = samples;
const { DataSizeAndStyle, DataPromotions, DataSize, DataStyle, DataOTC, DataNonOTC } = samples;
const details = { DataSizeAndStyle, DataPromotions, DataSize, DataStyle, DataOTC, DataNonOTC };

/** Every list, record and text inside a value, that included. */
const inside = (value: unknown): unknown[] =>
  typeof value === 'object' && value !== null ? [value, ...Object.values(value).flatMap(inside)] : [value];

test('ten answers, in which nothing is null or empty', () => {
  expect(Object.keys(samples)).toHaveLength(10);
  for (const value of inside({ ...samples })) {
    expect(value).not.toBeNull();
    if (typeof value === 'object') expect(Object.keys(value as object)).not.toEqual([]);
  }
});

// Each row holds a listing, the number of values in each of its filters, in order, and then how
// many products have promotions, stickers without a promotion, and another variant.
test.each([
  ['eyeshadows', DataCategoryNew, [17, 20, 7, 3, 8, 4, 3, 4, 2, 1, 2, 1, 2], 8, 0, 6],
  ['lip glosses', DataCategory, [2, 11, 15, 1, 2, 31, 5, 1, 3, 2, 2, 1, 1], 2, 4, 9],
])('the listing of %s has its filters and products', (_name, { filters, products }, counts, offers, news, variants) => {
  expect(filters.map((filter) => (filter as { values: object[] }).values.length)).toEqual(counts);
  const having = (member: string) => products.filter((product) => member in product);
  expect([having('potentialPromotions').length, having('nonPromoStickerUrls').length]).toEqual([offers, news]);
  expect(products.filter(({ otherVariant }) => otherVariant)).toHaveLength(variants);
  for (const { description } of products) if (description) expect(description).toMatch(/^.{24,70}$/);
  for (const record of inside({ filters, products })) {
    // Arrays are passed over because their keys are indices, which sort as texts: with eleven
    // entries '10' would come before '2'.
    if (!Array.isArray(record) && typeof record === 'object') {
      expect(Object.keys(record as object)).toEqual(Object.keys(record as object).sort());
    }
  }
});

test('a filter’s value leads to the listing with that value more', () => {
  const addresses = inside(DataCategory.filters).filter((text) => /^\/beauty/.test(String(text)));
  // This equals the sum of the lip gloss counts above: 2 + 11 + 15 + 1 + 2 + 31 + 5 + 1 + 3 + 2 +
  // 2 + 1 + 1 = 77.
  expect(addresses).toHaveLength(77);
  // %3A is an encoded colon, so a further value is appended as `:brand:00008NMV`. In the promotion
  // below, %2B keeps the plus signs from being read as spaces.
  const path = '%3Arelevance%3Acategory%3AOH200001%3Acategory%3AOH300006%3Acategory%3AOH400033';
  expect(addresses).toContain(`/beauty/c/OH10001?q=${path}%3Abrand%3A00008NMV`);
  expect(addresses).toContain(`/beauty/c/OH10001?q=${path}%3ApromoCatalogue%3AYou%2BPay%2BLess`);
});

test('pictures have addresses of their own below the back end', () => {
  const addresses = inside({ DataCategory, DataCategoryNew, ...details })
    .filter((text) => typeof text === 'string')
    .filter((text) => text.startsWith('/medias/'));
  // Without this, an empty list would pass the loop below unnoticed.
  expect(addresses.length).toBeGreaterThan(100);
  for (const address of addresses) {
    expect(address).toMatch(/^\/medias\/[\w-]*(\.png)?\?context=[A-Za-z0-9]{156,195}(&attachment=true)?$/);
  }
});

test.each(Object.entries(details))('%s has the texts of its product', (_name, product) => {
  expect(product.copyWriteDescription).toMatch(/^<p>.*<\/p>$/s);
  expect(product.copyWriteDescription.length).toBeGreaterThanOrEqual(143);
  expect(product.copyWriteDescription.length).toBeLessThanOrEqual(222);
  // `in` gives a boolean and `toBe` is strict, so a flag that is left out fails as well.
  expect('ingredients' in product).toBe(product.isIngredientsDataAvailable);
  expect('usageInstructions' in product).toBe(product.isUsageDataAvailable);
});

test('a medicine has a stock without a number, and its own size among the others', () => {
  // `toEqual` passes over undefined members, such as the `stockLevel` that `stockOf` gives for an
  // uncounted variant.
  expect(DataOTC.stock).toEqual({ stockLevelStatus: 'inStock' });
  expect(DataOTC.variantSizes?.map(({ code }) => code)).toEqual(['3506', '3507']);
  expect(DataSizeAndStyle.variantSizes?.[1].url).toBe(
    '/axe_aerosol-deodorant-body-spray-dark-temptation-200ml/p/193346',
  );
  // The price has a no-break space after the R, which a plain space wouldn't match; 245 is 350
  // less 30 per cent.
  expect(DataSize.price).toMatchObject({ formattedValue: 'R\u00a0350.00', grossPriceWithPromotionApplied: 245 });
});

test('the menu and the filter by category', () => {
  expect(DataNavigate.children).toHaveLength(9);
  expect(JSON.stringify(DataNavigate)).not.toContain('{origin}');
  const [{ navigation }] = OverlayData.filters;
  expect(inside(navigation).filter((value) => typeof value === 'string')).toHaveLength(20);
});
