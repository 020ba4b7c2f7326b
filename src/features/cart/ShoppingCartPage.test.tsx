import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { clearLogoutCache } from '../../core/cacheGroups';
import { getExistingCart } from '../../core/cartLookups';
import { dBConstants } from '../../core/dBConstants';
import { navigationRef } from '../../core/navigationRef';
import { Utility } from '../../core/Utility';
import { CartLandingPage } from './CartLandingPage';
import { changeQuantity } from './changeQuantity';
import { OTCCartPage } from './OTCCartPage';
import { ShoppingCartPage } from './ShoppingCartPage';

type Lines = [string, number][];
const failure = { json: { errors: [{ type: 'ServerError' }] }, status: 500 };
const soap: [string, number] = ['100005', 2];
const cream: [string, number] = ['100003', 1];

async function arrive(cart: Lines, answer?: object) {
  const backEnd = localBackEnd();
  await clearLogoutCache();
  await signIn('pieter');
  await Utility.setValue(dBConstants.UserUpfrontInteraction, true); // has been asked where orders go
  await backEnd.control({ customer: { 'pieter@example.com': { cart } }, ...(answer && { answer }) });
  return { ...backEnd, lines: async () => (await backEnd.customer('pieter@example.com')).cart };
}

const show = async () => {
  const view = await renderPage('ShoppingCartPage', ShoppingCartPage);
  await ready();
  return view;
};
const ready = () => waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
const press = async (name: string | RegExp) => {
  await userEvent.press(await screen.findByRole('button', { name }));
  await ready();
};
const line = (name: string) => screen.findByRole('link', { name });
const total = () => screen.queryAllByText(/^R\d+\.\d\d$/).at(-1)?.props.children;

test('what ran out or shrank since the last visit is said where it happened', async () => {
  await arrive([soap, ['910002', 4], ['910000', 1]]);
  await show();
  expect(await screen.findByText(/is out of stock and was removed/)).toHaveTextContent(/^Test item 910000 is out/);
  expect(screen.getAllByText('We reduced the quantity of this product in your cart due to low stock.')).toHaveLength(1);
  expect(screen.getAllByText('Low stock')).toHaveLength(1);
  expect(total()).toBe('R210.00'); // two of each are left
});

test('quantities change and lines go, and the total follows', async () => {
  const backEnd = await arrive([soap, cream]);
  await show();
  expect(total()).toBe('R279.90');
  await press('One more, Karoo Care, Rooibos Hand Cream');
  expect(await screen.findByText('Added to cart (2)')).toBeOnTheScreen();
  expect(total()).toBe('R369.80');

  await press('Remove, Novara, Aloe Body Wash 500ml');
  expect(await screen.findByText('Product has been removed from your cart.')).toBeOnTheScreen();
  expect(total()).toBe('R179.80');
  expect(await backEnd.lines()).toEqual([['100003', 2]]);

  await press('Remove, Karoo Care, Rooibos Hand Cream');
  await waitFor(() => expect(openRoute()?.name).toBe('PreviousPage'));
  expect(await backEnd.lines()).toEqual([]);
  expect(await screen.findByText('Product has been removed from your cart.')).toBeOnTheScreen();
});

test.each([
  ['/pwaCart', { cut: 'before' }],
  ['/pwaCart', failure],
  ['/pwaExistingCart', failure],
])('a failure at %s %j costs no line', async (path, answer) => {
  const backEnd = await arrive([cream]);
  await show();
  await backEnd.control({ answer: { path, ...answer, times: 2 } });
  await press('Remove, Karoo Care, Rooibos Hand Cream');
  expect(await screen.findByText(/^Please try again, come back later/)).toBeOnTheScreen();
  expect(await line('Karoo Care, Rooibos Hand Cream')).toBeOnTheScreen();
  expect(await backEnd.lines()).toEqual([cream]);
});

