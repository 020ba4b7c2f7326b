import { type BillOrder, daysAgo, shopTime } from '../backEnd';
import { toCents } from '../money';

export const billKinds = ['BILLPAYMENT', 'PREPAIDELECTRICITY', 'TRAFFICFINES', 'DSTV'] as const;

type BillFacts = {
  halwenUtilityOrderType: (typeof billKinds)[number];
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
    total: toCents(entry.total),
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
