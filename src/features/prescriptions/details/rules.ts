import { appConstants } from '../../../core/appConstants';
import { prescriptionTexts } from '../texts';

/** What a field must hold, and what is said when it doesn't. */
const matches = (pattern: RegExp, complaint: string) => (text: string) => pattern.test(text) || complaint;

export const isFirstName = matches(appConstants.RegexName, prescriptionTexts.InvalidFirstName);
export const isSurname = matches(appConstants.RegexName, prescriptionTexts.InvalidSurname);
export const isIdNumber = matches(appConstants.RegexID, prescriptionTexts.InvalidIdNumber);

/** Blanks don't count. */
export const isCellNumber = (complaint: string) => (text: string) =>
  matches(appConstants.RegexCellReplace, complaint)(text.replace(/\s/g, ''));