test('a quantity that was changed shows, though its cart can’t be priced anew', async () => {
  const backEnd = await arrive([cream]);
  await show();
  const path = '/pwaExistingCart';
  await backEnd.control({
    answer: [
      { path, delay: 1 },
      { path, ...failure },
    ],
  });
  await press('One more, Karoo Care, Rooibos Hand Cream');
  expect(await screen.findByText('Added to cart (2)')).toBeOnTheScreen();
  expect(total()).toBe('R179.80');
});

test('a cart that can’t be had is no empty one', async () => {
  await arrive([cream], { path: '/pwaExistingCart', ...failure });
  await show();
  expect(screen.queryByText('Your cart is empty')).toBeNull();
  await press('Retry');
  expect(await line('Karoo Care, Rooibos Hand Cream')).toBeOnTheScreen();
});

test('the products are looked up while the cart is priced, and no second time for a change', async () => {
  const backEnd = await arrive([soap, cream], { path: '/pwaCart', hold: 'price' });
  await renderPage('ShoppingCartPage', ShoppingCartPage);
  await waitFor(async () => expect(await backEnd.requests('/multiplesku/*')).toHaveLength(1));
  await backEnd.control({ release: { name: 'price' } });
  await press('One more, Karoo Care, Rooibos Hand Cream');
  expect(total()).toBe('R369.80');
  expect(await backEnd.requests('/multiplesku/*')).toHaveLength(1);
});

test('of a long cart only the first lines are drawn, and all of it is paid for', async () => {
  const codes = [92, 93, 96].flatMap((kind) => Array.from({ length: 20 }, (_, place) => `${kind}00${place + 20}`));
  await arrive(codes.map((code) => [code, 1]));
  await show();
  expect(screen.getAllByRole('button', { name: /^Remove/ }).length).toBeLessThan(15);
  expect(total()).toBe('R600.00');
});

test('a visitor is asked to sign in, and no cart is asked for', async () => {
  const backEnd = localBackEnd();
  await clearLogoutCache();
  await Utility.setValue(dBConstants.IsLoggedIn, false);
  for (const [name, page] of Object.entries({ CartLandingPage, ShoppingCartPage, OTCCartPage })) {
    const { unmount } = await renderPage(name as 'CartLandingPage', page as typeof CartLandingPage);
    expect(await screen.findByText('Sign in to see your cart')).toBeOnTheScreen();
    expect(screen.queryByText(/went wrong|try again/)).toBeNull();
    unmount();
  }
  expect(await backEnd.requests('*Cart*')).toEqual([]);
  await renderPage('ShoppingCartPage', ShoppingCartPage);
  await press('Sign in');
  expect(openRoute()?.name).toBe('LoginPage');
});

async function enterVoucher(code: string) {
  await press('Use Voucher');
  await userEvent.type(await screen.findByLabelText('voucher code'), code);
  await press('Apply');
}

test('a voucher stays until it is taken off, also over a visit elsewhere', async () => {
  const backEnd = await arrive([soap]);
  const view = await show();
  await enterVoucher('SAVE10');
  expect(await screen.findByText('Voucher applied.')).toBeOnTheScreen();
  expect(total()).toBe('R180.00');

  await userEvent.press(screen.getByRole('link', { name: 'Novara, Aloe Body Wash 500ml' }));
  expect(openRoute()?.name).toBe('ProductDetailsPage');
  await act(async () => navigationRef.goBack());
  await ready();
  expect(total()).toBe('R180.00');

  view.unmount();
  await show();
  expect(total()).toBe('R180.00');
  await press('Checkout');
  expect(openRoute()?.params).toMatchObject({ request: { cart: { vouchers: ['SAVE10'] } }, popCount: 1 });
  await act(async () => navigationRef.goBack());
  await ready();

  await press('Remove, Vouchers');
  await press('Yes, remove voucher');
  expect(await screen.findByText('Voucher removed.')).toBeOnTheScreen();
  expect(total()).toBe('R190.00');
  await press('Checkout');
  expect(openRoute()?.params).not.toHaveProperty('request.cart.vouchers');
  expect(await backEnd.lines()).toEqual([soap]);
});

