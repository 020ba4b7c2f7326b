import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { backEndAnswers } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { dBConstants } from '../../core/dBConstants';
import { store } from '../../core/store';
import { Utility } from '../../core/Utility';
import { Header, type HeaderProps } from './Header';

const api = '/rest/v2/halwen/halwenapp';
const shoppingCart = {
  cart: {
    products: [
      { sku: 'a', quantity: 2 },
      { sku: 'b', quantity: 3 },
    ],
  },
};
const medicationCart = { result: { code: '0' }, products: [{ sku: 'c', quantity: 4 }] };
const noMedicationCart = { result: { code: '02' }, products: [{ sku: 'c', quantity: 4 }] };

const renderHeader = (props: HeaderProps) => renderPage('MyFavoritesPage', () => <Header {...props} />);

beforeEach(async () => {
  await Utility.clearMultipleValues([
    dBConstants.ExistingCartUrl,
    dBConstants.GetOTCCartUrl,
    dBConstants.IsLoggedIn,
    dBConstants.ProfilePicture,
  ]);
});

test.each([
  ['no cart', {}, noMedicationCart, 'Cart', 'CartLandingPage'],
  ['shopping cart', shoppingCart, noMedicationCart, 'Cart, 5', 'ShoppingCartPage'],
  ['medication cart', {}, medicationCart, 'Cart, 4', 'OTCCartPage'],
  ['both carts', shoppingCart, medicationCart, 'Cart, 9', 'CartLandingPage'],
])('%s: the cart button counts and leads on', async (_case, shopping, medication, name, target) => {
  backEndAnswers({
    [`POST ${api}/pwaExistingCart`]: shopping,
    [`GET ${api}/pwaCart/getOtcCart`]: medication,
  });
  await renderHeader({ cart: true });
  // Without a count there is nothing to wait for but the answers.
  await new Promise((resolve) => setTimeout(resolve, 50));

  await userEvent.press(await screen.findByRole('button', { name }));

  expect(openRoute()?.name).toBe(target);
});

test('a cart that can’t be read leaves the count as it was', async () => {
  const answers = [shoppingCart, { errors: [{ type: 'ServerError' }] }];
  const sent = backEndAnswers({
    [`POST ${api}/pwaExistingCart`]: () => answers.shift(),
    [`GET ${api}/pwaCart/getOtcCart`]: noMedicationCart,
  });
  await renderHeader({ cart: true });
  await screen.findByRole('button', { name: 'Cart, 5' });

  await Utility.clearSingleValue(dBConstants.ExistingCartUrl);
  await act(async () => void store.dispatch({ type: 'change_cart' }));
  await waitFor(() => expect(sent.filter(({ request }) => request.startsWith('POST'))).toHaveLength(2));
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.getByRole('button', { name: 'Cart, 5' })).toBeOnTheScreen();
});

test.each<[string, HeaderProps, string]>([
  ['the first one set wins', { search: true, help: true, cart: false }, 'Help'],
  ['close comes before all', { close: true, save: true, cart: true }, 'Close'],
])('right end: %s', async (_case, props, name) => {
  backEndAnswers({ [`POST ${api}/pwaExistingCart`]: {}, [`GET ${api}/pwaCart/getOtcCart`]: {} });
  await renderHeader(props);
  expect(screen.getAllByRole('button')).toEqual([screen.getByRole('button', { name })]);
});

test('a customer without a picture shows initials; a guest shows none and still gets to the account', async () => {
  await renderHeader({ profilePic: true });
  expect(screen.queryByText('AM')).toBeNull();

  await Utility.setValue(dBConstants.IsLoggedIn, true);
  await Utility.setSecureValue(dBConstants.FirstName, ' Anna Maria ');
  await Utility.setSecureValue(dBConstants.LastName, 'Botha');
  screen.unmount();
  await renderHeader({ profilePic: true });
  expect(await screen.findByText('AM')).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: /^My account/ }));
  expect(openRoute()?.name).toBe('MyAccountPage');
});
