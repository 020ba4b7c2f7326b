import { apiConstants } from '../../core/apiConstants';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { ownMessage } from '../../core/serviceAnswer';
import { postService } from '../../core/services';
import { Utility } from '../../core/Utility';
import { randomBytes } from '../../platform/bytes';
import { getDeviceId, getUniqueId } from '../../platform/device';
import { sha256 } from '../../platform/hashing';
import { secureStore } from '../../platform/secureStore';
import { TrackError } from '../../platform/trackError';

/** What the token endpoint says. Without `access_token` the grant has failed. */
export type TokenAnswer = {
  access_token?: string;
  /** Seconds. */
  expires_in?: number;
  error_description?: string;
  errors?: { message?: string }[];
  /** Why no answer came. */
  fetch_message?: string;
};

/** The hours that a token may be kept for; a token under an hour gets no end. */
export const tokenHours = ({ expires_in = 0 }: TokenAnswer) => Math.floor(expires_in / 3600);

/** The password by which the back end knows this installation. Never fails. */
export async function deviceSecret(): Promise<string> {
  try {
    return await sha256((await getDeviceId()) + (await getUniqueId()));
  } catch (error) {
    TrackError(error);
    ownSecret ??= keepOwnSecret();
    return ownSecret;
  }
}

let ownSecret: Promise<string> | undefined;

/** Twelve letters of this installation's own: one secret for all phones would let anybody pass for any of them. */
async function keepOwnSecret() {
  const letters = Array.from(randomBytes(12), (byte) => String.fromCharCode(97 + (byte % 26))).join('');
  try {
    const kept = await secureStore.getItem('DeviceSecret');
    if (!kept) await secureStore.setItem('DeviceSecret', letters);
    return kept ?? letters;
  } catch (error) {
    TrackError(error);
    return letters;
  }
}

/** Registers this installation and asks for a token of its own. Never fails, stores nothing. */
export async function getTempToken(): Promise<TokenAnswer> {
  try {
    const id = await getUniqueId();
    const secret = await deviceSecret();
    const registration = await postService.serviceCall<TokenAnswer & { code?: string }>(
      apiConstants.OauthClient,
      { mobileDeviceID: id, secret },
      false,
    );
    const isKnown = registration.fetch_status !== 'Fail' && ['02', '03'].includes(registration.code ?? '');
    if (!isKnown) return registration;
    const query = `client_id=${id}&client_secret=${secret}&grant_type=client_credentials`;
    return await postService.serviceCall<TokenAnswer>(`${apiConstants.ApiToken}?${query}`, {}, false);
  } catch (error) {
    TrackError(error);
    return {};
  }
}

/**
 * A fresh device token, kept for the requests that follow. Without one, `message` says why, and the token that was kept
 * before stays.
 */
export async function renewDeviceToken(): Promise<{ accessToken?: string; message: string }> {
  const answer = await getTempToken();
  const accessToken = answer.access_token;
  if (accessToken) await Utility.setSecureValue(dBConstants.TempAccessToken, accessToken, tokenHours(answer));
  return { accessToken, message: accessToken ? '' : (ownMessage(answer) ?? errorConstants.TryAgain) };
}
