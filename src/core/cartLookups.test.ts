import { backEndAnswers, localBackEnd } from '../../test/backEnd';
import { signIn } from '../../test/signIn';
import { clearLogoutCache } from './cacheGroups';
import { countItems, getCartRedirection, getExistingCart, getOTCCart } from './cartLookups';
import { fetchFail } from './serviceAnswer';
import { store } from './store';
import { Utility } from './Utility';

const shoppingPath = 'POST /rest/v2/halwen/halwenapp/pwaExistingCart';
const medicationPath = 'GET /rest/v2/halwen/halwenapp/pwaCart/getOtcCart';

const line = { sku: '100001', quantity: 2 };
const filled = { cart: { cartID: 'c1', products: [line, line] } };
const medicine = { result: { code: '0' }, products: [line] };
const none = { result: { code: '02' } };

beforeEach(() => Utility.clearMultipleValues(['ExistingCartUrl', 'GetOTCCartUrl', 'ExistingCart']));

test.each([
  ['both carts', filled, medicine, 'Cart', 'CartLandingPage'],
  ['the shopping cart', filled, none, 'ShoppingNavigator', 'ShoppingCartPage'],
  ['a shopping cart with an empty list', { cart: { products: [] } }, none, 'ShoppingNavigator', 'ShoppingCartPage'],
  ['the medication cart', { cart: { cartID: 'c1' } }, medicine, 'ShoppingNavigator', 'OTCCartPage'],
  ['no cart', {}, none, 'Cart', 'CartLandingPage'],
  ['two failures', { errors: [] }, { errors: [] }, 'Cart', 'CartLandingPage'],
])('the page for %s', async (_case, shopping, medication, navigatorName, screenName) => {
  await Utility.setJsonValue('ExistingCart', { waiting: true });
  backEndAnswers({ [shoppingPath]: shopping, [medicationPath]: medication });
  expect(await getCartRedirection()).toEqual({ navigatorName, screenName });
  const isDropped = screenName === 'ShoppingCartPage'; // the page prices the server's cart, not one left waiting
  expect(await Utility.getJsonValue('ExistingCart')).toEqual(isDropped ? {} : { waiting: true });
});

test.each([
  ['a cart', filled, medicine, 2],
  ['the news that there is none', {}, none, 2],
  ['an error', { errors: [{ type: 'ServerError' }] }, { result: { code: '08' } }, 4],
  ['a cart with a damaged line', { cart: { products: [null] } }, { ...medicine, products: [{ quantity: 1 }] }, 4],
  ['a cart whose lines are no list', { cart: { products: {} } }, { ...medicine, products: 'none' }, 4],
  ['a page that is no JSON', () => new Response('<html>'), () => new Response('<html>'), 4],
])('%s is kept, or asked for again', async (_case, shopping, medication, requests) => {
  const sent = backEndAnswers({ [shoppingPath]: shopping, [medicationPath]: medication });
  for (let i = 0; i < 2; i++) {
    await getExistingCart();
    await getOTCCart();
  }
  expect(sent).toHaveLength(requests);
});

test('looks at the same moment share one request', async () => {
  const sent = backEndAnswers({ [shoppingPath]: filled });
  expect(await Promise.all([getExistingCart(), getExistingCart(), getExistingCart()])).toEqual([
    filled,
    filled,
    filled,
  ]);
  expect(sent).toHaveLength(1);
});

test('a cart that hangs holds up nobody who comes later', async () => {
  const answers = [new Promise(() => {}), filled];
  const sent = backEndAnswers({ [shoppingPath]: () => answers.shift() });
  getExistingCart();
  while (sent.length === 0) await new Promise((done) => setTimeout(done, 5));
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now + 2000);
  expect(await getExistingCart()).toEqual(filled);
  clock.mockRestore();
});

test('a cart that was asked for before a change is neither shared nor kept', async () => {
  const before = { cart: { cartID: 'c1', products: [] } };
  let release = (_cart: object) => {};
  const cameLate = new Promise((resolve) => (release = resolve));
  const carts = [cameLate, filled];
  const sent = backEndAnswers({ [shoppingPath]: () => carts.shift() });
  const late = getExistingCart();
  while (sent.length === 0) await new Promise((done) => setTimeout(done, 5));

  store.dispatch({ type: 'change_cart' });
  expect(await getExistingCart()).toEqual(filled);
  release(before);
  expect(await late).toEqual(before);
  expect(await getExistingCart()).toEqual(filled);
});

test('a cart that comes late does not become the next customer’s', async () => {
  const backEnd = localBackEnd();
  await signIn('siobhan');
  await backEnd.control({ answer: { path: '/pwaExistingCart', hold: 'late' } });
  const late = getExistingCart();
  while ((await backEnd.requests('/pwaExistingCart')).length === 0) await new Promise((done) => setTimeout(done, 5));
  await clearLogoutCache();
  await signIn('pieter');
  const next = getExistingCart();
  await backEnd.control({ release: { name: 'late' } });
  expect(await late).toEqual({});
  expect(await next).not.toHaveProperty('cart');
  expect(await getExistingCart()).not.toHaveProperty('cart');
});

test.each([
  [filled, medicine, { onlyFound: true }, 6],
  [filled, { ...medicine, result: { code: '05' } }, { onlyFound: true }, 4],
  [filled, { ...medicine, result: { code: '05' } }, { onlyFound: false }, 6],
  [fetchFail('offline'), fetchFail('offline'), { onlyFound: false }, 0],
])('counts the units of both carts (%#)', (shopping, medication, options, count) => {
  expect(countItems(shopping, medication, options)).toBe(count);
});
