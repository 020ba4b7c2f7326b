import { Linking } from 'react-native';

/** Opens an address outside the app: a web page, the dialler, a map, the app's page in the store. */
export async function openLink(url: string): Promise<void> {
  await Linking.openURL(url);
}

/** Opens the app's own page in the phone's settings. */
export const openAppSettings = (): Promise<void> => Linking.openSettings();
