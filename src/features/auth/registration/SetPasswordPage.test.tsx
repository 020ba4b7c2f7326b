import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { clearLogoutCache } from '../../../core/cacheGroups';
import { dBConstants } from '../../../core/dBConstants';
import { keepPassword, opensByBiometrics } from '../../../core/keptPassword';
import { Utility } from '../../../core/Utility';
import * as biometrics from '../../../platform/biometrics';
import { SetPasswordPage } from './SetPasswordPage';

beforeEach(clearLogoutCache);

const person = { firstName: 'Lerato', lastName: 'Dlamini', cellNumber: '0825550177', idNumber: '', SAResident: false };
const continueButton = () => screen.getByRole('button', { name: 'Continue' });

async function fillIn(emailAddress: string) {
  const parameter = {
    ...person,
    emailAddress,
    perkline: true,
    memberID: '0210000000099',
    isPerklineRegistration: false,
  };
  await renderPage('SetPasswordPage', SetPasswordPage, { parameter });
  await userEvent.type(screen.getByLabelText('Password'), 'Rooibos&1');
  await userEvent.type(screen.getByLabelText('Confirm Password'), 'Rooibos&1');
  await userEvent.press(screen.getByRole('checkbox', { name: 'I hereby accept the terms and conditions' }));
}

const welcomed = { name: 'SuccessPage', params: { isNewUser: true } };

test('an account that was created, but could not be signed in to, is not created again', async () => {
  const backEnd = localBackEnd();
  await fillIn('refused@halwen.test');
  await userEvent.press(continueButton());
  expect(await screen.findByText(/it has been disabled/)).toBeOnTheScreen();

  await userEvent.press(continueButton());
  expect(await screen.findByText('SuccessPage')).toBeOnTheScreen();
  expect(openRoute()).toEqual(welcomed);
  expect(await backEnd.requests('/halwenapp/users')).toHaveLength(1);
});

test('after a lost answer the account that may exist is tried first', async () => {
  const backEnd = localBackEnd();
  await backEnd.control({ answer: { path: '/halwenapp/users', cut: 'after' } });
  await fillIn('lerato@example.com');
  await userEvent.press(continueButton());
  expect(await screen.findByText('Please try again')).toBeOnTheScreen();

  await userEvent.press(continueButton());
  expect(await screen.findByText('SuccessPage')).toBeOnTheScreen();
  expect(await backEnd.requests('/halwenapp/users')).toHaveLength(1);
});

test('a card that cannot be joined to the account is left out', async () => {
  const backEnd = localBackEnd();
  await fillIn('create54@halwen.test');
  await userEvent.press(continueButton());
  expect(await screen.findByText('SuccessPage')).toBeOnTheScreen();
  const sent: { body: { perkline: boolean } }[] = await backEnd.requests('/halwenapp/users');
  expect(sent.map(({ body }) => body.perkline)).toEqual([true, false]);
});

test('a refusal says why, and another try creates the account', async () => {
  const backEnd = localBackEnd();
  await fillIn('create07@halwen.test');
  await userEvent.press(continueButton());
  expect(await screen.findByText('Not created (7)')).toBeOnTheScreen();
  await userEvent.press(continueButton());
  await waitFor(async () => expect(await backEnd.requests('/halwenapp/users')).toHaveLength(2));
});

test('whoever only begins to register gives no consent for the customer before', async () => {
  localBackEnd();
  jest.spyOn(biometrics, 'sensor').mockResolvedValue({ available: true, kind: 'Fingerprint' });
  await Utility.setSecureValue(dBConstants.UserEmail, 'thandi@example.com');
  await keepPassword('thandi@example.com', 'Rooibos&1=+a');
  await renderPage('SetPasswordPage', SetPasswordPage);

  await userEvent.press(screen.getByRole('switch', { name: 'Enable Biometrics to log in faster.' }));

  expect(await opensByBiometrics('thandi@example.com')).toBe(false);
});
