import { inboxTexts } from './texts';

const dayLength = 24 * 60 * 60 * 1000;

/** The send time of a message, written as "28/02/2027, 23:59:00" on the phone's own clock; nothing when it can't be read. */
export function strToDate(text: unknown): Date | undefined {
  const parts = /^(\d+)\/(\d+)\/(\d+),? (\d+):(\d+):(\d+)$/.exec(String(text));
  if (!parts) return undefined;
  const [day, month, year, hours, minutes, seconds] = parts.slice(1).map(Number);
  return new Date(year, month - 1, day, hours, minutes, seconds);
}

/** The time between two moments in each unit, with its fraction. */
export function timeDiff(one: Date, other: Date) {
  const milliseconds = Math.abs(one.getTime() - other.getTime());
  const seconds = milliseconds / 1000;
  const minutes = seconds / 60;
  const hours = minutes / 60;
  return { milliseconds, seconds, minutes, hours, days: hours / 24 };
}

const startOfDay = (time: Date) => new Date(time.getFullYear(), time.getMonth(), time.getDate()).getTime();

/** How long ago a message was sent, and the heading under which it stands. */
export function calculateDates(sendDate: unknown) {
  const sent = strToDate(sendDate);
  const now = new Date();
  const { minutes, hours, days } = timeDiff(now, sent ?? new Date(0));
  if (days > 30) return { timeAgo: inboxTexts.LongAgo, dateHeading: inboxTexts.LongAgo };
  if (hours > 24) return { timeAgo: Math.round(days) + inboxTexts.DaysAgo, dateHeading: headingOf(days) };
  const isOfToday = !!sent && startOfDay(sent) >= startOfDay(now);
  return {
    timeAgo: withinDay(minutes, hours),
    dateHeading: (isOfToday ? inboxTexts.Today : inboxTexts.Yesterday).toUpperCase(),
  };
}

function headingOf(days: number) {
  if (days < 2) return inboxTexts.Yesterday.toUpperCase();
  if (days < 8) return inboxTexts.Last7Days.toUpperCase();
  return (days <= 14 ? inboxTexts.Last14Days : inboxTexts.ThisMonth).toUpperCase();
}

function withinDay(minutes: number, hours: number) {
  if (minutes === 0) return inboxTexts.JustNow;
  if (hours >= 2) return Math.round(hours) + inboxTexts.HoursAgo;
  if (hours >= 1) return Math.round(hours) + inboxTexts.HourAgo;
  return Math.round(minutes) + (minutes >= 1 && minutes < 2 ? inboxTexts.MinuteAgo : inboxTexts.MinutesAgo);
}

/** The choices of the filter by time, each with the messages that it lets through, by their age in days. */
const timeBands: Record<string, (days: number, sent: Date) => boolean> = {
  [inboxTexts.Today]: (_days, sent) => startOfDay(sent) === startOfDay(new Date()),
  [inboxTexts.Yesterday]: (days) => days < 2,
  [inboxTexts.Last7Days]: (days) => days >= 2 && days < 8,
  [inboxTexts.Last14Days]: (days) => days >= 7 && days <= 14,
  [inboxTexts.ThisMonth]: (days) => days > 14,
};

export const timeChoices = [inboxTexts.AllTime, ...Object.keys(timeBands)];

/** Whether a message belongs to what was chosen. One without a time belongs to "All time" only. */
export function isWithin(choice: string, sendDate: unknown): boolean {
  const isInBand = timeBands[choice];
  if (!isInBand) return true;
  const sent = strToDate(sendDate);
  return !!sent && isInBand((Date.now() - sent.getTime()) / dayLength, sent);
}
