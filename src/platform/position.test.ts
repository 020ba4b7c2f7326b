import { Linking } from 'react-native';
import { openPositionSettings } from './position';

jest.mock('expo-location', () => ({ hasServicesEnabledAsync: async () => false }));

test('an iPhone that doesn’t open its location settings opens those of the app', async () => {
  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('Unable to open URL'));
  const open = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  await openPositionSettings();
  expect(open).toHaveBeenCalled();
});
