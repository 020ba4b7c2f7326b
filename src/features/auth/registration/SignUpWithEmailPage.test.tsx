import { screen, userEvent } from '@testing-library/react-native';
import { backEndAnswers } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { Encrypt } from '../profileLookup';
import { EnterPerklinePage } from './EnterPerklinePage';
import { SignUpWithEmailPage } from './SignUpWithEmailPage';

const registration = 'POST /rest/v2/halwen/customerids/oauthclient';
const device = { [registration]: { code: '03' }, 'POST /authorizationserver/oauth/token': { access_token: 'device' } };
const lookUp = 'POST /rest/v2/halwen/halwenapp/findprofile';
const sendPin = 'POST /rest/v2/halwen/halwenapp/sendOTP';

async function continueWith(label: string, text: string) {
  await userEvent.type(screen.getByLabelText(label), text);
  await userEvent.press(screen.getByRole('button', { name: 'Continue' }));
}

test('a customer whom only the loyalty system knows confirms a PIN', async () => {
  const message = await Encrypt(JSON.stringify({ email: 'refilwe@example.com', perkline: '0212345678901' }));
  backEndAnswers({ ...device, [lookUp]: { code: '02', message }, [sendPin]: { code: '0' } });
  await renderPage('SignUpWithEmailPage', SignUpWithEmailPage);

  await continueWith('Email address', 'refilwe@example.com');

  expect(await screen.findByText('OtpPage')).toBeOnTheScreen();
  expect(openRoute()?.params).toMatchObject({
    parameter: { isPerklineRegistration: true, perklineNumber: '0212345678901' },
  });
});

test.each([
  ['e-mail', () => renderPage('SignUpWithEmailPage', SignUpWithEmailPage), 'Email address', 'new@example.com'],
  ['card', () => renderPage('EnterPerklinePage', EnterPerklinePage), 'Enter Halwen Perkline number', '0212345678901'],
])('by %s: a connection lost on the way is called that', async (_kind, open, label, text) => {
  backEndAnswers({
    [registration]: () => new Response('', { status: 502 }),
    [lookUp]: { errors: [{ type: 'InvalidTokenError', message: 'Invalid access token' }] },
  });
  await open();

  await continueWith(label, text);

  expect(await screen.findByText(/^Please try again/)).toBeOnTheScreen();
});
