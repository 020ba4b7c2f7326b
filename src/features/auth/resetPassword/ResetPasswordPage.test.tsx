import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { backEndAnswers, localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { ResetPasswordPage } from './ResetPasswordPage';

const registration = 'POST /rest/v2/halwen/customerids/oauthclient';
const grant = 'POST /authorizationserver/oauth/token';
const sendPin = 'POST /rest/v2/halwen/forgottenotptokens/sendOTP';
const device = { [registration]: { code: '02' }, [grant]: { access_token: 'device', expires_in: 7200 } };

async function submit(identifier: string) {
  await renderPage('ResetPasswordPage', ResetPasswordPage, undefined);
  fireEvent.changeText(screen.getByLabelText('Enter Details'), identifier);
  await userEvent.press(screen.getByRole('button', { name: 'Continue' }));
}

test.each(['  ', '0825550100', 'thandi@example', '9013015800080'])('"%s" is no identifier', async (identifier) => {
  backEndAnswers({});
  await submit(identifier);
  expect(screen.getByText('Please provide a valid Details')).toBeOnTheScreen();
});

test('the PIN is asked for under the token of its request', async () => {
  const backEnd = localBackEnd();
  await submit('Thandi@Example.com');

  await waitFor(() => expect(openRoute()?.name).toBe('OtpPage'));
  const [{ body }] = await backEnd.requests('/sendOTP');
  expect(body).toEqual({ id: 'thandi@example.com', token: expect.any(String), access_token: expect.any(String) });
  expect(openRoute()?.params).toMatchObject({
    parameter: { userName: 'Thandi@Example.com', token: body.token, isForgotPassword: true },
  });
});

test.each([
  [{ code: '999' }, /^Customer Profile not found/],
  [{ errors: [{ message: 'First' }, { message: 'Second' }] }, 'Second'],
  [{ errors: [{ message: 'First' }], error_description: 'User is disabled' }, /has been disabled/],
  [{ message: 'Closed for the night' }, 'Closed for the night'],
  [() => new Response('<html>'), /^Please try again/],
])('refused with %j', async (answer, message) => {
  backEndAnswers({ ...device, [sendPin]: answer });
  await submit('0212345678901');
  expect(await screen.findByText(message)).toBeOnTheScreen();
});

test('without a device token nothing is asked', async () => {
  backEndAnswers({ [registration]: { code: '01' } });
  await submit('9001015800080');
  expect(await screen.findByText(/^Please try again/)).toBeOnTheScreen();
});
