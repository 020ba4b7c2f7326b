import { appConstants } from '../../../core/appConstants';
import type { useForm } from '../../../shell/forms/useForm';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import type { MedicalAidForm } from '../medicalAid';

type MedicalAidFieldsProps = { form: ReturnType<typeof useForm<MedicalAidForm>>; onSubmit: () => void };

/** What a medical aid card says. */
export const MedicalAidFields = ({ form, onSubmit }: MedicalAidFieldsProps) => (
  <>
    <InputFieldLabel
      {...form.field('scheme', appConstants.MedicalAidScheme)}
      required
      autoCapitalize="words"
      autoComplete="off"
    />
    <InputFieldLabel
      {...form.field('dependantCode', appConstants.DependantCode)}
      required
      keyboardType="numeric"
      autoComplete="off"
    />
    <InputFieldLabel
      {...form.field('number', appConstants.SchemeNumber)}
      required
      keyboardType="numeric"
      autoComplete="off"
      onSubmitEditing={onSubmit}
    />
  </>
);
