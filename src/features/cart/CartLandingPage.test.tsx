import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { clearLogoutCache } from '../../core/cacheGroups';
import { dBConstants } from '../../core/dBConstants';
import { navigationRef } from '../../core/navigationRef';
import { Utility } from '../../core/Utility';
import { CartLandingPage } from './CartLandingPage';
import { changeQuantity } from './changeQuantity';
import { changeVoucher, priceCart } from './priceCart';

type Lines = [string, number][] | null;
const failure = { json: { errors: [{ type: 'ServerError' }] }, status: 500 };
const ready = () => waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());

async function show(cart: Lines, medicationCart: Lines, answer?: object[], isRemoved = false) {
  const backEnd = localBackEnd();
  await clearLogoutCache();
  await signIn('pieter');
  await backEnd.control({
    customer: { 'pieter@example.com': { cart, medicationCart } },
    ...(answer && { answer }),
  });
  await Utility.setJsonValue(dBConstants.UpfrontData, {
    code: '0',
    data: { selectedAddress: '12 Main Road, Suburb, City' },
  });
  if (isRemoved) await Utility.setValue(dBConstants.RemoveMsg, true);
  await renderPage('CartLandingPage', CartLandingPage);
  await ready();
  return backEnd;
}

const cards = () => screen.queryAllByRole('link').map((card) => card.props.accessibilityLabel);
const shopping = (sum: string) => `Shopping, Delivering to: 12 Main Road Suburb, City, ${sum}`;
const medicine = (sum: string) => `Over-the-counter, Choose your collection in the next step, ${sum}`;
const noShopping = { path: '/pwaExistingCart', ...failure };
const noMedicine = { path: '/getOtcCart', ...failure };

test.each<[string, Lines, Lines, object[] | undefined, string[], string]>([
  ['both', [['100005', 1]], [['300004', 1]], undefined, [shopping('R95.00'), medicine('R1250.00')], 'My Carts'],
  ['one', null, [['300004', 1]], undefined, [medicine('R1250.00')], 'My Carts'],
  ['none', null, null, undefined, [], 'Your cart is empty'],
  ['one, while the other can’t be had', [['100005', 1]], null, [noMedicine], [shopping('R95.00')], 'Please try again'],
  ['nobody knows', [['100005', 1]], null, [noShopping, noMedicine], [], 'Retry'],
  ['nobody knows, as one answer says nothing', null, null, [{ path: '/getOtcCart', json: {} }], [], 'Retry'],
  [
    'one without a price, with too much in it',
    [
      ['100007', 1],
      ['910002', 3],
    ],
    null,
    undefined,
    [shopping('R72.99')],
    'My Carts',
  ],
])('carts filled: %s', async (_case, cart, medication, answer, expected, text) => {
  await show(cart, medication, answer);
  expect(cards()).toEqual(expected);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('a voucher still counts after a product was added elsewhere', async () => {
  await show([['100005', 1]], null);
  await act(async () => {
    await changeVoucher('SAVE10');
    await changeQuantity({ sku: '100001', step: 1, shown: 0 });
  });
  await renderPage('CartLandingPage', CartLandingPage);
  await ready();
  expect(cards()).toEqual([shopping('R137.99')]);
});

test('the cart’s page hears once more what the stock lacked, and nothing that went on another phone comes back', async () => {
  const { control } = await show(
    [
      ['100007', 1],
      ['910002', 3],
    ],
    null,
  );
  await control({ customer: { 'pieter@example.com': { cart: [['910002', 2]] } } });
  const { priced } = await priceCart();
  expect(priced?.cart.products?.map(({ sku }) => sku)).toEqual(['910002']);
  expect(priced?.cart.modifiedProducts).toEqual([expect.objectContaining({ sku: '910002' })]);
});

test('what was removed on a cart’s page is said once', async () => {
  await show([['100005', 1]], null, undefined, true);
  expect(screen.getByText('Product has been removed from your cart.')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('link'));
  expect(openRoute()?.name).toBe('ShoppingCartPage');
  await act(async () => navigationRef.goBack());
  await ready();
  expect(screen.queryByText('Product has been removed from your cart.')).toBeNull();
});

test('an empty cart that was filled on another device shows at the next visit', async () => {
  const { control } = await show(null, null);
  expect(screen.getByText('Your cart is empty')).toBeOnTheScreen();
  await control({ customer: { 'pieter@example.com': { cart: [['100005', 1]] } } });
  await act(async () => navigationRef.navigate('MyOrderPage'));
  await act(async () => navigationRef.goBack());
  expect(await screen.findByText('My Carts')).toBeOnTheScreen();
  expect(cards()).toEqual([shopping('R95.00')]);
});
