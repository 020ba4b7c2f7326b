import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { isMotionReduced } from '../platform/reducedMotion';

const slideTime = isMotionReduced() ? 0 : 250;

/**
 * The library's stack measures and moves its pages by script, and brings headers and gestures that the app has no use
 * for. A browser slides pages by itself, so the start and each opening are much faster without all that.
 */
function StackOfPages(props: Parameters<typeof useNavigationBuilder>[1]) {
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder(StackRouter, props);
  const [firstPages] = useState(() => state.routes.map(({ key }) => key));
  const slidesIn = (key: string, index: number) => index > 0 && !firstPages.includes(key);

  const top = state.routes[state.index].key;
  const [left, setLeft] = useState<Page>();
  const drawn = useRef<Page[]>([]);
  const pages = state.routes.map(({ key }): Page => ({ key, page: descriptors[key] }));
  const leaving = leftByBack(drawn.current, pages) ?? left;
  const isGone = !leaving || pages.some(({ key }) => key === leaving.key); // Forward brings it back
  useLayoutEffect(() => {
    const page = leftByBack(drawn.current, pages);
    if (page) setLeft(page);
    drawn.current = pages;
  });
  useEffect(() => {
    if (!left) return;
    const timer = setTimeout(() => setLeft(undefined), slideTime);
    return () => clearTimeout(timer);
  }, [left]);

  const wait = slidesIn(top, state.index) ? slideTime : 0;
  useEffect(() => {
    const tell = () => navigation.emit({ type: 'transitionEnd', target: top, data: { closing: false } });
    const timer = setTimeout(tell, wait);
    return () => clearTimeout(timer);
  }, [navigation, top, wait]);

  return (
    <NavigationContent>
      <View style={styles.stack}>
        {(isGone ? pages : [...pages, leaving]).map(({ key, page }, index) => (
          <View
            key={key}
            aria-hidden={index !== state.index}
            style={[
              StyleSheet.absoluteFill,
              slidesIn(key, index) && styles.slidingIn,
              index === state.index - 1 && styles.covered,
              index < state.index - 1 && styles.deep,
              index > state.index && styles.slidingOut,
            ]}
          >
            {page.render()}
          </View>
        ))}
      </View>
    </NavigationContent>
  );
}

type Page = { key: string; page: ReturnType<typeof useNavigationBuilder>['descriptors'][string] };

/** The uppermost page of before, when the stack went back to one beneath it. */
function leftByBack(before: Page[], now: Page[]) {
  const isIn = (pages: Page[], page?: Page) => pages.some(({ key }) => key === page?.key);
  return !isIn(now, before.at(-1)) && isIn(before, now.at(-1)) ? before.at(-1) : undefined;
}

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
    animationTimingFunction: 'ease-out',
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
