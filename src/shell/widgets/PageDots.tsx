import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../colorThemes';
import { widthPx } from '../sizing';

type PageDotsProps = {
  count: number;
  /** Counted from 0. */
  active: number;
};

/** Tells which of several pictures or cards shows. */
export function PageDots({ count, active }: PageDotsProps) {
  const styles = dotStyles(usePalette());
  return (
    <View accessible role="img" aria-label={`${active + 1} / ${count}`} style={styles.dots}>
      {Array.from({ length: count }, (_, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place
        <View key={place} style={[styles.dot, place !== active && styles.resting]} />
      ))}
    </View>
  );
}

const dotStyles = themed((palette) =>
  StyleSheet.create({
    dots: { flexDirection: 'row', justifyContent: 'center', gap: widthPx(8) },
    dot: {
      width: widthPx(8),
      height: widthPx(8),
      borderRadius: widthPx(4),
      backgroundColor: palette.PrimaryDarkColor,
    },
    resting: { opacity: 0.2 },
  }),
);
