import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../colorThemes';
import { heightPx, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { HalwenImageUri } from './HalwenImageUri';
import { Text } from './Text';

type ThumbnailsProps = {
  /** Whole addresses. */
  pictures: string[];
  /** How many are drawn; a last box counts the others. Without it all are drawn, in as many rows as they need. */
  most?: number;
  /** What they are, for screen readers; without it they are ornaments beside a text that says it. */
  label?: string;
};

/** Products as small pictures. */
export function Thumbnails({ pictures, most, label }: ThumbnailsProps) {
  const styles = boxStyles(usePalette());
  const shown = pictures.slice(0, most);
  const hidden = pictures.length - shown.length;
  return (
    <View
      accessible={!!label}
      role={label ? 'img' : undefined}
      aria-label={label}
      style={[styles.row, most === undefined && styles.rows]}
    >
      {shown.map((picture, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two products may share a picture
        <View key={`${place}${picture}`} style={styles.box}>
          <HalwenImageUri source={picture} width={widthPx(40)} height={widthPx(40)} />
        </View>
      ))}
      {hidden > 0 && (
        <View style={[styles.box, styles.others]}>
          <Text style={styles.count}>+ {hidden}</Text>
        </View>
      )}
    </View>
  );
}

const boxStyles = themed((palette) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: widthPx(8) },
    rows: { flexWrap: 'wrap', rowGap: heightPx(8) },
    box: {
      flexShrink: 1,
      width: widthPx(56),
      height: widthPx(56),
      borderWidth: 1,
      borderColor: palette.Line,
      borderRadius: 8,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.GrayWhite,
    },
    others: { borderWidth: 0, backgroundColor: palette.PrimaryBG },
    count: { ...typeScale.markedAmount, color: palette.PrimaryColor },
  }),
);
