import { NavigationContext } from '@react-navigation/native';
import {
  type RefObject,
  useContext,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import { heightPx } from '../sizing';
import { WindowContext } from './ModalWindow';

type KeptClear = { view: RefObject<View | null>; window: number; isInFront: () => boolean };

const keptClear = new Set<KeptClear>();

/**
 * For what a message must never cover, such as a price bar at the bottom: `<View ref={useKeptClear()}>`. Buttons of the
 * kit and the tab bar do it by themselves.
 */
export function useKeptClear() {
  const view = useRef<View>(null);
  const window = useContext(WindowContext);
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    const control = { view, window, isInFront: () => navigation?.isFocused() ?? true };
    keptClear.add(control);
    return () => {
      keptClear.delete(control);
    };
  }, [window, navigation]);
  return view;
}

/** How much higher than its usual place a message has to stand, so that it covers none of those controls. */
export function useClearance(message: RefObject<View | null>) {
  const window = useContext(WindowContext);
  const [lift, setLift] = useState(0);
  const measure = useEffectEvent(() => {
    const box = message.current?.getBoundingClientRect?.();
    if (!box) return;
    const gap = heightPx(8);
    const usual = box.bottom + lift;
    let bottom = usual;
    for (const control of controlsOf(window)) {
      if (control.top < bottom + gap && control.bottom > bottom - box.height - gap) bottom = control.top - gap;
    }
    // Between the buttons of a long list no place is free; there the page scrolls instead.
    setLift(bottom > usual * 0.6 ? usual - bottom : 0);
  });
  useLayoutEffect(() => {
    measure();
    const clock = setInterval(() => measure(), 300); // another page or a resting sheet may come while it shows
    return () => clearInterval(clock);
  }, []);
  return lift;
}

let floating = 0;
const pages = new Set<() => void>();

function setFloating(height: number) {
  floating = height;
  for (const drawAgain of pages) drawAgain();
}

/** For a message that floats at the bottom: pages leave room for it at their end. */
export function useFloating() {
  useEffect(() => () => setFloating(0), []);
  return ({ nativeEvent }: LayoutChangeEvent) => setFloating(nativeEvent.layout.height + heightPx(28));
}

/**
 * How much a page has to go on below its content, so that its last control can be scrolled out from under a message. Not
 * for a page that ends with the screen: its controls would jump.
 */
export const useMessageRoom = () =>
  useSyncExternalStore(
    (drawAgain) => {
      pages.add(drawAgain);
      return () => pages.delete(drawAgain);
    },
    () => floating,
  );

/** Where they stand, the lowest first. */
const controlsOf = (window: number) =>
  [...keptClear]
    .filter((control) => control.window === window && control.isInFront())
    .map(({ view }) => view.current?.getBoundingClientRect?.())
    .filter((box) => !!box?.height)
    .map((box) => box as DOMRect)
    .sort((a, b) => b.bottom - a.bottom);
