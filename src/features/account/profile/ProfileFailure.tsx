import { imageConstants } from '../../../core/imageConstants';
import { useIsVisitor } from '../../../shell/useIsVisitor';
import { PageFailure } from '../../../shell/widgets/PageFailure';
import { SignInNotice } from '../../../shell/widgets/SignInNotice';
import { accountTexts } from '../texts';

/** In place of details that can't be read, perhaps because nobody is signed in. */
export const ProfileFailure = ({ retry }: { retry: () => void }) =>
  useIsVisitor() ? (
    <SignInNotice picture={imageConstants.EmptyList} title={accountTexts.SignInForProfile} />
  ) : (
    <PageFailure onPress={retry} />
  );
