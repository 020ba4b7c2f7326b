import { imageConstants } from '../../../core/imageConstants';
import { PageFailure } from '../../../shell/widgets/PageFailure';
import { SignInNotice } from '../../../shell/widgets/SignInNotice';
import { cartTexts } from '../texts';

type CartFailureProps = { isVisitor: boolean; retry: () => void };

/** In place of a cart that can't be had: only customers have one. */
export const CartFailure = ({ isVisitor, retry }: CartFailureProps) =>
  isVisitor ? (
    <SignInNotice picture={imageConstants.CartImage} title={cartTexts.SignInForCart} />
  ) : (
    <PageFailure onPress={retry} />
  );
