import type { Undescribed } from '../../shell/routes';

/** What the result page shows, and where it leads. */
export type SuccessPageParams = {
  /** Without it, a registration is what succeeded. */
  headerText?: string;
  /** `null` leaves the line empty. */
  descriptionText?: string | null;
  isNewUser?: boolean;
  /** A bill or prepaid purchase; other values say nothing here. */
  fromPage?: string;
  /** "shoppingCart", "otcCart" (a medication order) or "vouchers". */
  forPage?: string;
  isBillPaymentSuccess?: boolean;
  /** Also: the medication order was accepted. */
  isVoucherSuccess?: boolean;
  /** Names the payment of a bill. */
  guid?: string;
  cartId?: string;
  /** The store that the order is collected from, or "". */
  storeID?: string;
  /** The answer to a medication order. */
  result?: object;
};

/** The parameters of this area's screens. */
export type PaymentRoutes = Undescribed<
  'SelectPaymentPage' | 'PaymentPage' | 'DigitalVouchersPage' | 'CreateVoucherPage'
> & {
  SuccessPage: (SuccessPageParams & { [carried: string]: unknown }) | undefined;
  WebviewPage: { url: string; personID?: string } | undefined;
};
