import { apiConstants } from '../../core/apiConstants';
import { appConstants } from '../../core/appConstants';
import { spacedMoneyText, toCents } from '../../core/money';
import { onlyShown } from '../../core/onlyShown';
import { textOf } from '../../core/records';
import { getService, postService } from '../../core/services';
import type { OrderAddress } from '../checkout/paymentParams';

/** Beside the address: the code of the store that an order is collected from. */
export type OrderPlace = Partial<OrderAddress> & { companyName?: string };

type Stage = 'processing' | 'dispatched' | 'outOnDelivery' | 'delivered';

/** Which stages a parcel has come to (`isProcessing`), and when (`processingDate`), in the back end's words. */
export type ParcelProgress = { [Name in Stage as `is${Capitalize<Name>}`]?: boolean } & {
  [Name in Stage as `${Name}Date`]?: string;
};

export type CourierEvent = {
  statusDate?: string;
  /** "02:05:00 PM" */
  statusTime?: string;
  statusText?: string;
};

export type OrderedProduct = {
  sku: string;
  productImageURL?: string;
  title?: string;
  brandName?: string;
  quantity: number;
  total?: string;
  /** "OTD": sent by us, not by the product's maker. */
  vendorCode?: string;
};

export type Parcel = {
  trackingID?: string;
  parcel?: OrderedProduct[];
  deliveryHighLevelTracking?: ParcelProgress;
  deliverylowLevelTracking?: CourierEvent[];
};

export type VoucherRecipientRecord = {
  recipientName?: string;
  /** Without its leading 0. */
  recipientNumber?: string;
  recipientVoucherAmount?: string;
};

/** A placed order. Discounts are texts such as "-R0.00". */
export type CustomerOrderDetails = {
  /** "Standard Courier", "Click and Collect", "Digital"; "" for medicine, which is paid for in the store. */
  deliveryMethod?: string;
  statusDisplay?: string;
  /** There are none before the order is packed. */
  parcels?: { value?: Parcel }[];
  unDeliveredProducts?: { products?: OrderedProduct[]; message?: string };
  digitalVoucher?: { recipients?: VoucherRecipientRecord[] };
  deliveryAddress?: { customer?: { email?: string }; address?: OrderPlace };
  orderDiscount?: string;
  staffDiscount?: string;
  promotionalDiscounts?: string;
  vouchers?: string;
  cashBack?: string;
  /** Or "FREE". */
  delivery?: string;
  subTotal?: string;
  total?: string;
  payment?: { payType?: string };
};

/** What the back end answers of an order that the customer doesn't have. */
export type OrderRefusal = { errors?: object[] };

/** An order by its number, which may come from a link. */
export const askForOrder = (orderNumber: string) =>
  onlyShown(
    getService.serviceCall<CustomerOrderDetails & OrderRefusal>(
      // A number of nothing but dots would lead to another service.
      `${apiConstants.OrderDetailsUrl}${/^\.+$/.test(orderNumber) ? '' : encodeURIComponent(orderNumber)}?source=halwenApp`,
      {},
      true,
    ),
  );

export type SourcedProduct = { sku: string; imageURL?: string; brand?: string; quantity?: number; totalPrice?: string };

/** A shopping order as it was just paid for. Amounts are numeric texts. */
export type OrderConfirmAnswer = {
  cart?: {
    /** "" while the back end has still to give a number. */
    halwenOrderCode?: string;
    deliveryModes?: { deliveryMode?: string; deliveryFee?: string }[];
    /** What comes together, and in how many working days. */
    sourcingEntries?: { minimumETA?: number; maximumETA?: number; products?: SourcedProduct[] }[];
    products?: { sku?: string; vendorCode?: string; title?: string }[];
    orderDiscount?: string;
    staffDiscount?: string;
    totalPromotionalDiscount?: string;
    voucherTotal?: string;
    totalPrice?: string;
    perklinePoints?: string | number;
  };
  customer?: { uid?: string; cashBack?: { cashBackUsed?: string } };
  payment?: { payType?: string };
  deliveryMethod?: string;
  delivery?: { addresses?: OrderPlace[] };
};

/** The order that a paid cart has become; undefined while the back end has none to show. */
export async function askForConfirmation(cartID: string): Promise<OrderConfirmAnswer | undefined> {
  const body = { cartID, source: appConstants.Source };
  const answer = await onlyShown(
    postService.serviceCall<OrderConfirmAnswer>(apiConstants.OrderConfirmationAPI, body, true),
  );
  return answer.fetch_status !== 'Fail' && textOf(answer.cart?.halwenOrderCode) ? answer : undefined;
}

/** The words of the back end differ from order to order: "Click and Collect", "collect in store". */
export const isCollected = (deliveryMode = '') => deliveryMode.toLowerCase().includes('collect');

/** "R 1250.00"; what holds no amount is nothing. */
export const amountText = (amount: unknown) => spacedMoneyText(Math.abs(toCents(amount) ?? 0));
