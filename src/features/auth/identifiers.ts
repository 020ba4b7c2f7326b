import { emailPattern } from '../../shell/forms/email';

const patterns = {
  mobile: /^0[678]\d{8}$/,
  email: emailPattern,
  card: /^02\d{11}$/,
};

export type IdentifierKind = keyof typeof patterns;

/** What a customer typed to sign in; no text is two of them. Blanks around it don't count. */
export function identifierKind(text: string): IdentifierKind | undefined {
  const kinds = Object.keys(patterns) as IdentifierKind[];
  return kinds.find((kind) => patterns[kind].test(text.trim()));
}

const monthLengths = [31, 29, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31];

/** A looser test than `SaIdValidator`: a birth date of the calendar and seven more digits, in groups or not. */
export function looksLikeIdNumber(text: string): boolean {
  const [, year, month, day] = /^(\d\d)(\d\d)(\d\d)(?:\d{7}|[ -]\d{4}[ -]\d{3})/.exec(text.trim())?.map(Number) ?? [];
  const isLeapDay = month === 2 && day === 29;
  return day >= 1 && day <= monthLengths[month - 1] && (!isLeapDay || year % 4 === 0);
}
