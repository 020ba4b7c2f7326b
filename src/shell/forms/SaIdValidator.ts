type SaIdValidatorResult = {
  valid: boolean;
  /** Missing also for a valid number whose date is not in the calendar. */
  dob?: Date;
  citizenship?: 'SA citizen' | 'Non SA citizen';
  gender?: 'female' | 'male';
  message: 'incomplete id' | 'invalid month' | 'invalid day' | 'invalid luhnAlgo' | 'valid id';
};

/**
 * Checks a South African identity number and reads what it says of its holder: YYMMDD, four digits from 5000 on for men,
 * "0" for a citizen, a digit that is not read, a check digit.
 */
export function SaIdValidator(idNumber: string): SaIdValidatorResult {
  const [year, month, day] = [0, 2, 4].map((start) => Number(idNumber.slice(start, start + 2)));
  if (idNumber.length !== 13) return { valid: false, message: 'incomplete id' };
  if (!(month >= 1 && month <= 12)) return { valid: false, message: 'invalid month' };
  if (!(day >= 1 && day <= 31)) return { valid: false, message: 'invalid day' };
  if (!checkLuhnAlgo(idNumber)) return { valid: false, message: 'invalid luhnAlgo' };
  return {
    valid: true,
    dob: dateOfBirth(year, month, day),
    citizenship: idNumber[10] === '0' ? 'SA citizen' : 'Non SA citizen',
    gender: Number(idNumber.slice(6, 10)) < 5000 ? 'female' : 'male',
    message: 'valid id',
  };
}

function checkLuhnAlgo(digits: string) {
  if (!/^\d{13}$/.test(digits)) return false;
  const values = [...digits]
    .map(Number)
    .map((digit, index) => (index % 2 ? ((digit * 2) % 10) + Math.floor(digit / 5) : digit));
  return values.reduce((total, value) => total + value, 0) % 10 === 0;
}

/** Nobody under 16 holds an identity number, so a later date belongs to the century before. */
function dateOfBirth(yearOfCentury: number, month: number, day: number) {
  const today = new Date();
  const latest = new Date(today.getFullYear() - 16, today.getMonth(), today.getDate());
  const year = Math.floor(today.getFullYear() / 100) * 100 + yearOfCentury;
  const isLater =
    [year - latest.getFullYear(), month - 1 - latest.getMonth(), day - latest.getDate()].find(Boolean) ?? 0;
  const date = new Date(isLater > 0 ? year - 100 : year, month - 1, day);
  return date.getDate() === day ? date : undefined;
}
