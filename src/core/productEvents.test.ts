import { waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../test/backEnd';
import { signIn } from '../../test/signIn';
import { getProductItem } from './productEvents';

/** Reports follow in their own time. */
const expectLogged = (backEnd: ReturnType<typeof localBackEnd>, names: string[]) =>
  waitFor(async () => expect(await backEnd.events('analytics')).toMatchObject(names.map((name) => ({ name }))));

let asked = 0;
const product = { code: '1', description: 'Tonic', brand: 'Novara', category: 'Hair', price: { value: 12.5 } };

test.each([
  ['a price is rounded upward', product, { price: 13, item_category: 'Hair' }],
  ['no price', { ...product, price: undefined }, { price: 0 }],
  ['an empty category', { ...product, category: '' }, { item_category: '' }],
  ['no category', { ...product, category: undefined }, { item_category: 'Novara' }],
  ['nothing but a code', { code: '1' }, { item_name: 'Halwen', item_brand: 'Halwen', item_category: 'Halwen' }],
])('the logged item: %s', async (_case, json, expected) => {
  const backEnd = localBackEnd();
  await signIn('pieter');
  await backEnd.control({ answer: { path: `/productsDetails/${++asked}`, json } });
  expect((await getProductItem(`${asked}`, 'logAddToCart'))?.items).toEqual([expect.objectContaining(expected)]);
  await expectLogged(backEnd, ['add_to_cart']);
});

test('a product is looked up once, however often it is added', async () => {
  const backEnd = localBackEnd();
  await signIn('pieter');
  await getProductItem('100003', 'logAddToCart');
  await getProductItem('100003', 'logRemoveFromCart');
  await getProductItem('100003', 'logAddToWishlist');
  await expectLogged(backEnd, ['add_to_cart', 'remove_from_cart', 'add_to_wishlist']);
  expect(await backEnd.requests('/productsDetails/100003')).toHaveLength(1);
});

test('a view is followed by a selection; a product that cannot be had logs nothing', async () => {
  const backEnd = localBackEnd();
  await signIn('pieter');
  await getProductItem('100001', 'logViewItem');
  expect(await getProductItem('../../users/current/new', 'logViewItem')).toBeUndefined();
  await expectLogged(backEnd, ['view_item', 'select_item']);
});

test('what a customer has done is not told of the next one', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await backEnd.control({ answer: { path: '/productsDetails/100004', hold: 'late' } });
  const logged = getProductItem('100004', 'logAddToCart');
  await waitFor(async () => expect(await backEnd.requests('/productsDetails/100004')).toHaveLength(1));
  await signIn('pieter');
  await backEnd.control({ release: { name: 'late' } });
  expect(await logged).toBeUndefined();
});
