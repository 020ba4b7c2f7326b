import { CommonActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { pageConstants } from '../../../core/pageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { PageScroll } from '../../../shell/widgets/PageScroll';
import { Picture } from '../../../shell/widgets/Picture';
import { PlusEntry } from '../../../shell/widgets/PlusEntry';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import { explainGenerics } from '../../pharmacy/explainGenerics';
import type { RefillRow } from '../../pharmacy/refillRows';
import { prescriptionTexts } from '../texts';
import { NoteSheet } from './NoteSheet';
import { OptionRow } from './OptionRow';
import { refillKey } from './refillKey';

/** What the customer wants of the chosen repeats as a whole. */
export function YourOrderPage({ route, navigation }: PageProps<'YourOrderPage'>) {
  const { selectedScript: refills = [], scriptHistory = {} } = route.params ?? {};
  const [isAutomatic, setIsAutomatic] = useState(false);
  const [takesGenerics, setTakesGenerics] = useState(false);
  const [instructions, setInstructions] = useState<string>();
  const [isNoteOpen, setIsNoteOpen] = useState(false);
  const { bottom } = useSafeAreaInsets();
  const styles = pageStyles(usePalette());

  useEffect(() => {
    if (!refills.length && navigation.isFocused()) navigation.goBack();
  }, [refills.length, navigation]);

  /** What is taken off here isn't chosen on the page before either. */
  const remove = (row: RefillRow) => {
    const selectedScript = refills.filter((other) => other !== row);
    const list = navigation.getState().routes.find(({ name }) => name === pageConstants.YourScriptsPage);
    const chosen = selectedScript.map((other) => refillKey(other, scriptHistory));
    if (list) navigation.dispatch({ ...CommonActions.setParams({ chosen }), source: list.key });
    navigation.setParams({ selectedScript });
  };

  const onContinue = () => {
    setIsNoteOpen(false);
    navigation.navigate(pageConstants.DoYouWantToClaimMedicationPage, {
      selectedScript: refills,
      scriptHistory,
      additionalComments: instructions ?? null,
      isRepeatScript: true,
      repeats: isAutomatic,
      generic: takesGenerics,
    });
  };

  return (
    <View style={styles.page}>
      <Header back color={styles.panel.backgroundColor}>
        {appConstants.YourOrder}
      </Header>
      <PageScroll contentContainerStyle={[styles.content, { paddingBottom: heightPx(24) + bottom }]}>
        <View style={styles.panel}>
          <View style={styles.headingRow}>
            <Text role="heading" style={styles.heading}>
              {appConstants.RefillRepeats}
            </Text>
            <Text style={styles.quiet}>{refills.length + appConstants.AddedText}</Text>
          </View>
          {refills.map((row, index) => (
            <View key={refillKey(row, scriptHistory)} style={[styles.refill, index > 0 && styles.next]}>
              <Picture source={imageConstants.Pills} width={widthPx(64)} height={widthPx(64)} />
              <View style={styles.texts}>
                <Text style={styles.name}>{row._medicationName}</Text>
                <Text style={styles.patient}>{row._patientName}</Text>
                <Text style={styles.quiet}>{`${row._repeatsRemaining} ${appConstants.RefillsLeftText.trim()}`}</Text>
              </View>
              <Touchable
                role="button"
                aria-label={`${prescriptionTexts.Remove} ${row._medicationName}`}
                hitSlop={10}
                onPress={() => remove(row)}
                style={styles.remove}
              >
                <Picture source={imageConstants.CloseSmall} width={widthPx(24)} height={widthPx(24)} />
              </Touchable>
            </View>
          ))}
        </View>
        <OptionRow
          title={appConstants.AutomaticRefills}
          note={appConstants.AutomaticProcessRefills}
          isOn={isAutomatic}
          onSwitch={() => setIsAutomatic(!isAutomatic)}
        />
        <OptionRow
          title={appConstants.AcceptGeneric}
          isOn={takesGenerics}
          onSwitch={() => setTakesGenerics(!takesGenerics)}
          onHelp={explainGenerics}
        />
        <View style={styles.panel}>
          <Text role="heading" style={styles.heading}>
            {appConstants.AddToOrderText}
          </Text>
          {instructions === undefined ? (
            <PlusEntry onPress={() => setIsNoteOpen(true)}>{appConstants.AddInstructionsText}</PlusEntry>
          ) : (
            <Touchable
              role="button"
              aria-label={`${appConstants.Edit} ${appConstants.InstructionsForPharmacist}: ${instructions}`}
              onPress={() => setIsNoteOpen(true)}
              style={styles.note}
            >
              <Text style={styles.noteText}>{instructions}</Text>
              <Picture source={imageConstants.Edit} width={widthPx(24)} height={widthPx(24)} />
            </Touchable>
          )}
        </View>
        <CustomButton marginTop={heightPx(16)} onPress={onContinue}>
          {appConstants.OrderNowButton}
        </CustomButton>
      </PageScroll>
      <NoteSheet
        isOpen={isNoteOpen}
        heading={appConstants.InstructionsForPharmacist}
        hint={appConstants.InstructionsDesc}
        placeholder={prescriptionTexts.SpecialInstructions}
        button={appConstants.AddInstructions}
        maxLength={128}
        note={instructions ?? ''}
        onChange={setInstructions}
        closeModal={() => setIsNoteOpen(false)}
      />
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.PrimaryBG },
    content: { paddingTop: heightPx(8), paddingHorizontal: widthPx(16), gap: heightPx(8) },
    panel: { padding: widthPx(16), borderRadius: 8, backgroundColor: palette.GrayWhite },
    headingRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: widthPx(12) },
    heading: { ...typeScale.heading, flexShrink: 1, color: palette.PrimaryDarkColor },
    quiet: { ...typeScale.body, color: palette.Gray700 },
    refill: { paddingTop: heightPx(12), flexDirection: 'row', alignItems: 'center', gap: widthPx(16) },
    next: { marginTop: heightPx(12), borderTopWidth: 1, borderTopColor: palette.Line },
    texts: { flex: 1, minWidth: 0, gap: heightPx(2) },
    name: { ...typeScale.button, color: palette.PrimaryDarkColor },
    patient: { ...typeScale.body, color: palette.Gray800 },
    remove: { alignSelf: 'flex-start' },
    note: { minHeight: 44, marginTop: heightPx(8), flexDirection: 'row', alignItems: 'center', gap: widthPx(12) },
    noteText: { ...typeScale.lead, flex: 1, minWidth: 0, color: palette.Gray800 },
  }),
);
