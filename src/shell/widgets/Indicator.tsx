import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { usePalette } from '../colorThemes';
import { heightPx, widthPx } from '../sizing';

export type IndicatorProps = {
  /** How many segments are lit. */
  activeIndex?: number;
  stepperDouble?: boolean;
  stepperFour?: boolean;
  /** Shows the repeats of a prescription: `stepperRefillCount` segments. */
  stepperRefill?: boolean;
  stepperRefillCount?: number;
  /** Of one segment. */
  width?: number;
  activeColor?: string;
  inActiveColor?: string;
  backgroundColor?: string;
};

/** A row of short bars: how far the customer is, or how often a prescription was used. */
export function Indicator({
  activeIndex = 0,
  stepperDouble,
  stepperFour,
  stepperRefill,
  stepperRefillCount = 0,
  width,
  activeColor = '#84BF41',
  inActiveColor,
  backgroundColor,
}: IndicatorProps) {
  const palette = usePalette();
  const count = stepperDouble ? 2 : stepperRefill ? stepperRefillCount : stepperFour ? 4 : 3;
  const segmentWidth = width ?? widthPx(stepperRefill ? 59 : 32);
  const gap = stepperRefill && !width ? 5 : widthPx(4);
  const lit = Math.min(activeIndex, count);

  return (
    <View style={styles.row}>
      <View
        accessible
        role="progressbar"
        aria-label={appConstants.Progress}
        aria-valuemin={0}
        aria-valuemax={count}
        aria-valuenow={lit}
        aria-valuetext={`${lit} / ${count}`}
        style={[styles.bar, { gap, backgroundColor: backgroundColor ?? palette.PrimaryBG }]}
      >
        {Array.from({ length: count }, (_, position) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a segment is nothing but its position
            key={position}
            style={{
              width: segmentWidth,
              height: heightPx(4),
              borderRadius: stepperRefill ? heightPx(17) : 2,
              backgroundColor: position < activeIndex ? activeColor : (inActiveColor ?? palette.PrimaryLighterColor),
            }}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', justifyContent: 'center' },
  bar: { height: 16, flexDirection: 'row', alignItems: 'center' },
});
