import { readDate } from '../../platform/calendarDate';
import { MonthData } from '../../platform/MonthData';

/** The date of birth in a South African identity number, as "YYYYMMDD". A two-digit year to come is a past century's. */
export function getDateOfBirth(idNumber: string): string {
  const thisYear = new Date().getFullYear();
  const century = Math.floor(thisYear / 100) - (Number(idNumber.slice(0, 2)) <= thisYear % 100 ? 0 : 1);
  return century + idNumber.slice(0, 6);
}

/** The same with hyphens: "1990-03-05". The digits are not checked. */
export const idBirthDate = (idNumber: string) => getDateOfBirth(idNumber).replace(/^(.{4})(.{0,2})/, '$1-$2-');

/** Full years from a date, such as "1990-03-05" or "5 March 1990", to today; nothing when the text is no date. */
export function getAge(date: string): number | undefined {
  const [year, month, day] =
    /^(\d{4})-(\d\d?)-(\d\d?)/.exec(date)?.slice(1).map(Number) ?? spokenParts(date) ?? localParts(new Date(date));
  if (!(month >= 1 && month <= 12 && day >= 1 && day <= 31)) return undefined;
  const [thisYear, thisMonth, today] = localParts(new Date());
  const hadBirthday = thisMonth > month || (thisMonth === month && today >= day);
  return thisYear - year - (hadBirthday ? 0 : 1);
}

/** The phones' engine cannot read these dates itself. */
function spokenParts(date: string) {
  const [, day, month, year] = /^(\d\d?) ([A-Z][a-z]+) (\d{4})$/.exec(date) ?? [];
  return day ? [Number(year), MonthData.indexOf(month) + 1, Number(day)] : undefined;
}

/** The day that a field shows as "1990-03-05" or "5 March 1990". */
export function shownDate(text: string): Date | undefined {
  const [year, month, day] = spokenParts(text) ?? [];
  return year ? new Date(year, month - 1, day) : readDate(text);
}

/** Who was born later than this day is not 18 yet. */
export function latestAdultBirthDate(): Date {
  const today = new Date();
  return new Date(today.getFullYear() - 18, today.getMonth(), today.getDate());
}

const localParts = (date: Date) => [date.getFullYear(), date.getMonth() + 1, date.getDate()];
