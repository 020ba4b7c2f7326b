import { StackActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import { pageConstants } from './pageConstants';

type State = NavigationState | PartialState<NavigationState>;
type Route = State['routes'][number];

/** The page of the outermost stack that a visitor left to sign in. */
let left: string | undefined;

/** Leads a visitor to the sign-in page. Once signed in, they stand where they were: see `visitorsPage`. */
export function openSignInPage() {
  const { routes = [], index = 0 } = navigationRef.getRootState() ?? {};
  left = routes[index]?.key;
  const signInPage = { screen: pageConstants.LoginPage, params: { frompage: 'visitorspage' } };
  navigationRef.dispatch(StackActions.push(pageConstants.AuthNavigator, signInPage)); // never back to one beneath
}

/**
 * Where the visitor was who has just signed in; nothing when they came another way. The page begins anew, since what it
 * shows was read for nobody.
 */
export function visitorsPage(): PartialState<NavigationState>['routes'][number] | undefined {
  const page = navigationRef.getRootState()?.routes.find(({ key }) => key === left);
  left = undefined;
  return page && begunAnew(page);
}

/** A route that holds others is described by them; its parameters only say which came first. */
const begunAnew = ({ name, params, state }: Route): PartialState<NavigationState>['routes'][number] =>
  state
    ? { name, state: { index: state.index, routes: state.routes.map((route) => begunAnew(route as Route)) } }
    : { name, params };
