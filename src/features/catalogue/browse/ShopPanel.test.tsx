import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { Utility } from '../../../core/Utility';
import { clearShoppingMode, type ShoppingMode, saveShoppingMode } from '../../location/shoppingMode';
import { ShoppingLandingPage } from '../ShoppingLandingPage';

const home = { line1: '12 Main Road', line2: 'Sea Point', selectedAddress: '12 Main Road, Sea Point, Cape Town' };

async function open(mode?: object) {
  const backEnd = localBackEnd();
  await signIn('thandi');
  if (mode) await saveShoppingMode(mode as ShoppingMode);
  else await clearShoppingMode();
  await renderPage('ShoppingLandingPage', ShoppingLandingPage);
  return backEnd;
}

test.each([
  ['Delivering to: ', 'Home 12 Main Road Sea Point', { code: '0', data: home, type: 'home' }],
  ['Delivering to: ', '12 Main Road Sea Point', { code: '0', data: home, type: '12 Main Road' }],
  ['Delivering to: ', '12 Main Road Sea Point, Cape Town', { code: '0', data: home }],
  ['Collecting from: ', 'Halwen Claremont', { code: '1', data: { name: '401', displayName: 'Halwen Claremont' } }],
  ['Shopping preferences', 'Set Location', undefined],
])('the shop says "%s%s"', async (label, place, mode) => {
  await open(mode);
  expect(await screen.findByText(place)).toBeOnTheScreen();
  expect(screen.getByText(label)).toBeOnTheScreen();
});

test('a tap on the place changes it', async () => {
  await open();
  await userEvent.press(await screen.findByText('Set Location'));
  await userEvent.press(await screen.findByRole('button', { name: /^Home/ }));
  expect(await screen.findByText(/^Home 12 Main Road/)).toBeOnTheScreen();
});

test('after an order of medicine the shopping cart is remembered, once', async () => {
  const { control } = await open();
  await control({ customer: { 'thandi@example.com': { cart: [['100001', 2]] } } });
  screen.unmount();
  await Utility.setValue('TwoCartNotification', 'shoppingCart');
  await renderPage('ShoppingLandingPage', ShoppingLandingPage);
  await userEvent.press(await screen.findByRole('button', { name: 'Yes, go to my Shopping cart.' }));
  await waitFor(() => expect(openRoute()?.name).toBe('ShoppingCartPage'));
});
