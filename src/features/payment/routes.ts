import type { ProductItems } from '../cart/checkoutParams';
import type { CartPaymentParams } from '../checkout/paymentParams';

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

export type BillsFlow = 'payBill' | 'payDsTV' | 'prepaidMeter' | 'trafficFine';

/** What is paid for, as the back end has verified it. */
export type BillData = {
  utilityBiller?: string;
  noticeNumber?: string;
  utilityType?: string;
  receiverName?: string;
  customerNumber?: string;
  customerInitial?: string;
  customerSurname?: string;
  dataResponse?: { utilityType?: string; UIReferenceNumber?: string; meterNumber?: string; receiverName?: string };
};

/** A bill, a meter or a fine on its way to the payment. */
export type BillPaymentParams = {
  fromPage: BillsFlow;
  easyPayNumber?: string;
  /** The name under which the customer keeps a meter or a biller. */
  meterName?: string;
  totalAmount: string;
  dataResponse?: object | null;
  billData?: BillData | null;
  idSmartCardNumber?: string;
};

export type VoucherRecipient = {
  recipientname: string;
  recipientphone: string;
  /** In whole rands. */
  voucherAmount: number;
};

/** Gift vouchers on their way to the payment. */
export type VoucherPaymentParams = {
  fromPage: 'digitalVouchers';
  /** With nine digits each, as the back end wants them. */
  recipients: VoucherRecipient[];
  customerName: string | null;
  customerEmail: string;
  /** In whole rands. */
  totalVoucherAmount: number;
};

export type PaymentParams = CartPaymentParams | BillPaymentParams | VoucherPaymentParams;

/** The gateway's page, and what it is paid for. */
export type PaymentPageParams = { url: string } & (
  | { fromPage: 'shoppingCart'; cartId: string; storeID: string; productItems?: ProductItems }
  | {
      fromPage: BillsFlow;
      guid?: string;
      totalAmount: string;
      easyPayNumber: string | null;
      dataResponse: object | null;
      serviceType: string | null;
      billData: BillData | null;
      idSmartCardNumber: string | null;
    }
  /**
   * `earlier`: the voucher orders that there were before this one; missing when the history couldn't be read. Both are
   * missing when no payment opened the page.
   */
  | { fromPage: 'vouchers'; recipients?: VoucherRecipient[]; earlier?: string[] }
);

/** The parameters of this area's screens. */
export type PaymentRoutes = {
  SuccessPage: SuccessPageParams | undefined;
  SelectPaymentPage: PaymentParams;
  PaymentPage: PaymentPageParams | undefined;
  WebviewPage: { url: string; personID?: string } | undefined;
  CreateVoucherPage: undefined;
  DigitalVouchersPage: { voucherData?: VoucherRecipient[] } | undefined;
};
