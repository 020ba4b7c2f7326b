import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';

type AidCardProps = {
  /** Whose medical aid it is. */
  name: string;
  /** What identifies it, each on a line of its own. */
  lines: string[];
  onEdit: () => void;
};

/** The medical aid that an order would be claimed from. */
export function AidCard({ name, lines, onEdit }: AidCardProps) {
  const styles = cardStyles(usePalette());
  return (
    <Touchable role="button" onPress={onEdit} style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.edit}>{appConstants.Edit}</Text>
      </View>
      {lines.filter(Boolean).map((line) => (
        <Text key={line} style={styles.line}>
          {line}
        </Text>
      ))}
    </Touchable>
  );
}

const cardStyles = themed((palette) =>
  StyleSheet.create({
    card: { padding: widthPx(16), borderRadius: 8, gap: heightPx(4), backgroundColor: palette.Gray300 },
    head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: widthPx(16) },
    name: { ...typeScale.answer, fontFamily: 'Roboto-Bold', flexShrink: 1, color: palette.PrimaryDarkColor },
    edit: { ...typeScale.button, color: palette.PrimaryColor },
    line: { ...typeScale.lead, color: palette.Gray800 },
  }),
);
