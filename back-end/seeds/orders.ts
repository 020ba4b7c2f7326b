/*
 * Builds sample product orders and gift voucher orders. Each entry passes through `order` to
 * `newOrder`, and parcels turn their day counts into stage times with the same `ago`. Both exports
 * are functions, so the dates are worked out at each call and not when the module loads.
 */
import { type CartLine, daysAgo, type Order, type OrderAddress, type Parcel, shopTime } from '../backEnd';
import { newOrder } from '../orderRecord';

/**
 * Fractions of a day are passed too: 0.1 is 2.4 hours, so 16.2 and 16.1 lie that far apart.
 */
const ago = (days: number) => shopTime(daysAgo(days));

const home: OrderAddress = {
  type: 'delivery',
  line1: '12 Main Road',
  line2: 'Flat 3',
  suburb: 'Claremont',
  town: 'Cape Town',
  province: 'Western Cape',
  pinCode: '7708',
};

/**
 * The spread order matters: an entry may replace the home address, but `placed` comes last and so
 * follows from `days`. `days` itself is taken out and does not reach `newOrder`.
 */
const order = ({ days, ...known }: Partial<Order> & { orderNumber: string; days: number }) =>
  newOrder({ addresses: [home], ...known, placed: ago(days) });

/** `days`: how long ago it reached each stage. */
const parcel = (trackingID: string, products: CartLine[], ...days: number[]): Parcel => ({
  trackingID,
  products,
  stages: days.map(ago),
});

/**
 * OH100005 and its parcel share this array, so both hold the same eight pieces: six single ones
 * and two of 600001.
 */
const delivered: CartLine[] = [
  ...(['272178', '100001', '100007', '100009', '41481', '237863'] as const).map((code): CartLine => [code, 1]),
  ['600001', 2],
];
/**
 * For OH100009: 200001 is among the order's products but in no parcel. The message holds markup.
 */
const undelivered = {
  products: [['200001', 1]] as CartLine[],
  message: 'This product is <b>sold out</b>. We have paid your money back.',
};

/** Thandi's, newest first, at every stage. */
// biome-ignore format: one order or parcel a line
export const seedOrders = (): Order[] => [
  order({ orderNumber: 'OH100001', days: 0, products: [['100003', 1], ['100005', 2]] }),
  order({ orderNumber: 'OH100002', category: 'Over-the-Counter orders', days: 1, storeCode: '401', products: [['300004', 1]] }),
  order({ orderNumber: 'OH100003', days: 3, cashback: 5000, products: [['100001', 2], ['100006', 1]], parcels: [
    parcel('HW1000031', [['100001', 2]], 3, 2, 0.1),
    parcel('HW1000032', [['100006', 1]], 3, 1, 0.1),
  ] }),
  order({ orderNumber: 'OH100004', days: 4, eBucks: 10_000, storeCode: '408', products: [['100002', 1]], parcels: [
    parcel('HW1000041', [['100002', 1]], 4, 3, 1),
  ] }),
  order({ orderNumber: 'OH100005', status: 'completed', days: 19, payType: 'EFT_PRO', products: delivered, parcels: [
    parcel('HW1000051', delivered, 19, 18, 16.2, 16.1),
  ] }),
  order({ orderNumber: 'OH100006', status: 'completed', days: 33, storeCode: '401', products: [['100004', 1], ['600002', 1]], parcels: [
    parcel('HW1000061', [['100004', 1], ['600002', 1]], 33, 32, 31, 30),
  ] }),
  order({ orderNumber: 'OH100007', status: 'completed', days: 47, cashback: 17_989, storeCode: '401', products: [['100008', 1], ['100003', 1]], parcels: [
    parcel('HW1000071', [['100008', 1], ['100003', 1]], 47, 46, 45, 43),
  ] }),
  order({ orderNumber: 'OH100009', status: 'completed', days: 90, products: [['309301', 1], ['200001', 1]], undelivered, parcels: [
    parcel('HW1000091', [['309301', 1]], 90, 88, 87.2, 87.1),
  ] }),
];

/**
 * `total` is written by hand and must equal the recipients' amounts: 25_000 + 25_000 = 50_000. The
 * number fills the gap that `seedOrders` leaves between OH100007 and OH100009.
 */
export const seedVoucherOrders = (): Order[] => [
  order({
    orderNumber: 'OH100008',
    category: 'Gift Voucher Orders',
    status: 'completed',
    days: 62,
    total: 50_000,
    recipients: [
      { name: 'Lerato', mobile: '831112223', amount: 25_000 },
      { name: 'Gogo', mobile: '824445556', amount: 25_000 },
    ],
  }),
];
