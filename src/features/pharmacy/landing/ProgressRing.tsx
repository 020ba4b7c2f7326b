import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Text } from '../../../shell/widgets/Text';

/** How much is left of a whole: a ring that fills clockwise, with the two numbers under it. */
export function ProgressRing({ left, of }: { left: number; of: number }) {
  const styles = ringStyles(usePalette());
  const angle = of > 0 ? 360 * Math.min(Math.max(left / of, 0), 1) : 0;
  return (
    <View style={styles.place}>
      <View style={styles.track}>
        <HalfRing isRight angle={Math.min(angle, 180)} />
        <HalfRing angle={Math.max(angle - 180, 0)} />
        <View style={styles.hole} />
      </View>
      <Text style={styles.title}>{`${left}/${of}`}</Text>
    </View>
  );
}

/** One half of the ring is a window; the filling turns into it from the other half. */
function HalfRing({ isRight, angle }: { isRight?: boolean; angle: number }) {
  const styles = ringStyles(usePalette());
  return (
    <View style={[styles.window, isRight && { left: radius }]}>
      <View style={[styles.turning, isRight && { left: -radius }, { transform: [{ rotate: `${angle}deg` }] }]}>
        <View style={[styles.filling, isRight ? styles.leftHalf : styles.rightHalf]} />
      </View>
    </View>
  );
}

const radius = widthPx(24);
const stroke = widthPx(12);
const whole = { width: 2 * radius, height: 2 * radius };

const ringStyles = themed((palette) =>
  StyleSheet.create({
    place: { alignItems: 'center', gap: heightPx(2) },
    track: { ...whole, borderRadius: radius, backgroundColor: '#D9E6F2' },
    window: { position: 'absolute', left: 0, width: radius, height: whole.height, overflow: 'hidden' },
    turning: { ...whole, position: 'absolute', left: 0 },
    filling: { position: 'absolute', width: radius, height: whole.height, backgroundColor: palette.Green900 },
    leftHalf: { left: 0, borderTopLeftRadius: radius, borderBottomLeftRadius: radius },
    rightHalf: { left: radius, borderTopRightRadius: radius, borderBottomRightRadius: radius },
    hole: {
      position: 'absolute',
      inset: stroke,
      borderRadius: radius - stroke,
      backgroundColor: palette.GrayWhite,
    },
    title: { ...typeScale.markedAmount, fontFamily: 'Roboto-Bold', color: palette.PrimaryDarkColor },
  }),
);
