import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { isMotionReduced } from '../../platform/reducedMotion';
import { leavingTime, useIsLeaving } from './SlidesOut';

/** The web page has no native half that could move things by itself. */
export const nativeDriver = Platform.OS !== 'web';

/** Runs from 0 to 1 while something appears, and back to 0 where `SlidesOut` lets it go. */
export function useEntrance() {
  const isLeaving = useIsLeaving();
  const [entrance] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const move = Animated.timing(entrance, {
      toValue: isLeaving ? 0 : 1,
      duration: isMotionReduced() ? 0 : isLeaving ? leavingTime : 250,
      easing: isLeaving ? Easing.in(Easing.cubic) : Easing.out(Easing.cubic),
      useNativeDriver: nativeDriver,
    });
    move.start();
    return () => move.stop();
  }, [entrance, isLeaving]);
  return entrance;
}
