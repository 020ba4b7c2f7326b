import { appBase, type BackEnd, type Order } from './backEnd';
import { pictureOf } from './catalogue';
import { randText } from './money';
import { type OrderEntry, seedOrders } from './seeds/orders';
import { productOf } from './seeds/products';
import { storeOf } from './seeds/stores';

/** "12 Mar 2025", which phones can read back as a date. */
const dayText = (placed: string) => new Date(placed.slice(0, 10)).toUTCString().slice(5, 16);

const isEntry = (order: Order): order is OrderEntry => 'category' in order && 'placed' in order;

function historyEntry({ orderNumber, category, status, placed, storeCode, products, vouchers, total }: OrderEntry) {
  const store = storeOf(storeCode ?? '');
  const pictures = products.flatMap(([code]) => {
    const product = productOf(code);
    return product && !product.noPictures ? pictureOf(product) : [];
  });
  return {
    orderNumber,
    category,
    statusDisplay: status,
    date: dayText(placed),
    store: store?.name ?? 'Halwen Online',
    deliveryMode: store ? 'Store pick up' : 'Delivery',
    ...(vouchers ? { noOfVouchersApplied: vouchers } : { orderedProductsImages: pictures }),
    total: randText(total),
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
  backEnd.onStart(() => {
    const thandi = backEnd.findCustomer('thandi@example.com');
    if (thandi) thandi.orders = seedOrders();
  });

  backEnd.routes.get(`${appBase}/customerOrders/orderHistory`, (context) => {
    const entries = backEnd.customerOf(context).orders.filter(isEntry);
    if (!entries.length) return context.json({ status: { code: '1' } });
    const having = (status: OrderEntry['status']) =>
      entries.filter((order) => order.status === status).map(historyEntry);
    return context.json({
      status: { code: '0' },
      processingOrders: having('processing'),
      completedOrders: having('completed'),
    });
  });
}
