import type { OtcCheckoutResult } from '../pharmacy/otcOrder';
import type { CourierEvent } from './orderRecords';
import type { OrderHistory, OrderHistoryEntry } from './orderHistory';

/** A paid cart, or medicine that was ordered for collection. */
export type OrderConfirmationParams = {
  cartId?: string;
  /** The store that the order is collected from, or "". */
  storeID?: string;
  /** "otcCart": the order is the one in `result`. */
  forPage?: string;
  result?: OtcCheckoutResult;
};

/** `category` is the history's; links and messages don't know it. */
export type OrderDetailsParams = { orderNumber?: string; category?: string };

export type OrderTrackingParams = {
  data?: CourierEvent[];
  tracking?: string;
  orderNumber?: string;
  /** Of what has arrived. */
  color: string;
};

export type MyCartOrdersParams = {
  /** All orders, for the filter. */
  response: OrderHistory;
  /** Those of the chosen kind. */
  completedOrders: OrderHistoryEntry[];
  processingOrders: OrderHistoryEntry[];
  /** "Over-the-Counter orders", or nothing. */
  orderType?: string;
};

/** The parameters of this area's screens. */
export type OrderRoutes = {
  ShoppingOrderConfirmationPage: OrderConfirmationParams | undefined;
  OrderDetailsPage: OrderDetailsParams | undefined;
  OrderTrackingPage: OrderTrackingParams;
  MyOrderPage: undefined;
  MyCartOrdersPage: MyCartOrdersParams;
};
