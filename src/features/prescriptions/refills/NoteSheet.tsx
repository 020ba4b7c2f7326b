import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { plainKeyboard } from '../../../shell/widgets/fieldAccess';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { OverlaySheet } from '../../../shell/widgets/OverlaySheet';
import { Text } from '../../../shell/widgets/Text';

type NoteSheetProps = {
  isOpen: boolean;
  heading: string;
  hint?: string;
  placeholder: string;
  /** Closes the sheet, as everything else does that leads out of it. */
  button: string;
  maxLength?: number;
  note: string;
  /** Called with the whole text as it is typed: what stands there counts, however the sheet is left. */
  onChange: (note: string) => void;
  closeModal: () => void;
};

/** A few words for the pharmacy. */
export function NoteSheet({ isOpen, heading, hint, button, note, onChange, closeModal, ...field }: NoteSheetProps) {
  const palette = usePalette();
  const styles = noteStyles(palette);
  return (
    <OverlaySheet
      modalVisible={isOpen}
      heading={heading}
      type="cashBack"
      enableAutoHeight="auto"
      closeModal={closeModal}
    >
      <View style={styles.content}>
        {!!hint && <Text style={styles.hint}>{hint}</Text>}
        <InputFieldLabel
          {...field}
          aria-label={field.placeholder}
          value={note}
          emitValue={onChange}
          multiline
          autoFocus
          autoCapitalize="sentences"
          keyboardType={plainKeyboard()}
          placeHolderColor={palette.Gray700}
          outlineColor={palette.PrimaryLighterColor}
          textInputStyle={styles.field}
        />
        <CustomButton onPress={closeModal}>{button}</CustomButton>
      </View>
    </OverlaySheet>
  );
}

const noteStyles = themed((palette) =>
  StyleSheet.create({
    content: { paddingTop: heightPx(12), paddingBottom: heightPx(24), gap: heightPx(16) },
    hint: { ...typeScale.body, color: palette.Gray800 },
    field: { width: widthPx(343), height: heightPx(128) },
  }),
);
