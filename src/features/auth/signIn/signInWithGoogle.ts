import { errorConstants } from '../../../core/errorConstants';
import { googleSignIn } from '../../../platform/googleSignIn';
import { TrackError } from '../../../platform/trackError';
import { completeSignIn } from '../completeSignIn';
import { chooseGoogleAccount } from '../googleAccount';

/** Gives what to tell the customer: nothing once they are in the app, nor when they chose no account. Never fails. */
export async function signInWithGoogle(onChosen: () => void): Promise<string> {
  try {
    await chooseGoogleAccount();
    onChosen();
    const { accessToken } = await googleSignIn.getTokens();
    return (await completeSignIn('LoginPage', { googleToken: accessToken })) ?? '';
  } catch (error) {
    TrackError(error);
    const isCancelled = error instanceof Error && error.name === 'AbortError';
    return isCancelled ? '' : errorConstants.TryAgain;
  }
}
