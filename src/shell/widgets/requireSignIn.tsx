import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { isSignedIn } from '../../core/signIn';
import { openSignInPage } from '../../core/signInPage';
import { ConfirmCard } from './ConfirmCard';
import { openSheet } from './openSheet';

/**
 * Asks whoever isn't signed in to do so, and brings them back to the page. To be called before an action that needs a
 * customer, which begins only when it gives true:
 *
 *     if (!(await requireSignIn())) return;
 */
export async function requireSignIn(): Promise<boolean> {
  if (await isSignedIn()) return true;
  const wants = await openSheet<boolean>((answer) => (
    <ConfirmCard
      picture={imageConstants.AccountCircle}
      title={appConstants.SignInToGoOn}
      text={appConstants.BackAfterSignIn}
      yes={appConstants.SignIn}
      onYes={() => answer(true)}
      no={appConstants.NotNow}
      onClose={() => answer(false)}
    />
  ));
  if (wants) openSignInPage();
  return false;
}
