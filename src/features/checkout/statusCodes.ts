import { errorConstants } from '../../core/errorConstants';

const { PleaseProvideYour } = errorConstants;

/** What the back end's codes say of a checkout or a payment that it refused. */
export const CheckoutStatusCodes: Record<string, string | undefined> = {
  '2': errorConstants.CartModified,
  '5': errorConstants.PaymentInProgressBasket,
  '6': `${PleaseProvideYour}billing postal code`,
  '7': `${PleaseProvideYour}delivery postal code`,
  '10': errorConstants.PerklineLocked,
};
