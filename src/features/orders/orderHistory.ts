import { apiConstants } from '../../core/apiConstants';
import { dBConstants } from '../../core/dBConstants';
import type { ServiceAnswer } from '../../core/serviceAnswer';
import { getService } from '../../core/services';
import { sameSignIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';

/** The fields we read. A customer without orders has neither list. */
export type OrderHistory = { processingOrders?: object[]; completedOrders?: object[] };

/** The customer's orders: the answer of the last two hours, a failure included, else the server's. */
export async function loadOrderHistory(): Promise<ServiceAnswer<OrderHistory>> {
  const kept = await Utility.getJsonValue<ServiceAnswer<OrderHistory>>(dBConstants.OrderHistoryData);
  if (kept) return kept;
  const isSameSignIn = await sameSignIn();
  const answer = await getService.serviceCall<OrderHistory>(apiConstants.OrderHistoryUrl, {}, true);
  if (await isSameSignIn()) Utility.setJsonValue(dBConstants.OrderHistoryData, answer, 2);
  return answer;
}
