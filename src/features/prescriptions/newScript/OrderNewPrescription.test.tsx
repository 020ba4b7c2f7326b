import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { Utility } from '../../../core/Utility';
import { fitted, takePhoto } from '../../../platform/photos';
import { OrderNewPrescription } from './OrderNewPrescription';

jest.mock('../../../platform/photos', () => ({ takePhoto: jest.fn(), choosePhoto: jest.fn(), fitted: jest.fn() }));

const taken = { uri: 'file:///camera.jpg', width: 3000, height: 4000 };
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

beforeEach(() => Utility.setValue('IsLoggedIn', true));

test('a visitor signs in before the photo is taken', async () => {
  await Utility.setValue('IsLoggedIn', false);
  await renderPage('OrderNewPrescription', OrderNewPrescription);
  await press('Add a new script');
  await press('Sign in');
  expect(openRoute()?.name).toBe('LoginPage');
  expect(screen.queryByText('Take a photo')).toBeNull();
});

async function photograph() {
  await renderPage('OrderNewPrescription', OrderNewPrescription);
  await press('Add a new script');
  await press('Take a photo');
}

test.each([
  ['is refused', 'refused', 'Please check camera permission', false],
  ['isn’t there', 'unavailable', 'Camera unavailable on this device', false],
  ['was left', 'cancelled', '', false],
  ['may be asked for another time', 'postponed', '', true],
  ['gives no picture', taken, 'Please try again', true],
] as const)('a camera that %s', async (_case, outcome, message, staysOpen) => {
  jest.mocked(takePhoto).mockResolvedValue(outcome);
  jest.mocked(fitted).mockRejectedValue(new Error('No picture'));
  await photograph();
  if (message) expect(await screen.findByText(new RegExp(`^${message}`))).toBeOnTheScreen();
  else expect(screen.queryByRole('alert')).toBeNull();
  await waitFor(() => expect(!!screen.queryByText('Take a photo')).toBe(staysOpen));
  expect(openRoute()?.name).toBe('OrderNewPrescription');
});

test('a photo goes on as the pharmacy can read it', async () => {
  jest.mocked(takePhoto).mockResolvedValue(taken);
  jest.mocked(fitted).mockResolvedValue('photo');
  await photograph();
  await waitFor(() => expect(openRoute()?.name).toBe('UploadingScriptPage'));
  expect(openRoute()?.params).toMatchObject({ scriptImage: 'photo' });
  expect(fitted).toHaveBeenLastCalledWith(
    taken,
    expect.objectContaining({ maxWidth: 850, maxHeight: 1250, quality: 1 }),
  );
});
