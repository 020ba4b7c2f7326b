import type { CashbackTransaction, LoyaltyDetails, PointsBucket, PointsTransaction } from '../../core/customerProfile';
import { moneyText, sumOf, toCents } from '../../core/money';
import { recordsIn } from '../../core/records';
import { readDate } from '../../platform/calendarDate';
import { MonthData } from '../../platform/MonthData';

/** So many points in a period bring cashback. */
const qualifyingPoints = 50;

/** What the card is worth today, money in whole cents. What a statement doesn't tell counts as 0. */
export type Figures = {
  cashback: number;
  points: number;
  /** Points still needed before they bring cashback; undefined once they do. */
  missing?: number;
  /** The cashback that the points will bring. */
  worth: number;
  /** Until the period ends, today not counted; below 0 when it is over. */
  daysLeft: number;
  periodEnd?: Date;
};

/** Ten points are worth a rand, so one is worth ten cents. */
const worthOf = (points: number) => Math.round(points * 10);
export const pointsOf = (cents: number) => cents / 10;

export function figuresOf(statement?: LoyaltyDetails | null, now = new Date()): Figures {
  const hundredths = toCents(statement?.pointsStatement?.africaAccount?.pointsBalance) ?? 0;
  const points = hundredths / 100;
  const today = new Date(now.getFullYear(), now.getMonth(), now.getDate());
  const periodEnd = statement ? dateOf(statement.pointsStatement?.endDate) : today;
  return {
    cashback: toCents(statement?.cbrStatement?.africaCBRAccount?.cbrBalance) ?? 0,
    points,
    missing: points > qualifyingPoints ? undefined : (qualifyingPoints * 100 - hundredths) / 100,
    worth: worthOf(points),
    // Rounded, as a day on which clocks change is shorter or longer.
    daysLeft: periodEnd ? Math.round((periodEnd.getTime() - today.getTime()) / 86_400_000) : 0,
    periodEnd,
  };
}

/** The calendar date of a back-end time; nothing for what is no date. */
export const dateOf = (time: unknown) => (typeof time === 'string' ? readDate(time) : undefined);

/** "28 Feb" */
export const dayAndMonth = (date: Date) => `${date.getDate()} ${MonthData[date.getMonth()].slice(0, 3)}`;

/** "28 Feb '25" */
export const shortDate = (date: Date) => `${dayAndMonth(date)} '${`${date.getFullYear()}`.slice(-2)}`;

/** Purchases and cashback spent, the latest first. */
export const pointsEntries = (statement?: LoyaltyDetails | null): PointsTransaction[] =>
  latestFirst(statement?.pointsStatement?.africaAccount?.psTransactions?.psTransactionList, ({ date }) => date);

/** Cashback issued and spent, the latest first. */
export const cashbackEntries = (statement?: LoyaltyDetails | null): CashbackTransaction[] =>
  latestFirst(statement?.cbrStatement?.africaCBRAccount?.cbrTransactionList, ({ issueDate }) => issueDate);

/** Where the points of this period come from. */
export const bucketsOf = (statement?: LoyaltyDetails | null): PointsBucket[] =>
  recordsIn(statement?.pointsStatement?.africaAccount?.ps_PointsBuckets?.psPointList);

/** Entries of the same moment keep their order; those without a time come last. */
function latestFirst<Entry extends object>(entries: Entry[] | undefined, timeOf: (entry: Entry) => unknown): Entry[] {
  // Not every phone reads a time zone without its colon.
  const moment = (entry: Entry) => Date.parse(`${timeOf(entry)}`.replace(/([+-]\d\d)(\d\d)$/, '$1:$2')) || 0;
  return recordsIn(entries).sort((a, b) => moment(b) - moment(a));
}

/** All cashback that was ever issued, in cents. */
export const issuedIn = (entries: CashbackTransaction[]) => sumOf(entries.map(({ amountIssued }) => amountIssued));

/** A text of the back end; empty for anything else. */
export const textIn = (value: unknown) => (typeof value === 'string' ? value.trim() : '');

/** "R123,40": purchases carry a decimal comma. */
export const spentText = (amount: unknown) => moneyText(toCents(amount) ?? 0).replace('.', ',');

/** "halwen Claremont" as "Halwen Claremont": the other letters stay as they are. */
export const capitalised = (text: string) => text.replace(/(^|\s)\S/g, (letter) => letter.toUpperCase());
