import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../colorThemes';
import { heightPx, touchHeight, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { pressedBySpace } from './press';
import { Text } from './Text';
import { Touchable } from './Touchable';

type AmountPillsProps = {
  /** What is chosen, for screen readers. */
  'aria-label': string;
  amounts: string[];
  chosen?: string;
  onChoose: (amount: string) => void;
  /** Side by side, for few and short ones such as the five grades of a rating. */
  isRow?: boolean;
};

/** Amounts to choose from. */
export function AmountPills({ amounts, chosen, onChoose, isRow, ...name }: AmountPillsProps) {
  const styles = pillStyles(usePalette());
  return (
    <View {...name} role="radiogroup" style={[styles.pills, isRow && styles.row]}>
      {amounts.map((amount) => {
        const isChosen = amount === chosen;
        const choose = () => onChoose(amount);
        return (
          <Touchable
            key={amount}
            role="radio"
            aria-label={amount}
            aria-checked={isChosen}
            onPress={choose}
            {...pressedBySpace(choose)}
            style={[styles.pill, isRow && styles.inRow, isChosen && styles.chosen]}
          >
            <Text style={[styles.text, isChosen && styles.chosenText]}>{amount}</Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const pillStyles = themed((palette) =>
  StyleSheet.create({
    pills: { gap: heightPx(8) },
    row: { flexDirection: 'row', gap: widthPx(8) },
    pill: {
      minHeight: touchHeight(heightPx(48)),
      paddingHorizontal: widthPx(8),
      borderRadius: 100,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.PrimaryBG,
    },
    inRow: { flex: 1 },
    chosen: { backgroundColor: palette.PrimaryColor },
    text: { ...typeScale.button, fontVariant: ['tabular-nums'], textAlign: 'center', color: palette.PrimaryColor },
    chosenText: { color: palette.GrayWhite },
  }),
);
