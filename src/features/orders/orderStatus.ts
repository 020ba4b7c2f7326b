import { appConstants } from '../../core/appConstants';
import { type AnimationSource, imageConstants } from '../../core/imageConstants';
import { recordsIn } from '../../core/records';
import type { Store } from '../location/stores';
import { type CustomerOrderDetails, isCollected, type Parcel, type ParcelProgress } from './orderRecords';
import { orderTexts } from './texts';

/** What a page says of an order: a sentence has a part that stands out, such as an address. */
export type OrderStatus = {
  headline: string;
  animation: AnimationSource;
  sentence?: [start: string, marked?: string, end?: string];
};

const isCompleted = ({ statusDisplay }: CustomerOrderDetails) =>
  statusDisplay?.toLowerCase() === appConstants.Completed;
const isDigital = (method = '') => ['digital', 'sms'].includes(method);

/** What kind of order it is, which decides what a page shows of it. */
export function kindOf(order: CustomerOrderDetails, category?: string) {
  const method = order.deliveryMethod?.toLowerCase();
  const isPaidInStore = method === '';
  const isMedicine = isPaidInStore || category === appConstants.OTCOrders;
  return {
    /** Gift vouchers, sent to phones. */
    isDigital: isDigital(method),
    /** Medicine from the shelf of a pharmacy, where it is collected. */
    isMedicine,
    isPaidInStore,
    isCompleted: isCompleted(order),
    /** The store that it is collected from. */
    storeCode: isMedicine || isCollected(method) ? order.deliveryAddress?.address?.companyName : undefined,
  };
}

export const parcelsOf = ({ parcels }: CustomerOrderDetails): Parcel[] =>
  recordsIn(parcels).map(({ value }) => value ?? {});

/** How an order is doing, from what its parcels have come to. */
export function statusOf(order: CustomerOrderDetails, store: Store): OrderStatus {
  const { deliveryMethod, deliveryAddress } = order;
  const method = deliveryMethod?.toLowerCase() ?? '';
  const email = deliveryAddress?.customer?.email;
  const processing: OrderStatus = {
    headline: appConstants.OrderBusyProcessing,
    animation: imageConstants.JSONProcessingOrder,
    sentence: email ? [appConstants.UpdateWhenStatusChange, email, '.'] : undefined,
  };
  if (isDigital(method)) {
    return { headline: orderTexts.VouchersPurchased, animation: imageConstants.JSONOrderDelivered };
  }
  if (deliveryMethod === '') {
    return isCompleted(order) ? collected : { ...processing, sentence: [appConstants.SentOrderConfirmationMail] };
  }

  const parcels = parcelsOf(order);
  if (parcels.length === 0 && !isCompleted(order)) return processing; // nothing has been packed yet
  const all = (flag: keyof ParcelProgress) =>
    parcels.every(({ deliveryHighLevelTracking }) => deliveryHighLevelTracking?.[flag] === true);

  const { line1 = '', line2 = '' } = deliveryAddress?.address ?? {};
  const toCustomer = method.includes('standard') && {
    isDelivered: delivered,
    isOutOnDelivery: {
      headline: appConstants.OrderOnWay,
      animation: imageConstants.JSONOrderOnWay,
      sentence: [appConstants.OrderDeliveryStart, `${line1} ${line2}`.trim(), appConstants.OrderDeliveryEnd],
    } satisfies OrderStatus,
    isDispatched: {
      ...processing,
      headline: appConstants.OrderPacking,
      animation: imageConstants.JSONOrderPackingShop,
    },
  };
  const toStore = isCollected(method) && {
    isDelivered: collected,
    isOutOnDelivery: {
      headline: appConstants.OrderReadyCollection,
      animation: imageConstants.JSONOrderReadyCollection,
      sentence: [appConstants.OrderCollectionStart, store.displayName ?? '', appConstants.OrderCollectionEnd],
    } satisfies OrderStatus,
    isDispatched: {
      ...processing,
      headline: appConstants.OrderPacking,
      animation: imageConstants.JSONOrderPackingCollect,
    },
  };
  const reached = (['isDelivered', 'isOutOnDelivery', 'isDispatched'] as const).find(all);
  return (reached && ((toCustomer && toCustomer[reached]) || (toStore && toStore[reached]))) || processing;
}

const delivered: OrderStatus = {
  headline: appConstants.OrderDelivered,
  animation: imageConstants.JSONOrderDelivered,
  sentence: [appConstants.OrderDeliveredRate],
};

const collected: OrderStatus = {
  headline: appConstants.OrderCollected,
  animation: imageConstants.JSONOrderCollected,
  sentence: [appConstants.OrderCollectedRate],
};
