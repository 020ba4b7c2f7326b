import { daysAgo, type Order, shopTime } from '../backEnd';
import { newOrder } from '../orderRecord';

const order = ({ days, ...known }: Partial<Order> & { orderNumber: string; days: number }) =>
  newOrder({ ...known, placed: shopTime(daysAgo(days)) });

/** Thandi's, newest first, at every stage. */
// biome-ignore format: one order a line
export const seedOrders = (): Order[] => [
  order({ orderNumber: 'OH100001', days: 0, products: [['100003', 1], ['100005', 2]] }),
  order({ orderNumber: 'OH100002', category: 'Over-the-Counter orders', days: 1, storeCode: '401', products: [['300004', 1]] }),
  order({ orderNumber: 'OH100003', days: 3, products: [['100001', 2], ['100006', 1]] }),
  order({ orderNumber: 'OH100004', days: 4, storeCode: '408', products: [['100002', 1]] }),
  order({ orderNumber: 'OH100005', status: 'completed', days: 19, products: [['272178', 1], ['100001', 1], ['100007', 1], ['100009', 1], ['41481', 1], ['237863', 1], ['600001', 2]] }),
  order({ orderNumber: 'OH100006', status: 'completed', days: 33, storeCode: '401', products: [['100004', 1], ['600002', 1]] }),
  order({ orderNumber: 'OH100007', status: 'completed', days: 47, storeCode: '401', products: [['100008', 1], ['100003', 1]] }),
  order({ orderNumber: 'OH100009', status: 'completed', days: 90, products: [['309301', 1], ['200001', 1]] }),
];

const recipients = [
  { name: 'Lerato', mobile: '831112223', amount: 25000 },
  { name: 'Gogo', mobile: '824445556', amount: 25000 },
];

export const seedVoucherOrders = (): Order[] => [
  order({
    orderNumber: 'OH100008',
    category: 'Gift Voucher Orders',
    status: 'completed',
    days: 62,
    total: 50000,
    recipients,
  }),
];
