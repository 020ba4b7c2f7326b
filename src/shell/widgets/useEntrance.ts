import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

/** The web page has no native half that could move things by itself. */
export const nativeDriver = Platform.OS !== 'web';

/** Runs from 0 to 1 while something appears. */
export function useEntrance() {
  const [entrance] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const coming = Animated.timing(entrance, {
      toValue: 1,
      duration: 250,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: nativeDriver,
    });
    coming.start();
    return () => coming.stop();
  }, [entrance]);
  return entrance;
}
