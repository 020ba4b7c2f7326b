import {
  type ParamListBase,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
} from '@react-navigation/native';

type TabState = TabNavigationState<ParamListBase>;

/**
 * Back leads to the tab that the customer came from, and at last to the home tab: it lies beneath every other, also
 * beneath one that a link has opened, and nothing lies beneath it.
 */
function rooted<State extends object | null>(state: State): State {
  if (!state || !('history' in state)) return state;
  const { routes, index, history } = state as unknown as TabState;
  const home = { type: 'route' as const, key: routes[0].key };
  const others = index ? history.filter(({ key }) => key !== home.key) : [];
  const isRooted = history.length === others.length + 1 && history[0].key === home.key;
  return isRooted ? state : { ...state, history: [home, ...others] };
}

export function homeFirstRouter(options: TabRouterOptions): ReturnType<typeof TabRouter> {
  const router = TabRouter({ ...options, backBehavior: 'history' });
  return {
    ...router,
    getInitialState: (config) => rooted(router.getInitialState(config)),
    getRehydratedState: (partial, config) => rooted(router.getRehydratedState(partial, config)),
    getStateForRouteFocus: (state, key) => rooted(router.getStateForRouteFocus(state, key)),
    getStateForAction: (state, action, config) => rooted(router.getStateForAction(state, action, config)),
  };
}
