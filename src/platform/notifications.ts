import { PermissionsAndroid, Platform } from 'react-native';

/** Android asks the user before an app may notify; the iPhone is asked elsewhere. */
export async function askForNotifications(): Promise<void> {
  if (Platform.OS !== 'android') return;
  const permission = PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS;
  if (!(await PermissionsAndroid.check(permission))) await PermissionsAndroid.request(permission);
}
