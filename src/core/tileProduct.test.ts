import { type PlpProduct, listedProduct } from '../features/catalogue/listedProducts';
import { lookedUpProduct, type MultiSkuProduct } from './multiSkuProducts';
import { foundProduct, type SearchHit } from '../features/catalogue/searchHits';
import { tilesOf } from './tileProduct';

const lookedUp = (fields: Partial<MultiSkuProduct>) => lookedUpProduct({ code: '7', ...fields });
const listed = (fields: Partial<PlpProduct>) => listedProduct({ id: '7', sku: '7', ...fields });
const found = (fields: Partial<SearchHit>) => foundProduct({ objectID: '7', ...fields });

test('a batch is counted, changed and opened by the code that carts know', () => {
  expect(lookedUp({ code: '100008-1', sku: '100008' })).toMatchObject({ id: '100008', sku: '100008' });
  expect(lookedUp({ code: '100003' })).toMatchObject({ id: '100003', sku: '100003' });
});

test.each([
  ['a look-up with thousands', lookedUp({ price: { formattedValue: 'R\u00a01,299.00' } }), 'R 1299.00'],
  ['a look-up with a space for the thousands', lookedUp({ price: { formattedValue: 'R 1 299.00' } }), 'R 1299.00'],
  [
    'a look-up on promotion',
    lookedUp({ price: { formattedValue: 'R9', grossPriceWithPromotionApplied: 89.9 } }),
    'R 89.90',
  ],
  ['a look-up without a price', lookedUp({ price: null }), ''],
  ['a listing', listed({ price: { value: 20, grossPriceWithPromotionApplied: 0 } }), 'R 20.00'],
  ['a listing on promotion', listed({ price: { value: 20, grossPriceWithPromotionApplied: 15.5 } }), 'R 15.50'],
  ['a hit', found({ price: 20 }), 'R 20.00'],
  ['a hit on promotion', found({ price: 20, promoWithAppliedGrossPriceValue: 15.5 }), 'R 15.50'],
])('the price of %s', (_case, { price }, text) => {
  expect(price).toBe(text);
});

test.each([
  [4.25, '4,3'],
  ['4', '4,0'],
  ['0.0', ''],
  [undefined, ''],
])('a mean rating of %s reads "%s"', (averageRating, text) => {
  expect(lookedUp({ averageRating }).rating).toBe(text);
});

test.each([
  [1, 1, 'Delivery in 1 day'],
  [1, 2, 'Delivery in 1-2 days'],
  [4, 4, 'Delivery in 4 days'],
  [1, 0, ''],
  [undefined, undefined, ''],
])('from %s to %s days read "%s"', (minimumETA, maximumETA, text) => {
  expect(listed({ ETADetails: { minimumETA, maximumETA } }).estimate).toBe(text);
});

test('two stickers of the first promotion show, and all that belong to no promotion', () => {
  const potentialPromotions = [{ stickers: ['/a', '/b', '/c'] }, { stickerMediaUrls: ['/d'] }];
  const nonPromoStickerUrls = ['/new', '/vegan', '/local'];
  expect(listed({ potentialPromotions, nonPromoStickerUrls }).stickers).toEqual(['/a', '/b', ...nonPromoStickerUrls]);
  expect(found({ stickerUrls: ['/a', '/b', '/c'] }).stickers).toEqual(['/a', '/b']);
});

test('a hit is on promotion by its code, any other product by its list, which may be empty', () => {
  expect(found({ promoPrimaryCode: ' ' })).toMatchObject({ isOnPromotion: false, promotions: [] });
  expect(found({ promoPrimaryCode: 'p1' })).toMatchObject({ isOnPromotion: true, promotions: [{ code: 'p1' }] });
  expect(listed({ potentialPromotions: [] })).toMatchObject({ isOnPromotion: true, promotions: [] });
  expect(lookedUp({})).toMatchObject({ isOnPromotion: false, promotions: [] });
});

test.each([
  [{ vendorCode: 'OTD' }, true],
  [{ vendorCode: 'other' }, false],
  [{ vendorCode: 'OTD', otcFlag: true }, false],
  [{ vendorCode: 'OTD', onlineOnlyFlag: true, onlineOnly: true }, false],
])('%j may stand in a store: %s', (fields, showFind) => {
  expect([lookedUp(fields), listed(fields), found(fields)].map((product) => product.showFind)).toEqual(
    Array(3).fill(showFind),
  );
});

test('a damaged product doesn’t cost the list the others', () => {
  const damaged = [null, { code: '1', images: null }, { code: '2', potentialPromotions: {} }, { code: '3' }];
  const tiles = tilesOf(damaged as MultiSkuProduct[], lookedUpProduct);
  expect(tiles.map(({ id, promotions }) => [id, promotions])).toEqual(['1', '2', '3'].map((id) => [id, []]));
});
