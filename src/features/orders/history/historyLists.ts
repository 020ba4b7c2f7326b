import { appConstants } from '../../../core/appConstants';
import { toCents } from '../../../core/money';
import { recordsIn } from '../../../core/records';
import { MonthData } from '../../../platform/MonthData';
import type { OrderHistory, OrderHistoryEntry } from '../orderHistory';

export type HistoryLists = { processingOrders: OrderHistoryEntry[]; completedOrders: OrderHistoryEntry[] };

/** The orders of one kind; all of them without one. */
export function ordersOf({ processingOrders, completedOrders }: OrderHistory, category?: string): HistoryLists {
  const having = (entries?: OrderHistoryEntry[]) =>
    recordsIn(entries).filter((entry) => !category || entry.category === category);
  return { processingOrders: having(processingOrders), completedOrders: having(completedOrders) };
}

const isDelivered = ({ deliveryMode }: OrderHistoryEntry) => Number(deliveryMode === appConstants.Delivery);
const price = ({ total }: OrderHistoryEntry) => toCents(total) ?? 0;

/** What the customer can have the orders sorted by; the smaller number comes first. */
const orders: Record<string, (entry: OrderHistoryEntry) => number> = {
  [appConstants.Delivery]: (entry) => -isDelivered(entry),
  [appConstants.ClickAndCollect]: isDelivered,
  [appConstants.Date]: ({ date }) => -momentOf(date),
  [appConstants.PriceHighToLow]: (entry) => -price(entry),
  [appConstants.PriceLowToHigh]: price,
};

export const sortings = Object.keys(orders);

export function sortedBy(sorting: string, { processingOrders, completedOrders }: HistoryLists): HistoryLists {
  const rank = orders[sorting] ?? (() => 0);
  const sorted = (entries: OrderHistoryEntry[]) => [...entries].sort((a, b) => rank(a) - rank(b));
  return { processingOrders: sorted(processingOrders), completedOrders: sorted(completedOrders) };
}

/** Phones don't read "12 Mar 2025" as a date by themselves. What is no date at all counts as the oldest. */
function momentOf(date = ''): number {
  const [, day, month, year] = /^(\d{1,2}) ([A-Z][a-z]{2})[a-z]* (\d{4})/.exec(date) ?? [];
  if (!day) return Date.parse(date) || 0;
  return Date.UTC(
    Number(year),
    MonthData.findIndex((name) => name.startsWith(month)),
    Number(day),
  );
}
