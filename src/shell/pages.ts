import { imageConstants } from '../core/imageConstants';
import { TrackError } from '../core/trackError';
import { fetchPictures } from '../platform/picturesAhead';
import { area, quietMoment } from './area';
import { laterRoutes } from './laterRoutes';

const LaterPage = area(async () => (await import('./LaterPage')).LaterPage);
const comingLater = Object.fromEntries(laterRoutes.map((name) => [name, LaterPage])) as Record<
  (typeof laterRoutes)[number],
  typeof LaterPage
>;

/**
 * What the routes of the shell's navigators open: a screen, or the stack of a feature. Each loads when it is first
 * opened, or by `warmUpPages` in this order.
 */
export const pages = {
  AuthNavigator: area(async () => (await import('../features/auth/AuthNavigator')).AuthNavigator),
  DrawerNavigator: area(async () => (await import('./DrawerNavigator')).DrawerNavigator),
  MyHalwenLandingPage: area(async () => (await import('../features/home/MyHalwenLandingPage')).MyHalwenLandingPage),
  ShoppingNavigator: area(async () => (await import('./ShoppingNavigator')).ShoppingNavigator),
  ShoppingLandingPage: area(
    async () => (await import('../features/catalogue/ShoppingLandingPage')).ShoppingLandingPage,
  ),
  CategoryLandingPage: area(
    async () => (await import('../features/catalogue/CategoryLandingPage')).CategoryLandingPage,
  ),
  CartNavigator: area(async () => (await import('./CartNavigator')).CartNavigator),
  RegistrationNavigator: area(
    async () => (await import('../features/auth/RegistrationNavigator')).RegistrationNavigator,
  ),
  ResetPasswordNavigator: area(
    async () => (await import('../features/auth/ResetPasswordNavigator')).ResetPasswordNavigator,
  ),
  CommonNavigator: area(async () => (await import('../features/payment/CommonNavigator')).CommonNavigator),
  ...comingLater,
};

/** What still has to show without a connection: the chosen tabs, failures, the loyalty card at the till. */
const offlinePictures = () => [
  imageConstants.Home,
  imageConstants.HomeActive,
  imageConstants.SearchActive,
  imageConstants.PlusCircleActive,
  imageConstants.CartActive,
  imageConstants.ErrorScenario,
  imageConstants.Close,
  imageConstants.CloseWhite,
  imageConstants.CloseWhite24,
  imageConstants.PerklineBlue,
  imageConstants.PerklineStaff,
  imageConstants.PerklineLogo,
];

/** Loads what isn't open yet while there is nothing else to do, so that a tap finds it ready. */
export async function warmUpPages() {
  fetchPictures(offlinePictures());
  for (const page of new Set<{ warmUp: () => Promise<unknown> }>(Object.values(pages))) {
    await quietMoment();
    await page.warmUp().catch(TrackError);
  }
}
