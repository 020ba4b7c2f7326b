import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../colorThemes';
import { heightPx, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { Text } from './Text';

type TotalRowProps = {
  label: string;
  amount: string;
  /** Small and quiet below the sum: the VAT in it. */
  note?: string;
  /** Draws the line that ends the rows above. */
  hasLine?: boolean;
};

/** The sum of the `MoneyRow`s above it. */
export function TotalRow({ label, amount, note, hasLine }: TotalRowProps) {
  const styles = rowStyles(usePalette());
  return (
    <View style={hasLine && styles.lined}>
      <View style={styles.row}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.amount}>{amount}</Text>
      </View>
      {!!note && <Text style={styles.note}>{note}</Text>}
    </View>
  );
}

const rowStyles = themed((palette) =>
  StyleSheet.create({
    lined: { paddingTop: heightPx(16), borderTopWidth: 1, borderTopColor: palette.Line },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: widthPx(16) },
    label: { ...typeScale.heading, flexShrink: 1, color: palette.PrimaryDarkColor },
    amount: { ...typeScale.total, flexShrink: 0, color: palette.PrimaryDarkColor },
    note: { ...typeScale.small, textAlign: 'right', color: palette.Gray700 },
  }),
);
