import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { backEndAnswers, localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { apiConstants } from '../../../core/apiConstants';
import { postService } from '../../../core/services';
import { renewDeviceToken } from '../deviceToken';
import { ResetPasswordNewPage } from './ResetPasswordNewPage';

const reset = 'POST /rest/v2/halwen/forgottenotptokens/resetPassword';
const grant = 'POST /authorizationserver/oauth/token';
const parameter = { id: 'Thandi@Example.com', otp: '123456', token: 'reset-1' };

const open = () => renderPage('ResetPasswordNewPage', ResetPasswordNewPage, { parameter });

async function submit(password: string, confirmation = password) {
  fireEvent.changeText(screen.getByLabelText('New password'), password);
  fireEvent.changeText(screen.getByLabelText('Confirm new password'), confirmation);
  await userEvent.press(screen.getByRole('button', { name: 'Sign in' }));
}

test.each([
  ['Protea#1', 'protea#1', 'Please provide a valid Confirm new password'],
  ['Protea12', 'Protea12', 'Please provide a valid New password'],
])('"%s" and "%s" are not sent', async (password, confirmation, error) => {
  backEndAnswers({});
  await open();
  await submit(password, confirmation);
  expect(screen.getByText(error)).toBeOnTheScreen();
});

test('a refused reset says why', async () => {
  backEndAnswers({ [reset]: { code: '555' } });
  await open();
  await submit('Protea#1');
  expect(await screen.findByText(/^Multiple customer profiles/)).toBeOnTheScreen();
});

test('after a refused sign-in the password is not changed again', async () => {
  const sent = backEndAnswers({ [reset]: { code: '0' }, [grant]: { error_description: 'Please wait a moment' } });
  await open();
  await submit('Protea#1');
  expect(await screen.findByText('Please wait a moment')).toBeOnTheScreen();
  await submit('Protea#1');

  await waitFor(() => expect(sent).toHaveLength(3));
  expect(sent.map(({ request }) => request)).toEqual([reset, grant, grant]);
  expect(sent[0].body).toEqual({ id: 'thandi@example.com', otp: '123456', token: 'reset-1', pwd: 'Protea#1' });
});

test('a password whose confirmation was lost signs in at the next press', async () => {
  const backEnd = localBackEnd();
  await renewDeviceToken();
  const body = { id: 'thandi@example.com', token: parameter.token };
  await postService.serviceCall(apiConstants.ResetPassword_Url, body, true);
  await backEnd.control({ answer: { path: '/resetPassword', cut: 'after' } });
  await open();

  await submit('Rooi&bos=+%1a');
  expect(await screen.findByText(/^Please try again/)).toBeOnTheScreen();
  await submit('Rooi&bos=+%1a');

  await waitFor(() => expect(openRoute()?.name).toBe('DrawerNavigator'));
});
