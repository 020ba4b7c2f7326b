import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { backEndAnswers, localBackEnd } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { setUserData } from '../../core/customerProfile';
import { dBConstants } from '../../core/dBConstants';
import { keepPassword, opensByBiometrics } from '../../core/keptPassword';
import { navigationRef } from '../../core/navigationRef';
import { openSignInPage } from '../../core/signInPage';
import { Utility } from '../../core/Utility';
import * as biometrics from '../../platform/biometrics';
import { googleSignIn } from '../../platform/googleSignIn';
import { completeSignIn } from './completeSignIn';
import { renewDeviceToken } from './deviceToken';

const tokenRequest = 'POST /authorizationserver/oauth/token';
const thandi = { username: 'thandi@example.com', password: 'Rooibos&1=+a' };
const SignInPage = () => null;

const sensorReads = (kind: 'Face' | null) =>
  jest.spyOn(biometrics, 'sensor').mockResolvedValue({ available: true, kind });

beforeEach(async () => {
  sensorReads(null);
  await Promise.all([
    Utility.clearSecureValues(Object.values(dBConstants).filter((key) => typeof key === 'string')),
    renderPage('LoginPage', SignInPage),
  ]);
});

async function signIn(...details: Parameters<typeof completeSignIn>) {
  let refusal: string | undefined;
  await act(async () => {
    refusal = await completeSignIn(...details);
  });
  return refusal;
}

test('a customer gets in, and nothing of the one before is left', async () => {
  const backEnd = localBackEnd();
  await renewDeviceToken();
  await Utility.setSecureValue(dBConstants.UserEmail, 'sipho@example.com');
  await Utility.setJsonValue(dBConstants.OrderHistoryData, { errors: [{ type: 'ForbiddenError' }] }); // asked as a guest

  expect(await signIn('PasswordPage', { ...thandi, username: 'Thandi@Example.com' })).toBeUndefined();

  expect(openRoute()).toMatchObject({ name: 'DrawerNavigator' });
  expect(await Utility.getSecureValue(dBConstants.AccessToken)).toEqual(expect.any(String));
  expect(await Utility.getSecureValue(dBConstants.TempAccessToken)).toBeNull();
  expect(await Utility.getSecureValue(dBConstants.UserEmail)).toBeNull();
  expect(await Utility.getValue(dBConstants.OrderHistoryData)).toBeNull();
  expect(await Utility.getValue(dBConstants.IsLoggedIn)).toBe(true);
  expect(await backEnd.events('analytics')).toEqual([expect.objectContaining({ name: 'login' })]);
});

test('a visitor who was asked to sign in comes back to the page, once', async () => {
  backEndAnswers({ [tokenRequest]: { access_token: 'a' } });
  const params = { productCode: '100001' };
  act(() => navigationRef.navigate('ShoppingNavigator', { screen: 'ProductDetailsPage', params }));
  act(openSignInPage);
  expect(openRoute()?.name).toBe('LoginPage');

  await signIn('PasswordPage', thandi);
  expect(openRoute()).toEqual({ name: 'ProductDetailsPage', params });
  expect(navigationRef.canGoBack()).toBe(true);

  await signIn('PasswordPage', thandi);
  expect(openRoute()?.name).toBe('DrawerNavigator');
});

test('a second press joins the first sign-in', async () => {
  const sent = backEndAnswers({ [tokenRequest]: { access_token: 'a', expires_in: 7200 } });

  await act(() => Promise.all([completeSignIn('PasswordPage', thandi), completeSignIn('PasswordPage', thandi)]));

  expect(sent).toHaveLength(1);
});

test('a customer who goes back while the answer is late is not signed in by it', async () => {
  let arrive = (_answer: object) => {};
  const lateAnswer = new Promise((resolve) => {
    arrive = resolve;
  });
  const sent = backEndAnswers({ [tokenRequest]: () => lateAnswer });

  const outcome = completeSignIn('PasswordPage', thandi);
  await waitFor(() => expect(sent).toHaveLength(1));
  act(() => navigationRef.goBack());
  arrive({ access_token: 'late' });

  expect(await outcome).toBeUndefined();
  expect(await Utility.getSecureValue(dBConstants.AccessToken)).toBeNull();
  expect(openRoute()?.name).toBe('PreviousPage');
});

const pin = { id: '0825550100', token: 't', otp: '123456' };
const isLocked = expect.stringContaining('it has been disabled');

