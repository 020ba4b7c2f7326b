/*
 * Collects one child in a sheet and adds it to the member's list. Confirming validates the form
 * first, and only then does start run add, which hands change a function from the current list to
 * the new one.
 */
import { type RefObject, useState } from 'react';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { useForm } from '../../../shell/forms/useForm';
import { useAction } from '../../../shell/useAction';
import { Feedback } from '../../../shell/widgets/Feedback';
import { FormSheet } from '../../../shell/widgets/FormSheet';
import { ChildFields, ChildOrPregnancy } from './ChildFields';
import { childRules, newChild } from './childForm';
import { type ChildrenList, childrenForm, mostChildren, withChild } from './children';

type AddChildSheetProps = {
  /** Whether the last one told of was a pregnancy: the next begins as such, too. */
  kind: RefObject<boolean>;
  closeModal: (list?: ChildrenList) => void;
};

export function AddChildSheet({ kind, closeModal }: AddChildSheetProps) {
  const form = useForm({ ...newChild, pregnent: kind.current }, childRules);
  // Passed as an initialiser, so a second try after a failure uses the same change function.
  const [change] = useState(childrenForm);
  const { start, feedback } = useAction();

  const add = async () => {
    kind.current = form.values.pregnent;
    // The limit is checked against the list that change supplies, not against one known when the
    // sheet opened.
    const outcome = await change((children) =>
      children.length < mostChildren ? withChild(children, form.values) : errorConstants.ExceedingBabyLimit,
    );
    // A refusal is returned and the sheet stays open with its values.
    if (outcome && 'refusal' in outcome) return outcome.refusal;
    closeModal(outcome?.list);
  };

  return (
    <>
      <FormSheet
        heading={appConstants.AddAChild}
        button={appConstants.AddAChild}
        closeModal={() => closeModal()}
        onConfirm={() => form.validate() && start(add, errorConstants.PleaseTryAgainComeBackLater)}
      >
        <ChildOrPregnancy form={form} />
        <ChildFields form={form} />
      </FormSheet>
      <Feedback {...feedback} />
    </>
  );
}
