import { StyleSheet, View } from 'react-native';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { Picture } from '../../shell/widgets/Picture';
import { Text } from '../../shell/widgets/Text';
import { type PasswordRule, passwordChecklist } from './passwordRules';

/** Ticks off, as the customer types, what a new password must hold. */
export function PasswordRules({ password }: { password: string }) {
  const styles = rulesStyles(usePalette());
  return (
    <View style={styles.panel}>
      {passwordChecklist.map((row) => (
        <View key={row[0].label} style={styles.row}>
          {row.map((rule) => (
            <Rule key={rule.label} {...rule} password={password} />
          ))}
        </View>
      ))}
    </View>
  );
}

function Rule({ label, holds, password }: PasswordRule & { password: string }) {
  const styles = rulesStyles(usePalette());
  const isKept = holds(password);
  return (
    <View role="checkbox" aria-label={label} aria-checked={isKept} aria-disabled style={styles.rule}>
      <Picture source={isKept ? imageConstants.PasswordCheck : imageConstants.PasswordUncheck} width={16} height={16} />
      <Text style={[styles.label, isKept && styles.keptLabel]}>{label}</Text>
    </View>
  );
}

const rulesStyles = themed((palette) =>
  StyleSheet.create({
    panel: {
      width: '100%',
      padding: widthPx(12),
      borderRadius: heightPx(8),
      gap: heightPx(8),
      backgroundColor: '#E5EEF6',
    },
    row: { flexDirection: 'row' },
    rule: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: widthPx(8) },
    label: {
      flexShrink: 1,
      ...typeScale.small,
      color: '#828282',
    },
    keptLabel: { color: palette.PrimaryDarkColor },
  }),
);
