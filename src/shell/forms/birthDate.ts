/** The date of birth in a South African identity number, as "YYYYMMDD". A two-digit year to come is a past century's. */
export function getDateOfBirth(idNumber: string): string {
  const thisYear = new Date().getFullYear();
  const century = Math.floor(thisYear / 100) - (Number(idNumber.slice(0, 2)) <= thisYear % 100 ? 0 : 1);
  return century + idNumber.slice(0, 6);
}

/** Full years from a date, such as "1990-03-05", to today; nothing when the text is no date. */
export function getAge(date: string): number | undefined {
  const [year, month, day] = /^(\d{4})-(\d\d?)-(\d\d?)/.exec(date)?.slice(1).map(Number) ?? localParts(new Date(date));
  if (!(month >= 1 && month <= 12 && day >= 1 && day <= 31)) return undefined;
  const [thisYear, thisMonth, today] = localParts(new Date());
  const hadBirthday = thisMonth > month || (thisMonth === month && today >= day);
  return thisYear - year - (hadBirthday ? 0 : 1);
}

const localParts = (date: Date) => [date.getFullYear(), date.getMonth() + 1, date.getDate()];
