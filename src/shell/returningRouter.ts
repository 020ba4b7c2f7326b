import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { isMotionReduced } from '../platform/reducedMotion';
import { guardPage } from './guardPage';

/** The route that was pushed last. */
let pushed = { key: '', at: 0 };

/** Pages that show one of many things, with the parameter that says which. */
const subjects = {
  CategoryListingPage: 'linkURL',
  CategoryLandingPage: 'code',
  PromoNavigationPage: 'promoNavigationUrl',
};

const routeGetIdList = Object.fromEntries(
  Object.entries(subjects).map(([name, subject]) => [
    name,
    ({ params }: { params?: Record<string, unknown> }) => params?.[subject] as string | undefined,
  ]),
);

/**
 * `navigate` goes back to the route of that name when the stack holds one; the library alone would add a second. Only
 * another list of products, or the like, opens above the first, and Back finds that as it was. `push` always adds, but a
 * button pressed twice in a row, before its page covers it, opens one page.
 */
const returning = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    if (action.type === 'PUSH') {
      const top = state.routes[state.index];
      const { name, params } = action.payload as { name: string; params?: object };
      const isSame = top.name === name && JSON.stringify(top.params) === JSON.stringify(params);
      if (isSame && top.key === pushed.key && Date.now() - pushed.at < 1000) return state;
      const next = original.getStateForAction(state, action, options);
      const added = next?.routes.at(-1)?.key;
      if (added) pushed = { key: added, at: Date.now() };
      return next;
    }
    if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
    const { pop = true } = action.payload as { pop?: boolean };
    return original.getStateForAction(
      state,
      { ...action, payload: { ...action.payload, pop } },
      { ...options, routeGetIdList },
    );
  },
});

const screenOptions = (): NativeStackNavigationOptions => ({
  headerShown: false,
  gestureEnabled: false,
  animation: isMotionReduced() ? 'none' : 'slide_from_right',
});

/** What every stack of the app has in common: `<Stack.Navigator {...stackSettings} initialRouteName=…>`. */
export const stackSettings = { screenOptions, screenLayout: guardPage, UNSTABLE_router: returning };
