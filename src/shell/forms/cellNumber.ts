import { appConstants } from '../../core/appConstants';

/**
 * A cell number as its field shows it while it is typed: 082 555 0100. From nine characters on the text stays as typed,
 * so that the last group gets four digits.
 */
export function groupCellNumber(text: string): string {
  if (text.length > 8) return text;
  return text.replace(/\s/g, '').replace(/(.{3})(?=.)/g, '$1 ');
}

/** A whole cell number as people read it; anything else stays as it is. Records may hold it as a number. */
export const inCellGroups = (number: string) => `${number}`.replace(/^(\d{3})(\d{3})(\d{4})$/, '$1 $2 $3');

/** Blanks don't count. */
export const isCellNumber = (text: string) => appConstants.RegexCellReplace.test(text.replace(/\s/g, ''));
