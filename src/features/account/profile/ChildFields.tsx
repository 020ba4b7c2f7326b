/*
 * Draws the fields for a child on top of a form that the caller owns. Each field reads from
 * form.values and reports through the form, so no state is kept here. Two answers decide what
 * shows: citizenship picks between ID number and birth date, and the choice of payment shows or
 * hides the aid fields. An aid that isAidFixed recognises on file is shown as plain text instead
 * of the payment choice.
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
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { BirthDateField, GenderField, PersonFields, TitleField } from '../../../shell/widgets/PersonFields';
import { Text } from '../../../shell/widgets/Text';
import { CitizenSwitch } from '../../pharmacy/forms/DependantFields';
import { type ChildForm, isAidFixed } from './childForm';

/**
 * A new child has no onFile; its payment can then be chosen freely.
 */
type ChildFieldsProps = { form: FormOf<ChildForm>; onFile?: PatientDetails };

/** What the account asks of a child, and how medicine for the child is paid. */
export function ChildFields({ form, onFile }: ChildFieldsProps) {
  // The switch hands over isCitizen alone and clears neither field. That does no harm, since
  // childRules checks just the one that applies, and enteredChild drops the ID number of a child
  // who is no citizen.
  const { isCitizen, birthDate } = form.values;
  return (
    <>
      <TitleField form={form} />
      <PersonFields form={form} isOther />
      <CitizenSwitch
        question={appConstants.IsDependantSouthAfrican}
        isCitizen={isCitizen}
        onChange={(answer) => form.change({ isCitizen: answer })}
      />
      {isCitizen ? (
        <InputFieldLabel
          {...form.field('idNumber', appConstants.SAIDNumber)}
          maxLength={13}
          keyboardType="numeric"
          autoComplete="off"
        />
      ) : (
        <BirthDateField
          {...form.mark('birthDate', appConstants.DateOfBirth)}
          value={birthDate}
          latest={new Date()}
          onPicked={(date) => form.change({ birthDate: date })}
        />
      )}
      <GenderField form={form} />
      {isAidFixed(onFile) ? <FixedAid aid={onFile?.medicalAid} /> : <PaymentFields form={form} />}
    </>
  );
}

/**
 * Missing parts become empty strings, so there are three lines even for a sparse record. Code 2,
 * name 'Sample Health Plan' and number '901' give '2', 'Sample Health Plan', '901'.
 */
const FixedAid = ({ aid }: { aid: PatientDetails['medicalAid'] }) => (
  <GreyRow
    heading={appConstants.MedicalAid}
    lines={[`${aid?.dependantCode ?? ''}`, aid?.name ?? '', aid?.number ?? '']}
  />
);

/**
 * The right half of the switch means paying in store, the opposite of hasAid, hence the negation
 * in both directions: choosing it calls onSwitch(true), which sets hasAid to false and hides the
 * aid fields.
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
      {form.values.hasAid && (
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
          />
        </>
      )}
    </>
  );
}

/**
 * Made per palette, because the label takes its colour from it.
 */
const paymentStyles = themed((palette) =>
  StyleSheet.create({
    choice: { marginVertical: heightPx(8), gap: heightPx(8) },
    label: { ...typeScale.pill, letterSpacing: 0.6, color: palette.Gray700 },
  }),
);
