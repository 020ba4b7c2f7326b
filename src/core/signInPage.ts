import { StackActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import { pageConstants } from './pageConstants';

type State = NavigationState | PartialState<NavigationState>;
type Route = State['routes'][number];
type NewRoute = PartialState<NavigationState>['routes'][number];

/** The page of the outermost stack that a visitor left to sign in. */
let left: string | undefined;

/** Leads a visitor to the sign-in page. Once signed in, they stand where they were: see `visitorsPages`. */
export function openSignInPage() {
  const { routes = [], index = 0 } = navigationRef.getRootState() ?? {};
  left = routes[index]?.key;
  const signInPage = { screen: pageConstants.LoginPage, params: { frompage: 'visitorspage' } };
  navigationRef.dispatch(StackActions.push(pageConstants.AuthNavigator, signInPage)); // never back to one beneath
}

const signInStacks: string[] = [
  pageConstants.AuthNavigator,
  pageConstants.RegistrationNavigator,
  pageConstants.ResetPasswordNavigator,
];

/**
 * Where the visitor was who has just signed in, above what Back leads to; nothing when they came another way. All pages
 * begin anew, since what they show was read for nobody.
 */
export function visitorsPages(): NewRoute[] {
  const { routes = [] } = navigationRef.getRootState() ?? {};
  const place = routes.findIndex(({ key }) => key === left);
  left = undefined;
  return routes
    .slice(0, place + 1)
    .filter(({ name }) => !signInStacks.includes(name))
    .map(begunAnew);
}

/** A route that holds others is described by them; its parameters only say which came first. */
const begunAnew = ({ name, params, state }: Route): NewRoute =>
  state
    ? { name, state: { index: state.index, routes: state.routes.map((route) => begunAnew(route as Route)) } }
    : { name, params };
