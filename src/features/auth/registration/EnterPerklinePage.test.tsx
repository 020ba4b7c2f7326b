import { screen, userEvent } from '@testing-library/react-native';
import { backEndAnswers, localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { EnterPerklinePage } from './EnterPerklinePage';

async function lookUp(card: string) {
  await renderPage('EnterPerklinePage', EnterPerklinePage);
  await userEvent.type(screen.getByLabelText('Enter Halwen Perkline number'), card);
  await userEvent.press(screen.getByRole('button', { name: 'Continue' }));
}

const card = (code: string) => `02000000000${code}`;
const known = { firstName: 'Lindiwe', lastName: 'Dube', idNumber: '9001010123080', dateOfBirth: '1990-01-01' };
const pinSent = { isPerklineRegistration: true, perkline: true, token: expect.any(String) };

test.each([
  ['00', 'OtpPage', { ...pinSent, perklineNumber: card('00'), mobileLastDigits: '0000' }],
  ['10', 'OtpPage', { ...pinSent, perklineNumber: card('10') }],
  ['01', 'WelcomeBackPage', { memberID: card('01'), emailAddress: '', firstName: 'Lindiwe' }],
  // The record alone must not open an account: a PIN goes to its owner first.
  ['02', 'OtpPage', { ...pinSent, perklineNumber: card('02'), idNumber: known.idNumber }],
  ['03', 'SignUpWithEmailPage', { memberID: card('03'), perkline: true }],
  ['13', 'SignUpWithEmailPage', { ...known, memberID: card('13'), isPerklineRegistration: false }],
])('code %s leads to %s', async (code, name, parameter) => {
  localBackEnd();
  await lookUp(` ${card(code)} `);
  expect(await screen.findByText(name)).toBeOnTheScreen();
  expect(openRoute()).toMatchObject({ name, params: { parameter } });
});

test.each([
  ['04', 'MDM connectivity not found'],
  ['05', 'Invalid Perkline'],
  ['21', /We are unable to process your request/],
  ['77', /Please try again, come back later/],
])('code %s says why nothing follows', async (code, message) => {
  localBackEnd();
  await lookUp(card(code));
  expect(await screen.findByText(message)).toBeOnTheScreen();
});

test.each(['', '0300000000000', '020000000000', '02000000000000', '02000000000AB'])('"%s" is no card', async (text) => {
  const sent = backEndAnswers({});
  await lookUp(text || ' ');
  expect(await screen.findByText('Please provide a valid Perkline number')).toBeOnTheScreen();
  expect(sent).toEqual([]);
});
