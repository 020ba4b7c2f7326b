import { ScrollView, StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { OverlaySheet } from '../../shell/widgets/OverlaySheet';
import { openSheet } from '../../shell/widgets/openSheet';
import { Picture } from '../../shell/widgets/Picture';
import { Text } from '../../shell/widgets/Text';

let shown: Promise<void> | undefined;

/** Tells the rules of ordering medicine, once at a time. */
export function pleaseNote() {
  shown ??= openSheet<void>((close) => <PleaseNote closeModal={close} />).then(() => {
    shown = undefined;
  });
}

/** Waits until nothing that is said on the page stands under the rules any more. */
export const rulesClosed = async () => shown;

const notes = [
  appConstants.InOrderToEnsureTheSafety,
  appConstants.ALegalGuardian,
  appConstants.WeAreCurrentlyProvidingMedication,
];

const deliveryRules = [
  appConstants.DeliveryInstructionOne,
  appConstants.DeliveryInstructionTwo,
  appConstants.DeliveryInstructionThree,
  appConstants.DeliveryInstructionFour,
  appConstants.DeliveryInstructionFive,
];

function PleaseNote({ closeModal }: { closeModal: () => void }) {
  const styles = noteStyles(usePalette());
  return (
    <OverlaySheet modalVisible heading={appConstants.PleaseNote} height={heightPx(700)} closeModal={closeModal}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {notes.map((note) => (
          <View key={note} style={styles.note}>
            <Picture source={imageConstants.LightBulb} width={widthPx(24)} height={widthPx(24)} />
            <Text style={styles.text}>{note.trim()}</Text>
          </View>
        ))}
        <View style={styles.rules}>
          {deliveryRules.map((rule, index) => (
            <View key={rule} style={styles.rule}>
              <Text style={styles.number}>{`${index + 1}.`}</Text>
              <Text style={styles.text}>{rule.trim()}</Text>
            </View>
          ))}
        </View>
      </ScrollView>
    </OverlaySheet>
  );
}

const noteStyles = themed((palette) =>
  StyleSheet.create({
    content: { paddingTop: heightPx(16), paddingBottom: heightPx(24), gap: heightPx(16) },
    note: { flexDirection: 'row', gap: widthPx(12) },
    text: { flex: 1, ...typeScale.lead, color: palette.Gray800 },
    rules: { paddingLeft: widthPx(36), gap: heightPx(12) },
    rule: { flexDirection: 'row', gap: widthPx(8) },
    number: { ...typeScale.lead, color: palette.PrimaryDarkColor },
  }),
);
