import { onlyShown } from '../../../core/onlyShown';
import { apiConstants } from '../../../core/apiConstants';
import { recordsIn } from '../../../core/records';
import { getService } from '../../../core/services';
import type { Position } from '../../../platform/position';
import { offersPickUp, type Store, storeService, storesFailure, storesIn } from '../stores';

/** The nearest stores where an order can be collected; none with a `failure` doesn't mean that there are none. */
export async function pickUpStoresNear(place: Position): Promise<{ stores: Store[]; failure?: string }> {
  const answer = await storeService.near(place);
  return { stores: storesIn(answer).filter(offersPickUp).slice(0, 5), failure: storesFailure(answer) };
}

type PastOrder = {
  category?: string;
  deliveryMode?: string;
  storeCode?: string;
  storeName?: string;
  storeAddressLine1?: string;
  storeAddressLine2?: string;
  storePostalCode?: string;
};

type PastOrders = { status?: { code?: string }; processingOrders?: PastOrder[]; completedOrders?: PastOrder[] };

const wasCollected = ({ category, deliveryMode, storePostalCode }: PastOrder) =>
  category === 'Shopping Orders' && deliveryMode !== 'Delivery' && !!storePostalCode?.trim();

const storeOf = (order: PastOrder): Store => ({
  name: order.storeCode,
  displayName: order.storeName,
  address: { line1: order.storeAddressLine1, line2: order.storeAddressLine2, postalCode: order.storePostalCode },
});

/** Where the customer has collected lately, for whoever doesn't tell where they are. */
export async function recentStores(): Promise<Store[]> {
  const answer = await onlyShown(getService.serviceCall<PastOrders>(apiConstants.OrderHistoryUrl, {}, true));
  if (answer.fetch_status === 'Fail' || answer.status?.code !== '0') return [];
  const orders = [...recordsIn(answer.processingOrders), ...recordsIn(answer.completedOrders)];
  const stores = new Map(
    orders
      .filter(wasCollected)
      .map(storeOf)
      .map((store) => [JSON.stringify(store), store]),
  );
  return [...stores.values()].slice(0, 3);
}
