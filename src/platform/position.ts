import { Platform } from 'react-native';
import { openAppSettings, openLink } from './links';

export type Position = { latitude: number; longitude: number };

/** Why there is no position. */
export type NoPosition = 'refused' | 'switched off' | 'not found';

// Loaded when somebody first asks for a place.
const phone = () => require('expo-location') as typeof import('expo-location');

/** Whether the app may know where the phone is, if only roughly. Asks nobody. */
export async function isPositionAllowed(): Promise<boolean> {
  const { granted, android } = await phone().getForegroundPermissionsAsync();
  return granted || android?.accuracy === 'fine' || android?.accuracy === 'coarse';
}

/** Asks the customer, once. */
export async function askForPosition(): Promise<boolean> {
  return (await phone().requestForegroundPermissionsAsync()).granted;
}

/** Where the phone is, as exactly as it can tell. */
export async function findPosition(patience: number): Promise<Position | NoPosition> {
  const { getCurrentPositionAsync, Accuracy } = phone();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<NoPosition>((resolve) => {
    timer = setTimeout(() => resolve('not found'), patience);
  });
  const found = getCurrentPositionAsync({ accuracy: Accuracy.High }).then(
    ({ coords: { latitude, longitude } }) => ({ latitude, longitude }),
    async (): Promise<NoPosition> => {
      if (!(await isPositionAllowed())) return 'refused';
      return (await phone().hasServicesEnabledAsync()) ? 'not found' : 'switched off';
    },
  );
  try {
    return await Promise.race([found, tooLate]);
  } finally {
    clearTimeout(timer);
  }
}

/** Android offers to switch exact positions on, where they are off. Other phones have no such window. */
export async function offerExactPositions(): Promise<void> {
  if (Platform.OS === 'android') await phone().enableNetworkProviderAsync();
}

/** Opens where the customer can allow what was refused: the app's own settings, or the phone's while all is off. */
export async function openPositionSettings(): Promise<void> {
  if (await phone().hasServicesEnabledAsync()) return openAppSettings();
  if (Platform.OS === 'android') return offerExactPositions();
  await openLink('App-Prefs:LOCATION_SERVICES').catch(openAppSettings); // not every iPhone opens that address
}
