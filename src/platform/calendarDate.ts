import { MonthData } from './MonthData';

/**
 * The calendar date that a text of the back end begins with, such as "1990-03-05T00:00:00+0200", "1990/03/05" or
 * "19900305"; nothing when there is none. The time behind it doesn't count: it could move a birthday by a day.
 */
export function readDate(text?: string | null): Date | undefined {
  const [year, month, day] =
    /^(\d{4})[-/]?(\d\d)[-/]?(\d\d)(?!\d)/
      .exec(text ?? '')
      ?.slice(1)
      .map(Number) ?? [];
  const date = new Date(year, month - 1, day);
  return date.getMonth() === month - 1 && date.getDate() === day ? date : undefined;
}

/** "5 March 1990" */
export const dateText = (date: Date) => `${date.getDate()} ${MonthData[date.getMonth()]} ${date.getFullYear()}`;

/** "19900305" */
export function dateDigits(date: Date): string {
  const [month, day] = [date.getMonth() + 1, date.getDate()].map((part) => `${part}`.padStart(2, '0'));
  return `${date.getFullYear()}${month}${day}`;
}

/** "1990-03-05" */
export const isoDate = (date: Date) => dateDigits(date).replace(/(..)(..)$/, '-$1-$2');
