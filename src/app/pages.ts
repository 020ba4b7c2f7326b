import type { ComponentType, ReactElement } from 'react';
import { imageConstants } from '../core/imageConstants';
import { accountPages } from '../features/account/pages';
import { billsPages } from '../features/bills/pages';
import { cartPages } from '../features/cart/pages';
import { cataloguePages } from '../features/catalogue/pages';
import { checkoutPages } from '../features/checkout/pages';
import { clubsPages } from '../features/clubs/pages';
import { contentAreas } from '../features/content/contentRenderers';
import { homePages } from '../features/home/pages';
import { listsPages } from '../features/lists/pages';
import { locationPages } from '../features/location/pages';
import { loyaltyPages } from '../features/loyalty/pages';
import { ordersPages } from '../features/orders/pages';
import { paymentPages } from '../features/payment/pages';
import { pharmacyPages } from '../features/pharmacy/pages';
import { prescriptionsPages } from '../features/prescriptions/pages';
import { productPages } from '../features/product/pages';
import { connectionCameBack } from '../platform/network';
import { fetchPictures } from '../platform/picturesAhead';
import { quietMoment } from '../platform/quietMoment';
import { TrackError } from '../platform/trackError';
import { type Area, area } from '../shell/area';
import type { PageTable } from '../shell/routes';
import { stacks } from './stacks';

/** It alone is told something by the start. */
export const AuthNavigator = area(async () => (await import('../features/auth/signIn/AuthNavigator')).AuthNavigator);

const stackPages = Object.fromEntries(
  (Object.keys(stacks) as (keyof typeof stacks)[]).map((name) => [
    name,
    async () => (await import('./stackOf')).stackOf(name),
  ]),
) as Record<keyof typeof stacks, () => Promise<() => ReactElement>>;

/** Every screen that there is, in the order in which `warmUpPages` loads them. */
const loaders = {
  DrawerNavigator: async () => (await import('./DrawerNavigator')).DrawerNavigator,
  ...homePages,
  ...stackPages, // whatever is tapped opens in a stack
  ...cartPages,
  ...checkoutPages,
  ...paymentPages,
  ...cataloguePages,
  ...productPages,
  ...loyaltyPages,
  ...pharmacyPages,
  RegistrationNavigator: async () =>
    (await import('../features/auth/registration/RegistrationNavigator')).RegistrationNavigator,
  ResetPasswordNavigator: async () =>
    (await import('../features/auth/resetPassword/ResetPasswordNavigator')).ResetPasswordNavigator,
  ...listsPages,
  ...locationPages,
  ...ordersPages,
  ...prescriptionsPages,
  ...clubsPages,
  ...billsPages,
  ...accountPages,
  BurgerMenuPage: async () => (await import('./BurgerMenuPage')).BurgerMenuPage,
} satisfies PageTable;

type Name = keyof typeof loaders;

const ofPayment: Name[] = [
  'SuccessPage',
  'ShoppingOrderConfirmationPage',
  'TransactionDetaisPage',
  'TransactionConfirmationPage',
];
const ofMedicine: Name[] = ['SuccessPage', 'ShoppingOrderConfirmationPage'];

/**
 * What tells how an order ended, by the page that sends it. That opens only with their code: if it couldn't load any more
 * afterwards, the customer would read of a failure and order again.
 */
const results: Partial<Record<Name, Name[]>> = {
  SelectPaymentPage: ofPayment,
  PaymentPage: ofPayment,
  ClaimFromMedicalAid: ofMedicine,
  ExistingMedicalAidPage: ofMedicine,
  AddMedicalAidPage: ofMedicine,
  HowWouldYouLikeToGetYourMedicationPage: ['MedicationOrderSubmittedPage'],
};

async function load(name: Name) {
  const page = loaders[name]() as Promise<ComponentType<object>>;
  const others = (results[name] ?? []).map((result) => pages[result].warmUp());
  return (await Promise.all([page, ...others]))[0];
}

const pages = Object.fromEntries(
  (Object.keys(loaders) as Name[]).map((name) => [name, area(() => load(name))]),
) as Record<Name, Area<object>>;

/** The screen or stack of that name. */
export const pageOf = (name: Name) => pages[name];

/** What still has to show without a connection: the chosen tabs, the search's switch, failures, the card at the till. */
const offlinePictures = () => [
  imageConstants.Home,
  imageConstants.HomeActive,
  imageConstants.SearchActive,
  imageConstants.PlusCircleActive,
  imageConstants.CartActive,
  imageConstants.RightTab,
  imageConstants.RightTabInactive,
  imageConstants.TabLeft,
  imageConstants.LeftTabInactive,
  imageConstants.ErrorScenario,
  imageConstants.Chevron,
  imageConstants.Close,
  imageConstants.CloseWhite,
  imageConstants.CloseWhite24,
  imageConstants.PerklineBlue,
  imageConstants.PerklineStaff,
  imageConstants.PerklineLogo,
];

/** A slow connection brings several of the small files as soon as one. */
const loadedTogether = 6;

/** Loads what isn't open yet while there is nothing else to do, so that a tap finds it ready. */
export async function warmUpPages() {
  fetchPictures(offlinePictures());
  const waiting = [pages.ShoppingNavigator, AuthNavigator, ...contentAreas(), ...Object.values(pages)];
  while (waiting.length > 0) {
    await quietMoment();
    await Promise.all(waiting.splice(0, loadedTogether).map(warmUp));
  }
}

/** Code that a lost connection keeps away comes with the next one, and the rest after it. */
async function warmUp(page: Pick<Area<object>, 'warmUp'>): Promise<void> {
  try {
    await page.warmUp();
  } catch (error) {
    if (await connectionCameBack()) return warmUp(page);
    TrackError(error);
  }
}
