import { appConstants } from '../../core/appConstants';
import { isCellNumber } from './cellNumber';
import { emailPattern } from './email';

/** A person as `PersonFields` asks for them. */
export type Person = {
  firstName: string;
  lastName: string;
  /** The names that are known already. They are right whatever letters they have: O'Brien, Smith-Jones, Zoë. */
  onFile?: { firstName?: string | null; lastName?: string | null };
};

export type GenderText = 'Male' | 'Female' | '';

/** How to reach them, as `ContactFields` asks for it. */
export type Contact = { email: string; contactNumber: string };

/** What to say under a wrong field, unless it is the usual words. */
type Complaints<Values> = { [Name in keyof Values]?: string };

const isOnFile = (text: string, onFile?: string | null) => text.trim() !== '' && text.trim() === onFile?.trim();

export const isName = (text: string, onFile?: string | null) =>
  isOnFile(text, onFile) || appConstants.RegexName.test(text);

export const personRules = (complaints: Complaints<Omit<Person, 'onFile'>> = {}) => ({
  firstName: (text: string, { onFile }: Person) => isName(text, onFile?.firstName) || (complaints.firstName ?? false),
  lastName: (text: string, { onFile }: Person) => isName(text, onFile?.lastName) || (complaints.lastName ?? false),
});

export const contactRules = (complaints: Complaints<Contact> = {}) => ({
  email: (text: string) => emailPattern.test(text.trim()) || (complaints.email ?? false),
  contactNumber: (text: string) => isCellNumber(text) || (complaints.contactNumber ?? false),
});
