import { useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { OverlaySheet } from '../../../shell/widgets/OverlaySheet';
import { Text } from '../../../shell/widgets/Text';
import { cartTexts } from '../texts';

type VoucherSheetProps = {
  /** What was typed the last time. */
  typedCode: string;
  onAnswer: (code?: string) => void;
};

/** Asks for the code of a voucher. */
export function VoucherSheet({ typedCode, onAnswer }: VoucherSheetProps) {
  const palette = usePalette();
  const styles = sheetStyles(palette);
  const [code, setCode] = useState(typedCode);
  const isTyped = code.trim() !== '';
  const apply = () => isTyped && onAnswer(code);

  return (
    <OverlaySheet modalVisible closeModal={() => onAnswer()} heading={appConstants.AddAVoucher} enableAutoHeight="auto">
      <Text style={styles.text}>{appConstants.EnterYourVoucherCodeBelow}</Text>
      <InputFieldLabel
        label={cartTexts.VoucherCode}
        value={code}
        emitValue={setCode}
        outlineColor={palette.PrimaryLighterColor}
        // Keyboards that suggest no words.
        keyboardType={Platform.OS === 'android' ? 'visible-password' : 'ascii-capable'}
        onSubmitEditing={apply}
      />
      <CustomButton isGrey={!isTyped} marginTop={heightPx(16)} marginBottom={heightPx(24)} onPress={apply}>
        {appConstants.Apply}
      </CustomButton>
    </OverlaySheet>
  );
}

const sheetStyles = themed((palette) =>
  StyleSheet.create({
    text: { marginVertical: heightPx(16), ...typeScale.body, color: palette.Gray800 },
  }),
);
