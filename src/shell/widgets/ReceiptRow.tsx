import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../colorThemes';
import { heightPx } from '../sizing';
import { typeScale } from '../typeScale';
import { Text } from './Text';

/** One fact of a receipt: what it is, and below it the value. */
export function ReceiptRow({ label, children }: { label: string; children: string }) {
  const styles = rowStyles(usePalette());
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Text selectable style={styles.value}>
        {children}
      </Text>
    </View>
  );
}

const rowStyles = themed((palette) =>
  StyleSheet.create({
    row: { paddingVertical: heightPx(12), gap: heightPx(2), borderBottomWidth: 1, borderBottomColor: palette.Line },
    label: { ...typeScale.small, color: palette.Gray700 },
    value: { ...typeScale.lead, color: palette.PrimaryDarkColor },
  }),
);
