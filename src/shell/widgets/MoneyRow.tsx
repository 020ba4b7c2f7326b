import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../colorThemes';
import { heightPx, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { Text } from './Text';
import { Touchable } from './Touchable';

type MoneyRowProps = {
  label: string;
  amount?: string;
  kind?: 'discount' | 'cashback';
  /** A small link under the label, such as "Remove". */
  link?: string;
  onLink?: () => void;
  /** Stands at the right in place of the amount: a `SmallButton`. */
  children?: ReactNode;
};

/** What one thing costs or saves. Such rows stand 12 apart, `TotalRow` below them. */
export function MoneyRow({ label, amount, kind, link, onLink, children }: MoneyRowProps) {
  const styles = rowStyles(usePalette());
  return (
    <View style={[styles.row, !!link && styles.uppermost, !!children && styles.centred]}>
      <View style={styles.start}>
        <Text style={styles.label}>{label}</Text>
        {!!link && (
          <Touchable role="button" aria-label={`${link}, ${label}`} onPress={onLink} style={styles.link}>
            <Text style={styles.linkText}>{link}</Text>
          </Touchable>
        )}
      </View>
      {children ?? <Text style={[styles.amount, kind && styles[kind]]}>{amount}</Text>}
    </View>
  );
}

const rowStyles = themed((palette) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'space-between', gap: widthPx(16) },
    // The link's touch area reaches over the next row.
    uppermost: { zIndex: 1 },
    centred: { alignItems: 'center' },
    start: { flexShrink: 1 },
    label: { ...typeScale.body, color: palette.Gray800 },
    link: {
      minHeight: 44,
      marginTop: (heightPx(16) - 44) / 2,
      marginBottom: (heightPx(16) - 44) / 2,
      alignSelf: 'flex-start',
      justifyContent: 'center',
    },
    linkText: { ...typeScale.pill, textDecorationLine: 'underline', color: palette.PrimaryColor },
    amount: { ...typeScale.amount, flexShrink: 0, color: palette.Gray800 },
    discount: { ...typeScale.markedAmount, color: palette.Red800 },
    cashback: { ...typeScale.markedAmount, color: palette.PrimaryColor },
  }),
);
