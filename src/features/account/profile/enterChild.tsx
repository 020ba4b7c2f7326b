import { appConstants } from '../../../core/appConstants';
import type { PatientDetails } from '../../../core/patientRecords';
import { useForm } from '../../../shell/forms/useForm';
import { useAction } from '../../../shell/useAction';
import { Feedback } from '../../../shell/widgets/Feedback';
import { FormSheet } from '../../../shell/widgets/FormSheet';
import { openSheet } from '../../../shell/widgets/openSheet';
import { ChildFormFields } from './ChildFormFields';
import { childForm, childRules, enteredChild, isAidFixed } from './childForm';

type Take = (child: PatientDetails) => Promise<string | undefined>;

/**
 * Asks for the details of a child, beginning with those on file. `take` gets them and may refuse with a text: the
 * customer then corrects them. Without it they are only given back.
 */
export const enterChild = (onFile?: PatientDetails, take?: Take) =>
  openSheet<PatientDetails>((answer) => <ChildSheet onFile={onFile} take={take} closeModal={answer} />);

type ChildSheetProps = { onFile?: PatientDetails; take?: Take; closeModal: (child?: PatientDetails) => void };

function ChildSheet({ onFile, take, closeModal }: ChildSheetProps) {
  const form = useForm(childForm(onFile), childRules(isAidFixed(onFile)));
  const { start, feedback } = useAction();
  const confirm = () => {
    if (!form.validate()) return;
    const child = enteredChild(form.values, onFile);
    start(async () => {
      const refusal = await take?.(child);
      if (!refusal) closeModal(child);
      return refusal;
    });
  };
  return (
    <>
      <FormSheet
        heading={appConstants.EnterDependantDetails}
        button={appConstants.AddDependent}
        closeModal={() => closeModal()}
        onConfirm={confirm}
      >
        <ChildFormFields form={form} onFile={onFile} />
      </FormSheet>
      <Feedback {...feedback} hideTime={3000} />
    </>
  );
}
