import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { backEndAnswers, localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { dBConstants } from '../../../core/dBConstants';
import { Utility } from '../../../core/Utility';
import { googleSignIn } from '../../../platform/googleSignIn';
import { LoginPage } from './LoginPage';
import { Encrypt } from '../profileLookup';

const device = {
  'POST /rest/v2/halwen/customerids/oauthclient': { code: '03' },
  'POST /authorizationserver/oauth/token': { access_token: 'device', expires_in: 7200 },
};
const lookUp = 'POST /rest/v2/halwen/halwenapp/findprofile';
const sendPin = 'POST /rest/v2/halwen/halwenapp/sendOTP';
const sendSignInPin = 'POST /rest/v2/halwen/forgottenotptokens/sendOTP';

const field = () => screen.getByLabelText('Email/Perkline/Cell Phone');

async function continueWith(identifier: string) {
  await renderPage('LoginPage', LoginPage);
  if (identifier) await userEvent.type(field(), identifier);
  await userEvent.press(screen.getByRole('button', { name: 'Continue' }));
}

test.each(['', 'thandi', '0512345678', '020000000000', '02000000000000'])(
  '"%s" is nobody, and nothing is sent',
  async (text) => {
    backEndAnswers({});
    await continueWith(text);
    expect(await screen.findByText('Please provide a valid Email/Perkline/Cell Phone')).toBeOnTheScreen();
  },
);

test('an account holder goes on to the password', async () => {
  const sent = backEndAnswers({ ...device, [lookUp]: { code: '01', firstName: 'Thandi' } });

  await continueWith(' Thandi@Example.com ');

  await waitFor(() =>
    expect(openRoute()).toEqual({
      name: 'PasswordPage',
      params: { parameter: { username: 'Thandi@Example.com', firstName: 'Thandi' } },
    }),
  );
  expect(sent.at(-1)?.body).toEqual({ id: 'thandi@example.com', token: expect.any(String) });
});

test('a mobile number gets one PIN, also for two quick presses', async () => {
  const sent = backEndAnswers({
    ...device,
    [sendSignInPin]: { code: '0', data: { id: 't***@x.com' }, mobileNo: '100' },
  });
  await renderPage('LoginPage', LoginPage);
  await userEvent.type(field(), '0825550100');

  const button = screen.getByRole('button', { name: 'Continue' });
  fireEvent.press(button);
  fireEvent.press(button);

  await waitFor(() => expect(openRoute()?.name).toBe('OtpPage'));
  const pins = sent.filter(({ request }) => request === sendSignInPin);
  expect(pins).toEqual([
    {
      request: sendSignInPin,
      body: { id: '0825550100', token: expect.any(String), event: 'login', source: 'halwenapp' },
    },
  ]);
  expect(openRoute()?.params).toEqual({
    parameter: {
      maskedEmail: 't***@x.com',
      mobileLastDigits: '100',
      userName: '0825550100',
      token: (pins[0].body as { token: string }).token,
      access_token: 'device',
      isSignIn: true,
    },
  });
});

test('a customer known by card only confirms a PIN before the details are theirs to see', async () => {
  const record = {
    phone: '+27 (0)82 555 0101',
    email: 'r@example.com',
    firstName: 'Refilwe',
    perkline: '0212345678901',
  };
  const message = await Encrypt(JSON.stringify(record));
  const sent = backEndAnswers({
    ...device,
    [lookUp]: { code: '02', message, dob: '19900131' },
    [sendPin]: { code: '11' },
  });

  await continueWith('r@example.com');

  await waitFor(() => expect(openRoute()?.name).toBe('OtpPage'));
  expect(sent.at(-1)?.body).toMatchObject({ emailId: 'r@example.com', mobileNo: '0825550101' });
  expect(openRoute()?.params).toMatchObject({
    parameter: { isPerklineRegistration: true, perklineNumber: '0212345678901', dateOfBirthString: '19900131' },
  });
});

test.each([
  [{ code: '05' }, 'Email entered not recognized.'],
  [{ code: '13' }, 'Account not found, please signup!'],
  [{ code: '21' }, /^We are unable to process your request/],
  [{ code: '04', result: { code: '04' } }, 'Exception from server side'],
  [{ errors: [{ message: 'First' }, { message: 'Last' }] }, 'Last'],
  [() => new Response('<html>'), /^Please try again/],
])('a lookup that leads nowhere says so: %j', async (answer, message) => {
  backEndAnswers({ ...device, [lookUp]: answer });
  await continueWith('nobody@example.com');
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(openRoute()?.name).toBe('LoginPage');
});

test('whoever is not recognized may register, from then on', async () => {
  const lookups = [{ code: '05' }, { code: '21' }];
  backEndAnswers({ ...device, [lookUp]: () => lookups.shift() });
  await continueWith('nobody@example.com');
  await screen.findByText('Email entered not recognized.');

  await userEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await screen.findByText(/^We are unable/);
  await userEvent.press(screen.getByRole('button', { name: 'Register' }));

  expect(openRoute()?.name).toBe('EnterPerklinePage');
});

test('a returning customer finds their address and card, and a stored sign-in ends', async () => {
  backEndAnswers({});
  await Utility.setValue(dBConstants.ExistingUser, true);
  await Utility.setValue(dBConstants.IsQuickAccess, true);
  await Utility.setSecureValue(dBConstants.UserEmail, 'thandi@example.com');
  await Utility.setSecureValue(dBConstants.AccessToken, 'old');

  await renderPage('LoginPage', LoginPage, { frompage: 'profilepage' });

  expect(await screen.findByDisplayValue('thandi@example.com')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Show' })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
  await waitFor(async () => expect(await Utility.getSecureValue(dBConstants.AccessToken)).toBeNull());
  expect(screen.getByText('Signed out')).toBeOnTheScreen();
});

describe('Google', () => {
  const choose = () => jest.spyOn(googleSignIn, 'signIn');
  const press = () => userEvent.press(screen.getByRole('button', { name: 'Sign in with Google' }));
  afterEach(() => jest.restoreAllMocks());

  test('signs in with the chosen account', async () => {
    const backEnd = localBackEnd();
    const { googleAccounts } = await (await fetch('http://127.0.0.1/outside/device')).json();
    choose().mockResolvedValue({ user: googleAccounts[0] });
    jest.spyOn(googleSignIn, 'getTokens').mockResolvedValue(googleAccounts[0]);
    await renderPage('LoginPage', LoginPage);
    await press();
    await waitFor(() => expect(openRoute()?.name).toBe('DrawerNavigator'));
    expect(await backEnd.requests('/oauth/token')).toHaveLength(1);
  });

  test('says nothing when the choice is cancelled, and something when there is none', async () => {
    backEndAnswers({});
    choose().mockRejectedValueOnce(Object.assign(new Error('Cancelled'), { name: 'AbortError' }));
    await renderPage('LoginPage', LoginPage);
    await press();
    expect(screen.queryByRole('alert')).toBeNull();
    await press();
    expect(await screen.findByText(/^Please try again/)).toBeOnTheScreen();
  });
});
