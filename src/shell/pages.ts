import { TrackError } from '../core/trackError';
import { type Area, area, quietMoment } from './area';
import { laterRoutes } from './laterRoutes';

const LaterPage = area(() => import('./LaterPage').then((module) => module.LaterPage));
const comingLater = Object.fromEntries(laterRoutes.map((name) => [name, LaterPage])) as Record<
  (typeof laterRoutes)[number],
  typeof LaterPage
>;

/**
 * What the routes of the shell's navigators open: a screen, or the stack of a feature. Each loads when it is first
 * opened, or by `warmUpPages` in this order.
 */
export const pages = {
  AuthNavigator: LaterPage as Area<{ isExistingUser: boolean }>,
  DrawerNavigator: area(() => import('./DrawerNavigator').then((module) => module.DrawerNavigator)),
  MyHalwenLandingPage: LaterPage,
  ShoppingNavigator: area(() => import('./ShoppingNavigator').then((module) => module.ShoppingNavigator)),
  CartNavigator: area(() => import('./CartNavigator').then((module) => module.CartNavigator)),
  RegistrationNavigator: LaterPage,
  ResetPasswordNavigator: LaterPage,
  ...comingLater,
};

/** Loads what isn't open yet while there is nothing else to do, so that a tap finds it ready. */
export async function warmUpPages() {
  for (const page of new Set<{ warmUp: () => Promise<unknown> }>(Object.values(pages))) {
    await quietMoment();
    await page.warmUp().catch(TrackError);
  }
}
