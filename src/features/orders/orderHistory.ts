import { errorConstants } from '../../core/errorConstants';
import { fetchFail, type ServiceAnswer } from '../../core/serviceAnswer';
import { apiConstants } from '../../core/apiConstants';
import { dBConstants } from '../../core/dBConstants';
import { keptAnswer } from '../../core/keptAnswer';
import { onlyShown } from '../../core/onlyShown';
import { getService } from '../../core/services';

/** An order as the history lists it. */
export type OrderHistoryEntry = {
  /** Missing while the back end has still to give one. */
  orderNumber?: string;
  /** "Shopping Orders", "Over-the-Counter orders" or "Gift Voucher Orders". */
  category?: string;
  statusDisplay?: string;
  /** "12 Mar 2025" */
  date?: string;
  store?: string;
  /** "Delivery", or how it is collected. */
  deliveryMode?: string;
  /** Below the back end's address; gift vouchers have none. */
  orderedProductsImages?: string[];
  noOfVouchersApplied?: number;
  /** "R 1,299.50" */
  total?: string;
};

/** The fields we read. A customer without orders has neither list, but a status. */
export type OrderHistory = {
  status?: { code?: string };
  processingOrders?: OrderHistoryEntry[];
  completedOrders?: OrderHistoryEntry[];
  errors?: object[];
};

/** A history that can't be read is a failure, not one without orders. */
export async function askForHistory(): Promise<ServiceAnswer<OrderHistory>> {
  const answer = await onlyShown(getService.serviceCall<OrderHistory>(apiConstants.OrderHistoryUrl, {}, true));
  if (answer.fetch_status === 'Fail') return answer;
  const lists = [answer.processingOrders, answer.completedOrders];
  const isTold = !!answer.status || lists.some(Boolean);
  return isTold && lists.every((list) => !list || Array.isArray(list))
    ? answer
    : fetchFail(errorConstants.PleaseTryAgain);
}

/** The customer's orders: the answer of the last two hours, a failure included, else the server's. */
export const { load: loadOrderHistory } = keptAnswer<OrderHistory>({
  key: dBConstants.OrderHistoryData,
  hours: 2,
  ask: askForHistory,
  isGood: () => true,
});
