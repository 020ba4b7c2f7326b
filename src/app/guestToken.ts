import { dBConstants } from '../core/dBConstants';
import { Utility } from '../core/Utility';
import { delay } from '../platform/delay';

/**
 * Sees to it that a phone on which nobody is signed in holds a token of its own. Without one the back end refuses even
 * the product that a link from outside shows. On a slow network the link is followed after a few seconds all the same.
 */
export async function getGuestToken() {
  const token =
    (await Utility.getSecureValue(dBConstants.AccessToken)) ??
    (await Utility.getSecureValue(dBConstants.TempAccessToken));
  if (token) return;
  const { renewDeviceToken } = await import('../features/auth/deviceToken');
  await Promise.race([renewDeviceToken(), delay(4000)]);
}
