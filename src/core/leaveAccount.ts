import { CommonActions } from '@react-navigation/native';
import { setUserId } from '../platform/analytics';
import { chat } from '../platform/chat';
import { googleSignIn } from '../platform/googleSignIn';
import { marketing } from '../platform/marketing';
import { forgetPictures } from '../platform/picturesAhead';
import { TrackError } from '../platform/trackError';
import { clearAllOfCustomer, clearLogoutCache } from './cacheGroups';
import { dBConstants } from './dBConstants';
import { eventListener } from './eventListener';
import { navigationRef } from './navigationRef';
import { pageConstants } from './pageConstants';
import { isSignedIn } from './signIn';
import { Utility } from './Utility';

let leaving: Promise<void> | undefined;
/** Somebody tells why the sign-in ends. */
let isTold = false;

/**
 * Ends the customer's sign-in: nothing of theirs stays on the phone but what the sign-in page shows of its last user.
 * The sign-in page then says "Signed out", unless a page that asked tells why. Calls during a run join it.
 *
 * Of a customer whose account may have been deleted not even that stays. The phone remembers the question, since the
 * answer may get lost, and the refused token of the next request is then all that tells.
 */
export function leaveAccount({ saysSo = true } = {}): Promise<void> {
  if (!saysSo) isTold = true;
  leaving ??= leave()
    .catch(TrackError)
    .finally(() => {
      leaving = undefined;
      isTold = false;
    });
  return leaving;
}

async function leave() {
  await leaveGoogle();
  await Promise.all([chat.resetUser().catch(TrackError), clearLogoutCache()]);
  if (await Utility.getValue(dBConstants.AccountEnding)) await Promise.all([clearAllOfCustomer(), forgetPictures()]);
  // After the token has gone: a profile that arrives now names its customer to nobody any more. Else the next one's
  // pages would ask for the messages and the content that are meant for this one.
  marketing.setContactKey('');
  eventListener.setUserId('');
  setUserId('');
  await Utility.setValue(dBConstants.IsLoggedIn, false);
  // Nothing may stay beneath the sign-in page: going back would show the former customer's screens.
  const signInPage = { screen: pageConstants.LoginPage, params: isTold ? undefined : { frompage: 'profilepage' } };
  navigationRef.dispatch(
    CommonActions.reset({ index: 0, routes: [{ name: pageConstants.AuthNavigator, params: signInPage }] }),
  );
}

/** A Google service that fails must not keep the customer's data on the phone. */
async function leaveGoogle() {
  try {
    if (!(await Utility.getJsonValue<boolean>(dBConstants.IsGoogleSignIn))) return;
    await Utility.setJsonValue(dBConstants.IsGoogleSignIn, false);
    await googleSignIn.signOut();
  } catch (error) {
    TrackError(error);
  }
}

/** Signs the customer out unasked: the back end refused their token, or remote configuration orders it. */
export async function forceLogout(): Promise<void> {
  try {
    if ((await isSignedIn()) && navigationRef.isReady()) await leaveAccount();
  } catch (error) {
    TrackError(error);
  }
}
