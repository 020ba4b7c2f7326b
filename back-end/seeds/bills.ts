/*
 * Holds the fixed data behind paying bills: the tiles and texts of the screens, the amounts on
 * offer, the answer to a prepaid sale, and a history of past payments. The constants are built
 * once when the module loads, so whoever imports them shares the same objects. The history comes
 * from a function instead, because its dates count back from the moment of the call.
 */
import { type BillKind, type BillOrder, daysAgo, shopTime } from '../backEnd';
import { toCents } from '../money';

/** What can be paid for, in the order of the app's tiles; "|" parts two lines. */
export const billServices: { uid: string; type: string; title: string; picture: string }[] = [
  { uid: '1001', type: 'BILLPAYMENT', title: 'Pay bills|with EasyPay', picture: 'Bills' },
  { uid: '1002', type: 'PREPAIDELECTRICITY', title: 'Buy prepaid', picture: 'Prepaid electricity' },
  { uid: '1003', type: 'TRAFFICFINES', title: 'Pay traffic fines', picture: 'Traffic fines' },
  { uid: '1004', type: 'DSTV', title: 'Pay DStv', picture: 'DStv' },
];

/** What the screens say on which a number is entered or chosen. */
export const captureTexts: Record<BillKind, Record<string, string>> = {
  BILLPAYMENT: {
    title: 'Pay a bill',
    newDescriptionTxt: 'Enter the EasyPay number of the bill that you would like to pay, or scan its barcode.',
    title_message: 'The number starts with a 9 and stands below the barcode.',
  },
  PREPAIDELECTRICITY: {
    title: 'Add your meter',
    newDescriptionTxt: 'Buy electricity, water or gas for any prepaid meter.',
  },
  TRAFFICFINES: {
    title: 'Pay a traffic fine',
    newDescriptionTxt: 'Enter the number on your fine, or scan its barcode.',
  },
  DSTV: {
    title: 'Pay for DStv',
    newDescriptionTxt: 'Enter the number of the DStv or BoxOffice account that you would like to pay.',
    descriptionTxt: 'Pay for an account that you have used before.',
  },
};

/** The amounts that the app offers, in the form of its table: a text within the answer. */
const offered = (...amounts: string[]) => [{ Amount: amounts.map((amount) => ({ amount })) }];
/**
 * The keys are the bill kinds in lower case, and traffic fines have no entry. Amounts are strings
 * because "Own amount" stands in the same list as the figures. For example, dstv becomes [{
 * Amount: [{ amount: '200' }, { amount: 'Own amount' }] }].
 */
export const amountTable = {
  billpayment: offered('100', '200', 'Own amount'),
  prepaidelectricity: offered('50', '100', 'Own amount'),
  dstv: offered('200', 'Own amount'),
};

/** What the provider of a prepaid meter tells of a sale, the same each time. */
export const saleFacts = {
  receiver: '600727',
  supplierGroupCode: '100345',
  keyRevisionCode: '1',
  transactionSequenceNumber: '21',
  tokenTechnology: '02',
  tariffIndex: '07',
  units: '45.2',
  summaryMessage: 'Thank you for buying-Keep your tokens safe',
  rcvrMessage: 'Enter all tokens in their order',
  kcToken: '1111 2222 3333 4444 5555, 6666 7777 8888 9999 0000',
  saleToken: '1234 5678 9012 3456 7890',
  saleKWH: '45.2',
};

/** The middle of this month a year ago. */
function yearAgo(): Date {
  // Only the year and the month are taken from today; the day and the hour are fixed below.
  const now = daysAgo(0);
  // Day 15 exists in every month, so the date cannot roll over as the 29th of February would. Any
  // day in March 2025 gives 15 March 2024, 10:00 UTC.
  return new Date(Date.UTC(now.getFullYear() - 1, now.getMonth(), 15, 10));
}

/** Thandi's, newest first. */
export function seedBillOrders(): BillOrder[] {
  // The spread comes first so that the converted total replaces the one in the entry. Totals are
  // therefore written below in rands, such as 450.75, and must not be converted beforehand. The
  // Omit type keeps an entry from bringing its own guid, placed or charged.
  const bill = (guid: string, date: Date, entry: Omit<BillOrder, 'guid' | 'placed' | 'charged'>): BillOrder => ({
    ...entry,
    guid,
    placed: shopTime(date),
    total: toCents(entry.total),
    charged: 1,
  });
  // Electricity, water and gas share this one order type; prepaidMeterType tells them apart. The
  // list below is not sorted by code, so a new payment must be put in its place by date. The entry
  // from yearAgo lies roughly 350 to 382 days back and so stays behind the one of 130 days.
  const prepaid = 'PREPAIDELECTRICITY';
  // biome-ignore format: one payment a line
  return [
    bill('UT200008', daysAgo(2), { halwenUtilityOrderType: prepaid, prepaidMeterType: 'ELECTRICITY SALE', utilityBillerName: 'Home', number: '04123456781', total: 950 }),
    bill('UT200007', daysAgo(9), { halwenUtilityOrderType: 'BILLPAYMENT', utilityBillerName: 'Umhlanga Water', number: '91100001', total: 450.75 }),
    bill('UT200006', daysAgo(16), { halwenUtilityOrderType: 'DSTV', utilityBillerName: 'T Nkosi', number: '10203042', total: 150 }),
    bill('UT200005', daysAgo(40), { halwenUtilityOrderType: 'TRAFFICFINES', utilityBillerName: 'Metro Traffic Fines', number: '02/4711/100', total: 500 }),
    bill('UT200004', daysAgo(55), { halwenUtilityOrderType: prepaid, prepaidMeterType: 'ELECTRICITY SALE', utilityBillerName: 'Granny', number: '04123456780', total: 1250 }),
    bill('UT200003', daysAgo(80), { halwenUtilityOrderType: prepaid, prepaidMeterType: 'WATER SALE', utilityBillerName: 'Home', number: 'W7070701', total: 200 }),
    bill('UT200002', daysAgo(130), { halwenUtilityOrderType: prepaid, prepaidMeterType: 'GAS SALE', utilityBillerName: 'Home', number: 'G7070701', total: 300, isRefunded: true }),
    bill('UT200001', yearAgo(), { halwenUtilityOrderType: prepaid, prepaidMeterType: 'ELECTRICITY SALE', utilityBillerName: 'Home', number: '04123456781', total: 100 }),
  ];
}
