import { delay } from '../platform/delay';

let renewal: Promise<void> | undefined;

/**
 * Gets the phone a token of its own, which the back end wants to see from visitors, too: once for all who ask meanwhile.
 * On a slow network they go on without it after a few seconds.
 */
export function getGuestToken(): Promise<void> {
  renewal ??= renew().finally(() => {
    renewal = undefined;
  });
  return renewal;
}

async function renew() {
  const { renewDeviceToken } = await import('../features/auth/deviceToken');
  await Promise.race([renewDeviceToken(), delay(4000)]);
}
