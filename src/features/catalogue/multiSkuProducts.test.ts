import { ratingText, stickersOf } from './multiSkuProducts';

test.each([
  [4.25, '4,3'],
  ['4', '4,0'],
  ['0.0', ''],
  [undefined, ''],
])('a mean rating of %s reads "%s"', (averageRating, text) => {
  expect(ratingText({ code: '1', averageRating })).toBe(text);
});

test('two stickers of the first promotion show, and all that belong to no promotion', () => {
  const potentialPromotions = [{ stickers: ['/a', '/b', '/c'] }, { stickerMediaUrls: ['/d'] }];
  const nonPromoStickerUrls = ['/new', '/vegan', '/local'];
  expect(stickersOf({ code: '1', potentialPromotions, nonPromoStickerUrls })).toEqual([
    ...['/a', '/b'],
    ...nonPromoStickerUrls,
  ]);
});
