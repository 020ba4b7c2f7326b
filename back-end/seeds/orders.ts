import { type BillOrder, type CartLine, daysAgo, type Order, shopTime } from '../backEnd';
import { inCents } from '../money';
import { productOf } from './products';

/** What every answer about an order is made from. */
type OrderFacts = {
  orderNumber: string;
  category: 'Shopping Orders' | 'Over-the-Counter orders' | 'Gift Voucher Orders';
  status: 'processing' | 'completed';
  /** Its date and time in the shop's time. */
  placed: string;
  /** Where it is collected; a courier brings the others. */
  storeCode?: string;
  products: CartLine[];
  /** How many gift vouchers it is about. */
  vouchers?: number;
};
export type OrderEntry = Order & OrderFacts;

const deliveryFee = 60;

type Placed = Omit<OrderFacts, 'placed'> & { days: number; total?: number };

function order({ days, total, ...entry }: Placed): OrderEntry {
  const goods = entry.products.reduce((sum, [code, quantity]) => {
    const product = productOf(code);
    return sum + (product?.promotionPrice ?? product?.price ?? 0) * quantity;
  }, 0);
  return {
    ...entry,
    placed: shopTime(daysAgo(days)),
    total: total ?? inCents(goods + (entry.storeCode ? 0 : deliveryFee)),
    charged: 1,
  };
}

/** Thandi's, newest first: one of every kind, at every stage. */
// biome-ignore format: one order a line
export const seedOrders = (): OrderEntry[] => [
  order({ orderNumber: 'OH100001', category: 'Shopping Orders', status: 'processing', days: 0, products: [['100003', 1], ['100005', 2]] }),
  order({ orderNumber: 'OH100002', category: 'Over-the-Counter orders', status: 'processing', days: 1, storeCode: '401', products: [['300004', 1]] }),
  order({ orderNumber: 'OH100003', category: 'Shopping Orders', status: 'processing', days: 3, products: [['100001', 2], ['100006', 1]] }),
  order({ orderNumber: 'OH100004', category: 'Shopping Orders', status: 'processing', days: 4, storeCode: '408', products: [['100002', 1]] }),
  order({ orderNumber: 'OH100005', category: 'Shopping Orders', status: 'completed', days: 19, products: [['272178', 1], ['100001', 1], ['100007', 1], ['100009', 1], ['41481', 1], ['237863', 1], ['600001', 2]] }),
  order({ orderNumber: 'OH100006', category: 'Shopping Orders', status: 'completed', days: 33, storeCode: '401', products: [['100004', 1], ['600002', 1]] }),
  order({ orderNumber: 'OH100007', category: 'Shopping Orders', status: 'completed', days: 47, storeCode: '401', products: [['100008', 1], ['100003', 1]] }),
  order({ orderNumber: 'OH100008', category: 'Gift Voucher Orders', status: 'completed', days: 62, total: 500, products: [], vouchers: 2 }),
  order({ orderNumber: 'OH100009', category: 'Shopping Orders', status: 'completed', days: 90, products: [['309301', 1], ['200001', 1]] }),
];

type BillFacts = {
  halwenUtilityOrderType: 'BILLPAYMENT' | 'PREPAIDELECTRICITY' | 'TRAFFICFINES' | 'DSTV';
  prepaidMeterType?: 'ELECTRICITY SALE' | 'WATER SALE' | 'GAS SALE';
  utilityBillerName: string;
  placed: string;
  isRefunded?: boolean;
};
export type BillEntry = BillOrder & BillFacts;

/** The middle of this month a year ago. */
function yearAgo(): Date {
  const now = daysAgo(0);
  return new Date(Date.UTC(now.getFullYear() - 1, now.getMonth(), 15, 10));
}

/** Thandi's, newest first. */
export function seedBillOrders(): BillEntry[] {
  const bill = (guid: string, date: Date, entry: Omit<BillFacts, 'placed'> & { total: number }): BillEntry => ({
    ...entry,
    guid,
    placed: shopTime(date),
    charged: 1,
  });
  const prepaid = 'PREPAIDELECTRICITY';
  // biome-ignore format: one payment a line
  return [
    bill('UT200008', daysAgo(2), { halwenUtilityOrderType: prepaid, prepaidMeterType: 'ELECTRICITY SALE', utilityBillerName: 'Home', total: 950 }),
    bill('UT200007', daysAgo(9), { halwenUtilityOrderType: 'BILLPAYMENT', utilityBillerName: 'Umhlanga Water', total: 450.75 }),
    bill('UT200006', daysAgo(16), { halwenUtilityOrderType: 'DSTV', utilityBillerName: 'T Nkosi', total: 150 }),
    bill('UT200005', daysAgo(40), { halwenUtilityOrderType: 'TRAFFICFINES', utilityBillerName: 'Metro Traffic Fines', total: 500 }),
    bill('UT200004', daysAgo(55), { halwenUtilityOrderType: prepaid, prepaidMeterType: 'ELECTRICITY SALE', utilityBillerName: 'Granny', total: 1250 }),
    bill('UT200003', daysAgo(80), { halwenUtilityOrderType: prepaid, prepaidMeterType: 'WATER SALE', utilityBillerName: 'Home', total: 200 }),
    bill('UT200002', daysAgo(130), { halwenUtilityOrderType: prepaid, prepaidMeterType: 'GAS SALE', utilityBillerName: 'Home', total: 300, isRefunded: true }),
    bill('UT200001', yearAgo(), { halwenUtilityOrderType: prepaid, prepaidMeterType: 'ELECTRICITY SALE', utilityBillerName: 'Home', total: 100 }),
  ];
}
