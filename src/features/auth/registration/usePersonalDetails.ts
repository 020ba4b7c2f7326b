import { useState } from 'react';
import { pageConstants } from '../../../core/pageConstants';
import { readDate } from '../../../shell/forms/calendarDate';
import type { PageProps } from '../../../shell/routes';
import { groupCellNumber } from '../../../shell/forms/cellNumber';
import { type DetailsField, type PersonalDetails, registrationDetails, wrongFields } from './personalDetails';
import type { RegistrationParameter } from '../routes';

/** What earlier steps found out. A date that cannot be read has to be picked. */
const knownDetails = (parameter: RegistrationParameter = {}): PersonalDetails => ({
  firstName: parameter.firstName ?? '',
  lastName: parameter.lastName ?? '',
  cellNumber: parameter.cellNumber ?? '',
  isCitizen: true,
  idNumber: parameter.idNumber ?? '',
  birthDate: readDate(parameter.dateOfBirthString) ?? readDate(parameter.dateOfBirth),
});

const newcomer: RegistrationParameter = {
  memberID: '',
  perkline: false,
  emailAddress: '',
  isPerklineRegistration: false,
};

export function usePersonalDetails({ route, navigation }: PageProps<'PersonalDetailsPage'>) {
  const parameter = route.params?.parameter;
  const [details, setDetails] = useState(() => knownDetails(parameter));
  const [wrong, setWrong] = useState<DetailsField[]>([]);

  const change = (changes: Partial<PersonalDetails>) => setDetails((before) => ({ ...before, ...changes }));

  const validateDetails = () => {
    const found = wrongFields(details);
    setWrong(found);
    if (found.length) return;
    const { memberID, perkline, emailAddress, isPerklineRegistration } = parameter ?? newcomer;
    const account = { memberID, perkline, emailAddress, isPerklineRegistration };
    navigation.navigate(pageConstants.SetPasswordPage, {
      parameter: { ...account, ...registrationDetails(details) },
    });
  };

  return {
    details,
    change,
    assignNumber: (text: string) => change({ cellNumber: groupCellNumber(text) }),
    isWrong: (field: DetailsField) => wrong.includes(field),
    isCardFlow: parameter?.isPerklineRegistration !== false,
    validateDetails,
  };
}
