import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { askMedicationCart } from '../../../core/cartLookups';
import type { OtcOrderRequest } from '../otcOrder';
import { ClaimFromMedicalAid } from './ClaimFromMedicalAid';

const cartPath = '/pwaCart/getOtcCart';

test.each([
  ['never got the first order', 'before', 'Sipho', 'SuccessPage'],
  ['has the first order', 'after', 'Thandi', 'DrawerNavigator'], // where the customer reads that the cart is gone
] as const)('changed after a lost answer, when the pharmacy %s', async (_case, cut, name, page) => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await backEnd.control({ customer: { 'thandi@example.com': { medicationCart: [['300001', 1]] } } });
  const cart = await askMedicationCart();
  if (cart.fetch_status === 'Fail' || !cart.cartID) throw new Error('There is no cart');
  const { cartID, products = [], totalPrice = '' } = cart;
  const order = async (recipient: Partial<OtcOrderRequest>) => {
    const request = { cartID, modifiedProducts: products, totalPrice, storeId: '401', ...recipient };
    const view = await renderPage('ClaimFromMedicalAid', ClaimFromMedicalAid, { request });
    await userEvent.press(screen.getByRole('button', { name: 'No, pay later' }));
    return view;
  };

  await backEnd.control({
    answer: [
      { path: cartPath, delay: 1 }, // before the order
      { path: '/otcCartCheckOut', cut },
      { path: cartPath, cut: 'before' },
    ],
  });
  const view = await order({ isForSelf: true, firstName: 'Thandi' });
  expect(await screen.findByText(/^We could not find out/)).toBeOnTheScreen();
  view.unmount();
  await order({ isForSelf: false, firstName: 'Sipho', ostrandId: 'OST-1002' });
  if (cut === 'before') await userEvent.press(await screen.findByRole('button', { name: 'Yes, order again' }));

  await waitFor(() => expect(openRoute()?.name).toBe(page));
  const { medicationOrders } = await backEnd.customer('thandi@example.com');
  expect(medicationOrders).toMatchObject([
    { body: { rfmDetails: { patient: { patientDetails: { firstName: name } } } } },
  ]);
});
