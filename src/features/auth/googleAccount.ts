import { googleSignIn } from '../../platform/googleSignIn';
import { TrackError } from '../../platform/trackError';

/**
 * Lets the customer choose a Google account; fails when they choose none. The service would hand over the account that
 * it still knows without asking, and that may be another person's.
 */
export async function chooseGoogleAccount() {
  await googleSignIn.signOut().catch(TrackError);
  return (await googleSignIn.signIn()).user;
}
