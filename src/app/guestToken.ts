import { renewDeviceToken } from '../features/auth/deviceToken';
import { delay } from '../platform/delay';

let renewal: Promise<unknown> | undefined;

/**
 * Gets the phone a token of its own, which the back end wants to see from visitors, too: once for all who ask meanwhile.
 * On a slow network they go on without it after a few seconds.
 */
export function getGuestToken() {
  renewal ??= Promise.race([renewDeviceToken(), delay(4000)]).finally(() => {
    renewal = undefined;
  });
  return renewal;
}
