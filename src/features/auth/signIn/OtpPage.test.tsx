import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { backEndAnswers, localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { apiConstants } from '../../../core/apiConstants';
import { dBConstants } from '../../../core/dBConstants';
import { postService } from '../../../core/services';
import { Utility } from '../../../core/Utility';
import { getTempToken } from '../deviceToken';
import { OtpPage } from './OtpPage';
import type { OtpPageParameter } from '../routes';

const app = 'POST /rest/v2/halwen/halwenapp';
const forgotten = 'POST /rest/v2/halwen/forgottenotptokens';
const grant = 'POST /authorizationserver/oauth/token';

const modes: Record<string, OtpPageParameter> = {
  'sign-in': { isSignIn: true, userName: '0825550100', token: 't1' },
  'forgotten password': { isForgotPassword: true, userName: 'Thandi@Example.com', token: 't2' },
  'card registration': { isPerklineRegistration: true, perklineNumber: '0212345678901', token: 't3' },
  'known by card only': {
    isPerklineRegistration: true,
    perklineNumber: '0212345678901',
    emailAddress: 'refilwe@example.com',
    cellNumber: '0825550101',
    token: 't4',
  },
  'new address': { changeUserDetails: { label: 'Email address', value: 'New@Example.com' }, token: 't5' },
  'new number': { changeUserDetails: { label: 'Cell number', value: '0825550111' }, token: 't6' },
  'new second number': { changeUserDetails: { label: 'Alternate number', value: '0825550112' }, token: 't7' },
};

const open = (mode: string) => renderPage('OtpPage', OtpPage, { parameter: modes[mode] });
const field = () => screen.getByLabelText(/^Enter (your )?OTP$/);
const enterPin = (pin = '123456') => fireEvent.changeText(field(), pin);

test.each([
  ['sign-in', grant, { error_description: '03' }, /^Invalid Pin/],
  ['sign-in', grant, { error_description: '99' }, '99'],
  ['sign-in', grant, { error_description: 'User is disabled' }, /has been disabled/],
  ['sign-in', grant, () => new Response('<html>'), 'Halwen online account not found'],
  ['forgotten password', `${forgotten}/validateOTP`, { code: '05' }, /Max 5 invalid OTP attempts/],
  ['card registration', `${app}/validateOTP`, { code: '21' }, /We are unable to process your request/],
  ['card registration', `${app}/validateOTP`, () => new Response('<html>'), /^Please try again/],
  ['new address', `${app}/updateUserProfile`, { code: '10' }, /^This email address already exists/],
  ['new number', `${app}/updateUserProfile`, { code: '10' }, /^This Mobile number already exists/],
  ['new number', `${app}/updateUserProfile`, { errors: [{ message: 'Not now' }] }, 'Not now'],
  ['new number', `${app}/updateUserProfile`, () => new Response('<html>'), /^Please try again/],
])('%s, refused by %s %j', async (mode, request, answer, message) => {
  backEndAnswers({ [request]: answer });
  await open(mode);
  enterPin();

  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(field()).toHaveDisplayValue('123456'); // to be corrected
  expect(openRoute()?.name).toBe('OtpPage');
});

test('a PIN that arrives twice is sent once', async () => {
  const sent = backEndAnswers({ [`${forgotten}/validateOTP`]: { code: '99', status: 'success' } });
  await open('forgotten password');
  act(() => {
    field().props.onChangeText('123456');
    field().props.onChangeText('123456');
  });

  await waitFor(() => expect(openRoute()?.name).toBe('ResetPasswordNewPage'));
  expect(sent.map(({ body }) => body)).toEqual([{ id: 'thandi@example.com', otp: '123456', token: 't2' }]);
  expect(openRoute()?.params).toEqual({ parameter: { id: 'Thandi@Example.com', otp: '123456', token: 't2' } });
});

test('a card holder goes on to register with what the loyalty system knows', async () => {
  const userDetails = { phoneNo: '0825550101', perkline: '0212345678901', firstName: 'Refilwe', dateOfBirth: '1990' };
  const sent = backEndAnswers({ [`${app}/validateOTP`]: { code: '0', userDetails } });
  await open('card registration');
  enterPin();

  await waitFor(() => expect(openRoute()?.name).toBe('PersonalDetailsPage'));
  expect(sent[0].body).toEqual({ otp: '123456', id: '0212345678901', token: 't3' });
  expect(openRoute()?.params).toMatchObject({
    parameter: { cellNumber: '0825550101', memberID: '0212345678901', firstName: 'Refilwe', lastName: null },
  });
});

test.each([
  ['sign-in', `${forgotten}/sendOTP`, '10', { id: '0825550100', token: 't1' }],
  ['forgotten password', `${forgotten}/sendOTP`, '0', { id: 'thandi@example.com', token: 't2' }],
  ['card registration', `${app}/findprofile`, '11', { id: '0212345678901', deviceToken: 't3', event: 'Registration' }],
  [
    'known by card only',
    `${app}/sendOTP`,
    '0',
    { emailId: 'refilwe@example.com', mobileNo: '0825550101', token: 't4' },
  ],
  ['new address', `${app}/sendOTP`, '0', { event: 'UpdateDetails', token: 't5', emailId: 'new@example.com' }],
  ['new second number', `${app}/sendOTP`, '0', { event: 'UpdateDetails', token: 't7', mobileNo: '0825550112' }],
])('%s: a new PIN belongs to the same token', async (mode, request, code, body) => {
  const sent = backEndAnswers({ [request]: { code } });
  await open(mode);
  await userEvent.press(screen.getByText("Didn't get an OTP?"));
  await userEvent.press(screen.getByText('Resend OTP'));

  expect(await screen.findByText('We have resent your OTP successfully')).toBeOnTheScreen();
  expect(sent).toEqual([{ request, body }]);
});

describe('a signed-in customer confirms', () => {
  /** Opens the page for a PIN that has really been sent to the new address or number. */
  const openFor = async (changeUserDetails: OtpPageParameter['changeUserDetails'], contact: object) => {
    const backEnd = localBackEnd();
    await signIn('thandi');
    const { access_token: token = '' } = await getTempToken();
    const body = { token, event: 'UpdateDetails', ...contact };
    await postService.serviceCall(apiConstants.SendMdmOTPUrl, body, true, true);
    await renderPage('OtpPage', OtpPage, { parameter: { changeUserDetails, token } });
    return backEnd;
  };

  test('a new number, which then stands in the profile', async () => {
    await openFor({ label: 'Cell number', value: '0825550111' }, { mobileNo: '0825550111' });
    enterPin();

    expect(await screen.findByText('Cell number changed')).toBeOnTheScreen();
    expect(await Utility.getSecureValue(dBConstants.MobileNumber)).toBe('0825550111');
    await waitFor(() => expect(openRoute()?.name).toBe('EditProfilePage'));
    expect(openRoute()?.params).toEqual({
      parameter: { toastVisible: true, label: 'Cell number', value: '0825550111' },
    });
  });

  test('a new number, and hears of it though the answer was lost', async () => {
    const backEnd = await openFor({ label: 'Alternate number', value: '0825550112' }, { mobileNo: '0825550112' });
    await backEnd.control({ answer: { path: '/updateUserProfile', cut: 'after' } });
    enterPin();
    await waitFor(() => expect(openRoute()?.name).toBe('EditProfilePage'));
  });

  test('a new address, signs in anew and finds it on the sign-in page', async () => {
    const backEnd = await openFor({ label: 'Email address', value: 'New@Example.com' }, { emailId: 'new@example.com' });
    enterPin();

    await waitFor(() => expect(openRoute()?.name).toBe('LoginPage'));
    expect(await backEnd.customer('new@example.com')).toBeTruthy();
    expect(await Utility.getSecureValue(dBConstants.UserEmail)).toBe('new@example.com');
    expect(await Utility.getSecureValue(dBConstants.AccessToken)).toBeNull();
  });
});
