/*
 * Answers the order history, the details of one order and the question which order a paid cart
 * became. All three look through the records of the customer that the request belongs to, so
 * another customer's number or cart is simply not found. History and details leave the records
 * alone, while the cart route counts on the order how often it was asked for.
 */
import { appBase, type BackEnd, fieldsOf, type Order, Refusal } from './backEnd';
import { plannedCode } from './basket';
import { confirmation, historyEntry, orderDetails } from './orderAnswers';
import { seedOrders, seedVoucherOrders } from './seeds/orders';

/** What customers have ordered: each sees the own orders only. */
export function orders(backEnd: BackEnd) {
  const { routes } = backEnd;
  backEnd.onStart(() =>
    backEnd.setRecords({ 'thandi@example.com': { orders: seedOrders(), vouchers: seedVoucherOrders() } }),
  );

  routes.get(`${appBase}/customerOrders/orderHistory`, (context) => {
    const customer = backEnd.customerOf(context);
    // Sorts a fresh list, so the record keeps its own sequence. The newest comes first, which
    // needs placed values that compare in the order of time.
    const placed = [...customer.orders, ...customer.vouchers].sort((a, b) => (a.placed < b.placed ? 1 : -1));
    if (!placed.length) return context.json({ status: { code: '1' } });
    const having = (status: Order['status']) => placed.filter((order) => order.status === status).map(historyEntry);
    return context.json({
      status: { code: '0' },
      processingOrders: having('processing'),
      completedOrders: having('completed'),
    });
  });

  routes.get(`${appBase}/customerOrders/orderDetails/:number`, (context) => {
    const customer = backEnd.customerOf(context);
    const number = context.req.param('number');
    const order = [...customer.orders, ...customer.vouchers].find(({ orderNumber }) => orderNumber === number);
    if (!order) throw new Refusal(400, 'UnknownIdentifierError', 'Order not found');
    return context.json(orderDetails(customer, order));
  });

  // A paid cart's order is found by the cart. Some are slow to come: the first asks are told nothing.
  routes.post(`${appBase}/pwaOrderDetails/order`, (context) => {
    const customer = backEnd.customerOf(context);
    const { cartID } = fieldsOf(context);
    // Without this check a request that names no cart would match an order that has no cartID
    // either.
    const order = cartID ? customer.orders.find((each) => each.cartID === cartID) : undefined;
    if (!order) return context.json({ cart: { cartID, halwenOrderCode: '' } });
    order.asks = (order.asks ?? 0) + 1;
    // With product 960001 the planned number is 1: the first ask (1 <= 1) is late, the second (2
    // <= 1) gets the confirmation. Without such a product it is 0 and the first ask is answered.
    const isLate = order.asks <= Number(plannedCode(order.products, '9600') ?? 0);
    return context.json(isLate ? { cart: { cartID, halwenOrderCode: '' } } : confirmation(customer, order));
  });
}
