import { appConstants } from '../../../core/appConstants';
import { personRules } from '../../../shell/forms/personRules';
import { prescriptionTexts } from '../texts';

export const nameRules = personRules({
  firstName: prescriptionTexts.InvalidFirstName,
  lastName: prescriptionTexts.InvalidSurname,
});

export const isIdNumber = (text: string) => appConstants.RegexID.test(text) || prescriptionTexts.InvalidIdNumber;
