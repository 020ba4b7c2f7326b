import { clearLogoutCache } from '../core/cacheGroups';
import { dBConstants } from '../core/dBConstants';
import { isSignedIn } from '../core/signIn';
import { Utility } from '../core/Utility';
import { delay } from '../platform/delay';

/**
 * Sees to it that a phone on which nobody is signed in holds a token of its own. Without one the back end refuses even
 * the product that a link from outside shows. On a slow network the link is followed after a few seconds all the same.
 */
export async function getGuestToken() {
  if (await Utility.getSecureValue(dBConstants.AccessToken)) return;
  if (await isSignedIn()) {
    // The sign-in has run out. Ended by the first refusal, it would take away what the link has just opened.
    await clearLogoutCache();
    await Utility.setValue(dBConstants.IsLoggedIn, false);
  }
  if (await Utility.getSecureValue(dBConstants.TempAccessToken)) return;
  const { renewDeviceToken } = await import('../features/auth/deviceToken');
  await Promise.race([renewDeviceToken(), delay(4000)]);
}
