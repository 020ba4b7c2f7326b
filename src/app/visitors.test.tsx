import { screen, userEvent } from '@testing-library/react-native';
import { localBackEnd } from '../../test/backEnd';
import { openRoute, renderPage } from '../../test/renderPage';
import { Utility } from '../core/Utility';
import { EditProfilePage } from '../features/account/profile/EditProfilePage';
import { MyFavoritesPage } from '../features/lists/MyFavoritesPage';
import { MyListPage } from '../features/lists/MyListPage';
import { SavedAddressPage } from '../features/location/addressBook/SavedAddressPage';
import { MyOrderPage } from '../features/orders/history/MyOrderPage';

test.each([
  ['MyListPage', () => renderPage('MyListPage', MyListPage), 'Sign in to see your lists'],
  ['MyFavoritesPage', () => renderPage('MyFavoritesPage', MyFavoritesPage), 'Sign in to see your lists'],
  ['EditProfilePage', () => renderPage('EditProfilePage', EditProfilePage), 'Sign in to see your details'],
  ['MyOrderPage', () => renderPage('MyOrderPage', MyOrderPage), 'Sign in to see your orders'],
  ['SavedAddressPage', () => renderPage('SavedAddressPage', SavedAddressPage), 'Sign in to see your addresses'],
])('%s asks a visitor to sign in, and speaks of no failure', async (_name, open, title) => {
  localBackEnd();
  await Utility.setValue('IsLoggedIn', false);
  await open();
  expect(await screen.findByText(title)).toBeOnTheScreen();
  expect(screen.queryByText(/went wrong|try again/i)).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'Sign in' }));
  expect(openRoute()?.name).toBe('LoginPage');
});
