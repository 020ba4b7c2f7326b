import { appConstants } from '../../../core/appConstants';
import type { PatientMember } from '../../../core/patientRecords';
import { Feedback } from '../../../shell/widgets/Feedback';
import { FormSheet } from '../../../shell/widgets/FormSheet';
import { openSheet } from '../../../shell/widgets/openSheet';
import { DependantFields } from './DependantFields';
import { useDependantForm } from './useDependantForm';

/**
 * Adds a child in the middle of something else. Gives all children of the customer, the new one last; undefined when
 * the customer left, or when they cannot be read just then: whoever shows a list keeps it and reads it at the next visit.
 */
export const enterDependant = () => openSheet<PatientMember[]>((answer) => <DependantSheet closeModal={answer} />);

function DependantSheet({ closeModal }: { closeModal: (dependants?: PatientMember[]) => void }) {
  const { form, feedback, onValidate } = useDependantForm(closeModal);
  return (
    <>
      <FormSheet
        heading={appConstants.AddDependant}
        button={appConstants.Continue}
        closeModal={() => closeModal()}
        onConfirm={onValidate}
      >
        <DependantFields form={form} />
      </FormSheet>
      <Feedback {...feedback} hideTime={3000} />
    </>
  );
}
