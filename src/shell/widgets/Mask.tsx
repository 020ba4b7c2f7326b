import { useState } from 'react';
import { Animated, Pressable, StyleSheet, type ViewProps } from 'react-native';

type MaskProps = {
  onPress?: () => void;
  /** Only takes the touches. */
  isClear?: boolean;
  style?: Animated.WithAnimatedValue<ViewProps['style']>;
};

/** Milliseconds in which a double tap ends. */
const doubleTap = 300;

/**
 * Darkens what lies behind a sheet; a press on it closes the sheet. It answers the browser's click, which ends a touch:
 * whoever closed at the finger's release would let the click press what lies behind. Who opened the sheet by a double tap
 * doesn't close it with the second half.
 */
export function Mask({ onPress, isClear, style }: MaskProps) {
  const [appeared] = useState(() => performance.now());
  const press = () => {
    if (performance.now() - appeared > doubleTap) onPress?.();
  };
  return (
    <Animated.View style={[StyleSheet.absoluteFill, !isClear && styles.dark, style]}>
      <Pressable accessible={false} aria-hidden tabIndex={-1} onPress={press} style={styles.area} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  dark: { backgroundColor: 'rgba(0,0,0,0.5)' },
  area: { flex: 1, cursor: 'auto' },
});
