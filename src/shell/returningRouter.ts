import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';

/** `navigate` goes back to the route of that name when the stack holds one. The library alone would add a second. */
const returning = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
    const { pop = true } = action.payload as { pop?: boolean };
    return original.getStateForAction(state, { ...action, payload: { ...action.payload, pop } }, options);
  },
});

const screenOptions: StackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  animation: 'slide_from_right',
  // In a browser the library would let a full-height screen grow beyond the window.
  cardStyle: { flex: 1 },
};

/** What every stack of the app has in common: `<Stack.Navigator {...stackSettings} initialRouteName=…>`. */
export const stackSettings = { screenOptions, UNSTABLE_router: returning };
