import { useEffect, useState } from 'react';
import { Animated, Dimensions, Easing, StyleSheet, View } from 'react-native';
import { isMotionReduced } from '../../platform/reducedMotion';
import { nativeDriver } from '../../shell/widgets/useEntrance';

const duration = 5000;
const colors = ['#005BAA', '#00AEEF', '#84BF41', '#FFD300', '#FF844A', '#E3193A', '#FFFFFF'];
const window = Dimensions.get('window');

/** Confetti over the whole page, once each time that there is something to celebrate. */
export function Animation({ animate }: { animate: boolean }) {
  const [isOver, setIsOver] = useState(!animate);
  const [wasAsked, setWasAsked] = useState(animate);
  if (animate !== wasAsked) {
    setWasAsked(animate);
    if (animate) setIsOver(false);
  }
  return isOver || isMotionReduced() ? null : <Burst onEnd={() => setIsOver(true)} />;
}

/** Flies up from the upper left corner, spreads over the screen and sails down. */
function Burst({ onEnd }: { onEnd: () => void }) {
  const [time] = useState(() => new Animated.Value(0));
  const [pieces] = useState(() => Array.from({ length: 200 }, newPiece));

  // biome-ignore lint/correctness/useExhaustiveDependencies: one burst, whatever its page draws meanwhile
  useEffect(() => {
    const flight = Animated.timing(time, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
    });
    flight.start();
    const timer = setTimeout(() => onEnd(), duration);
    return () => {
      flight.stop();
      clearTimeout(timer);
    };
  }, []);

  return (
    <View aria-hidden style={styles.sky}>
      {pieces.map(({ key, size, color, radius, x, y, turn }) => (
        <Animated.View
          key={key}
          style={[
            styles.piece,
            { width: size, height: size * 1.6, borderRadius: radius, backgroundColor: color },
            {
              opacity: time.interpolate({ inputRange: [0, 0.8, 1], outputRange: [1, 1, 0] }),
              transform: [
                { translateX: time.interpolate({ inputRange: [0, 0.15, 1], outputRange: x }) },
                { translateY: time.interpolate({ inputRange: [0, 0.15, 1], outputRange: y }) },
                { rotate: time.interpolate({ inputRange: [0, 1], outputRange: ['0deg', `${turn}deg`] }) },
                { rotateX: time.interpolate({ inputRange: [0, 1], outputRange: ['0deg', `${turn * 2}deg`] }) },
              ],
            },
          ]}
        />
      ))}
    </View>
  );
}

const between = (least: number, most: number) => least + Math.random() * (most - least);

function newPiece(_: unknown, key: number) {
  const across = between(0, window.width);
  const height = between(-0.3, 0.6) * window.height;
  return {
    key,
    size: between(6, 10),
    radius: key % 4 === 0 ? 8 : 1,
    color: colors[key % colors.length],
    x: [-10, across, across + between(-40, 40)],
    y: [0, height, height + window.height * between(0.7, 1.3)],
    turn: between(360, 1080) * (key % 2 ? 1 : -1),
  };
}

const styles = StyleSheet.create({
  sky: { ...StyleSheet.absoluteFill, zIndex: 5, overflow: 'hidden', pointerEvents: 'none' },
  piece: { position: 'absolute', left: 0, top: 0 },
});
