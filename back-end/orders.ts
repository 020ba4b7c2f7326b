import { appBase, type BackEnd, type Order } from './backEnd';
import { linesOf } from './basket';
import { pictureOf } from './catalogue';
import { moneyText } from './money';
import { seedOrders, seedVoucherOrders } from './seeds/orders';
import { storeOf } from './seeds/stores';

/** "12 Mar 2025", which phones can read back as a date. */
const dayText = (placed: string) => new Date(placed.slice(0, 10)).toUTCString().slice(5, 16);

function historyEntry({ orderNumber, category, status, placed, storeCode, products, recipients, total }: Order) {
  const store = storeOf(storeCode ?? '');
  const pictures = linesOf(products).flatMap(({ product }) => (product.noPictures ? [] : pictureOf(product)));
  return {
    orderNumber,
    category,
    statusDisplay: status,
    date: dayText(placed),
    store: store?.name ?? 'Halwen Online',
    deliveryMode: store ? 'Store pick up' : 'Delivery',
    ...(recipients ? { noOfVouchersApplied: recipients.length } : { orderedProductsImages: pictures }),
    total: moneyText(total),
    ...(store && {
      storeCode: store.code,
      storeName: store.name,
      storeAddressLine1: store.line1,
      storeAddressLine2: store.line2 ?? '',
      storePostalCode: store.postalCode,
    }),
  };
}

export function orders(backEnd: BackEnd) {
  backEnd.onStart(() =>
    backEnd.setRecords({ 'thandi@example.com': { orders: seedOrders(), vouchers: seedVoucherOrders() } }),
  );

  backEnd.routes.get(`${appBase}/customerOrders/orderHistory`, (context) => {
    const customer = backEnd.customerOf(context);
    const placed = [...customer.orders, ...customer.vouchers].sort((a, b) => (a.placed < b.placed ? 1 : -1));
    if (!placed.length) return context.json({ status: { code: '1' } });
    const having = (status: Order['status']) => placed.filter((order) => order.status === status).map(historyEntry);
    return context.json({
      status: { code: '0' },
      processingOrders: having('processing'),
      completedOrders: having('completed'),
    });
  });
}
