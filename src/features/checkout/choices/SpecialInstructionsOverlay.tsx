import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { GreyRow } from '../../../shell/widgets/GreyRow';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { OverlaySheet } from '../../../shell/widgets/OverlaySheet';
import { Text } from '../../../shell/widgets/Text';
import { checkoutTexts } from '../texts';

type SpecialInstructionsOverlayProps = { instructions: string; onDataChange: (instructions: string) => void };

/** A note for whoever delivers the order. What was typed outlives a sheet that is closed without saving. */
export function SpecialInstructionsOverlay({ instructions, onDataChange }: SpecialInstructionsOverlayProps) {
  const palette = usePalette();
  const styles = noteStyles(palette);
  const [isOpen, setIsOpen] = useState(false);
  const [typed, setTyped] = useState(instructions);
  const [isWrong, setIsWrong] = useState(false);

  const open = () => {
    setIsWrong(false);
    setIsOpen(true);
  };
  const save = () => {
    setIsWrong(!typed.trim());
    if (!typed.trim()) return;
    onDataChange(typed);
    setIsOpen(false);
  };

  return (
    <>
      <GreyRow
        heading={appConstants.SpecialInstructions}
        lines={[instructions.trim()]}
        add={checkoutTexts.AddInstructions}
        onPress={open}
      />
      <OverlaySheet
        modalVisible={isOpen}
        heading={appConstants.SpecialInstructions}
        type="cashBack"
        enableAutoHeight="auto"
        closeModal={() => setIsOpen(false)}
      >
        <View style={styles.content}>
          <Text style={styles.hint}>{checkoutTexts.InstructionsHint}</Text>
          <InputFieldLabel
            label={appConstants.SpecialInstructions}
            value={typed}
            emitValue={setTyped}
            multiline
            autoFocus
            autoCapitalize="sentences"
            maxLength={128}
            outlineColor={palette.PrimaryLighterColor}
            textInputStyle={styles.field}
            hasError={isWrong}
            errorMessage={checkoutTexts.EnterInstructions}
          />
          <CustomButton onPress={save}>{checkoutTexts.SaveInstructions}</CustomButton>
        </View>
      </OverlaySheet>
    </>
  );
}

const noteStyles = themed((palette) =>
  StyleSheet.create({
    content: { paddingTop: heightPx(12), paddingBottom: heightPx(24), gap: heightPx(16) },
    hint: { ...typeScale.body, color: palette.Gray800 },
    field: { width: widthPx(343), height: heightPx(128) },
  }),
);
