import * as firebase from '@react-native-firebase/analytics';
import { attempt } from './attempt';

/** Logs one event under the name that Firebase has for its kind, such as "add_to_cart". */
export function logEvent(name: string, data: object = {}) {
  attempt(() => firebase.logEvent(firebase.getAnalytics(), name, { ...data }));
}

export const logScreenView = (name: string) => logEvent('screen_view', { screen_name: name, screen_class: name });
export const logLogin = (method: string) => logEvent('login', { method });
export const logSignUp = (method: string) => logEvent('sign_up', { method });

/** Nobody's is empty. Firebase drops an empty one on Android and goes on with the last; `null` ends that. */
export const setUserId = (id: string) => attempt(() => firebase.setUserId(firebase.getAnalytics(), id || null));
