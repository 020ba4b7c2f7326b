/*
 * Combines the pharmacy's fields for a child with the account's choice of payment, all working on
 * the one form passed in. The payment part is either a read-only row, for an aid that isAidFixed
 * recognises, or a switch with the card fields below it. The choice rests on the record on file
 * and not on what is typed, so it can't flip during editing.
 */
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import type { PatientDetails } from '../../../core/patientRecords';
import { themed, usePalette } from '../../../shell/colorThemes';
import type { FormOf } from '../../../shell/forms/useForm';
import { heightPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { GreyRow } from '../../../shell/widgets/GreyRow';
import { HalfSwitch } from '../../../shell/widgets/HalfSwitch';
import { Text } from '../../../shell/widgets/Text';
import { ChildFields } from '../../pharmacy/forms/DependantFields';
import { CardFields } from '../../pharmacy/forms/MedicalAidFields';
import { type ChildForm, isAidFixed } from './childForm';

/**
 * The caller should build childRules with the same isAidFixed answer, or hidden fields could fail
 * validation.
 */
type ChildFormFieldsProps = { form: FormOf<ChildForm>; onFile?: PatientDetails };

/** What the account asks of a child, and how medicine for the child is paid. */
export const ChildFormFields = ({ form, onFile }: ChildFormFieldsProps) => (
  <>
    <ChildFields form={form} idLabel={appConstants.SAIDNumber} idLength={13} />
    {isAidFixed(onFile) ? <FixedAid aid={onFile?.medicalAid} /> : <PaymentFields form={form} />}
  </>
);

/**
 * The template string turns the dependant code into text and a missing one into an empty line.
 */
const FixedAid = ({ aid }: { aid: PatientDetails['medicalAid'] }) => (
  <GreyRow
    heading={appConstants.MedicalAid}
    lines={[`${aid?.dependantCode ?? ''}`, aid?.name ?? '', aid?.number ?? '']}
  />
);

/**
 * Switching to pay in store only hides the card fields; enteredChild is what leaves the aid out
 * when hasAid is false.
 */
function PaymentFields({ form }: { form: FormOf<ChildForm> }) {
  const styles = paymentStyles(usePalette());
  return (
    <>
      <View style={styles.choice}>
        <Text style={styles.label}>{appConstants.PaymentMethod.toUpperCase()}</Text>
        <HalfSwitch
          aria-label={appConstants.PaymentMethod}
          leftText={appConstants.MedicalAid}
          rightText={appConstants.PayInStore}
          isRight={!form.values.hasAid}
          onSwitch={(isRight) => form.change({ hasAid: !isRight })}
        />
      </View>
      {form.values.hasAid && <CardFields form={form} />}
    </>
  );
}

const paymentStyles = themed((palette) =>
  StyleSheet.create({
    choice: { marginVertical: heightPx(8), gap: heightPx(8) },
    label: { ...typeScale.pill, letterSpacing: 0.6, color: palette.Gray700 },
  }),
);
