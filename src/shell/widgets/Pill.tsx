import { StyleSheet, View } from 'react-native';
import type { PictureSource } from '../../core/imageConstants';
import { themed, usePalette } from '../colorThemes';
import { heightPx, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { Picture } from './Picture';
import { readableOn } from './readable';
import { Text } from './Text';

type PillProps = {
  children: string;
  /** Its ground, as "#RRGGBB": the colour of a state. The text takes the colour that can be read on it. */
  color?: string;
  picture?: PictureSource;
  /** Puts the picture behind the text. */
  isPictureLast?: boolean;
  /** For amounts: larger, with figures of equal width. */
  isAmount?: boolean;
};

/** A short text that only tells. It never breaks into two lines. */
export function Pill({ children, color, picture, isPictureLast, isAmount }: PillProps) {
  const palette = usePalette();
  const styles = pillStyles(palette);
  const ground = color ?? (isAmount ? palette.Line : palette.PrimaryBG);
  return (
    <View
      style={[styles.pill, !!picture && styles.pictured, isPictureLast && styles.turned, { backgroundColor: ground }]}
    >
      {!!picture && <Picture source={picture} width={widthPx(16)} height={widthPx(16)} />}
      <Text numberOfLines={1} style={[isAmount ? styles.amount : styles.text, { color: readableOn(ground, palette) }]}>
        {children}
      </Text>
    </View>
  );
}

const pillStyles = themed(() =>
  StyleSheet.create({
    pill: {
      flexShrink: 0,
      alignSelf: 'center',
      minHeight: heightPx(24),
      paddingVertical: heightPx(4),
      paddingHorizontal: widthPx(12),
      borderRadius: 100,
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(4),
    },
    pictured: { paddingHorizontal: widthPx(8) },
    turned: { flexDirection: 'row-reverse' },
    text: typeScale.pill,
    amount: { ...typeScale.markedAmount },
  }),
);
