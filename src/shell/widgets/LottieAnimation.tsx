import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AnimationSource } from '../../core/imageConstants';
import { AnimationPlayer } from '../../platform/animationPlayer';
import { isMotionReduced } from '../../platform/reducedMotion';
import { TrackError } from '../../platform/trackError';
import { heightPx, widthPx } from '../sizing';

type LottieAnimationProps = { source: AnimationSource; width?: number; height?: number };

/**
 * Plays an animation once or twice as a whole, then keeps repeating the quiet part at its end. Who wants things still sees
 * the picture with which that part begins.
 */
export function LottieAnimation({ source, width = widthPx(343), height = heightPx(222) }: LottieAnimationProps) {
  const [animation, setAnimation] = useState<object>();
  const [isSettled, setIsSettled] = useState(false);
  const isStill = isMotionReduced();

  useEffect(() => {
    source().then((file) => setAnimation(file.default), TrackError);
  }, [source]);

  useEffect(() => {
    const timer = setTimeout(() => setIsSettled(true), 10000);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View aria-hidden style={styles.box}>
      <View style={[styles.enlarged, { width, height }]}>
        {animation && (
          <AnimationPlayer
            source={animation}
            width={width}
            height={height}
            segment={isStill ? [240, 240] : isSettled ? [240, 599] : undefined}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: heightPx(75), marginBottom: heightPx(32), alignSelf: 'center', overflow: 'hidden' },
  enlarged: { transform: [{ scale: 1.8 }] },
});
