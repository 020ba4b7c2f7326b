import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { removeEmojis } from '../../../shell/forms/removeEmojis';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { AnswerTile } from '../../../shell/widgets/AnswerTile';
import { OverlaySheet } from '../../../shell/widgets/OverlaySheet';
import { openSheet } from '../../../shell/widgets/openSheet';
import { Picture } from '../../../shell/widgets/Picture';
import { PlusEntry } from '../../../shell/widgets/PlusEntry';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import type { ScriptRequestContext } from '../../pharmacy/scriptOrder';
import { NoteSheet } from '../refills/NoteSheet';
import { prescriptionTexts } from '../texts';

type Wishes = Pick<ScriptRequestContext, 'deliveryNote' | 'isPrePayUsingSMS'>;
type DeliveryWishesProps = { wishes: Wishes; onChange: (wishes: Wishes) => void };

/** What the driver should know, and how the medicine is paid for. */
export function DeliveryWishes({ wishes, onChange }: DeliveryWishesProps) {
  const { deliveryNote, isPrePayUsingSMS } = wishes;
  const [isNoteOpen, setIsNoteOpen] = useState(false);
  const styles = wishStyles(usePalette());
  const payBySms = (isPrePayUsingSMS: boolean) => () => onChange({ ...wishes, isPrePayUsingSMS });

  return (
    <>
      {deliveryNote ? (
        <Touchable role="button" onPress={() => setIsNoteOpen(true)} style={styles.note}>
          <View style={styles.texts}>
            <Text style={styles.label}>{appConstants.DeliveryNote}</Text>
            <Text style={styles.text}>{deliveryNote}</Text>
          </View>
          <Picture
            source={imageConstants.EditLarge}
            label={appConstants.Edit}
            width={widthPx(24)}
            height={widthPx(24)}
          />
        </Touchable>
      ) : (
        <PlusEntry onPress={() => setIsNoteOpen(true)}>{appConstants.AddDeliveryNote}</PlusEntry>
      )}
      <View style={styles.line} />
      <Touchable role="button" onPress={explainPrepayment} style={styles.headingRow}>
        <Text style={styles.heading}>{appConstants.Prepayment}</Text>
        <Picture source={imageConstants.MedicalCollection} width={widthPx(24)} height={widthPx(24)} />
      </Touchable>
      <View role="radiogroup" aria-label={appConstants.Prepayment} style={styles.answers}>
        <AnswerTile size="small" isChosen={isPrePayUsingSMS} onPress={payBySms(true)}>
          {appConstants.PrepayUsingAnSMSSentToYou}
        </AnswerTile>
        <AnswerTile size="small" isChosen={!isPrePayUsingSMS} onPress={payBySms(false)}>
          {appConstants.PayUsingCardOnDelivery}
        </AnswerTile>
      </View>
      <NoteSheet
        isOpen={isNoteOpen}
        heading={appConstants.DeliveryNotes}
        placeholder={prescriptionTexts.DeliveryHint}
        button={appConstants.AddDeliveryNote}
        note={deliveryNote}
        onChange={(typed) => onChange({ ...wishes, deliveryNote: removeEmojis(typed) })}
        closeModal={() => setIsNoteOpen(false)}
      />
    </>
  );
}

const explainPrepayment = () => openSheet<void>((close) => <PrepaymentSheet closeModal={close} />);

function PrepaymentSheet({ closeModal }: { closeModal: () => void }) {
  const styles = wishStyles(usePalette());
  return (
    <OverlaySheet modalVisible heading={appConstants.Prepayment} enableAutoHeight="auto" closeModal={closeModal}>
      <Touchable accessible={false} tabIndex={-1} onPress={closeModal} style={styles.explanation}>
        <Picture source={imageConstants.Group} width={widthPx(40)} height={widthPx(40)} />
        <Text style={[styles.text, styles.texts]}>{appConstants.PrepayOrder}</Text>
      </Touchable>
    </OverlaySheet>
  );
}

const wishStyles = themed((palette) =>
  StyleSheet.create({
    note: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: widthPx(12) },
    texts: { flex: 1, minWidth: 0 },
    label: { ...typeScale.small, color: palette.Gray700 },
    text: { ...typeScale.lead, color: palette.Gray800 },
    line: { height: 1, backgroundColor: palette.Line },
    headingRow: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    heading: { ...typeScale.heading, color: palette.PrimaryDarkColor },
    answers: { gap: heightPx(8) },
    explanation: { paddingTop: heightPx(16), paddingBottom: heightPx(24), flexDirection: 'row', gap: widthPx(16) },
  }),
);