test.each([
  ['PasswordPage', thandi, { error_description: 'Bad credentials' }, 'Bad credentials'],
  ['PasswordPage', thandi, { error_description: 'User is disabled' }, isLocked],
  ['PasswordPage', thandi, { errors: [{ message: 'First' }, { message: 'Last' }] }, 'Last'],
  ['PasswordPage', thandi, {}, expect.stringContaining('Please try again')],
  ['PasswordPage', thandi, () => new Response('<html>'), expect.stringContaining('Please try again')],
  ['OtpPage', pin, { error_description: '03' }, expect.stringContaining('Invalid Pin')],
  ['OtpPage', pin, { error_description: '99' }, '99'],
  ['OtpPage', pin, { error_description: 'User is disabled' }, isLocked],
  ['OtpPage', pin, () => new Response(''), 'Halwen online account not found'],
  [
    'LoginPage',
    { googleToken: 'g' },
    { error_description: 'x' },
    expect.stringContaining('Gmail account is not present'),
  ],
] as const)('%s: a refusal is told and stores nothing', async (page, details, answer, message) => {
  const signOut = jest.spyOn(googleSignIn, 'signOut');
  backEndAnswers({ [tokenRequest]: answer });

  expect(await signIn(page, details)).toEqual(message);

  expect(openRoute()?.name).toBe('LoginPage');
  expect(await Utility.getSecureValue(dBConstants.AccessToken)).toBeNull();
  expect(signOut).toHaveBeenCalledTimes(page === 'LoginPage' ? 1 : 0);
  signOut.mockRestore();
});

test('the biometric offer comes before the app, and a new account ends on its welcome', async () => {
  sensorReads('Face');
  backEndAnswers({ [tokenRequest]: { access_token: 'a' } });

  expect(await signIn('SetPasswordPage', { ...thandi, biometrics: false })).toBeUndefined();
  expect(openRoute()?.name).toBe('LoginPage');
  await userEvent.press(screen.getByText('Maybe later'));
  expect(openRoute()).toEqual({ name: 'SuccessPage', params: { isNewUser: true } });
});

/** The profile that is loaded after every sign-in tells who the customer is. */
const profileOf = (emailAddress: string, perklineNumber: string) =>
  setUserData({ result: { code: '0' }, emailAddress, loyaltyDetails: { perklineNumber } });

test('a finger opens only the account whose password is kept', async () => {
  await profileOf('thandi@example.com', '0200000000001');
  await keepPassword('thandi@example.com', 'Perkline#1');
  await Utility.setSecureValue(dBConstants.IsBiometric, true);
  expect(await opensByBiometrics('0200000000001')).toBe(true);
  expect(await opensByBiometrics('Thandi@example.com')).toBe(false);

  await profileOf('sipho@example.com', '0200000000002'); // who signed in with a PIN
  expect(await opensByBiometrics('sipho@example.com')).toBe(false);
  expect(await Utility.getSecureValue(dBConstants.UserPassword)).toBeNull();

  await keepPassword('sipho@example.com', 'Perkline#2');
  expect(await Utility.getSecureValue(dBConstants.IsBiometric)).toBe(false);
});

test('names that are no text keep nobody out', async () => {
  await Utility.setSecureValue(dBConstants.PerklineNumber, 200000000001);
  await Utility.setSecureValue(dBConstants.UserEmail, { address: 'sipho@example.com' });
  backEndAnswers({ [tokenRequest]: { access_token: 'a' } });

  expect(await signIn('PasswordPage', thandi)).toBeUndefined();

  expect(await Utility.getSecureValue(dBConstants.UserPassword)).toBe(thandi.password);
});

test('where nobody can be asked who they are, no password stays behind', async () => {
  await keepPassword('thandi@example.com', 'Old#12345');
  jest.spyOn(biometrics, 'sensor').mockResolvedValue({ available: false, kind: null });
  backEndAnswers({ [tokenRequest]: { access_token: 'a' } });

  expect(await signIn('PasswordPage', thandi)).toBeUndefined();

  expect(await Utility.getSecureValue(dBConstants.UserPassword)).toBeNull();
});

test('a reset forgets the password that no longer holds', async () => {
  await keepPassword('thandi@example.com', 'Old#12345');
  backEndAnswers({ [tokenRequest]: { access_token: 'a' } });

  await signIn('ResetPasswordNewPage', thandi);

  expect(await Utility.getSecureValue(dBConstants.UserPassword)).toBeNull();
});
