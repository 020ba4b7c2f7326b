import { useRef } from 'react';
import { type GestureResponderEvent, type GestureResponderHandlers, Platform, type ViewStyle } from 'react-native';

type Drag = {
  /** Points since the start, downward positive. */
  onMove: (distance: number) => void;
  /** `speed` in points per millisecond at the moment of letting go, downward positive. */
  onEnd: (distance: number, speed: number) => void;
  /** Leaves some moves to what lies inside, such as scrolling. */
  canStart?: (distance: number) => boolean;
};

/** A finger or mouse that starts on a view and moves up or down. A press on a control inside stays a press. */
export function useVerticalDrag({ onMove, onEnd, canStart = () => true }: Drag): GestureResponderHandlers {
  const touch = useRef({ start: 0, y: 0, time: 0, speed: 0 });

  const follow = ({ nativeEvent: { pageY, timestamp } }: GestureResponderEvent) => {
    const { start, y, time } = touch.current;
    const speed = timestamp > time ? (pageY - y) / (timestamp - time) : touch.current.speed;
    touch.current = { start, y: pageY, time: timestamp, speed };
    return pageY - start;
  };

  const end = ({ nativeEvent }: GestureResponderEvent) => {
    if (Platform.OS === 'web') swallowClick();
    const { start, y, time, speed } = touch.current;
    const hasPaused = nativeEvent.timestamp - time > 80;
    onEnd(y - start, hasPaused ? 0 : speed);
  };

  return {
    onStartShouldSetResponderCapture: ({ nativeEvent: { pageY, timestamp } }) => {
      touch.current = { start: pageY, y: pageY, time: timestamp, speed: 0 };
      return false;
    },
    onMoveShouldSetResponderCapture: ({ nativeEvent }) => {
      const distance = nativeEvent.pageY - touch.current.start;
      return Math.abs(distance) > 6 && canStart(distance);
    },
    onResponderMove: (event) => onMove(follow(event)),
    onResponderRelease: end,
    onResponderTerminate: end,
  };
}

/** A mouse that lets go above the control it started on would press it. */
function swallowClick() {
  const swallow = (event: Event) => event.stopPropagation();
  window.addEventListener('click', swallow, true);
  setTimeout(() => window.removeEventListener('click', swallow, true));
}

/** Keeps the browser from scrolling the page or selecting text where a drag may start. */
export const dragArea = { touchAction: 'none', userSelect: 'none' } as ViewStyle;
