import { dateDigits } from '../../../platform/calendarDate';
import { getDateOfBirth } from '../../../shell/forms/birthDate';
import { isCellNumber } from '../../../shell/forms/cellNumber';
import { type Person, personRules } from '../../../shell/forms/personRules';
import { SaIdValidator } from '../../../shell/forms/SaIdValidator';
import type { Rules } from '../../../shell/forms/useForm';
import type { RegistrationParameter } from '../routes';

/** What somebody who registers tells about themselves, as the fields hold it. */
export type PersonalDetails = Person & {
  contactNumber: string;
  /** Citizens give their identity number, others their date of birth. */
  isCitizen: boolean;
  idNumber: string;
  birthDate?: Date;
};

export const detailsRules: Rules<PersonalDetails> = {
  ...personRules(),
  contactNumber: isCellNumber,
  birthDate: (date, { isCitizen }) => isCitizen || date !== undefined,
  idNumber: (number, { isCitizen }) => !isCitizen || SaIdValidator(number).valid,
};

/** The part of the registration that correct details make up. */
export function registrationDetails(details: PersonalDetails): RegistrationParameter {
  const { firstName, lastName, contactNumber, isCitizen, idNumber, birthDate } = details;
  return {
    SAResident: isCitizen,
    firstName,
    lastName,
    cellNumber: contactNumber.replace(/\s/g, ''),
    // Somebody may have begun to type a number before they chose "No".
    idNumber: SaIdValidator(idNumber).valid ? idNumber : '',
    ...(!isCitizen && birthDate ? fromDate(birthDate) : fromIdNumber(idNumber)),
  };
}

function fromIdNumber(idNumber: string) {
  const dateOfBirthString = getDateOfBirth(idNumber);
  const [, SA_DOB_year, SA_DOB_month, SA_DOB_day] = /^(.{4})(..)(..)/.exec(dateOfBirthString) ?? [];
  return { dateOfBirthString, SA_DOB_year, SA_DOB_month, SA_DOB_day };
}

const fromDate = (date: Date) => ({
  dateOfBirthString: dateDigits(date),
  SA_DOB_year: `${date.getFullYear()}`,
  SA_DOB_month: `${date.getMonth() + 1}`,
  SA_DOB_day: `${date.getDate()}`,
});
