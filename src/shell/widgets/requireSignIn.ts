import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { isSignedIn } from '../../core/signIn';
import { openSignInPage } from '../../core/signInPage';
import { askYesNo } from './ConfirmCard';

/**
 * Asks whoever isn't signed in to do so, and brings them back to the page. To be called before an action that needs a
 * customer, which begins only when it gives true:
 *
 *     if (!(await requireSignIn())) return;
 */
export async function requireSignIn(): Promise<boolean> {
  if (await isSignedIn()) return true;
  const wants = await askYesNo({
    picture: imageConstants.AccountCircle,
    title: appConstants.SignInToGoOn,
    text: appConstants.BackAfterSignIn,
    yes: appConstants.SignIn,
    no: appConstants.NotNow,
  });
  if (wants) openSignInPage();
  return false;
}
