import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { backEndAnswers } from '../../../../test/backEnd';
import { focusedFields } from '../../../../test/focusedFields';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { dBConstants } from '../../../core/dBConstants';
import { keepPassword } from '../../../core/keptPassword';
import { navigationRef } from '../../../core/navigationRef';
import { Utility } from '../../../core/Utility';
import * as biometrics from '../../../platform/biometrics';
import { PasswordPage } from './PasswordPage';

const tokenRequest = 'POST /authorizationserver/oauth/token';
const accepted = { [tokenRequest]: { access_token: 'customer', expires_in: 7200 } };
const email = 'thandi@example.com';

const open = () => renderPage('PasswordPage', PasswordPage, { parameter: { username: email } });
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
const sensorIs = (kind: biometrics.Sensor['kind']) =>
  jest.spyOn(biometrics, 'sensor').mockResolvedValue({ available: kind !== null, kind });

beforeEach(async () => {
  await Utility.clearSecureValues([dBConstants.IsBiometric, dBConstants.UserPassword, dBConstants.UserEmail]);
  sensorIs(null);
});

test('a password goes out as typed, and an empty one does not', async () => {
  const sent = backEndAnswers({ [tokenRequest]: { error_description: 'Bad credentials' } });
  await open();

  await press('Sign in');
  expect(await screen.findByText('Please Enter a Valid Password')).toBeOnTheScreen();
  expect(sent).toEqual([]);

  await userEvent.type(screen.getByLabelText('Password'), ' Rooibos&1=+%a');
  await press('Sign in');
  expect(await screen.findByText('Bad credentials')).toBeOnTheScreen();
  expect(screen.queryByText('Please Enter a Valid Password')).toBeNull();
  expect(sent[0].body).toMatchObject({ username: email, password: ' Rooibos&1=+%a' });
});

test('the cursor waits in the field at each visit, until the first try', async () => {
  backEndAnswers({ [tokenRequest]: { error_description: 'Bad credentials' } });
  const visitAnother = () => {
    act(() => navigationRef.navigate('ResetPasswordPage'));
    act(() => navigationRef.goBack());
  };
  await open();
  const before = focusedFields().length;
  visitAnother();
  expect(focusedFields().length).toBeGreaterThan(before);

  await userEvent.type(screen.getByLabelText('Password'), 'wrong');
  await press('Sign in');
  const tried = focusedFields().length;
  visitAnother();
  expect(focusedFields()).toHaveLength(tried);
});

test.each([
  ['Enable biometrics', true],
  ['Maybe later', null],
  ['Close', null],
])('the biometric offer, answered by "%s", leads into the app', async (answer, isEnabled) => {
  sensorIs('Face');
  backEndAnswers(accepted);
  await open();
  await userEvent.type(screen.getByLabelText('Password'), 'Perkline#1');
  await press('Sign in');
  await screen.findByText('Log in with biometrics');

  await press(answer);

  await waitFor(() => expect(openRoute()?.name).toBe('DrawerNavigator'));
  expect((await Utility.getSecureValue(dBConstants.IsBiometric)) || null).toBe(isEnabled);
});

describe('with biometrics enabled', () => {
  const proves = (passed: boolean) => jest.spyOn(biometrics, 'prompt').mockResolvedValue(passed);

  beforeEach(async () => {
    sensorIs('Fingerprint');
    await Utility.setSecureValue(dBConstants.UserEmail, email);
    await keepPassword(email, 'Perkline#1');
    await Utility.setSecureValue(dBConstants.IsBiometric, true);
  });

  test('a finger signs in', async () => {
    proves(true);
    const sent = backEndAnswers(accepted);
    await open();
    await waitFor(() => expect(openRoute()?.name).toBe('DrawerNavigator'));
    expect(sent).toEqual([{ request: tokenRequest, body: expect.objectContaining({ password: 'Perkline#1' }) }]);
  });

  test('a finger without a kept password asks for one', async () => {
    proves(true);
    await Utility.clearSecureValue(dBConstants.UserPassword);
    backEndAnswers({});
    await open();
    expect(await screen.findByText('Please enter your password to proceed')).toBeOnTheScreen();
  });

  test('a refused finger leaves the password, or the way back', async () => {
    proves(false);
    backEndAnswers({});
    await open();
    expect(await screen.findByText('Biometric login failed. Please retry or use password')).toBeOnTheScreen();
    await press('Retry');
    expect(openRoute()?.name).toBe('PreviousPage');
  });
});
