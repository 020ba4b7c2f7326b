import { Linking } from 'react-native';
import { checkOpenable } from './openable';

/** Opens an address outside the app: a web page, the dialler, a map, the app's page in the store. */
export async function openLink(url: string): Promise<void> {
  checkOpenable(url);
  await Linking.openURL(url);
}

/** Opens the app's own page in the phone's settings. */
export const openAppSettings = (): Promise<void> => Linking.openSettings();
