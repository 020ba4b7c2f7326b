/*
 * Draws a track with a dark layer that follows a drag to the right, and calls onUnlock when the
 * drag ends. The animated value pulled holds how far the layer has moved: dragging sets it, and
 * rest brings it back to 0. Keyboard and screen reader call onUnlock without moving the layer.
 * Whether the unlocking succeeds is not known here; the caller takes the slider away when it does.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import { sideDragArea, useHorizontalDrag } from '../../../shell/widgets/useDrag';
import { nativeDriver } from '../../../shell/widgets/useEntrance';

/**
 * Unlocks when a drag ends, however far it went: a tap alone never does. Whoever can't drag uses the keyboard or a screen
 * reader's own press.
 */
export function UnlockSlider({ onUnlock }: { onUnlock: () => void }) {
  // Created once in the initialiser, so that a rerender in the middle of a drag keeps the same
  // value.
  const [pulled] = useState(() => new Animated.Value(0));
  const styles = sliderStyles(usePalette());

  const rest = () => Animated.timing(pulled, { toValue: 0, duration: 200, useNativeDriver: nativeDriver }).start();
  // When the drag is taken over by something else, onTaken only brings the layer back and unlocks
  // nothing.
  const handlers = useHorizontalDrag({
    // Keeps the layer within the pill: on a scale of one, way is 271, so a distance of -8 gives 0,
    // 100 stays 100 and 400 gives 271. The limit is for the picture alone; a drag of -8 unlocks
    // too.
    onMove: (distance) => pulled.setValue(Math.min(Math.max(distance, 0), way)),
    onEnd: () => {
      rest(); // it says "Unlocked", which only the back end can tell
      onUnlock();
    },
    onTaken: rest,
  });
  const byKeyboard = {
    tabIndex: 0,
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      // Other keys go on untouched, so Tab can still leave the slider.
      if (event.key !== 'Enter' && event.key !== ' ') return;
      event.preventDefault(); // the page would scroll
      onUnlock();
    },
  } as object;

  // The track is a single button for a screen reader. The moving layer is hidden from it, because
  // its text would say "Unlocked" while the deals are still locked.
  return (
    <View
      {...handlers}
      {...byKeyboard}
      accessible
      role="button"
      aria-label={appConstants.SwipeToUnlock}
      accessibilityActions={[{ name: 'activate' }]}
      onAccessibilityAction={onUnlock}
      onAccessibilityTap={onUnlock} // an iPhone's double tap is no such action
      style={styles.track}
    >
      <View style={styles.pill}>
        <Text style={styles.invitation}>{appConstants.SwipeToUnlock}</Text>
        <View style={[styles.knob, styles.goal]}>
          <Picture source={imageConstants.Unlock} width={widthPx(24)} height={widthPx(24)} />
        </View>
        <Animated.View aria-hidden style={[styles.layer, { transform: [{ translateX: pulled }] }]}>
          <Text style={styles.unlocked}>{appConstants.Unlocked}</Text>
          <View style={styles.knob}>
            <Picture source={imageConstants.ChevronWhiteRight} width={widthPx(24)} height={widthPx(24)} />
          </View>
        </Animated.View>
      </View>
    </View>
  );
}

const pillWidth = widthPx(331);
const pillHeight = widthPx(60);
/**
 * The full pull. The layer is as wide as the pill and starts at -271, so 331 - 271 = 60 of it can
 * be seen, just enough for the knob of 56 with 2 on either side. Pulled all the way it covers the
 * pill.
 */
const way = pillWidth - pillHeight;

/**
 * The pill's overflow hides the part of the layer that waits to the left. The layer comes last in
 * the pill and so slides over the invitation and the goal.
 */
const sliderStyles = themed((palette) =>
  StyleSheet.create({
    track: {
      ...sideDragArea,
      width: widthPx(343),
      height: widthPx(72),
      borderRadius: 100,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.Gray300,
      cursor: 'pointer',
    },
    pill: { width: pillWidth, height: pillHeight, borderRadius: 100, justifyContent: 'center', overflow: 'hidden' },
    invitation: { ...typeScale.button, textAlign: 'center', color: palette.PrimaryDarkColor },
    knob: {
      width: widthPx(56),
      height: widthPx(56),
      borderRadius: 100,
      alignItems: 'center',
      justifyContent: 'center',
    },
    goal: { position: 'absolute', right: 2, backgroundColor: '#FFFFFF' },
    // At rest only its end looks in from the left.
    layer: {
      position: 'absolute',
      left: -way,
      width: pillWidth,
      height: pillHeight,
      paddingHorizontal: 2,
      borderRadius: 100,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      backgroundColor: palette.PrimaryDarkColor,
    },
    unlocked: { flex: 1, ...typeScale.button, textAlign: 'center', color: '#FFFFFF' },
  }),
);
