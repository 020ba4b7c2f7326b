import { report } from './outside';

/** Logs one event under the name that the analytics service has for its kind, such as "add_to_cart". */
export function logEvent(name: string, data: object = {}) {
  report('analytics', name, data);
}

export const logScreenView = (name: string) => logEvent('screen_view', { screen_name: name, screen_class: name });
export const logLogin = (method: string) => logEvent('login', { method });
export const logSignUp = (method: string) => logEvent('sign_up', { method });
export const setUserId = (id: string) => logEvent('setUserId', { id });
