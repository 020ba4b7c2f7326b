import { appConstants } from '../../../core/appConstants';
import type { MedicalAidRecord } from '../../../core/patientRecords';
import type { useForm } from '../../../shell/forms/useForm';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { cardPhotos, type MedicalAidForm } from '../medicalAid';
import { CardPhotos } from './CardPhotos';

type MedicalAidFieldsProps = {
  form: ReturnType<typeof useForm<MedicalAidForm>>;
  onFile?: MedicalAidRecord | null;
  onSubmit: () => void;
};

/** What a medical aid card says. */
export const MedicalAidFields = ({ form, onFile, onSubmit }: MedicalAidFieldsProps) => (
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
    <CardPhotos photos={cardPhotos(form.values, onFile)} onChange={(photos) => form.change({ photos })} />
  </>
);
