import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../colorThemes';
import { fontPx, widthPx } from '../sizing';
import { HalwenImageUri } from '../widgets/HalwenImageUri';
import { Text } from '../widgets/Text';

type AvatarProps = {
  /** Address of the customer's picture. Without one the initials of `name` stand in the circle. */
  source?: string;
  name: string;
  /** Diameter in points of the design frame. */
  size: number;
};

export function Avatar({ source, name, size }: AvatarProps) {
  const diameter = widthPx(size);
  const styles = avatarStyles(usePalette());
  const circle = { width: diameter, height: diameter, borderRadius: diameter / 2 };
  return (
    <View style={[styles.circle, circle, !source && styles.outlined]}>
      {source ? (
        // A picture view never leaves its failure picture, so another address gets another view.
        <HalwenImageUri key={source} source={source} width={diameter} height={diameter} resizeMode="cover" />
      ) : (
        <Text style={[styles.initials, { fontSize: fontPx((size * 16) / 35) }]}>{initials(name)}</Text>
      )}
    </View>
  );
}

/** The first characters of the first two words, as capitals. */
export function initials(name: string) {
  const [first = '', second = ''] = name.split(' ');
  return (([...first][0] ?? '') + ([...second][0] ?? '')).toUpperCase();
}

const avatarStyles = themed((palette) =>
  StyleSheet.create({
    circle: {
      overflow: 'hidden',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.Gray300,
    },
    // The grey alone can hardly be told from the ground of most screens.
    outlined: { borderWidth: 1, borderColor: palette.LineOnBG },
    initials: { fontFamily: 'ITCAvantGardeStd-Demi', color: palette.PrimaryDarkColor },
  }),
);
