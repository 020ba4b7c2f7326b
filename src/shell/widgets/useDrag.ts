import { useRef } from 'react';
import { type GestureResponderEvent, type GestureResponderHandlers, Platform, type ViewStyle } from 'react-native';

type Drag = {
  /** Points since the start, downward or to the right positive. */
  onMove: (distance: number) => void;
  /** `speed` in points per millisecond at the moment of letting go, with the same sign. */
  onEnd: (distance: number, speed: number) => void;
  /** The phone took the drag away, for a call or the like; else that counts as its end. */
  onTaken?: () => void;
  /** Leaves some moves to what lies inside, such as scrolling. */
  canStart?: (distance: number) => boolean;
};

/** A finger or mouse that starts on a view and moves up or down. A press on a control inside stays a press. */
export const useVerticalDrag = (drag: Drag): GestureResponderHandlers => useDrag('pageY', 'pageX', drag);

/** The same to the left or right; up and down still scroll the page. */
export function useHorizontalDrag(drag: Drag): GestureResponderHandlers {
  return {
    ...useDrag('pageX', 'pageY', drag),
    // Once it has begun, the page around it doesn't scroll.
    onResponderGrant: () => true,
    onResponderTerminationRequest: () => false,
  };
}

type Axis = 'pageX' | 'pageY';

function useDrag(axis: Axis, other: Axis, { onMove, onEnd, onTaken, canStart = () => true }: Drag) {
  const touch = useRef({ start: 0, across: 0, place: 0, time: 0, speed: 0 });

  const follow = ({ nativeEvent: { [axis]: next, timestamp } }: GestureResponderEvent) => {
    const { place, time } = touch.current;
    const speed = timestamp > time ? (next - place) / (timestamp - time) : touch.current.speed;
    touch.current = { ...touch.current, place: next, time: timestamp, speed };
    return next - touch.current.start;
  };

  const end = ({ nativeEvent }: GestureResponderEvent) => {
    if (Platform.OS === 'web') swallowClick();
    const { start, place, time, speed } = touch.current;
    const hasPaused = nativeEvent.timestamp - time > 80;
    onEnd(place - start, hasPaused ? 0 : speed);
  };

  return {
    onStartShouldSetResponderCapture: ({ nativeEvent }: GestureResponderEvent) => {
      const { [axis]: start, [other]: across, timestamp } = nativeEvent;
      touch.current = { start, across, place: start, time: timestamp, speed: 0 };
      return false;
    },
    onMoveShouldSetResponderCapture: ({ nativeEvent }: GestureResponderEvent) => {
      const distance = nativeEvent[axis] - touch.current.start;
      const isAcross = axis === 'pageX' && Math.abs(nativeEvent[other] - touch.current.across) > Math.abs(distance);
      return Math.abs(distance) > 6 && !isAcross && canStart(distance);
    },
    onResponderMove: (event: GestureResponderEvent) => onMove(follow(event)),
    onResponderRelease: end,
    onResponderTerminate: onTaken ?? end,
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

/** The same for a drag to the side: up and down still scroll the page. */
export const sideDragArea = { touchAction: 'pan-y', userSelect: 'none' } as ViewStyle;
