/*
 * Enters a new number or e-mail address and checks the request for a PIN, the parameters of the
 * page that follows, and what the customer sees when the request fails. `open` signs in, prepares
 * the back end's answers and renders the page with a label and the present value. It returns the
 * back end's functions together with the field and `write`, which replaces the field's text.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { isSignedIn } from '../../core/signIn';
import { EnterNewDetailsPage } from './EnterNewDetailsPage';
import type { ContactLabel } from './routes';

const sendPin = '/halwenapp/sendOTP';
/**
 * Gives null while there is no button, so that its absence can be tested; `send` throws in that
 * case.
 */
const button = () => screen.queryByRole('button', { name: 'Send OTP' });
const send = () => userEvent.press(screen.getByRole('button', { name: 'Send OTP' }));

async function open(label: ContactLabel, value: string, answer: object[] = []) {
  const backEnd = localBackEnd();
  await signIn('thandi');
  // Comes after the sign-in, so that a prepared failure, such as the one for the phone's token, is
  // left for the page to meet.
  await backEnd.control({ answer });
  await renderPage('EnterNewDetailsPage', EnterNewDetailsPage, { parameter: { label, value } });
  const field = screen.getByLabelText(label);
  const write = async (text: string) => {
    await userEvent.clear(field);
    await userEvent.type(field, text);
  };
  return { ...backEnd, field, write };
}

test('a number is grouped while it is typed, and its PIN is sent to the bare one', async () => {
  const { field, write, requests } = await open('Cell number', '0821234567');
  expect(field).toHaveDisplayValue('082 123 4567');
  // The number is still the one the page opened with, so there is nothing to send.
  expect(button()).toBeNull();
  await write('0825');
  expect(field).toHaveDisplayValue('082 5');
  await send();
  expect(await screen.findByText('Please provide a valid cell number')).toBeOnTheScreen();
  expect(await requests(sendPin)).toEqual([]);

  await write('0825550111');
  await send();
  await waitFor(() => expect(openRoute()?.name).toBe('OtpPage'));
  const [{ body, headers }] = await requests(sendPin);
  // The token isn't known beforehand, so it is taken from the body and compared with its second
  // copy, the header and the next page's parameters.
  expect(body).toEqual({
    event: 'UpdateDetails',
    mobileNo: '0825550111',
    token: body.token,
    access_token: body.token,
  });
  expect(headers.authorization).toBe(`bearer ${body.token}`);
  expect(openRoute()?.params).toEqual({
    parameter: {
      changeUserDetails: { label: 'Cell number', value: '0825550111' },
      token: body.token,
      access_token: body.token,
    },
  });
});

// Saying no must keep the typed text and send nothing; only a yes after a second press leads on to
// the PIN.
test('a new address is asked about first, since it ends the sign-in', async () => {
  const { field, write, requests } = await open('Email address', 'thandi@example.com');
  await write('New@Example.com');
  await send();
  await userEvent.press(screen.getByRole('button', { name: 'No, return to menu' }));
  expect(field).toHaveDisplayValue('New@Example.com');
  expect(await requests(sendPin)).toEqual([]);

  await send();
  await userEvent.press(await screen.findByRole('button', { name: "Yes, I'm sure" }));
  await waitFor(() => expect(openRoute()?.name).toBe('OtpPage'));
  // The request carries the address in small letters, while the next page gets it as it was typed.
  expect((await requests(sendPin))[0].body.emailId).toBe('new@example.com');
  expect(openRoute()?.params).toMatchObject({ parameter: { changeUserDetails: { value: 'New@Example.com' } } });
});

// The failures range from a refusal in the answer to a token that never came; each row names what
// is prepared and the message expected.
test.each([
  ['refused', { path: sendPin, json: { code: '04' } }, /5 times|locked/i],
  ['lost on its way', { path: sendPin, cut: 'before' }, /internet|try again/i],
  ['answered with errors', { path: sendPin, json: { errors: [{ message: 'No PIN today' }] } }, 'No PIN today'],
  ["refused the phone's token", { path: sendPin, json: { errors: [{ type: 'InvalidTokenError' }] } }, /try again/i],
  ['without a token of the phone', { path: '/customerids/oauthclient', cut: 'before' }, /try again/i],
])('a request that is %s says so and keeps the customer signed in', async (_case, answer, message) => {
  const { write, field } = await open('Alternate number', '', [answer]);
  await write('0825550111');
  await send();
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(field).toHaveDisplayValue(/^082/);
  // The refused token is the phone's and not the customer's, so it mustn't end the sign-in.
  expect(await isSignedIn()).toBe(true);
  expect(openRoute()?.name).toBe('EnterNewDetailsPage');
});
