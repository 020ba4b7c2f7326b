import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

const slideTime = 250;

/**
 * The library's stack measures and moves its pages by script, and brings headers and gestures that the app has no use
 * for. A browser slides pages by itself, so the start and each opening are much faster without all that.
 */
function StackOfPages(props: Parameters<typeof useNavigationBuilder>[1]) {
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder(StackRouter, props);
  const [firstPages] = useState(() => state.routes.map(({ key }) => key));
  const slidesIn = (key: string, index: number) => index > 0 && !firstPages.includes(key);

  const top = state.routes[state.index].key;
  const [last, setLast] = useState<Last>({ state, descriptors });
  const before = last.state.routes[last.state.index].key;
  const isBack = state.routes.every(({ key }) => key !== before) && last.state.routes.some(({ key }) => key === top);
  if (isBack) setLast({ state, descriptors, left: { key: before, page: last.descriptors[before] } });
  // While a page opens, each attempt to draw it gets a state of its own: only the one that was drawn counts.
  useLayoutEffect(() => {
    if (last.state !== state) setLast(({ left }) => ({ state, descriptors, left }));
  }, [last.state, state, descriptors]);
  useEffect(() => {
    if (!last.left) return;
    const timer = setTimeout(() => setLast(({ left: _gone, ...now }) => now), slideTime);
    return () => clearTimeout(timer);
  }, [last.left]);

  const wait = slidesIn(top, state.index) ? slideTime : 0;
  useEffect(() => {
    const tell = () => navigation.emit({ type: 'transitionEnd', target: top, data: { closing: false } });
    const timer = setTimeout(tell, wait);
    return () => clearTimeout(timer);
  }, [navigation, top, wait]);

  return (
    <NavigationContent>
      <View style={styles.stack}>
        {state.routes.map(({ key }, index) => (
          <View
            key={key}
            aria-hidden={index < state.index}
            style={[
              StyleSheet.absoluteFill,
              slidesIn(key, index) && styles.slidingIn,
              index === state.index - 1 && styles.covered,
              index < state.index - 1 && styles.deep,
            ]}
          >
            {descriptors[key].render()}
          </View>
        ))}
        {last.left && (
          <View key={last.left.key} aria-hidden style={[StyleSheet.absoluteFill, styles.slidingOut]}>
            {last.left.page.render()}
          </View>
        )}
      </View>
    </NavigationContent>
  );
}

type Builder = ReturnType<typeof useNavigationBuilder>;
type Last = Pick<Builder, 'state' | 'descriptors'> & {
  /** The page that Back has just left. */
  left?: { key: string; page: Builder['descriptors'][string] };
};

export const createStackNavigator = createNavigatorFactory(StackOfPages);

const styles = StyleSheet.create({
  stack: { flex: 1, overflow: 'hidden' },
  slidingIn: {
    animationKeyframes: { from: { transform: 'translateX(100%)' }, to: { transform: 'translateX(0)' } },
    animationDuration: `${slideTime}ms`,
    animationTimingFunction: 'ease-out',
  } as ViewStyle,
  slidingOut: {
    transform: 'translateX(100%)',
    animationKeyframes: { from: { transform: 'translateX(0)' }, to: { transform: 'translateX(100%)' } },
    animationDuration: `${slideTime}ms`,
    animationTimingFunction: 'ease-in',
    pointerEvents: 'box-only', // the second tap of a double one must not press what comes into sight
  } as ViewStyle,
  // Stays in sight until the next page has slid over it.
  covered: {
    visibility: 'hidden',
    transitionProperty: 'visibility',
    transitionDuration: `${slideTime}ms`,
  } as ViewStyle,
  deep: { display: 'none' },
});
