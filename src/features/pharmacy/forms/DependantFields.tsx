import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import type { FormOf } from '../../../shell/forms/useForm';
import { heightPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { FormPanel } from '../../../shell/widgets/FormPage';
import { HalfSwitch } from '../../../shell/widgets/HalfSwitch';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { BirthDateField, GenderField, PersonFields, TitleField } from '../../../shell/widgets/PersonFields';
import { Text } from '../../../shell/widgets/Text';
import type { DependantForm } from '../dependants';
import { pharmacyTexts } from '../texts';
import { MedicalAidRow, RepeatMedication } from './MedicalRows';

type ChildFieldsProps = {
  form: FormOf<Omit<DependantForm, 'medicalAid' | 'isRepeatPatient' | 'doctor'>>;
  /** What the ID number is called, and how long it may be. */
  idLabel: string;
  idLength: number;
};

/** Who a child is. */
export function ChildFields({ form, idLabel, idLength }: ChildFieldsProps) {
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
          {...form.field('idNumber', idLabel)}
          maxLength={idLength}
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
    </>
  );
}

/** What the pharmacy wants to know of a child. */
export function DependantFields({ form }: { form: FormOf<DependantForm> }) {
  return (
    <>
      <ChildFields form={form} idLabel={pharmacyTexts.IDNumber} idLength={14} />
      <FormPanel>
        <MedicalAidRow form={form} />
      </FormPanel>
      <FormPanel>
        <RepeatMedication form={form} />
      </FormPanel>
    </>
  );
}

type CitizenSwitchProps = { question: string; isCitizen: boolean; onChange: (isCitizen: boolean) => void };

/** Whoever is no citizen has a birth date in place of an ID number. */
export function CitizenSwitch({ question, isCitizen, onChange }: CitizenSwitchProps) {
  const styles = fieldStyles(usePalette());
  return (
    <View style={styles.citizen}>
      <Text style={styles.question}>{question}</Text>
      <HalfSwitch
        aria-label={question}
        leftText={appConstants.Yes}
        rightText={appConstants.No}
        isRight={!isCitizen}
        onSwitch={(isRight) => onChange(!isRight)}
      />
    </View>
  );
}

const fieldStyles = themed((palette) =>
  StyleSheet.create({
    citizen: { marginVertical: heightPx(8), gap: heightPx(8) },
    question: { ...typeScale.link, color: palette.Gray800 },
  }),
);
