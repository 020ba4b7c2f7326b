import { Animated, Pressable, StyleSheet, type ViewProps } from 'react-native';

type MaskProps = {
  onPress?: () => void;
  /** Only takes the touches. */
  isClear?: boolean;
  style?: Animated.WithAnimatedValue<ViewProps['style']>;
};

/**
 * Darkens what lies behind a sheet; a press on it closes the sheet. It answers the browser's click, which ends a touch:
 * whoever closed at the finger's release would let the click press what lies behind.
 */
export const Mask = ({ onPress, isClear, style }: MaskProps) => (
  <Animated.View style={[StyleSheet.absoluteFill, !isClear && styles.dark, style]}>
    <Pressable accessible={false} aria-hidden tabIndex={-1} onPress={onPress} style={styles.area} />
  </Animated.View>
);

const styles = StyleSheet.create({
  dark: { backgroundColor: 'rgba(0,0,0,0.5)' },
  area: { flex: 1, cursor: 'auto' },
});
