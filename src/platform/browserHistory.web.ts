import type { NavigationContainerRef, NavigationState, PartialState } from '@react-navigation/native';

type AnyState = NavigationState | PartialState<NavigationState> | undefined;
type AnyRoute = { key?: string; state?: AnyState };

const focused = (state: NonNullable<AnyState>) => state.routes[state.index ?? state.routes.length - 1];

/** Whoever answers Back in place of the navigation, the newest first; `true` ends the asking. */
const backHandlers: (() => boolean)[] = [];

export function onBrowserBack(handler: () => boolean) {
  backHandlers.unshift(handler);
  return () => {
    backHandlers.splice(backHandlers.indexOf(handler), 1);
  };
}

/** What Back does in each open window, the uppermost last. Without an answer it does nothing. */
const windows: { answer?: () => void; order: number }[] = [];
let countWindows = () => {};

/**
 * Gives Back to an open window until the function returned runs. A window that answers is one more step back; one that
 * the customer cannot close, such as a loader, comes and goes too often for that. What is part of a page lies under all
 * windows, which are numbered as they open.
 */
export function onBackFromWindow(answer?: () => void, order = 0) {
  const opened = { answer, order };
  windows.push(opened);
  windows.sort((a, b) => a.order - b.order);
  countWindows();
  return () => {
    if (!windows.includes(opened)) return;
    windows.splice(windows.indexOf(opened), 1);
    countWindows();
  };
}

/** How often the app can go back before it ends, one screen or one open drawer at a time. */
function stepsBack(state: AnyState): number {
  if (!state) return 0;
  const routes: AnyRoute[] = state.routes;
  // Tabs and the drawer remember what they showed, and that the drawer is open.
  const visited = state.history as { key?: string }[] | undefined;
  const behind = visited ? visited.map(({ key }) => routes.find((route) => route.key === key)) : routes;
  return behind.reduce((steps, route) => steps + 1 + stepsBack(route?.state), -1);
}

/** Which screen shows: the keys of the routes that lead to it. */
const whereabouts = (state: AnyState): string =>
  state ? `${focused(state).key}/${whereabouts(focused(state).state)}` : '';

/**
 * Makes the browser's Back the app's own way back, and Forward its undoing. The address stays as it is: the browser has
 * an entry for each step that the app can go back, numbered by its `place`, and nothing else. So when the app drops
 * screens, as it does when somebody signs out, no press brings them back.
 */
export function followBrowserHistory(navigation: NavigationContainerRef<ReactNavigation.RootParamList>) {
  const { history } = window;
  let place = -1;
  /** How many entries there were when the app was last at one of its own: what came on top are a frame's pages. */
  let known = history.length;
  /** Runs while the browser goes where it was told to, which takes it a moment. */
  let journey: ReturnType<typeof setTimeout> | undefined;
  /** What Back left, with the screen it led to. */
  let left: { state: NavigationState; to: string }[] = [];

  const settle = () => {
    if (journey) return;
    const steps = stepsBack(navigation.getRootState()) + windows.filter(({ answer }) => answer).length;
    if (history.state) place = history.state.place;
    else {
      history.replaceState({ place: ++place }, ''); // an entry without a number came from a new address
      known = history.length;
    }
    if (steps < place) {
      history.go(steps - place - Math.max(0, history.length - known));
      journey = setTimeout(() => {
        history.replaceState({ place: steps }, ''); // beyond the oldest entry that it kept, the browser stays put
        arrive();
      }, 1000);
    } else if (steps > place) {
      left = [];
      while (place < steps) history.pushState({ place: ++place }, '');
      known = history.length;
    }
  };

  const arrive = () => {
    clearTimeout(journey);
    journey = undefined;
    known = history.length;
    settle();
  };

  const goBack = () => {
    const opened = windows.at(-1);
    if (opened) return opened.answer?.();
    if (backHandlers.some((answers) => answers())) return;
    const state = navigation.getRootState();
    navigation.goBack();
    if (state) left.push({ state, to: whereabouts(navigation.getRootState()) });
  };

  const goForward = () => {
    const last = left.pop();
    if (last && whereabouts(navigation.getRootState()).startsWith(last.to)) navigation.resetRoot(last.state);
    else left = [];
  };

  const onPopState = () => {
    if (journey) return arrive();
    if (history.state) {
      const steps = history.state.place - place;
      if (steps < 0) for (let step = steps; step < 0; step++) goBack();
      else for (let step = 0; step < steps; step++) goForward();
    }
    settle();
  };

  window.addEventListener('popstate', onPopState);
  const stopListening = navigation.addListener('state', settle);
  countWindows = settle;
  settle();
  return () => {
    window.removeEventListener('popstate', onPopState);
    stopListening();
  };
}
