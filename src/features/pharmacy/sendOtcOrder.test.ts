import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { clearLogoutCache } from '../../core/cacheGroups';
import { askMedicationCart } from '../../core/cartLookups';
import { Utility } from '../../core/Utility';
import { collectionStore, mainMember, payLater } from './otcOrder';
import { sendOtcOrder } from './sendOtcOrder';

const path = '/pwaCart/otcCartCheckOut';
const thandi = {
  patientIdentifier: { ostrandId: 'OST-1001' },
  patientDetails: { firstName: 'Thandi', lastName: 'Nkosi' },
};

/** Thandi's medication cart, on its way to the pharmacy. */
async function prepare() {
  const backEnd = localBackEnd();
  await Utility.clearSecureValue('OpenMedicineOrders');
  await signIn('thandi');
  const medicationCart = [['300001', 1]];
  await backEnd.control({
    customer: { 'thandi@example.com': { medicationCart }, 'pieter@example.com': { medicationCart } },
  });
  const modifiedProducts = [{ sku: '300001', quantity: 1, nappiCode: '712345001' }];
  const store = collectionStore({ name: '401', displayName: 'Halwen Claremont' });
  const orderOf = async () => {
    const held = await askMedicationCart();
    const cartID = (held.fetch_status !== 'Fail' && held.cartID) || '';
    const cart = { cartID, modifiedProducts, totalPrice: 'R 72.99' };
    return () => sendOtcOrder({ ...cart, ...mainMember(thandi), ...store }, payLater);
  };
  const ordersOf = async (name: string) => (await backEnd.customer(`${name}@example.com`)).medicationOrders;
  return { backEnd, order: await orderOf(), orderOf, ordersOf };
}

test('medicine that was refused can be ordered again', async () => {
  const { backEnd, order, ordersOf } = await prepare();
  await renderPage('ClaimFromMedicalAid', () => null, {
    request: { cartID: '', modifiedProducts: [], totalPrice: '' },
  });
  await backEnd.control({ answer: { path, json: { errors: [{ message: 'Closed' }] } } });
  await act(order);
  expect(openRoute()?.params).toMatchObject({ headerText: 'Medication order not submitted!' });
  await act(order);
  expect(await ordersOf('thandi')).toHaveLength(1);
});

test('medicine from the shelf isn’t ordered for the next customer', async () => {
  const { backEnd, order, ordersOf } = await prepare();
  await backEnd.control({ answer: { path, hold: 'order' } });
  const sent = order();
  await waitFor(async () => expect(await backEnd.requests(path)).toHaveLength(1));
  await clearLogoutCache();
  await signIn('pieter');
  await backEnd.control({ release: { name: 'order', json: { errors: [{ message: 'Busy' }] }, status: 500 } });
  expect(await sent).toBeUndefined();
  expect(await ordersOf('pieter')).toHaveLength(0);
});

test.each([
  ['emptied', null, 'DrawerNavigator', /^This medicine is no longer in your cart/],
  ['changed', [['300001', 2]], 'OTCCartPage', /^Your medicine cart has been changed/],
])('a cart that another phone has %s isn’t ordered, not even after a lost try', async (_case, cart, page, why) => {
  const { backEnd, order, ordersOf } = await prepare();
  await renderPage('ClaimFromMedicalAid', () => null, {
    request: { cartID: '', modifiedProducts: [], totalPrice: '' },
  });
  const look = '/getOtcCart';
  await backEnd.control({
    answer: [
      { path, cut: 'before' },
      { path: look, delay: 1 },
      { path: look, cut: 'before' },
    ],
  });
  expect(await act(order)).toMatch(/^We could not find out/);
  await backEnd.control({ customer: { 'thandi@example.com': { medicationCart: cart } } });
  await act(order);
  expect(openRoute()?.name).toBe(page);
  expect(await screen.findByText(why)).toBeOnTheScreen();
  expect(await ordersOf('thandi')).toEqual([]);
});

test('medicine of an unanswered order is asked about in a new cart too, which is looked at once more after that', async () => {
  const { backEnd, order, orderOf, ordersOf } = await prepare();
  await renderPage('ClaimFromMedicalAid', () => null, {
    request: { cartID: '', modifiedProducts: [], totalPrice: '' },
  });
  const failures = [
    { path: '/getOtcCart', delay: 1 },
    ...[path, '/getOtcCart'].map((path) => ({ path, cut: 'after' })),
  ];
  await backEnd.control({ answer: failures });
  expect(await act(order)).toMatch(/^We could not find out/);
  const holds = (medicationCart: object | null) =>
    backEnd.control({ customer: { 'thandi@example.com': { medicationCart } } });
  await holds([['300001', 1]]);
  const again = (await orderOf())();
  const yes = await screen.findByRole('button', { name: 'Yes, order again' });
  await holds(null); // another phone orders it
  await userEvent.press(yes);
  await act(() => again);
  expect(await screen.findByText(/^This medicine is no longer in your cart/)).toBeOnTheScreen();
  expect(await ordersOf('thandi')).toHaveLength(1);
});
