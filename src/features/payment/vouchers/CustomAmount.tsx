import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { usePalette } from '../../../shell/colorThemes';
import { heightPx } from '../../../shell/sizing';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { OverlaySheet } from '../../../shell/widgets/OverlaySheet';
import { customAmount, leastAmount, mostAmount } from './voucherRules';

type CustomAmountProps = {
  /** The amount that holds until another one is entered, in rand. */
  amount: number;
  /** What was typed here the last time. */
  typed: string;
  onType: (text: string) => void;
  onAnswer: (amount?: number) => void;
};

const range = ` (Between R${leastAmount} and R${mostAmount})`;

/** Asks for the amount of a gift voucher: a sheet for `openSheet`. */
export function CustomAmount({ amount, typed, onType, onAnswer }: CustomAmountProps) {
  const [text, setText] = useState(typed);
  const { PrimaryLighterColor } = usePalette();
  const [isWrong, setIsWrong] = useState(false);

  const handleInput = (changed: string) => {
    const isBlank = changed.trim() === '';
    setIsWrong(isBlank);
    if (isBlank) return;
    const shown = text.includes('R') ? changed : `R${changed.replace(/^R/, '')}`;
    setText(shown);
    onType(shown);
  };
  const take = () => {
    const chosen = customAmount(text);
    setIsWrong(!chosen);
    if (chosen) onAnswer(chosen);
  };

  return (
    <OverlaySheet
      modalVisible
      closeModal={() => onAnswer()}
      heading={appConstants.VoucherAmount}
      type="cashBack"
      enableAutoHeight="auto"
    >
      <View style={styles.form}>
        <InputFieldLabel
          autoFocus
          outlineColor={PrimaryLighterColor}
          label={appConstants.Amount}
          placeholder={`R${amount}`}
          keyboardType="number-pad"
          value={text}
          emitValue={handleInput}
          onSubmitEditing={take}
          hasError={isWrong}
          errorMessage={`${errorConstants.PleaseProvideYour}\u00A0${appConstants.Amount}${range}`}
        />
        <CustomButton onPress={take}>{appConstants.Done}</CustomButton>
      </View>
    </OverlaySheet>
  );
}

const styles = StyleSheet.create({ form: { paddingVertical: heightPx(16), gap: heightPx(16) } });
