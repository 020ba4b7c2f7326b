import { BackHandler } from 'react-native';
import { report } from './outside';

/** Closes the app. iPhones allow no app to close itself. */
export function exitApp() {
  BackHandler.exitApp();
}

/** Asks for a newer version of the app. */
export function checkUpdate() {
  report('app', 'checkUpdate');
}
