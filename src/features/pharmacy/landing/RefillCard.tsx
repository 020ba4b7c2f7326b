import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Text } from '../../../shell/widgets/Text';
import type { RefillRow } from '../refillRows';
import { ProgressRing } from './ProgressRing';

export const cardSize = { width: widthPx(343), height: heightPx(143) };

const shortened = (name: string) => (name.length > 30 ? `${name.slice(0, 29)}...` : name);

/** A medicine that the pharmacy has a prescription for, and how often it can still be had. */
export function RefillCard({ row }: { row: RefillRow }) {
  const styles = cardStyles(usePalette());
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <Text role="heading" aria-level={3} style={styles.name}>
          {shortened(row._medicationName)}
        </Text>
        <ProgressRing left={row._repeatsRemaining} of={row._repeatTotal} />
      </View>
      <View style={styles.bottom}>
        <Text numberOfLines={1} style={styles.patient}>
          {row._patientName}
        </Text>
        <Text style={styles.left}>{`${row._repeatsRemaining}${appConstants.RefillsLeftText}`}</Text>
      </View>
    </View>
  );
}

const cardStyles = themed((palette) =>
  StyleSheet.create({
    card: {
      width: cardSize.width,
      minHeight: cardSize.height,
      paddingVertical: heightPx(12),
      paddingHorizontal: widthPx(16),
      borderWidth: 1,
      borderColor: palette.LineOnBG,
      borderRadius: 8,
      justifyContent: 'space-between',
      backgroundColor: palette.GrayWhite,
    },
    top: { flexDirection: 'row', justifyContent: 'space-between', gap: widthPx(16) },
    name: { flex: 1, ...typeScale.heading, letterSpacing: 0.1, color: palette.PrimaryDarkColor },
    bottom: {
      marginTop: heightPx(10),
      paddingTop: heightPx(12),
      borderTopWidth: 1,
      borderTopColor: palette.Line,
      flexDirection: 'row',
      justifyContent: 'space-between',
      gap: widthPx(16),
    },
    patient: { flexShrink: 1, ...typeScale.body, color: palette.Gray800 },
    left: { flexShrink: 0, ...typeScale.link, color: palette.PrimaryDarkColor },
  }),
);
