import type {
  NewAddressParams,
  ProductItems,
  ReturningShopperParams,
  ShoppingCheckoutParams,
} from '../cart/checkoutParams';
import type { CheckoutCache, CheckoutSummary } from './checkoutCall';
import type { PaymentRequest } from './paymentParams';

/** A cart that the back end has checked out. */
export type OrderSummaryParams = {
  response: CheckoutCache;
  /** What the payment will send. */
  request: PaymentRequest;
  data: CheckoutSummary;
  productItems: ProductItems;
  /** "0": the order is delivered; "1": it is collected. */
  code: string;
};

/** The parameters of this area's screens. */
export type CheckoutRoutes = {
  SelectDeliveryMethodPage: ShoppingCheckoutParams | undefined;
  ConfirmNewDeliveryAddressDetailsPage: NewAddressParams;
  ReturningUserShoppingPage: ReturningShopperParams;
  CheckOutOrderDetailsPage: OrderSummaryParams;
};
