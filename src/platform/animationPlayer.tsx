import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useRef } from 'react';

export type AnimationPlayerProps = {
  /** The animation's own record. */
  source: object;
  width: number;
  height: number;
  /** First and last frame to repeat; without it the whole animation repeats. */
  segment?: [number, number];
};

export function AnimationPlayer({ source, width, height, segment }: AnimationPlayerProps) {
  const player = useRef<LottieView>(null);
  const [first, last] = segment ?? [];

  useEffect(() => {
    if (first !== undefined) player.current?.play(first, last);
  }, [first, last]);

  return <LottieView ref={player} source={source as AnimationObject} autoPlay loop style={{ width, height }} />;
}
