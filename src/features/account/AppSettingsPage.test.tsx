/*
 * Works the switches and rows of the settings page and reads back what the phone has stored. Each
 * test starts with `open`, which signs a customer in, turns the biometric setting off and waits
 * until Quick access is shown as on. The position module is mocked for all tests, the sensor anew
 * in each `open`.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { Utility } from '../../core/Utility';
import * as biometrics from '../../platform/biometrics';
import * as position from '../../platform/position';
import { plainStore } from '../../platform/plainStore';
import { AppSettingsPage } from './AppSettingsPage';

// The location starts out refused, and asking for it succeeds; a test changes the first answer
// once it has been asked.
jest.mock('../../platform/position', () => ({
  isPositionAllowed: jest.fn(async () => false),
  askForPosition: jest.fn(async () => true),
  offerExactPositions: async () => {},
  openPositionSettings: jest.fn(async () => {}),
}));

const turn = (name: string) => userEvent.press(screen.getByRole('switch', { name }));
const save = () => userEvent.press(screen.getByRole('button', { name: 'SAVE' }));

/**
 * The default stands in for undefined alone, so a null that is passed stays null and describes a
 * phone without a sensor.
 */
async function open(kind: 'Face' | null = 'Face') {
  jest.spyOn(biometrics, 'sensor').mockResolvedValue({ available: true, kind });
  localBackEnd();
  await signIn('pieter');
  await Utility.setSecureValue('IsBiometric', false);
  await renderPage('AppSettingsPage', AppSettingsPage);
  // The tests count on a press turning this switch off, so none may begin before it shows on.
  await waitFor(() => expect(screen.getByRole('switch', { name: 'Quick access' })).toBeChecked());
}

test('switches count once they are saved', async () => {
  await open();
  expect(screen.queryByRole('button', { name: 'SAVE' })).toBeNull();
  await turn('Enable biometric recognition');
  await turn('Quick access');
  // Still the old value: a switch alone writes nothing until SAVE is pressed.
  expect(await Utility.getValue('IsQuickAccess')).toBe(true);
  await save();
  expect(await screen.findByText('App settings updated')).toBeOnTheScreen();
  expect(await Utility.getValue('IsQuickAccess')).toBe(false);
  expect(await Utility.getSecureValue('IsBiometric')).toBe(true);
});

test("a phone that can't store them says so", async () => {
  await open();
  await turn('Quick access');
  // Set after `open`, so that preparing the page doesn't meet the full store.
  jest.spyOn(plainStore, 'setItem').mockRejectedValue(new Error('full'));
  await save();
  expect(await screen.findByText(/^Please try again/)).toBeOnTheScreen();
  jest.mocked(plainStore.setItem).mockRestore();
});

test('without a sensor nothing is said of it', async () => {
  await open(null);
  await waitFor(() => expect(screen.queryByText('LOGIN')).toBeNull());
});

test('the location is asked for once; from then on its row leads to the settings', async () => {
  await open();
  const press = () => userEvent.press(screen.getByRole('button', { name: /Enable location service/ }));
  await press();
  // SAVE appears once the permission has been given, which shows that the first press is done
  // before the next line looks for calls.
  await screen.findByRole('button', { name: 'SAVE' });
  expect(position.openPositionSettings).not.toHaveBeenCalled();
  jest.mocked(position.isPositionAllowed).mockResolvedValue(true);
  await press();
  await waitFor(() => expect(position.openPositionSettings).toHaveBeenCalledTimes(1));
});

test('a visitor decides nothing for the last customer', async () => {
  await open();
  // The sign-in ends while the page is already open, so saving has to notice it, lead to the login
  // and leave the stored value alone.
  await Utility.setValue('IsLoggedIn', false);
  await turn('Quick access');
  await save();
  await waitFor(() => expect(openRoute()?.name).toBe('LoginPage'));
  expect(await Utility.getValue('IsQuickAccess')).toBe(true);
});
