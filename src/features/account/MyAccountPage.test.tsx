import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { getCustomerDetails } from '../../core/customerProfile';
import { Utility } from '../../core/Utility';
import { MyAccountPage } from './MyAccountPage';

const press = (name: string | RegExp) => userEvent.press(screen.getByRole('link', { name }));

test('shows whose account it is, and what they have not read', async () => {
  localBackEnd();
  await signIn('pieter');
  await getCustomerDetails();
  await Utility.setSecureValue('FirstName', 'pIETER jan ');
  await Utility.setSecureValue('LastName', ' botha');
  await renderPage('MyAccountPage', MyAccountPage);
  expect(await screen.findByText('Pieter jan Botha')).toBeOnTheScreen();
  expect(screen.getByText('PJ')).toBeOnTheScreen();
  expect(screen.getByRole('link', { name: /Notifications/ })).toHaveTextContent(/0$/);
  await press('Subscriptions');
  await waitFor(() => expect(openRoute()?.name).toBe('WebviewPage'));
  expect(openRoute()?.params).toMatchObject({ personID: 'P1002' });
});

test.each(['Personal and medical details', 'Change password', 'Address management', /^Notifications/, 'Subscriptions'])(
  'a visitor sees nobody, and "%s" asks them to sign in',
  async (row) => {
    localBackEnd();
    await signIn('thandi');
    await getCustomerDetails();
    await Utility.setValue('IsLoggedIn', false);
    await renderPage('MyAccountPage', MyAccountPage);
    expect(await screen.findByText('Guest User')).toBeOnTheScreen();
    await press(row);
    await waitFor(() => expect(openRoute()?.name).toBe('LoginPage'));
  },
);

test('what the password page has to tell shows once', async () => {
  localBackEnd();
  await signIn('pieter');
  await renderPage('MyAccountPage', MyAccountPage, { message: 'Password updated.', toastVisible: true });
  expect(await screen.findByText('Password updated.')).toBeOnTheScreen();
  expect(openRoute()?.params).toEqual({});
});
