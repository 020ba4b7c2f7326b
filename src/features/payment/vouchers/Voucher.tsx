import { ScrollView, StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants, type PictureSource } from '../../../core/imageConstants';
import { spacedMoneyText } from '../../../core/money';
import { themed, usePalette } from '../../../shell/colorThemes';
import { useFieldScroller } from '../../../shell/forms/bringIntoView';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CellNumberField } from '../../../shell/widgets/ContactFields';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { OverlaySheet } from '../../../shell/widgets/OverlaySheet';
import { Picture } from '../../../shell/widgets/Picture';
import { pressedBySpace } from '../../../shell/widgets/press';
import { Strip } from '../../../shell/widgets/Strip';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import type { VoucherRecipient } from '../routes';
import { paymentTexts } from '../texts';
import { amountChoices, useVoucher } from './useVoucher';

type VoucherProps = {
  /** The voucher to change; missing for a new one. */
  defaultVoucherData?: VoucherRecipient;
  onAnswer: (voucher?: VoucherRecipient) => void;
};

/** Asks for the amount of a gift voucher and for whom it is: a sheet for `openSheet`. */
export function Voucher({ defaultVoucherData, onAnswer }: VoucherProps) {
  const voucher = useVoucher(defaultVoucherData, onAnswer);
  const { form, choice } = voucher;
  const styles = sheetStyles(usePalette());

  return (
    <OverlaySheet modalVisible closeModal={() => onAnswer()} heading={paymentTexts.NewVoucher} rootStyle={styles.whole}>
      <ScrollView ref={useFieldScroller()} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={styles.stepper}>
          <StepButton name={paymentTexts.Less} picture={imageConstants.Minus} onPress={voucher.minusButtonClick} />
          <Touchable role="button" onPress={voucher.chooseCustom} style={styles.amount}>
            <Text style={styles.figure}>{spacedMoneyText(voucher.amount * 100)}</Text>
            <Text style={styles.caption}>{appConstants.VoucherAmount}</Text>
          </Touchable>
          <StepButton name={paymentTexts.More} picture={imageConstants.PlusAdd} onPress={voucher.plusButtonClick} />
        </View>
        <View role="radiogroup" aria-label={appConstants.VoucherAmount} style={styles.choices}>
          <Strip gap={widthPx(8)}>
            {amountChoices.map((amount) => (
              <Chip key={amount} isChosen={amount === choice} onPress={() => voucher.choose(amount)}>
                {amount}
              </Chip>
            ))}
          </Strip>
        </View>
        <View style={styles.recipient}>
          <Text role="heading" style={styles.heading}>
            {appConstants.RecipientDetails}
          </Text>
          <InputFieldLabel {...form.field('name', appConstants.RecipientName)} maxLength={10} autoCapitalize="words" />
          <CellNumberField
            form={form}
            label={appConstants.PhoneNumber}
            maxLength={15} // with the country's number
            keyboardType="phone-pad"
          />
        </View>
        <CustomButton marginTop={heightPx(24)} onPress={voucher.add}>
          {appConstants.CreateVoucher}
        </CustomButton>
      </ScrollView>
    </OverlaySheet>
  );
}

/** Keeps its place where there is no further step. */
function StepButton({ name, picture, onPress }: { name: string; picture: PictureSource; onPress?: () => void }) {
  const styles = sheetStyles(usePalette());
  if (!onPress) return <View style={styles.step} />;
  return (
    <Touchable role="button" aria-label={name} onPress={onPress} style={[styles.step, styles.stepButton]}>
      <Picture source={picture} width={widthPx(24)} height={widthPx(24)} />
    </Touchable>
  );
}

function Chip({ children, isChosen, onPress }: { children: string; isChosen: boolean; onPress: () => void }) {
  const styles = sheetStyles(usePalette());
  return (
    <Touchable
      role="radio"
      aria-label={children}
      aria-checked={isChosen}
      onPress={onPress}
      {...pressedBySpace(onPress)}
      style={[styles.chip, isChosen && styles.chosenChip]}
    >
      <Text style={[styles.chipText, isChosen && styles.chosenChipText]}>{children}</Text>
    </Touchable>
  );
}

const sheetStyles = themed((palette) =>
  StyleSheet.create({
    whole: { flex: 1, paddingHorizontal: 0 }, // the amounts run on to its edge
    content: { paddingVertical: heightPx(24), paddingHorizontal: widthPx(16) },
    stepper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    step: { width: 48, height: 48 },
    stepButton: {
      borderRadius: 24,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.PrimaryBG,
    },
    amount: { flex: 1, minWidth: 0, alignItems: 'center' },
    figure: { ...typeScale.figure, color: palette.PrimaryDarkColor },
    caption: { ...typeScale.body, color: palette.Gray800 },
    choices: { marginTop: heightPx(24), marginHorizontal: -widthPx(16) },
    chip: {
      minHeight: 44,
      paddingHorizontal: widthPx(12), // the next amount peeks in, and shows that the row goes on
      borderRadius: 22,
      justifyContent: 'center',
      backgroundColor: '#F2F6FB',
    },
    chosenChip: { backgroundColor: palette.PrimaryColor },
    chipText: { ...typeScale.smallButton, color: palette.PrimaryColor },
    chosenChipText: { color: palette.GrayWhite },
    recipient: {
      marginTop: heightPx(24),
      paddingTop: heightPx(24),
      gap: heightPx(14),
      borderTopWidth: 1,
      borderTopColor: palette.Line,
    },
    heading: { ...typeScale.pill, letterSpacing: 0.6, color: palette.Gray700 },
  }),
);
