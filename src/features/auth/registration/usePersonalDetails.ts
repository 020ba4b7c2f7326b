import { pageConstants } from '../../../core/pageConstants';
import { readDate } from '../../../platform/calendarDate';
import { useForm } from '../../../shell/forms/useForm';
import type { PageProps } from '../../../shell/routes';
import type { RegistrationParameter } from '../routes';
import { detailsRules, type PersonalDetails, registrationDetails } from './personalDetails';

/** What earlier steps found out. A date that cannot be read has to be picked. */
const knownDetails = (parameter: RegistrationParameter = {}): PersonalDetails => ({
  isCitizen: true,
  firstName: parameter.firstName ?? '',
  lastName: parameter.lastName ?? '',
  contactNumber: parameter.cellNumber ?? '',
  birthDate: readDate(parameter.dateOfBirthString) ?? readDate(parameter.dateOfBirth),
  idNumber: parameter.idNumber ?? '',
});

const newcomer: RegistrationParameter = {
  memberID: '',
  perkline: false,
  emailAddress: '',
  isPerklineRegistration: false,
};

export function usePersonalDetails({ route, navigation }: PageProps<'PersonalDetailsPage'>) {
  const parameter = route.params?.parameter;
  const form = useForm(knownDetails(parameter), detailsRules);

  const validateDetails = () => {
    if (!form.validate()) return;
    const { memberID, perkline, emailAddress, isPerklineRegistration } = parameter ?? newcomer;
    const account = { memberID, perkline, emailAddress, isPerklineRegistration };
    navigation.navigate(pageConstants.SetPasswordPage, {
      parameter: { ...account, ...registrationDetails(form.values) },
    });
  };

  return { form, isCardFlow: parameter?.isPerklineRegistration !== false, validateDetails };
}
