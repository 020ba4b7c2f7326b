import { appConstants } from '../../core/appConstants';
import type { PictureSource } from '../../core/imageConstants';
import { openSignInPage } from '../../core/signInPage';
import { PageNotice } from './PageNotice';

type SignInNoticeProps = { picture: PictureSource; title: string; note?: string };

/** What a visitor sees of a page that shows what belongs to a customer. Signing in leads back to it. */
export const SignInNotice = ({ note = appConstants.BackAfterSignIn, ...notice }: SignInNoticeProps) => (
  <PageNotice {...notice} note={note} action={appConstants.SignIn} onPress={openSignInPage} />
);
