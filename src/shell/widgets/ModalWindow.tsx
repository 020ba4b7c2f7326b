import { NavigationContext } from '@react-navigation/native';
import {
  createContext,
  Fragment,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { Keyboard, Platform } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { onBackFromWindow } from '../../platform/browserHistory';
import { TopWindow, type TopWindowProps } from '../../platform/TopWindow';
import { useIsLeaving } from './SlidesOut';

type Overlays = {
  /** The open windows, the uppermost last. */
  windows: number[];
  /** The last one that opened to be used, unlike a loader. */
  newest: number;
  /** What the uppermost window shows for the screens and windows beneath it. */
  raised: { [id: string]: ReactNode };
};

let overlays: Overlays = { windows: [], newest: 0, raised: {} };
let opened = 0;
const listeners = new Set<() => void>();

function change(changes: Partial<Overlays>) {
  overlays = { ...overlays, ...changes };
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

const useOverlays = () => useSyncExternalStore(subscribe, () => overlays);

/** Whether something lies over the app, such as the loyalty card at a till: what comes unasked must not cover it. */
export const isAppCovered = () => overlays.windows.length > 0;

/** The window that a widget is drawn in; 0 is the app itself. */
export const WindowContext = createContext(0);

/**
 * A see-through window over the whole app: sheets, loaders and whatever else asks for the customer's whole attention.
 * Draw it only while it is open, since the one drawn last lies on top. It shows the toasts of the screens beneath it.
 */
export function ModalWindow({ children, ...props }: Omit<TopWindowProps, 'isLeaving'>) {
  const [id] = useState(() => ++opened);
  const { windows, raised } = useOverlays();
  const isLeaving = useIsLeaving();
  const answersBack = !!props.onBack;

  useLayoutEffect(() => {
    if (isLeaving) return;
    // An inner window reports before the one it was drawn in.
    change({ windows: [...overlays.windows, id].sort((a, b) => a - b) });
    if (answersBack) change({ newest: id });
    return () => change({ windows: overlays.windows.filter((other) => other !== id) });
  }, [id, answersBack, isLeaving]);

  // An iPhone's keyboard would cover the window, and Android's come back once that is closed.
  useLayoutEffect(() => {
    if (answersBack && Platform.OS !== 'web') Keyboard.dismiss();
  }, [answersBack]);

  const goBack = useEffectEvent(() => props.onBack?.());
  useEffect(() => {
    if (!isLeaving) return onBackFromWindow(answersBack ? () => goBack() : undefined, id);
  }, [answersBack, id, isLeaving]);

  return (
    <TopWindow {...props} isLeaving={isLeaving}>
      {/* Measured here, where nothing moves: a page that slides in would take its place below the screen for its edges. */}
      <SafeAreaProvider>
        <WindowContext.Provider value={id}>
          {children}
          {windows.at(-1) === id && Object.entries(raised).map(([key, node]) => <Fragment key={key}>{node}</Fragment>)}
        </WindowContext.Provider>
      </SafeAreaProvider>
    </TopWindow>
  );
}

/** Runs when a sheet or another window opens that the customer goes on with. */
export function useNewWindow(handler: () => void) {
  const answer = useEffectEvent(handler);
  useEffect(() => {
    let { newest } = overlays;
    const stopListening = subscribe(() => {
      if (overlays.newest <= newest) return;
      newest = overlays.newest;
      answer();
    });
    return () => {
      stopListening();
    };
  }, []);
}

/** Draws its children where it stands, or in the uppermost window while one covers that place. */
export function AboveWindows({ children }: { children: ReactNode }) {
  const id = useId();
  const { windows } = useOverlays();
  const ownWindow = useContext(WindowContext);
  const navigation = useContext(NavigationContext);
  // The toast of a screen that was left has nothing to say about the next screen's sheet.
  const isCovered = (windows.at(-1) ?? 0) > ownWindow && (navigation?.isFocused() ?? true);

  useEffect(() => {
    if (isCovered) change({ raised: { ...overlays.raised, [id]: children } });
  }, [isCovered, id, children]);

  useEffect(() => {
    if (!isCovered) return;
    return () => {
      const { [id]: _gone, ...raised } = overlays.raised;
      change({ raised });
    };
  }, [isCovered, id]);

  return isCovered ? null : children;
}
