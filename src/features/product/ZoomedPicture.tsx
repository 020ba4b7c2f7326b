import { useRef, useState } from 'react';
import { Animated, Dimensions, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { openSheet } from '../../shell/widgets/openSheet';
import { Picture } from '../../shell/widgets/Picture';
import { SlidingWindow } from '../../shell/widgets/SlidingWindow';
import { Touchable } from '../../shell/widgets/Touchable';
import { nativeDriver } from '../../shell/widgets/useEntrance';
import { dragArea } from '../../shell/widgets/useDrag';
import { settled, unzoomed, type Zoom, zoomAt } from './zoom';

/** Shows a picture over the whole app, to be enlarged and moved; a swipe down closes it. */
export const showPicture = (source: string, name: string) =>
  openSheet<void>((close) => (
    <SlidingWindow label={name} onBack={close}>
      <ZoomedPicture source={source} name={name} onClose={close} />
    </SlidingWindow>
  ));

type ZoomedPictureProps = { source: string; name: string; onClose: () => void };

function ZoomedPicture({ source, name, onClose }: ZoomedPictureProps) {
  const size = widthPx(375);
  const { transform, handlers } = useZoom(size, onClose);
  const { top } = useSafeAreaInsets();
  const styles = windowStyles(usePalette());
  return (
    <View style={styles.window}>
      <View {...handlers} style={styles.area}>
        <Animated.View style={{ transform }}>
          <HalwenImageUri source={source} width={size} height={size} label={name} />
        </Animated.View>
      </View>
      <Touchable
        role="button"
        aria-label={appConstants.Close}
        onPress={onClose}
        style={[styles.close, { top: top + heightPx(6) }]}
      >
        <Picture source={imageConstants.Close} width={widthPx(24)} height={widthPx(24)} />
      </Touchable>
    </View>
  );
}

type Fingers = { count: number; x: number; y: number; spread: number };

/** One finger or two, as the point between them and how far they are apart. Points count from the screen's middle. */
function fingersOf({ nativeEvent: { touches } }: GestureResponderEvent): Fingers {
  const { width, height } = Dimensions.get('window');
  const [one, other = one] = touches;
  return {
    count: Math.min(touches.length, 2),
    x: (one.pageX + other.pageX - width) / 2,
    y: (one.pageY + other.pageY - height) / 2,
    spread: Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY),
  };
}

const doubleTapTime = 300;

/** Two fingers or a double tap enlarge the picture, one moves it. */
function useZoom(size: number, onClose: () => void) {
  const [drawn] = useState(() => ({
    scale: new Animated.Value(1),
    translateX: new Animated.Value(0),
    translateY: new Animated.Value(0),
  }));
  const zoom = useRef<Zoom>(unzoomed);
  const touch = useRef<{ last?: Fingers; way: number; tapped: number }>({ way: 0, tapped: 0 });

  const follow = (next: Zoom) => {
    zoom.current = next;
    drawn.scale.setValue(next.scale);
    drawn.translateX.setValue(next.x);
    drawn.translateY.setValue(next.y);
  };
  const glide = (next: Zoom) => {
    zoom.current = next;
    const move = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration: 200, useNativeDriver: nativeDriver });
    Animated.parallel([
      move(drawn.scale, next.scale),
      move(drawn.translateX, next.x),
      move(drawn.translateY, next.y),
    ]).start();
  };

  const move = (event: GestureResponderEvent) => {
    const { last } = touch.current;
    const fingers = fingersOf(event);
    touch.current.last = fingers;
    if (!last || last.count !== fingers.count) return; // a finger came or went
    const way = { x: fingers.x - last.x, y: fingers.y - last.y };
    touch.current.way += Math.hypot(way.x, way.y) + Math.abs(fingers.spread - last.spread);
    const { scale, x, y } = zoom.current;
    const moved = { scale, x: x + way.x, y: y + way.y };
    follow(last.spread > 0 ? zoomAt(moved, fingers.spread / last.spread, fingers) : moved);
  };

  const end = ({ nativeEvent: { timestamp } }: GestureResponderEvent) => {
    const { last, way, tapped } = touch.current;
    const { scale, y } = zoom.current;
    const isTap = way < 8;
    const isSecond = isTap && timestamp - tapped < doubleTapTime;
    touch.current = { way: 0, tapped: isTap && !isSecond ? timestamp : 0 };
    if (scale === 1 && y > heightPx(100)) onClose();
    else if (isSecond && last) glide(scale > 1 ? unzoomed : settled(zoomAt(unzoomed, 2.5, last), size, screen()));
    else glide(settled(zoom.current, size, screen()));
  };

  return {
    transform: [{ translateX: drawn.translateX }, { translateY: drawn.translateY }, { scale: drawn.scale }],
    handlers: {
      onStartShouldSetResponder: () => true,
      onResponderGrant: (event: GestureResponderEvent) => {
        touch.current = { last: fingersOf(event), way: 0, tapped: touch.current.tapped };
      },
      onResponderMove: move,
      onResponderRelease: end,
      onResponderTerminate: end,
    },
  };
}

const screen = () => Dimensions.get('window');

const windowStyles = themed((palette) =>
  StyleSheet.create({
    window: { flex: 1, backgroundColor: palette.GrayWhite },
    area: { ...dragArea, flex: 1, overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
    close: { position: 'absolute', right: widthPx(14), padding: 10 },
  }),
);
