import { dBConstants } from '../core/dBConstants';
import { Utility } from '../core/Utility';

/**
 * Sees to it that a phone on which nobody is signed in holds a token of its own. Without one the back end refuses even
 * the products that a link from outside shows.
 */
export async function getGuestToken() {
  const held =
    (await Utility.getSecureValue(dBConstants.AccessToken)) ??
    (await Utility.getSecureValue(dBConstants.TempAccessToken));
  if (held) return;
  const { getTempToken } = await import('../features/auth/deviceToken');
  const answer = await getTempToken();
  if (!answer.access_token) return;
  await Utility.setSecureValue(
    dBConstants.TempAccessToken,
    answer.access_token,
    Math.floor((answer.expires_in ?? 0) / 3600),
  );
}
