import { StyleSheet } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import type { MedicalAidRecord } from '../../../core/patientRecords';
import { themed, usePalette } from '../../../shell/colorThemes';
import { useForm } from '../../../shell/forms/useForm';
import { typeScale } from '../../../shell/typeScale';
import { FormSheet } from '../../../shell/widgets/FormSheet';
import { openSheet } from '../../../shell/widgets/openSheet';
import { Text } from '../../../shell/widgets/Text';
import { enteredMedicalAid, medicalAidForm, medicalAidRules } from '../medicalAid';
import { MedicalAidFields } from './MedicalAidFields';

/** Asks for a medical aid, beginning with the one on file; undefined when the customer left it as it was. */
export const enterMedicalAid = (onFile?: MedicalAidRecord | null) =>
  openSheet<MedicalAidRecord>((answer) => <MedicalAidSheet onFile={onFile} closeModal={answer} />);

type MedicalAidSheetProps = { onFile?: MedicalAidRecord | null; closeModal: (aid?: MedicalAidRecord) => void };

function MedicalAidSheet({ onFile, closeModal }: MedicalAidSheetProps) {
  const form = useForm(medicalAidForm(onFile), medicalAidRules);
  const styles = sheetStyles(usePalette());
  const confirm = () => {
    if (form.validate()) closeModal(enteredMedicalAid(form.values, onFile));
  };
  return (
    <FormSheet
      heading={appConstants.AddMedicalAidDetails}
      button={appConstants.Continue}
      closeModal={() => closeModal()}
      onConfirm={confirm}
    >
      <Text style={styles.note}>{appConstants.AddMedicalAidDetailsDesc}</Text>
      <MedicalAidFields form={form} onFile={onFile} onSubmit={confirm} />
    </FormSheet>
  );
}

const sheetStyles = themed((palette) => StyleSheet.create({ note: { ...typeScale.body, color: palette.Gray800 } }));
