import { toCents } from '../../../core/money';
import { textOf } from '../../../core/records';
import { MonthData } from '../../../platform/MonthData';
import type { UtilityOrderSummary } from '../billRecords';

const allKinds = 'All Transactions';

/** What the kinds are called, and what the back end calls them. */
const kinds: Record<string, string | undefined> = {
  [allKinds]: undefined,
  Bills: 'BILLPAYMENT',
  'Prepaid services': 'PREPAIDELECTRICITY',
  'Traffic fines': 'TRAFFICFINES',
  'DStv and BoxOffice': 'DSTV',
};

/** Whether a date is so many calendar months ago at most. */
function isWithin(months: number, date: Date, now: Date): boolean {
  const end = new Date(date.getFullYear(), date.getMonth() + months, 1);
  const lastDay = new Date(end.getFullYear(), end.getMonth() + 1, 0).getDate();
  end.setDate(Math.min(date.getDate(), lastDay));
  return end > now;
}

const windows: Record<string, ((date: Date, now: Date) => boolean) | undefined> = {
  'This month': (date, now) => date.getMonth() === now.getMonth(), // of earlier years too
  'Last 3 months': (date, now) => isWithin(3, date, now),
  'Last 6 months': (date, now) => isWithin(6, date, now),
  'Previous 6 months': (date, now) => !isWithin(6, date, now) && isWithin(12, date, now),
};

/** "5 March 2024"; nothing for what is no such date. */
function dateOf({ orderDate }: UtilityOrderSummary): Date | undefined {
  const [day, month, year] = textOf(orderDate).split(/\s+/);
  const date = new Date(Number(year), MonthData.indexOf(month), Number(day));
  return MonthData.includes(month) && !Number.isNaN(date.getTime()) ? date : undefined;
}

const momentOf = (order: UtilityOrderSummary) => dateOf(order)?.getTime();
const amountOf = ({ totalAmount }: UtilityOrderSummary) => toCents(totalAmount) ?? 0;

/** The smaller number comes first. Without a date an order comes last, whichever way it goes. */
const orders: Record<string, ((order: UtilityOrderSummary) => number) | undefined> = {
  'Date - Most recent': (order) => -(momentOf(order) ?? Number.NEGATIVE_INFINITY),
  'Date - Oldest': (order) => momentOf(order) ?? Number.POSITIVE_INFINITY,
  'Amount High to low': (order) => -amountOf(order),
  'Amount Low to high': amountOf,
};
export const sortings = Object.keys(orders);

export type TransactionChoice = { kind: string; time: string; sorting: string };

/** The payments that the choices leave, in their order; a choice that is none of the offered ones changes nothing. */
export function filterTransactions(
  transactions: UtilityOrderSummary[],
  { kind, time, sorting }: Partial<TransactionChoice>,
  now = new Date(),
): UtilityOrderSummary[] {
  const type = kinds[kind ?? ''];
  const isInWindow = windows[time ?? ''];
  const rank = orders[sorting ?? ''];
  const left = transactions.filter((order) => {
    const date = isInWindow && dateOf(order);
    return (!type || order.halwenUtilityOrderType === type) && (!isInWindow || (!!date && isInWindow(date, now)));
  });
  return rank ? left.sort((a, b) => (rank(a) === rank(b) ? 0 : rank(a) - rank(b))) : left;
}

/** How many payments each choice would leave, for the sheets; nothing when there are none at all. */
export function countTransactions(transactions: UtilityOrderSummary[]) {
  const count = (member: 'kind' | 'time', names: string[]) =>
    transactions.length
      ? names.map((name) => ({ [name]: filterTransactions(transactions, { [member]: name }).length }))
      : [];
  return { kinds: count('kind', Object.keys(kinds)), times: count('time', Object.keys(windows)) };
}

export const isKind = (choice: string) => choice !== allKinds && Object.hasOwn(kinds, choice);
export const isTime = (choice: string) => Object.hasOwn(windows, choice);