test('requests that break neither lose a voucher nor call it applied', async () => {
  const backEnd = await arrive([soap]);
  const breakOnce = () => backEnd.control({ answer: { path: '/pwaCart', cut: 'before' } });
  const view = await show();
  await enterVoucher('SAVE10');
  await breakOnce();
  await press('Remove, Vouchers');
  await press('Yes, remove voucher');
  expect(await screen.findByText(/^Please try again, come back later/)).toBeOnTheScreen();
  expect(total()).toBe('R180.00');
  view.unmount();

  await changeQuantity({ sku: soap[0], step: 1, shown: soap[1] }); // elsewhere, where nobody names the voucher
  await breakOnce();
  await show();
  expect(await screen.findByText(/^Please try again, come back later/)).toBeOnTheScreen();
  await press('Retry');
  expect(total()).toBe('R275.00');
});

test.each([
  ['OLD', 'This voucher has expired', 'R190.00'],
  ['SILENT', 'Voucher applied.', 'R180.00'],
])('the voucher %s: %s', async (code, message, sum) => {
  await arrive([soap]);
  await show();
  await enterVoucher(code);
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(total()).toBe(sum);
});

const address = { line1: '12 Main Road', pinCode: '7708' };
const saved = { ...address, newAddress: '0' };
const shop = { name: '401', displayName: 'Halwen Claremont', address: { line1: 'Mall', postalCode: '7700' } };

test.each([
  [null, 'SelectDeliveryMethodPage', {}],
  [{ code: '0', data: address }, 'ConfirmNewDeliveryAddressDetailsPage', { addressDetails: address, code: '0' }],
  [
    { code: '0', data: saved, pk: '7', type: 'Home' },
    'ReturningUserShoppingPage',
    { addressDetails: saved, code: '0' },
  ],
  [
    { code: '1', data: shop },
    'ReturningUserShoppingPage',
    { storeDetails: { name: 'Halwen Claremont', code: '401', pinCode: '7700', line1: 'Mall', line2: '' }, code: '1' },
  ],
])('an order that goes to %j begins at %s', async (mode, page, params) => {
  await arrive([soap]);
  if (mode) await Utility.setJsonValue(dBConstants.UpfrontData, mode);
  await show();
  await press('Checkout');
  expect(openRoute()).toMatchObject({
    name: page,
    params: {
      ...params,
      request: { cart: { products: [{ sku: '100005', quantity: 2 }] }, source: 'HalwenApp' },
      productItems: { value: 190, currency: 'ZAR', items: [{ item_id: '100005', quantity: 2, price: 95 }] },
    },
  });
});

test('what checkout sends back is asked for once more, beside what came into the cart meanwhile', async () => {
  const backEnd = await arrive([soap, ['910002', 1]]);
  await show();
  await press('Checkout');
  const received = openRoute()?.params as { request: object } | undefined;
  await Utility.setJsonValue(dBConstants.ExistingCart, received?.request);
  await Utility.setValue(dBConstants.SourcingErrorMessage, true);
  await backEnd.control({ customer: { 'pieter@example.com': { cart: [soap, cream] } } });
  await act(async () => navigationRef.goBack());
  await ready();
  expect(await screen.findByText(/^There was a problem determining stock/)).toBeOnTheScreen();
  expect(await backEnd.lines()).toEqual([soap, cream, ['910002', 1]]);
});

test('a cart that was emptied elsewhere is said to be empty, and no longer counted', async () => {
  const { control } = await arrive([soap]);
  await getExistingCart();
  await control({ customer: { 'pieter@example.com': { cart: [] } } });
  await show();
  expect(await screen.findByText('Your cart is empty')).toBeOnTheScreen();
  expect(openRoute()?.name).toBe('PreviousPage');
  expect(await getExistingCart()).not.toHaveProperty('cart.products');
});
