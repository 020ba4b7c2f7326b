import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { setUserId } from '../platform/analytics';
import { chat } from '../platform/chat';
import { forgetPages } from '../platform/framedPages';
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

type Wishes = {
  /** False when somebody tells why the sign-in ends: the sign-in page then doesn't say "Signed out". */
  saysSo?: boolean;
  /** What shows next in place of the sign-in page. */
  opens?: PartialState<NavigationState>['routes'][number];
};

let leaving: Promise<void> | undefined;
let wishes: Wishes = {};

/**
 * Ends the customer's sign-in: nothing of theirs stays on the phone but what the sign-in page shows of its last user.
 * Calls during a run join it, with their wishes.
 *
 * Of a customer whose account may have been deleted not even that stays. The phone remembers the question, since the
 * answer may get lost, and the refused token of the next request is then all that tells.
 */
export function leaveAccount(wanted: Wishes = {}): Promise<void> {
  wishes = { ...wishes, ...wanted };
  leaving ??= leave()
    .catch(TrackError)
    .finally(() => {
      leaving = undefined;
      wishes = {};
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
  if (!navigationRef.isReady()) return; // the app is only starting
  const { saysSo = true, opens } = wishes;
  const signInPage = { screen: pageConstants.LoginPage, params: saysSo ? { frompage: 'profilepage' } : undefined };
  // Nothing may stay beneath: going back would show the former customer's screens.
  const routes = [opens ?? { name: pageConstants.AuthNavigator, params: signInPage }];
  navigationRef.dispatch(CommonActions.reset({ index: 0, routes }));
  forgetPages();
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
