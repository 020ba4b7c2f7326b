import { act, screen, userEvent } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { clearLogoutCache } from '../../core/cacheGroups';
import { changeLists } from './lists';
import { MyFavoritesPage } from './MyFavoritesPage';

const soldOut = '300003';
const medicine = '300001';

/** Pieter's list with these products, open on the page. */
async function open(products: string[], type = 'own', answer?: object) {
  const { control, customer, requests } = localBackEnd();
  const change = (record: object) => control({ customer: { 'pieter@example.com': record } });
  await clearLogoutCache();
  await signIn('pieter');
  const favourites = { id: 'F', name: 'Favourites', type: 'wish', products: [] };
  await change({ lists: [favourites, { id: 'G', name: 'Gifts', type, products }], cart: [['100005', 2]] });
  if (answer) await control({ answer });
  await renderPage('MyFavoritesPage', MyFavoritesPage, { listId: 'G', listName: 'Gifts', listType: type });
  return { control, change, requests, record: () => customer('pieter@example.com') };
}

const press = async (name: string) => userEvent.press(await screen.findByRole('button', { name }));
const selectAll = async () => {
  await press('Edit');
  await press('Select All');
};

test('the selection goes into the carts where it belongs, beside what came into them meanwhile', async () => {
  const { change, record, requests } = await open(['100008', medicine, soldOut]);
  await selectAll();
  const medicationCart = [[medicine, 2]];
  await change({
    cart: [
      ['100005', 1],
      ['100008', 1],
      ['100003', 4],
    ],
    medicationCart,
  });
  await press('Add selected to cart');

  expect(await screen.findByText('Product(s) added to cart.')).toBeOnTheScreen();
  const { cart, medicationCart: medicines } = await record();
  expect(new Map(cart)).toEqual(
    new Map([
      ['100005', 1],
      ['100008', 2],
      ['100003', 4],
    ] as [string, number][]),
  );
  expect(medicines).toEqual([[medicine, 3]]);
  expect(await requests('/otcCart')).toHaveLength(1); // nobody asks for what is sold out
  expect(screen.queryByRole('checkbox')).toBeNull();
});

test.each([
  ['is sold out', [soldOut], undefined],
  ['is refused', ['910001'], undefined],
  ['can’t be looked up', ['100001'], { path: '/multiplesku/*', cut: 'before' }],
])('a selection that %s is not called added', async (_case, products, answer) => {
  const { control, record } = await open(products);
  await selectAll();
  if (answer) await control({ answer });
  await press('Add selected to cart');
  expect(await screen.findByText('Product(s) cannot be added to cart.')).toBeOnTheScreen();
  expect((await record()).cart).toEqual([['100005', 2]]);
});

test('products are deleted, and moved one by one', async () => {
  const { record } = await open(['100001', '100003', '100008']);
  const held = async () => (await record()).lists.map(({ products }: { products: string[] }) => products);
  await press('Edit');
  await press('Delete selected');
  expect(await screen.findByText('Please select a product')).toBeOnTheScreen();
  await userEvent.press(screen.getAllByRole('checkbox')[0]);
  await press('Delete selected');
  expect(await screen.findByText('Successully deleted')).toBeOnTheScreen();
  expect(await held()).toEqual([[], ['100003', '100008']]);

  await press('Move to another list, Karoo Care Clay Mask 100ml');
  await userEvent.press(await screen.findByRole('radio', { name: /Favourites/ }));
  expect(await screen.findByText('Added to My Favourites')).toBeOnTheScreen();
  expect(await held()).toEqual([['100008'], ['100003']]);
  expect(screen.queryByText('Clay Mask 100ml')).toBeNull();
});

test('a recommended list stays as it is', async () => {
  await open(['100001'], 'Recommend');
  await press('Edit');
  expect(screen.getByRole('button', { name: 'Add selected to cart' })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /^Move|^Delete/ })).toBeNull();
});

test.each([
  ['the list', '/list/load'],
  ['its products', '/multiplesku/*'],
])('a page that can’t get %s calls nothing empty, and can be tried again', async (_case, path) => {
  await open(['100001'], 'own', { path, cut: 'before', delay: 50 });
  await press('Retry');
  expect(screen.queryByText('This list is empty')).toBeNull();
  expect(await screen.findByText('Silk Shampoo 400ml')).toBeOnTheScreen();
});

test('a product that is no longer sold doesn’t stay in the list for ever', async () => {
  const { record } = await open(['gone']);
  expect(await screen.findByText('One product of this list is no longer sold.')).toBeOnTheScreen();
  await press('Take off the list');
  expect(await screen.findByText('Successully deleted')).toBeOnTheScreen();
  expect((await record()).lists[1].products).toEqual([]);
});

test.each([
  ['shows', undefined],
  ['shows after another try', { path: '/multiplesku/*', cut: 'before' }],
])('what comes into the open list %s, and is not called unsold', async (_case, answer) => {
  const { control } = await open(['100003']);
  await screen.findByText('Rooibos Hand Cream');
  if (answer) await control({ answer });
  await act(() => changeLists((service) => service.addProducts('G', '100001')));
  if (answer) await press('Retry');
  expect(await screen.findByText('Silk Shampoo 400ml')).toBeOnTheScreen();
  expect(screen.queryByText(/no longer sold/)).toBeNull();
});
