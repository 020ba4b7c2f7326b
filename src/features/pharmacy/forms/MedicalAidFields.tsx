import { appConstants } from '../../../core/appConstants';
import type { MedicalAidRecord } from '../../../core/patientRecords';
import type { FormOf } from '../../../shell/forms/useForm';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { cardPhotos, type MedicalAidForm } from '../medicalAid';
import { CardPhotos } from './CardPhotos';

type CardFieldsProps = {
  form: FormOf<Omit<MedicalAidForm, 'photos'>>;
  onSubmit?: () => void;
};

/** What stands on a medical aid card. */
export const CardFields = ({ form, onSubmit }: CardFieldsProps) => (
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
      {...(onSubmit && { onSubmitEditing: onSubmit })}
    />
  </>
);

type MedicalAidFieldsProps = {
  form: FormOf<MedicalAidForm>;
  onFile?: MedicalAidRecord | null;
  onSubmit: () => void;
};

/** The same, and photos of the card. */
export const MedicalAidFields = ({ form, onFile, onSubmit }: MedicalAidFieldsProps) => (
  <>
    <CardFields form={form} onSubmit={onSubmit} />
    <CardPhotos photos={cardPhotos(form.values, onFile)} onChange={(photos) => form.change({ photos })} />
  </>
);
