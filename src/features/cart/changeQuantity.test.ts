import { waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { signIn } from '../../../test/signIn';
import { clearLogoutCache } from '../../core/cacheGroups';
import { getExistingCart, getOTCCart } from '../../core/cartLookups';
import { addToCarts } from './changeCart';
import { changeQuantity } from './changeQuantity';
import { priceCart } from './priceCart';

type Lines = [string, number][];
const wrong = 'Sorry, it looks like something went wrong. Try again later or send us a message if it persists.';
const removed = 'Product has been removed from your cart.';
const updated = 'Product quantity has been updated.';
const failure = { json: { errors: [{ type: 'ServerError' }] }, status: 500 };

async function arrive(cart: Lines = [], medicationCart: Lines | null = null) {
  const backEnd = localBackEnd();
  await clearLogoutCache();
  await signIn('pieter');
  await backEnd.control({ customer: { 'pieter@example.com': { cart, medicationCart } } });
  return { ...backEnd, record: () => backEnd.customer('pieter@example.com') };
}

const soap: [string, number] = ['100005', 2];
const emptyCart = { path: '/pwaExistingCart', json: {} };
const emptyAnswer = { path: '/pwaCart', json: {} };
const noWay = { path: '/pwaExistingCart', json: { code: 5, message: 'Not Found' }, status: 404 };

test.each<[string, Lines, string, 1 | -1, object | undefined, string, Lines]>([
  ['a first unit', [soap], '100001', 1, undefined, 'Added to cart (1)', [soap, ['100001', 1]]],
  ['one more', [['100001', 2], soap], '100001', 1, undefined, 'Added to cart (3)', [soap, ['100001', 3]]],
  ['one less', [['100001', 2], soap], '100001', -1, undefined, updated, [soap, ['100001', 1]]],
  ['the last unit of a product', [['100001', 1], soap], '100001', -1, undefined, removed, [soap]],
  ['the last unit of the cart', [['100001', 1]], '100001', -1, undefined, removed, []],
  [
    'a product that ran out',
    [soap],
    '910000',
    1,
    undefined,
    'Sorry, there is insufficient stock for your cart.',
    [soap],
  ],
  [
    'more than there is',
    [['910002', 2]],
    '910002',
    1,
    undefined,
    'A lower quantity of this product has been added to your cart due to insufficient stock',
    [['910002', 2]],
  ],
  ['a refused one', [soap], '910001', 1, undefined, wrong, [soap]],
  [
    'one during a payment',
    [soap],
    '910005',
    1,
    undefined,
    'Payment is in progress for this basket. Please complete payment transaction or try again later.',
    [soap],
  ],
  ['a cart that can’t be read', [soap], '100001', 1, { path: '/pwaExistingCart', ...failure }, wrong, [soap]],
  ['a gateway that doesn’t find the cart', [soap], '100001', 1, noWay, wrong, [soap]],
  ['a change that gets lost', [soap], '100001', 1, { path: '/pwaCart', cut: 'before' }, wrong, [soap]],
  [
    'a lost removal of the last one',
    [['100001', 1]],
    '100001',
    -1,
    { path: '/pwaCart', cut: 'before' },
    wrong,
    [['100001', 1]],
  ],
  [
    'a change whose answer gets lost',
    [soap],
    '100001',
    1,
    { path: '/pwaCart', cut: 'after' },
    'Added to cart (1)',
    [soap, ['100001', 1]],
  ],
  [
    'a refusal without the cart',
    [soap],
    '100001',
    1,
    { path: '/pwaCart', json: { status: { code: '4' } } },
    wrong,
    [soap],
  ],
  ['a server error', [soap], '100001', 1, { path: '/pwaCart', ...failure }, wrong, [soap]],
  ['an empty answer in place of the cart', [soap], '100001', 1, emptyCart, 'Added to cart (1)', [soap, ['100001', 1]]],
  ['an empty answer to a change', [soap], '100001', 1, emptyAnswer, wrong, [soap]],
  ['an empty answer to the last removal', [['100001', 1]], '100001', -1, emptyAnswer, wrong, [['100001', 1]]],
])('%s: the customer hears what the cart holds', async (_case, cart, sku, step, answer, message, left) => {
  const backEnd = await arrive(cart);
  const shown = cart.find(([code]) => code === sku)?.[1] ?? 0;
  if (answer) await backEnd.control({ answer });

  const outcome = await changeQuantity({ sku, step, shown });

  const count = left.find(([code]) => code === sku)?.[1] ?? 0;
  expect(outcome).toMatchObject({ message, count });
  expect((await backEnd.record()).cart).toEqual(left);
  const kept = await getExistingCart();
  expect((kept.fetch_status !== 'Fail' && kept.cart?.products) || []).toHaveLength(left.length);
});

test('a cart that is gone, such as one ordered on another phone, holds no new one up', async () => {
  const backEnd = await arrive([soap]);
  await getExistingCart();
  await backEnd.control({ answer: { ...emptyCart, times: 2 } });
  expect(await changeQuantity({ sku: '100001', step: 1, shown: 0 })).toMatchObject({ message: 'Added to cart (1)' });
  expect((await backEnd.record()).cart).toEqual([['100001', 1]]);
});

const syrup: [string, number] = ['300002', 1];

test.each<[string, Lines, string, 1 | -1, object | undefined, string, Lines]>([
  ['a first unit', [], '300001', 1, undefined, 'Added to cart (1)', [['300001', 1]]],
  ['one more', [syrup, ['300001', 1]], '300001', 1, undefined, 'Added to cart (2)', [syrup, ['300001', 2]]],
  ['the last one', [syrup, ['300001', 1]], '300001', -1, undefined, removed, [syrup]],
  [
    'more than is allowed',
    [['940002', 2]],
    '940002',
    1,
    undefined,
    'Unfortunately the quantity you chose exceeded the maximum order quantity for this product. The quantity in your cart has been reduced to the maximum order quantity.',
    [['940002', 2]],
  ],
  ['a refused one', [syrup], '940005', 1, undefined, wrong, [syrup]],
  ['a lost one', [syrup], '300001', 1, { path: '/otcCart', cut: 'before' }, wrong, [syrup]],
  [
    'a lost answer',
    [syrup],
    '300001',
    1,
    { path: '/otcCart', cut: 'after' },
    'Added to cart (1)',
    [syrup, ['300001', 1]],
  ],
  ['a cart that can’t be read', [syrup], '300001', 1, { path: '/getOtcCart', ...failure }, wrong, [syrup]],
])('medicine, %s', async (_case, cart, sku, step, answer, message, left) => {
  const backEnd = await arrive([], cart);
  const shown = cart.find(([code]) => code === sku)?.[1] ?? 0;
  if (answer) await backEnd.control({ answer });
  const outcome = await changeQuantity({ sku, step, shown, otcFlag: true });
  expect(outcome).toMatchObject({ message, count: left.find(([code]) => code === sku)?.[1] ?? 0 });
  expect((await backEnd.record()).medicationCart).toEqual(left);
  const kept = await getOTCCart();
  expect(kept).toMatchObject({ products: left.map(([code, quantity]) => ({ sku: code, quantity })) });
});

test('a changed medicine keeps its place among those of the cart', async () => {
  const backEnd = await arrive([], [syrup, ['300001', 1]]);
  await changeQuantity({ sku: '300001', step: 1, shown: 1, otcFlag: true });
  const [{ body }] = await backEnd.requests('/otcCart');
  expect(body).toMatchObject({ action: 'update', products: [{ sku: '300001', quantity: 2, entryNumber: 1 }] });
});

test('fast taps on several products all count, whatever the buttons still showed', async () => {
  const backEnd = await arrive([soap]);
  const tap = (sku: string, shown: number, step: 1 | -1 = 1) => changeQuantity({ sku, step, shown });
  await Promise.all([tap('100001', 0), tap('100001', 0), tap('100002', 0), tap('100001', 0), tap('100005', 2, -1)]);
  expect((await backEnd.record()).cart).toEqual([
    ['100002', 1],
    ['100001', 3],
    ['100005', 1],
  ]);
});

test('a tap before the carts were read adds to what the server has', async () => {
  const backEnd = await arrive([['100001', 3]]);
  await changeQuantity({ sku: '100001', step: 1, shown: undefined });
  expect((await backEnd.record()).cart).toEqual([['100001', 4]]);
});

test.each([
  [['100001', '200001'], ['300001', '300003'], true],
  [['200001'], ['300003'], false],
  [[], [], false],
])('of a selection %j and %j something gets into the carts: %s', async (shopping, medication, isAdded) => {
  const backEnd = await arrive([soap]);
  expect(await addToCarts({ shopping, medication })).toBe(isAdded);
  const { cart, medicationCart } = await backEnd.record();
  expect(cart).toContainEqual(soap);
  expect(medicationCart ?? []).toHaveLength(isAdded ? 1 : 0);
});

test('a selection names the first unit of a product as a text, and more of what is there as a number', async () => {
  const backEnd = await arrive([soap], [syrup]);
  await addToCarts({ shopping: ['100001', soap[0]], medication: ['300001', syrup[0]] });
  const [{ body }] = await backEnd.requests('/pwaCart');
  expect(body.cart.products).toEqual([
    { sku: '100001', quantity: '1' },
    { sku: soap[0], quantity: 3 },
  ]);
  const [first, next] = await backEnd.requests('/otcCart');
  expect(first.body).toMatchObject({ action: '', products: [{ sku: '300001', quantity: '1', entryNumber: '' }] });
  expect(next.body).toMatchObject({ action: 'update', products: [{ sku: syrup[0], quantity: 2, entryNumber: 0 }] });
});

const one = { step: 1, shown: 0 } as const;

test('nobody waits for a change of the customer before', async () => {
  const backEnd = await arrive();
  await signIn('thandi');
  await backEnd.control({ answer: { path: '/pwaExistingCart', hold: 'lost' } });
  changeQuantity({ sku: '100001', ...one });
  await waitFor(async () => expect(await backEnd.requests('/pwaExistingCart')).toHaveLength(1));

  await clearLogoutCache();
  await signIn('pieter');
  expect(await changeQuantity({ sku: '100002', ...one })).toMatchObject({ message: 'Added to cart (1)' });
});

test.each<[string, () => Promise<unknown>, string[], outcome: unknown]>([
  ['a product', () => changeQuantity({ sku: '100001', ...one }), ['/pwaExistingCart'], undefined],
  ['medicine', () => changeQuantity({ sku: '300001', otcFlag: true, ...one }), ['/getOtcCart'], undefined],
  ['a selection', () => addToCarts({ shopping: ['100001'], medication: ['300001'] }), ['/pwaExistingCart'], false],
  [
    'a selection whose answer is late',
    () => addToCarts({ shopping: ['100001'], medication: ['300001'] }),
    ['/pwaCart'],
    false,
  ],
  ['a new price', () => priceCart(), ['/pwaExistingCart'], { failure: expect.any(String) }],
  [
    'what waited for a change before it',
    () => Promise.all([changeQuantity({ sku: '100001', ...one }), changeQuantity({ sku: '100002', ...one })]),
    ['/pwaCart'],
    [undefined, undefined],
  ],
])('%s: whoever signs in meanwhile hears nothing of it, nor do their carts', async (_case, change, held, outcome) => {
  const backEnd = await arrive([['100003', 1]], [syrup]);
  await signIn('thandi');
  const sent = async () => (await backEnd.requests('*Cart')).length;
  await backEnd.control({
    customer: { 'thandi@example.com': { cart: [soap], medicationCart: [['300003', 1]] } },
    answer: held.map((path) => ({ path, hold: 'late' })),
  });
  const before = await sent();
  const changed = change();
  while ((await sent()) === before) await new Promise((resolve) => setTimeout(resolve, 5));

  await clearLogoutCache();
  await signIn('pieter');
  await backEnd.control({ release: { name: 'late' } });
  expect(await changed).toEqual(outcome);

  expect(await backEnd.record()).toMatchObject({ cart: [['100003', 1]], medicationCart: [syrup] });
  expect(await getExistingCart()).toMatchObject({ cart: { products: [{ sku: '100003' }] } });
});
