/*
 * Lets a member correct or remove one child of the club's list. Both actions run through replace,
 * which hands childrenForm a function that builds the new list from the one just read. A refusal
 * is returned as text and leaves the sheet open. Otherwise closeModal passes the new list to the
 * opener, or nothing if there is none to pass.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { usePalette } from '../../../shell/colorThemes';
import { useForm } from '../../../shell/forms/useForm';
import { typeScale } from '../../../shell/typeScale';
import { useAction } from '../../../shell/useAction';
import { Feedback } from '../../../shell/widgets/Feedback';
import { FormSheet } from '../../../shell/widgets/FormSheet';
import { useKeptClear } from '../../../shell/widgets/keptClear';
import { Text } from '../../../shell/widgets/Text';
import { TextLink } from '../../../shell/widgets/TextLink';
import { showToast } from '../../../shell/widgets/toast';
import { clubTexts } from '../texts';
import { ChildFields } from './ChildFields';
import { valuesOf } from './childForm';
import { type BabyClubChild, type ChildrenList, childrenForm, isSameChild } from './children';

type EditChildSheetProps = {
  child: BabyClubChild;
  /**
   * Stands in for a missing first name, in the heading and in the message after a removal.
   */
  place: number;
  /** The last one can't be removed. */
  isOnly: boolean;
  /**
   * In useChildren, closing without a list makes it read the list again.
   */
  closeModal: (list?: ChildrenList) => void;
};

/** Corrects or removes a child. A pregnancy gets its names here once the child is born. */
export function EditChildSheet({ child, place, isOnly, closeModal }: EditChildSheetProps) {
  // A pregnancy opens as a child too, so that the name and gender fields show. Its names start
  // empty and its date is kept.
  const form = useForm({ ...valuesOf(child), pregnent: false }, {});
  // Passed uncalled, so React runs it for the first render and not on later ones. The function it
  // returns must last as long as the sheet: it holds the sign-in from the opening and the last
  // try, which a repeated attempt builds on.
  const [change] = useState(childrenForm);
  const { start, feedback } = useAction();
  const { Gray800, Green900 } = usePalette();
  const name = form.values.firstName || clubTexts.Child(place);

  /** Puts this in the child's place; nothing removes the child. */
  const replace = (news: BabyClubChild[]) => async () => {
    const outcome = await change((children) => {
      // The back end gives no number, so the child is found by names, date and gender as they were
      // when the sheet opened. If it was changed elsewhere meanwhile, the index is -1 and nothing
      // is sent. Of two equal entries only the first is replaced.
      const at = children.findIndex((other) => isSameChild(other, child));
      return at < 0
        ? errorConstants.SomethingWentWrong
        : [...children.slice(0, at), ...children.slice(at + 1), ...news];
    });
    // Returning here skips closeModal, so what was typed is still there for another try.
    if (outcome && 'refusal' in outcome) return outcome.refusal;
    // Without an outcome the customer who opened the sheet has left, so no removal is announced.
    if (outcome && news.length === 0) {
      // Uses the name on file, not one typed into the form and never saved.
      const message = clubTexts.Removed(child.firstName || clubTexts.Child(place));
      showToast({ message, bgColor: Green900, isOfPage: true });
    }
    closeModal(outcome?.list);
  };
  const { firstName, childDOB, lastName, gender } = form.values;
  const failure = errorConstants.PleaseTryAgainComeBackLater;

  return (
    <>
      <FormSheet
        heading={name}
        button={clubTexts.UpdateBabyClub}
        closeModal={() => closeModal()}
        onConfirm={() => start(replace([{ firstName, childDOB, lastName, gender }]), failure)}
      >
        <Text style={[typeScale.body, { color: Gray800 }]}>{clubTexts.LeavesAtThree(name)}</Text>
        <ChildFields form={form} />
        {!isOnly && <RemoveLink onPress={() => start(replace([]), failure)} />}
      </FormSheet>
      <Feedback {...feedback} />
    </>
  );
}

/**
 * A component of its own because it calls a hook, while the sheet shows the link only under a
 * condition.
 */
const RemoveLink = ({ onPress }: { onPress: () => void }) => (
  <View ref={useKeptClear()} style={styles.remove}>
    <TextLink role="button" onPress={onPress}>
      {appConstants.RemoveFromBabyClubNow}
    </TextLink>
  </View>
);

const styles = StyleSheet.create({ remove: { alignItems: 'center' } });
