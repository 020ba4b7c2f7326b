import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../colorThemes';
import { widthPx } from '../sizing';
import { guarded, pressedBySpace } from './press';
import { useFollowed } from './useFollowed';

type SwitchProps = { 'aria-label': string; check?: boolean; handleSwitch?: () => void; isDisabled?: boolean };

/** An on/off toggle. A tap shows at once; the parent's `check` counts again as soon as it changes. */
export function Switch({ check = false, handleSwitch, isDisabled, ...name }: SwitchProps) {
  const styles = switchStyles(usePalette());
  const [on, setOn] = useFollowed(check);
  const press = guarded(() => {
    if (isDisabled) return;
    setOn(!on);
    handleSwitch?.();
  });

  return (
    <Pressable
      {...name}
      role="switch"
      aria-checked={on}
      disabled={isDisabled}
      hitSlop={10}
      onPress={press}
      {...pressedBySpace(press)}
      style={[styles.track, on && styles.on]}
    >
      {Platform.OS === 'web' && <View style={styles.touchArea} />}
      <View style={styles.circle} />
    </Pressable>
  );
}

const switchStyles = themed((palette) =>
  StyleSheet.create({
    track: {
      width: widthPx(44),
      height: widthPx(24),
      borderRadius: widthPx(12),
      padding: widthPx(2),
      alignItems: 'flex-start',
      backgroundColor: palette.Gray400,
    },
    on: { alignItems: 'flex-end', backgroundColor: palette.PrimaryColor },
    circle: {
      width: widthPx(20),
      height: widthPx(20),
      borderRadius: widthPx(10),
      backgroundColor: palette.GrayWhite,
    },
    touchArea: { position: 'absolute', inset: -10 },
  }),
);
