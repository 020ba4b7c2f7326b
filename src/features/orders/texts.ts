/** Texts that only the orders show. */
export const orderTexts = {
  /** Each before the order's number; the second one for medicine from the shelf. */
  Order: 'Order ',
  Rfm: 'RFM ',

  // Payment
  TotalPaid: 'Total paid',
  TotalInStore: 'Total to be paid in-store',
  Voucher: 'Voucher ',
  DeliveringTo: 'Delivering to:',
  CollectingFrom: 'Collecting from:',

  // Products and parcels
  Quantity: 'Quantity: ',
  NoParcelsYet: 'Your parcels will show here as soon as they are packed.',
  VouchersPurchased: 'Vouchers purchased!',
  /** After the amount of a gift voucher. */
  OneVoucher: ' voucher',

  // How far a parcel has come
  EstimatedDelivery: 'Estimated delivery date:',
  Dispatched: 'Dispatched',
  OnItsWay: 'On its way',
  Delivered: 'Delivered',
  Ready: 'Ready',
  ReadyForCollection: 'Ready for collection',
  Collected: 'Collected',

  /** The back end doesn't show it: there is none of that number, or it is somebody else's. */
  OrderNotFound: 'We can’t find this order',
  OrderNotFoundNote: 'Your own orders are under “My orders”.',
  SignInForOrder: 'Sign in to see this order',
  /** An order was paid for, but the back end could not say what became of it. */
  OrderUnclearNote: 'Please don’t pay again. Your order will show under “My orders” as soon as it has reached us.',

  // History
  SignInForOrders: 'Sign in to see your orders',
  DigitalVoucherOrders: 'Digital Voucher Orders',
};
