import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { getCustomerDetails } from '../../core/customerProfile';
import { dBConstants, type StorageKey } from '../../core/dBConstants';
import { keepPassword } from '../../core/keptPassword';
import { getService } from '../../core/services';
import { apiConstants } from '../../core/apiConstants';
import { isSignedIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import { chat } from '../../platform/chat';
import { AppSettingsPage } from './AppSettingsPage';
import { askToSignOut } from './askToSignOut';

const path = '/halwenapp/users/*';
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

async function open() {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await getCustomerDetails();
  await keepPassword('thandi@example.com', 'Rooibos&1=+a');
  await Utility.setJsonValue('OrderConfirmCache', { name: 'Thandi Nkosi', street: '12 Main Road' });
  await Utility.setValue('ShortcutData', '["Thandi"]');
  await Utility.setSecureJson('OpenPayments', [{ owner: 'thandi@example.com', since: Date.now() }]);
  await chat.identifyUser('thandi');
  await renderPage('AppSettingsPage', AppSettingsPage);
  await press('Delete account');
  return backEnd;
}

/** All that lies under any key of either store. */
async function keptOnPhone() {
  const keys = Object.values(dBConstants).filter((key): key is Extract<typeof key, string> => typeof key === 'string');
  const read = async (key: StorageKey) => [key, await Utility.getValue(key), await Utility.getSecureValue(key)];
  const entries = await Promise.all(keys.map(read));
  return entries.filter(([, plain, secure]) => plain !== null || secure !== null).map(([key]) => key);
}

test('once the account has ended, the phone knows nothing of its customer', async () => {
  const backEnd = await open();
  await press('Yes, delete my account');
  await waitFor(() => expect(openRoute()).toEqual({ name: 'LoginPage', params: undefined }));
  await expect(backEnd.customer('thandi@example.com')).rejects.toThrow();
  expect((await keptOnPhone()).sort()).toEqual(['ExistingUser', 'IsLoggedIn']);
  expect(await isSignedIn()).toBe(false);
  expect(await chat.externalId()).toBe('');
});

test.each([
  ['without a connection', { cut: 'before' }, 'Please check your internet connectivity'],
  ['with a failure', { json: { status: 'fail' } }, 'Please check your internet connectivity'],
  ['with an error page', { json: { errors: [{ type: 'ServerError' }] }, status: 500 }, 'Please try again'],
  [
    'with a server’s error and no list of reasons',
    { json: { message: 'Internal Server Error', errors: [] }, status: 500 },
    'Please check your internet connectivity',
  ],
  ['with the code 3', { json: { code: '3' } }, 'Please try again'],
  ['with the code 2', { json: { code: '2' } }, 'Guest user'],
])('answered %s, the account goes on and the question stays', async (_case, answer, message) => {
  const backEnd = await open();
  await backEnd.control({ answer: { path, method: 'DELETE', ...answer } });
  await press('Yes, delete my account');
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Yes, delete my account' })).toBeOnTheScreen();
  expect(await isSignedIn()).toBe(true);
  expect(await Utility.getSecureValue('UserEmail')).toBe('thandi@example.com');
});

test('when the answer is lost, the next refused request takes everything away', async () => {
  const backEnd = await open();
  await backEnd.control({ answer: { path, method: 'DELETE', cut: 'after' } });
  await press('Yes, delete my account');
  await screen.findByText('Please check your internet connectivity');
  await getService.serviceCall(apiConstants.OrderHistoryUrl, {}, true);
  await waitFor(() => expect(openRoute()?.name).toBe('LoginPage'));
  expect(await Utility.getSecureValue('UserEmail')).toBeNull();
});

describe('when a deletion got lost on its way', () => {
  const loseDeletion = async () => {
    const backEnd = await open();
    await backEnd.control({ answer: { path, method: 'DELETE', cut: 'before' } });
    await press('Yes, delete my account');
    await screen.findByText('Please check your internet connectivity');
    return backEnd;
  };

  test('a refused token says nothing of the account, and the customer is told so', async () => {
    const backEnd = await loseDeletion();
    await backEnd.control({ withdraw: 'thandi@example.com' });
    await press('Yes, delete my account');
    expect(await screen.findByText(/^We don’t know whether your account was deleted/)).toBeOnTheScreen();
    expect(await keptOnPhone()).not.toContain('UserEmail');
  });

  test('an ordinary sign-out leaves what it always does', async () => {
    await loseDeletion();
    act(() => void askToSignOut());
    await press("Yes, I'm sure");
    await waitFor(() => expect(openRoute()?.name).toBe('LoginPage'));
    expect(await keptOnPhone()).toEqual(expect.arrayContaining(['UserEmail', 'PerklineImage', 'PasswordOwner']));
  });
});

test('a sign-in that has run out is no end of the account', async () => {
  const backEnd = await open();
  await backEnd.control({ withdraw: 'thandi@example.com' });
  await press('Yes, delete my account');
  expect(await screen.findByText('Please try again')).toBeOnTheScreen();
  expect(openRoute()).toEqual({ name: 'LoginPage', params: undefined }); // "Signed out" would cover it
  expect(await Utility.getSecureValue('UserEmail')).toBe('thandi@example.com');
  expect(await backEnd.customer('thandi@example.com')).toBeTruthy();
});

test("nobody's account is deleted before the phone knows whose it is", async () => {
  const backEnd = await open();
  await Utility.clearSecureValue('CurrentData');
  await backEnd.control({ answer: { path: '/users/current/new', cut: 'before', times: 0 } });
  await press('Yes, delete my account');
  expect(await screen.findByText('Please try again')).toBeOnTheScreen();
  expect((await backEnd.requests(path)).filter(({ method }: { method: string }) => method === 'DELETE')).toEqual([]);
});
