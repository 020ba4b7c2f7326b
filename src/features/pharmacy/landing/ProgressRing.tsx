import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Text } from '../../../shell/widgets/Text';

const size = 48;
const stroke = 12;
const radius = (size - stroke) / 2;
const length = 2 * Math.PI * radius;

/** How much is left of a whole: a ring that empties clockwise, with the two numbers under it. */
export function ProgressRing({ left, of }: { left: number; of: number }) {
  const palette = usePalette();
  const styles = ringStyles(palette);
  const share = of > 0 ? Math.min(Math.max(left / of, 0), 1) : 0;
  return (
    <View style={styles.ring}>
      <Svg width={widthPx(size)} height={widthPx(size)} viewBox={`0 0 ${size} ${size}`}>
        <Circle cx={size / 2} cy={size / 2} r={radius} fill="none" stroke="#D9E6F2" strokeWidth={stroke} />
        {share > 0 && (
          <Circle
            cx={size / 2}
            cy={size / 2}
            r={radius}
            fill="none"
            stroke={palette.Green900}
            strokeWidth={stroke}
            strokeDasharray={[share * length, length]}
            transform={`rotate(-90 ${size / 2} ${size / 2})`}
          />
        )}
      </Svg>
      <Text style={styles.title}>{`${left}/${of}`}</Text>
    </View>
  );
}

const ringStyles = themed((palette) =>
  StyleSheet.create({
    ring: { alignItems: 'center', gap: heightPx(2) },
    title: { ...typeScale.markedAmount, fontFamily: 'Roboto-Bold', color: palette.PrimaryDarkColor },
  }),
);
