import { apiConstants } from '../../core/apiConstants';
import { dBConstants } from '../../core/dBConstants';
import { keptAnswer } from '../../core/keptAnswer';
import { getService } from '../../core/services';

/** The fields we read. A customer without orders has neither list. */
export type OrderHistory = { processingOrders?: object[]; completedOrders?: object[] };

/** The customer's orders: the answer of the last two hours, a failure included, else the server's. */
export const { load: loadOrderHistory } = keptAnswer<OrderHistory>({
  key: dBConstants.OrderHistoryData,
  hours: 2,
  ask: () => getService.serviceCall(apiConstants.OrderHistoryUrl, {}, true),
  isGood: () => true,
});
