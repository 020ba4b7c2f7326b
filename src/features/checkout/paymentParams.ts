import type { ProductItems } from '../cart/checkoutParams';

/** An address of an order; its `type` is "delivery" or "billing". */
export type OrderAddress = Record<
  'line1' | 'line2' | 'pinCode' | 'suburb' | 'town' | 'province' | 'deliveryInstruction' | 'type',
  string
>;

/** What checkout has built, for the payment to send. */
export type PaymentRequest = {
  cart: { cartID: string; products: { sku: string; quantity: number }[]; vouchers?: string[] };
  source: string;
  customer: Record<'viraridCustomerId' | 'uid' | 'firstName' | 'lastName' | 'email' | 'mobile', string> & {
    perkline?: string;
  };
  delivery: { clickAndCollectStoreID: string; deliveryModeforCheckout: string; addresses: OrderAddress[] };
};

/** A cart on its way to the payment. All amounts are numeric texts; "" where there is none. */
export type CartPaymentParams = {
  fromPage: 'shoppingCart';
  request: PaymentRequest;
  /** The store that the order is collected from, or "". */
  storeID: string;
  /** The member's balance. */
  cashback: string;
  /** With the delivery fee, before cashback and eBucks. */
  total: string;
  fee: string;
  tax: string;
  promo: string;
  orderDiscount: string;
  staffDiscount: string;
  voucherTotal: string;
  productItems?: ProductItems;
};
