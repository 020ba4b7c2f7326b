import { appConstants } from '../../../core/appConstants';
import { latestAdultBirthDate, shownDate } from '../../../shell/forms/birthDate';
import type { FormOf } from '../../../shell/forms/useForm';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { BirthDateField } from '../../../shell/widgets/PersonFields';
import type { PatientForm } from '../patientRegistration';
import { pharmacyTexts } from '../texts';

type IdentityFieldProps = {
  form: FormOf<Pick<PatientForm, 'isResident' | 'idNumber' | 'dateOfBirth'>>;
  required?: boolean;
  /** How the form writes a date that is picked. */
  write: (date: Date) => string;
};

/** The ID number of a customer who lives in South Africa, else the birth date. */
export function IdentityField({ form, required, write }: IdentityFieldProps) {
  const { isResident, dateOfBirth } = form.values;
  return isResident ? (
    <InputFieldLabel
      {...form.field('idNumber', pharmacyTexts.IDNumber)}
      required={required}
      maxLength={14}
      keyboardType="numeric"
      autoComplete="off"
    />
  ) : (
    <BirthDateField
      {...form.mark('dateOfBirth', appConstants.DateOfBirth)}
      required={required}
      text={dateOfBirth}
      value={shownDate(dateOfBirth)}
      latest={latestAdultBirthDate()}
      onPicked={(date) => form.change({ dateOfBirth: write(date) })}
    />
  );
}
