/*
 * Shows a form for each child and sends them all at once, to join the club or to update it.
 * useJoinForm owns the list of children and the map of forms; each ChildCard builds its own form
 * and enters it in that map under its id, which is how join gets at what was typed. The button
 * makes way while the keyboard is shown.
 */
import { type RefObject, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { usePalette } from '../../../shell/colorThemes';
import { useForm } from '../../../shell/forms/useForm';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx } from '../../../shell/sizing';
import { useKeyboardShown } from '../../../shell/useKeyboardShown';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Feedback } from '../../../shell/widgets/Feedback';
import { FormPanel, LongFormPage } from '../../../shell/widgets/FormPage';
import { PlusEntry } from '../../../shell/widgets/PlusEntry';
import { PriceBar } from '../../../shell/widgets/PriceBar';
import { clubTexts } from '../texts';
import { ChildFields, ChildOrPregnancy } from './ChildFields';
import { type ChildForm, type ChildValues, childRules } from './childForm';
import { useJoinForm } from './useJoinForm';

/** Whoever tells of a child, or of one to come, joins the baby club. */
export function AddEditChildPage({ route }: PageProps<'AddEditChildPage'>) {
  // A missing param counts as not being a member.
  const isMember = route.params?.joined === true;
  const { children, forms, add, join, feedback } = useJoinForm(isMember);
  const { GrayWhite } = usePalette();
  const isKeyboardShown = useKeyboardShown();
  const header = (
    <Header back color={GrayWhite}>
      {' '}
    </Header>
  );
  return (
    <View style={styles.page}>
      <LongFormPage header={header} title={appConstants.AddBaby}>
        {children.map(({ id, values }, place) => {
          // The id and not the place is the key, so a card keeps its typed values when its
          // neighbours change.
          const card = <ChildCard key={id} id={id} values={values} forms={forms} />;
          return place === 0 ? card : <FormPanel key={id}>{card}</FormPanel>;
        })}
        {children.length > 0 && (
          <View style={styles.end}>
            <PlusEntry onPress={add}>{appConstants.AddAnotherChild}</PlusEntry>
          </View>
        )}
      </LongFormPage>
      {!isKeyboardShown && (
        <PriceBar>
          <CustomButton width="100%" onPress={join}>
            {isMember ? clubTexts.UpdateBabyClub : appConstants.JoinBabyClub}
          </CustomButton>
        </PriceBar>
      )}
      <Feedback {...feedback} />
    </View>
  );
}

type ChildCardProps = { id: number; values: ChildValues; forms: RefObject<Map<number, ChildForm>> };

function ChildCard({ id, values, forms }: ChildCardProps) {
  const form = useForm(values, childRules);
  // Without a dependency list this runs after each render, so the map holds the latest form and
  // loses it when the card goes. Deleting and setting again moves an entry to the end of the Map,
  // so its order needn't be that of the page.
  useEffect(() => {
    const all = forms.current;
    all.set(id, form);
    return () => {
      all.delete(id);
    };
  });
  return (
    <>
      <ChildOrPregnancy form={form} />
      <ChildFields form={form} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // An open menu of the last child needs the room.
  end: { paddingBottom: heightPx(80) },
});
