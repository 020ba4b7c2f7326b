import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, type NativeMethods, Pressable, StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { ModalWindow } from '../../shell/widgets/ModalWindow';
import { openSheet } from '../../shell/widgets/openSheet';
import { Text } from '../../shell/widgets/Text';
import { useEntrance } from '../../shell/widgets/useEntrance';

/** Says what generic medicine is, beside the question mark that was pressed, until the next tap. */
export function explainGenerics({ currentTarget }: GestureResponderEvent) {
  const mark = currentTarget as unknown as Partial<NativeMethods>;
  return openSheet<void>((close) => <Explanation mark={mark} closeModal={close} />);
}

/** Where the mark lies in the window: its middle, its edges, and what is left below it. */
type Place = { x: number; top: number; bottom: number; below: number };

type ExplanationProps = { mark: Partial<NativeMethods>; closeModal: () => void };

function Explanation({ mark, closeModal }: ExplanationProps) {
  const styles = explanationStyles(usePalette());
  const area = useRef<View>(null);
  const [place, setPlace] = useState<Place>();

  useLayoutEffect(() => {
    area.current?.measureInWindow((left, up, _width, areaHeight) => {
      mark.measureInWindow?.((x, y, width, height) => {
        const top = y - up;
        setPlace({ x: x - left + width / 2, top, bottom: top + height, below: areaHeight - top - height });
      });
    });
  }, [mark]);

  const isAbove = !!place && place.below < heightPx(220);
  const at = place && (isAbove ? { bottom: place.below + place.bottom - place.top } : { top: place.bottom });
  return (
    <ModalWindow label={appConstants.GenericSubstitute} onBack={closeModal}>
      <Animated.View style={[styles.fill, { opacity: useEntrance() }]}>
        <Pressable ref={area} role="button" onPress={closeModal} style={styles.fill}>
          <View style={[styles.place, at]}>
            <Text style={styles.box}>{appConstants.GenericSubstitutionsTooltipContent.trim()}</Text>
            {place && (
              <View style={[styles.pointer, isAbove ? styles.down : styles.up, { left: place.x - pointerSize / 2 }]} />
            )}
          </View>
        </Pressable>
      </Animated.View>
    </ModalWindow>
  );
}

const pointerSize = 14;

const explanationStyles = themed((palette) =>
  StyleSheet.create({
    fill: { flex: 1 },
    place: { position: 'absolute', left: 0, right: 0, paddingVertical: 14, paddingHorizontal: widthPx(16) },
    box: {
      padding: widthPx(16),
      borderRadius: 8,
      overflow: 'hidden',
      ...typeScale.body,
      color: palette.GrayWhite,
      backgroundColor: palette.Gray800,
    },
    pointer: {
      position: 'absolute',
      width: pointerSize,
      height: pointerSize,
      transform: [{ rotate: '45deg' }],
      backgroundColor: palette.Gray800,
    },
    up: { top: 9 },
    down: { bottom: 9 },
  }),
);
