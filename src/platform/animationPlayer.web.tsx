import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef, useState } from 'react';
import type { AnimationPlayerProps } from './animationPlayer';
import { TrackError } from './trackError';

/** The light player draws plain SVG. It is fetched when an animation is first shown. */
export function AnimationPlayer({ source, width, height, segment }: AnimationPlayerProps) {
  const box = useRef<HTMLDivElement>(null);
  const [player, setPlayer] = useState<AnimationItem>();
  const [first, last] = segment ?? [];

  useEffect(() => {
    let isGone = false;
    let started: AnimationItem | undefined;
    const start = async () => {
      const { default: lottie } = await import('lottie-web/build/player/lottie_light');
      if (isGone || !box.current) return;
      // The player writes into the record it is given.
      started = lottie.loadAnimation({ container: box.current, loop: true, animationData: structuredClone(source) });
      setPlayer(started);
    };
    start().catch(TrackError);
    return () => {
      isGone = true;
      started?.destroy();
    };
  }, [source]);

  useEffect(() => {
    if (first !== undefined && last !== undefined) player?.playSegments([first, last], true);
  }, [player, first, last]);

  return <div ref={box} style={{ width, height }} />;
}
