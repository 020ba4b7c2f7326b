import { appConstants } from '../../core/appConstants';
import { isCellNumber } from './cellNumber';
import { emailPattern } from './email';

/** A person as `PersonFields` asks for them. */
export type Person = { firstName: string; lastName: string };

export type GenderText = 'Male' | 'Female' | '';

/** How to reach them, as `ContactFields` asks for it. */
export type Contact = { email: string; contactNumber: string };

/** What to say under a wrong field, unless it is the usual words. */
type Complaints<Values> = { [Name in keyof Values]?: string };

/** A name that is known already is right whatever letters it has: O'Brien, Smith-Jones, Zoë. */
export const isName = (text: string, known = '') =>
  appConstants.RegexName.test(text) || (text.trim() !== '' && text.trim() === known.trim());

export const personRules = (complaints: Complaints<Person> = {}) => ({
  firstName: (text: string, _form: unknown, known?: Person) =>
    isName(text, known?.firstName) || (complaints.firstName ?? false),
  lastName: (text: string, _form: unknown, known?: Person) =>
    isName(text, known?.lastName) || (complaints.lastName ?? false),
});

export const contactRules = (complaints: Complaints<Contact> = {}) => ({
  email: (text: string) => emailPattern.test(text.trim()) || (complaints.email ?? false),
  contactNumber: (text: string) => isCellNumber(text) || (complaints.contactNumber ?? false),
});
