import { appConstants } from '../../core/appConstants';
import { errorConstants } from '../../core/errorConstants';

export type PasswordRule = { label: string; holds: (password: string) => boolean };

const contains = (pattern: RegExp) => (password: string) => pattern.test(password);

const capital: PasswordRule = { label: appConstants.UppercaseLetter, holds: contains(/[A-Z]/) };
const small: PasswordRule = { label: appConstants.LowercaseLetter, holds: contains(/[a-z]/) };
const special: PasswordRule = { label: appConstants.NoSpecialCharacters, holds: contains(appConstants.RegexSpecial) };
const length: PasswordRule = { label: appConstants.MoreThan8Characters, holds: (password) => password.length > 7 };
const digit: PasswordRule = { label: appConstants.Number, holds: contains(/[0-9]/) };

/** The rows of the checklist that follows the typing. */
export const passwordChecklist: PasswordRule[][] = [[capital, length], [small, special], [digit]];

/** What is wrong with a new password; empty when nothing is. */
export function passwordError(password: string): string {
  if (!password) return errorConstants.PleaseProvideYour + appConstants.Password;
  const broken = [capital, small, special, length, digit].find((rule) => !rule.holds(password));
  return broken ? `${broken.label} required` : '';
}
