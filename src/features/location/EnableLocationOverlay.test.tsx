import { act, screen, userEvent } from '@testing-library/react-native';
import * as phone from 'expo-location';
import { Linking } from 'react-native';
import { backEndAnswers } from '../../../test/backEnd';
import { renderPage } from '../../../test/renderPage';
import { enableLocation } from './EnableLocationOverlay';
import { LocationUtils, RegionUtils } from './mapRegion';

jest.mock('expo-location', () => ({
  Accuracy: { High: 4 },
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
  hasServicesEnabledAsync: jest.fn(),
  getCurrentPositionAsync: jest.fn(),
}));

const phoneSays = (answers: { [Name in keyof typeof phone]?: unknown }) => {
  for (const [name, answer] of Object.entries(answers)) {
    jest.mocked(phone[name as 'getCurrentPositionAsync']).mockResolvedValue(answer as phone.LocationObject);
  }
};

beforeEach(() => {
  backEndAnswers({});
  phoneSays({ getForegroundPermissionsAsync: { granted: false }, hasServicesEnabledAsync: true });
});
afterEach(() => jest.useRealTimers());

test('a rough position is allowed too', async () => {
  phoneSays({ getForegroundPermissionsAsync: { granted: false, android: { accuracy: 'coarse' } } });
  expect(await LocationUtils()).toBe(true);
});

test.each([
  [true, 'openSettings'],
  [false, 'openURL'],
] as const)('after a refusal the settings open that can help (location on: %s)', async (isOn, opener) => {
  const open = jest.spyOn(Linking, opener).mockResolvedValue(undefined);
  phoneSays({ requestForegroundPermissionsAsync: { granted: false }, hasServicesEnabledAsync: isOn });
  await renderPage('MyListPage', () => null);
  const isAllowed = enableLocation();
  await userEvent.press(await screen.findByText('Enable location'));
  expect(await screen.findByText('Please enable location from settings.')).toBeOnTheScreen();
  expect(open).not.toHaveBeenCalled();
  await act(() => new Promise((done) => setTimeout(done, 2100)));
  expect(open).toHaveBeenCalledTimes(1);

  phoneSays({ requestForegroundPermissionsAsync: { granted: true } });
  await userEvent.press(screen.getByText('Enable location'));
  expect(await isAllowed).toBe(true);
});

const capeTown = { latitude: -33.91721604150768, longitude: 18.41862515300616 };
const span = { latitudeDelta: 0.0522, longitudeDelta: 0.0521 };

test('the region lies around the customer, or around Cape Town when the phone takes over 15 seconds', async () => {
  const claremont = { latitude: -33.98, longitude: 18.46 };
  phoneSays({ getCurrentPositionAsync: { coords: { ...claremont, accuracy: 5 } } });
  expect(await RegionUtils()).toEqual({ ...claremont, ...span, fetchPosition: true });

  jest.useFakeTimers();
  jest.mocked(phone.getCurrentPositionAsync).mockReturnValue(new Promise(() => {}));
  const region = RegionUtils();
  await jest.advanceTimersByTimeAsync(15_000);
  expect(await region).toEqual({ ...capeTown, ...span, fetchPosition: false, notice: 'Location not available' });
});
