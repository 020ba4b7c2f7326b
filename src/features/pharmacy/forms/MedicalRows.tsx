import { appConstants } from '../../../core/appConstants';
import type { MedicalAidRecord, PatientAddress } from '../../../core/patientRecords';
import type { FormOf } from '../../../shell/forms/useForm';
import { GreyRow } from '../../../shell/widgets/GreyRow';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { YesNo } from '../../../shell/widgets/YesNo';
import { hasMedicalAid } from '../medicalAid';
import { enterPhysicalAddress } from './AddPhysicalAddressPage';
import { enterMedicalAid } from './enterMedicalAid';

/** Where a patient lives; a sheet fills it in. */
export function AddressRow({ form }: { form: FormOf<{ address?: PatientAddress | null }> }) {
  const { address } = form.values;
  const { line1, line2 = '', suburb, postalCode } = address ?? {};
  const enter = async () => {
    const entered = await enterPhysicalAddress(address);
    if (entered) form.change({ address: entered });
  };
  return (
    <GreyRow
      heading={appConstants.Address}
      value={line1}
      lines={[line2, [suburb, postalCode].filter(Boolean).join(', ')]}
      add={appConstants.AddPhysicalAddress}
      onPress={enter}
      {...form.mark('address', appConstants.Address)}
    />
  );
}

/** Who pays; a sheet fills it in. */
export function MedicalAidRow({ form }: { form: FormOf<{ medicalAid?: MedicalAidRecord | null }> }) {
  const { medicalAid } = form.values;
  const enter = async () => {
    const entered = await enterMedicalAid(medicalAid);
    if (entered) form.change({ medicalAid: entered });
  };
  return <GreyRow {...shownAid(medicalAid)} add={appConstants.AddMedicalAidDetails} onPress={enter} />;
}

/** A medical aid as a `GreyRow` shows it. */
export const shownAid = (aid?: MedicalAidRecord | null) =>
  aid && (aid.name || hasMedicalAid(aid))
    ? {
        heading: appConstants.PaymentMethod,
        value: aid.name || `${aid.code}`,
        lines: [
          aid.name && aid.code !== aid.name ? `${aid.code ?? ''}` : '',
          aid.number,
          `${appConstants.DependantCode} ${aid.dependantCode ?? ''}`,
        ],
      }
    : {};

type Repeats = { isRepeatPatient?: boolean; doctor: string };

/** Whether somebody gets medicine regularly, and who prescribes it. */
export const RepeatMedication = ({ form }: { form: FormOf<Repeats> }) => (
  <>
    <YesNo
      question={appConstants.IsRepeatScriptLoaded}
      value={form.values.isRepeatPatient}
      onChange={(isRepeatPatient) => form.change({ isRepeatPatient })}
    />
    {form.values.isRepeatPatient && (
      <InputFieldLabel
        {...form.field('doctor', appConstants.RepeatPRescribingDoctor)}
        autoCapitalize="words"
        autoComplete="off"
      />
    )}
  </>
);
