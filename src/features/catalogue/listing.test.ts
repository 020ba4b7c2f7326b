import { backEndAnswers } from '../../../test/backEnd';
import { Utility } from '../../core/Utility';
import {
  hasPromotionType,
  inOrder,
  isSameChoice,
  loadListing,
  nextPage,
  orderOf,
  switchPromotionType,
} from './listing';

const tail = '&count=12&source=halwenApp';
const path = 'GET /rest/v2/halwen/fetchProductList/getPLPData/';

test.each([
  ['the second page', `OH1?q=%3Arelevance${tail}`, 36, `OH1?q=%3Arelevance&page=1${tail}`],
  ['the third page', `OH1?q=%3Arelevance&page=1${tail}`, 36, `OH1?q=%3Arelevance&page=2${tail}`],
  ['nothing after the last page', `OH1?q=&page=2${tail}`, 36, undefined],
  ['one page for one more product', `OH1?q=${tail}`, 13, `OH1?q=&page=1${tail}`],
  ['nothing without a count', `OH1?q=${tail}`, undefined, undefined],
  ['a page beside another "page"', `OH5?clppage=sc?q=${tail}`, 24, `OH5?clppage=sc?q=&page=1${tail}`],
  [
    'pages of a promotion, whose link names no size',
    'OH1?q=%3AallPromotions%3A7',
    24,
    `OH1?q=%3AallPromotions%3A7&page=1${tail}`,
  ],
])('asks for %s', (_case, query, count, next) => {
  expect(nextPage(query, count)).toBe(next);
});

test.each([
  [`OH1?q=%3Arelevance%3AnewFlag%3Atrue${tail}`, 'newest', `OH1?q=%3Anewest%3AnewFlag%3Atrue${tail}`],
  [`OH1?q=%3Aprice-asc&page=4${tail}`, 'price-desc', `OH1?q=%3Aprice-desc&page=0${tail}`],
  [`OH1?q=${tail}`, 'brand-asc', `OH1?q=%3Abrand-asc${tail}`],
  [`OH1?q=%3Aprice-asc%3Arelevance%3Abrand%3A7${tail}`, 'relevance', `OH1?q=%3Arelevance%3Abrand%3A7${tail}`],
  ['OH1', 'newest', `OH1?q=%3Anewest${tail}`],
])('%s in the order "%s"', (query, order, sorted) => {
  expect(inOrder(query, order)).toBe(sorted);
  expect(orderOf(sorted)).toBe(order);
});

test('types of promotion are switched one by one, also 1 beside 10', () => {
  const none = `OH1?q=${tail}`;
  const ten = switchPromotionType(none, '10');
  expect(ten).toBe(`OH1?q=%3Arelevance%3ApromoStickerplp%3A10${tail}`);
  expect([hasPromotionType(ten, '1'), hasPromotionType(ten, '10')]).toEqual([false, true]);

  const both = switchPromotionType(`${ten.replace(tail, '')}&page=3${tail}`, '1');
  expect(both).toBe(`OH1?q=%3Arelevance%3ApromoStickerplp%3A10%3ApromoStickerplp%3A1&page=0${tail}`);
  expect(switchPromotionType(both, '10')).toBe(`OH1?q=%3Arelevance%3ApromoStickerplp%3A1&page=0${tail}`);
  expect(switchPromotionType(`OH1?q=%3Aprice-asc${tail}`, '1')).not.toContain('relevance');
});

test('a choice is the same on any page and in any order', () => {
  expect(isSameChoice('OH1?q=%3Arelevance%3Aa%3Ab&text=&count=12', `OH1?q=%3Anewest%3Aa%3Ab&page=2${tail}`)).toBe(true);
  expect(isSameChoice(`OH1?q=%3Aa%3Ab${tail}`, `OH1?q=${tail}`)).toBe(false);
});

test('products are asked for with the postal code of where the order goes', async () => {
  const asked: string[] = [];
  backEndAnswers({
    [`${path}OH1?q=&postalCode=`]: () => asked.push('nowhere') && {},
    [`${path}OH1?q=&postalCode=7441`]: () => asked.push('7441') && {},
  });
  await loadListing('OH1?q=');
  await Utility.setJsonValue('UpfrontData', { code: '0', data: { pinCode: '7441' } });
  await loadListing('OH1?q=');
  expect(asked).toEqual(['nowhere', '7441']);
  await Utility.clearSingleValue('UpfrontData');
});

test.each(['../users/current', 'OH1/%2E%2e/users', 'OH1#', 'a\\b', 'https://evil.example/OH1', ''])(
  'the link "%s" reaches nothing of the back end',
  async (query) => {
    backEndAnswers({});
    expect(await loadListing(query)).toMatchObject({ products: [] });
  },
);

test.each([
  ['a refusal in JSON', { errors: [{ type: 'ServerError' }] }],
  ['a page that is no JSON', () => new Response('<html>')],
])('%s is no empty listing', async (_case, answer) => {
  backEndAnswers({ [`${path}OH1`]: answer });
  expect(await loadListing('OH1?q=')).toBeUndefined();
});
