import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { moneyText, toCents } from '../../core/money';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { AmountPills } from '../../shell/widgets/AmountPills';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { InputFieldLabel } from '../../shell/widgets/InputFieldLabel';
import type { FieldHandle } from '../../shell/widgets/OutlinedField';
import { OverlaySheet } from '../../shell/widgets/OverlaySheet';
import { Text } from '../../shell/widgets/Text';
import { typedAmount, withoutR } from './amountText';
import { checkoutTexts } from './texts';

type AmountFormProps = {
  /** In cents; the shares to choose from are parts of it. None are offered without it. */
  whole?: number;
  /** What else there is to know, each on a line of its own. It may depend on the amount, which is in cents. */
  facts?: (amount: number) => string[];
  /** The amount to begin with. */
  typed?: string;
  button: string;
  /** Says why an amount, in cents, can't be had. Without a reason nothing but an amount of 0 is refused. */
  refusal: (amount: number) => string | undefined;
  /** Gets the amount as it was entered, such as "10.5", and in cents. */
  onUse: (text: string, amount: number) => void;
  /** What is typed, for whoever shows it again at the next opening. */
  onType?: (text: string) => void;
};

type AmountSheetProps = AmountFormProps & {
  heading?: string;
  onCross?: () => void;
  onClose: () => void;
  /** Messages and the loader. */
  children?: ReactNode;
};

/** Asks how much of something the customer would like to pay with. Draw it only while it is open. */
export const AmountSheet = ({ heading, onCross, onClose, children, ...form }: AmountSheetProps) => (
  <OverlaySheet
    type="cashBack"
    enableAutoHeight="auto"
    modalVisible
    closeModal={onClose}
    onCross={onCross}
    heading={heading}
  >
    <View style={!!heading && underHeading}>
      <AmountForm {...form} />
    </View>
    {children}
  </OverlaySheet>
);

const underHeading = { paddingTop: heightPx(16) };

const shares = ['100%', '75%', '50%', '25%', '10%'];

function AmountForm({ whole, facts, typed = '', button, refusal, onUse, onType }: AmountFormProps) {
  const palette = usePalette();
  const styles = formStyles(palette);
  const field = useRef<FieldHandle & { blur?: () => void }>(null);
  const [text, setText] = useState(typed);
  const [share, setShare] = useState('');
  const [error, setError] = useState('');
  const amount = toCents(withoutR(text)) ?? 0;

  const change = (changed: string) => {
    setText(changed);
    onType?.(changed);
  };
  const chooseShare = (chosen: string) => {
    field.current?.blur?.();
    setShare(chosen);
    change(moneyText(Math.round(((whole ?? 0) * Number.parseInt(chosen, 10)) / 100)));
  };
  const use = () => {
    const reason = refusal(amount) ?? (amount > 0 ? undefined : checkoutTexts.AmountAboveZero);
    setError(reason ?? '');
    if (!reason) onUse(withoutR(text), amount);
  };

  return (
    <View style={styles.form}>
      <InputFieldLabel
        ref={field}
        autoFocus
        selectTextOnFocus // what is typed takes the place of an earlier amount
        label={appConstants.Amount}
        placeholder="R0.00"
        placeHolderColor={palette.Gray700}
        outlineColor={palette.PrimaryLighterColor}
        keyboardType="decimal-pad"
        maxLength={10}
        value={text}
        emitValue={(changed) => {
          setShare('');
          setError('');
          change(typedAmount(changed, text));
        }}
        onFocus={() => setShare('')}
        onSubmitEditing={use}
        hasError={error !== ''}
        errorMessage={error}
      />
      {facts && (
        <View>
          {facts(amount).map((fact) => (
            <Text key={fact} style={styles.fact}>
              {fact}
            </Text>
          ))}
        </View>
      )}
      {!!whole && (
        <AmountPills isRow aria-label={checkoutTexts.Share} amounts={shares} chosen={share} onChoose={chooseShare} />
      )}
      <CustomButton isGrey={!text} marginBottom={heightPx(16)} onPress={use}>
        {button}
      </CustomButton>
    </View>
  );
}

const formStyles = themed((palette) =>
  StyleSheet.create({
    form: { paddingTop: heightPx(8), gap: heightPx(16) },
    fact: { ...typeScale.body, fontVariant: ['tabular-nums'], color: palette.Gray800 },
  }),
);
