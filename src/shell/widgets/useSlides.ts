import { useState } from 'react';
import { Animated } from 'react-native';
import { useHorizontalDrag } from './useDrag';
import { gently } from './useEntrance';

/** Slides or cards that lie on one another: a finger or a mouse pulls the uppermost aside, and `show` leads to any. */
export function useSlides(count: number, width: number) {
  const [active, setActive] = useState(0);
  /** The place of the uppermost one; a fraction while it is being pulled aside. */
  const [position] = useState(() => new Animated.Value(0));
  const within = (place: number) => Math.min(Math.max(place, 0), count - 1);

  const show = (place: number) => {
    setActive(place);
    Animated.timing(position, { toValue: place, ...gently() }).start();
  };

  const handlers = useHorizontalDrag({
    onMove: (distance) => position.setValue(within(active - distance / width)),
    onEnd: (distance, speed) => {
      const isSwipe = Math.abs(distance) > width / 4 || Math.abs(speed) > 0.3;
      show(within(active - (isSwipe ? Math.sign(distance) : 0)));
    },
  });

  return { active, position, show, handlers };
}
