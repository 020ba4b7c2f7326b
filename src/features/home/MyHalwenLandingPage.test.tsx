import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { clearLogoutCache } from '../../core/cacheGroups';
import { dBConstants } from '../../core/dBConstants';
import { Utility } from '../../core/Utility';
import { MyHalwenLandingPage } from './MyHalwenLandingPage';

async function open(name: Parameters<typeof signIn>[0], answers: object[] = []) {
  const backEnd = localBackEnd();
  await clearLogoutCache();
  await signIn(name);
  await backEnd.control({ answer: answers });
  await renderPage('MyHalwen', MyHalwenLandingPage);
  return backEnd;
}

test('a customer whose details come at the second try is greeted by name', async () => {
  await open('pieter', [{ path: '/users/current/new', text: '<html>', status: 500 }]);
  const retry = await screen.findByRole('button', { name: 'Retry' }, { timeout: 3000 });
  expect(screen.queryByText('Pieter')).toBeNull();

  fireEvent.press(retry);
  expect(await screen.findByText('Pieter', {}, { timeout: 3000 })).toBeVisible();
  expect(screen.queryByText('Oops!')).toBeNull();
  expect(await screen.findByText('Recommended Actions')).toBeVisible();
});

test('stored values that cannot be read are asked for again', async () => {
  const backEnd = await open('pieter');
  expect(await screen.findByText('Pieter', {}, { timeout: 3000 })).toBeVisible();
  screen.unmount();
  await Utility.setSecureValue(dBConstants.FirstName, { name: 'Pieter' });
  await Utility.setValue(dBConstants.IsNewUser, '{');
  await Utility.setValue(dBConstants.CanShowLoad, '{');
  await renderPage('MyHalwen', MyHalwenLandingPage);
  expect(await screen.findByText('Pieter', {}, { timeout: 3000 })).toBeVisible();
  expect(await backEnd.requests('/users/current/new')).toHaveLength(2);
});

test('blocks that show nothing don’t keep those behind them away', async () => {
  const empty = { code: 'myhalwenlanding-personalimg', visible: true };
  const banner = { code: 'myhalwenlanding-mombaby', visible: true, linkName: 'Baby', linkUrl: '/baby/c/OH8' };
  await open('pieter', [{ path: '/myhalwen/landing', json: { components: [empty, empty, empty, banner] } }]);
  expect(await screen.findByRole('link', { name: 'Baby' })).toBeVisible();
});

test('only the first visit after a registration greets a new customer', async () => {
  await Utility.setValue(dBConstants.IsNewUser, true);
  await open('pieter');
  expect(await screen.findByText('Welcome, ')).toBeVisible();
  screen.unmount();
  await renderPage('MyHalwen', MyHalwenLandingPage);
  expect(await screen.findByText('Pieter')).toBeVisible();
  expect(screen.getByText('Welcome back,')).toBeVisible();
});

test('somebody who came by a link is not locked out by missing details, but can sign in', async () => {
  localBackEnd();
  await clearLogoutCache();
  await Utility.setValue(dBConstants.IsLoggedIn, false);
  await renderPage('MyHalwen', MyHalwenLandingPage);
  fireEvent.press(await screen.findByRole('link', { name: 'Sign in' }));
  await waitFor(() => expect(openRoute()?.name).toBe('AuthNavigator'));
});

test('at most four shortcuts can be chosen, and each change shows at once', async () => {
  await open('pieter');
  expect(await screen.findByText('Recommended Actions')).toBeVisible();
  await act(async () => fireEvent.press(screen.getByRole('link', { name: 'Edit, My Shortcuts' })));
  const box = (name: string) => screen.getByRole('checkbox', { name });
  fireEvent.press(box('Digital Vouchers'));
  expect(box('Digital Vouchers')).not.toBeChecked();

  fireEvent.press(box('My Lists'));
  fireEvent.press(box('Digital Vouchers'));
  const chosen = await Utility.getJsonValue<{ text1: string }[]>(dBConstants.ShortcutData);
  expect(chosen?.map(({ text1 }) => text1)).toEqual(['My Bookings', 'My Scripts', 'My Orders', 'Digital Vouchers']);
  expect(screen.getByRole('link', { name: 'Digital Vouchers' })).toBeTruthy();
});
