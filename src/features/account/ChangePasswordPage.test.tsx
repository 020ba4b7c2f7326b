/*
 * Fills in the password form and follows the change through the requests sent, the password kept
 * in secure storage and the page that opens next. `open` signs in, empties the stored password and
 * sets up the answers that the back end is to give; `submit` types the three texts and presses the
 * button. Storage then tells whether the app took the change as made.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { navigationRef } from '../../core/navigationRef';
import { Utility } from '../../core/Utility';
import * as biometrics from '../../platform/biometrics';
import { ChangePasswordPage } from './ChangePasswordPage';

// One test alone waits more than five seconds, which is Jest's usual limit for a whole test.
jest.setTimeout(30_000);

const update = '/updateUserProfile';
const old = 'Perkline#1';
const good = 'Protea#27';

async function open(answer: object[] = []) {
  jest.spyOn(biometrics, 'sensor').mockResolvedValue({ available: true, kind: 'Face' });
  const backEnd = localBackEnd();
  await signIn('pieter');
  // Starts from nothing, so that a password found later can only come from the change, and null
  // means that none was kept.
  await Utility.clearSecureValue('Password');
  await backEnd.control({ answer });
  await renderPage('ChangePasswordPage', ChangePasswordPage);
  return backEnd;
}

/**
 * An undefined confirmation takes the new password, whereas '' stays empty; the table below uses
 * both.
 */
async function submit(current: string, next: string, confirmation = next) {
  const texts = { 'Current password': current, 'New password': next, 'Confirm new password': confirmation };
  for (const [label, text] of Object.entries(texts)) {
    await userEvent.clear(screen.getByLabelText(label));
    // The field has just been cleared, so an empty text needs no typing.
    if (text) await userEvent.type(screen.getByLabelText(label), text);
  }
  await userEvent.press(screen.getByRole('button', { name: 'Update password' }));
}

const policy = "New Password doesn't meet password policy";

// 'Prote#2' is one character short of eight, and 'protea#27' differs from the new password in its
// capital alone, so the comparison has to mind the case.
test.each([
  ['seven characters', old, 'Prote#2', undefined, policy],
  ['no current one', '', good, undefined, policy],
  ['no confirmation', old, good, '', 'Please provide your Confirm new password'],
  ['another confirmation', old, good, 'protea#27', 'Your password and password confirmation do not match'],
])('%s: nothing is sent', async (_case, current, next, confirmation, message) => {
  const backEnd = await open();
  await submit(current, next, confirmation);
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(await backEnd.requests(update)).toEqual([]);
});

test('the new password serves finger and face, and the account tells that it has changed', async () => {
  const backEnd = await open();
  await submit(old, good);
  expect(await screen.findByText('Password changed successfully')).toBeOnTheScreen();
  expect(await Utility.getSecureValue('Password')).toBe(good);
  await userEvent.press(screen.getByRole('button', { name: 'Update password' })); // once more
  // One request after two presses: the second, after the success, sends nothing.
  expect(await backEnd.requests(update)).toHaveLength(1);
  // The page stays for a while to show its message, so the usual second of `waitFor` would be too
  // short.
  await waitFor(() => expect(openRoute()?.name).toBe('MyAccountPage'), { timeout: 8000 });
  expect(openRoute()?.params).toEqual({ message: 'Password updated.', toastVisible: true });
});

test('whoever has gone on to something else stays there', async () => {
  await open();
  await submit(old, good);
  await screen.findByText('Password changed successfully');
  act(() => navigationRef.navigate('ShoppingCartPage' as never));
  // Gives the delayed move to the account page time to come due; the route must still be the one
  // chosen meanwhile.
  await act(() => new Promise((resolve) => setTimeout(resolve, 5200)));
  expect(openRoute()?.name).toBe('ShoppingCartPage');
});

// The first row needs no prepared answer, since the local back end itself refuses the wrong
// password.
test.each([
  ['a wrong current one', 'Perkline#2', [], 'Invalid current password'],
  ['a lost request', old, [{ path: update, cut: 'before' }], /internet|try again/i],
  ['a refusal', old, [{ path: update, json: { code: '08' } }], /^Profile Update failed/],
])('%s changes nothing and says so', async (_case, current, answer, message) => {
  await open(answer);
  await submit(current, good);
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(await Utility.getSecureValue('Password')).toBeNull();
});

test('a change whose answer was lost is found out with the next press', async () => {
  // With 'after' the change is made and its answer lost, so the second press comes with a current
  // password that no longer holds, and the page must still report success.
  await open([{ path: update, cut: 'after' }]);
  await submit(old, good);
  await screen.findByText(/try again/);
  await userEvent.press(screen.getByRole('button', { name: 'Update password' }));
  expect(await screen.findByText('Password changed successfully')).toBeOnTheScreen();
});
