import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { isMotionReduced } from '../../platform/reducedMotion';
import { leavingTime, useIsLeaving } from './SlidesOut';

/** The web page has no native half that could move things by itself. */
export const nativeDriver = Platform.OS !== 'web';

/** For `Animated.timing`: what slides or fades takes so long, and no time for customers who want things still. */
export const gently = (duration = 250) => ({
  duration: isMotionReduced() ? 0 : duration,
  useNativeDriver: nativeDriver,
});

/** Runs from 0 to 1 while something appears, and back to 0 where `SlidesOut` lets it go. */
export function useEntrance() {
  const isLeaving = useIsLeaving();
  const [entrance] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const move = Animated.timing(entrance, {
      toValue: isLeaving ? 0 : 1,
      easing: isLeaving ? Easing.in(Easing.cubic) : Easing.out(Easing.cubic),
      ...gently(isLeaving ? leavingTime : undefined),
    });
    move.start();
    return () => move.stop();
  }, [entrance, isLeaving]);
  return entrance;
}
