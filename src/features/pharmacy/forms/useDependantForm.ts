import type { PatientMember } from '../../../core/patientRecords';
import { useForm } from '../../../shell/forms/useForm';
import { useAction } from '../../../shell/useAction';
import { type DependantForm, dependantRegistration, dependantRules } from '../dependants';
import { addDependant } from '../saveDependant';

const nobody: DependantForm = {
  title: '',
  firstName: '',
  lastName: '',
  isCitizen: true,
  idNumber: '',
  birthDate: undefined,
  gender: '',
  medicalAid: undefined,
  isRepeatPatient: undefined,
  doctor: '',
};

/** `onAdded` gets all children of the customer, or nothing when they cannot be read just then. */
export function useDependantForm(onAdded: (dependants?: PatientMember[]) => void) {
  const form = useForm(nobody, dependantRules);
  const { start, feedback } = useAction();

  const add = async () => {
    const { refusal, dependants } = await addDependant((mainMember, perklineNumber) =>
      dependantRegistration(form.values, mainMember, perklineNumber),
    );
    if (!refusal) onAdded(dependants);
    return refusal;
  };
  return { form, feedback, onValidate: () => form.validate() && start(add) };
}
