import type { NavigatorScreenParams } from '@react-navigation/native';
import type { AccountRoutes } from '../features/account/routes';
import type { AuthRoutes, AuthStacks, RegistrationRoutes, ResetPasswordRoutes } from '../features/auth/routes';
import type { BillRoutes } from '../features/bills/routes';
import type { CartRoutes } from '../features/cart/routes';
import type { CatalogueRoutes } from '../features/catalogue/routes';
import type { CheckoutRoutes } from '../features/checkout/routes';
import type { ClubRoutes } from '../features/clubs/routes';
import type { ListRoutes } from '../features/lists/routes';
import type { LocationRoutes } from '../features/location/routes';
import type { LoyaltyRoutes } from '../features/loyalty/routes';
import type { OrderRoutes } from '../features/orders/routes';
import type { PaymentRoutes } from '../features/payment/routes';
import type { PharmacyRoutes } from '../features/pharmacy/routes';
import type { PrescriptionRoutes } from '../features/prescriptions/routes';
import type { ProductRoutes } from '../features/product/routes';
import type { stacks } from './stacks';

/** The parameters of each screen, as its area describes them. */
type Described = AccountRoutes &
  BillRoutes &
  CartRoutes &
  CatalogueRoutes &
  CheckoutRoutes &
  ClubRoutes &
  ListRoutes &
  LocationRoutes &
  LoyaltyRoutes &
  OrderRoutes &
  PaymentRoutes &
  PharmacyRoutes &
  PrescriptionRoutes &
  ProductRoutes;

type Placed = (typeof stacks)[keyof typeof stacks][number];

/** A screen that no stack holds would open nothing: its name is unknown until `stacks` has it. */
type Screens = AuthRoutes & RegistrationRoutes & ResetPasswordRoutes & Pick<Described, Placed>;

type Stacks = {
  [Name in keyof typeof stacks]: NavigatorScreenParams<Pick<Screens, (typeof stacks)[Name][number]>> | undefined;
};

/** The five tabs; their route names are also their labels. */
export type TabRoutes = {
  MyHalwen: undefined;
  Shop: Stacks['ShoppingNavigator'];
  Perkline: Stacks['PerklineNavigator'];
  Pharmacy: undefined;
  Cart: Stacks['CartNavigator'];
};

type DrawerRoutes = Pick<Stacks, 'ShoppingNavigator' | 'AccountNavigator' | 'CartNavigator'> & {
  BottomTab: NavigatorScreenParams<TabRoutes> | undefined;
};

type Everything = Screens &
  AuthStacks &
  Stacks &
  TabRoutes &
  DrawerRoutes & { DrawerNavigator: NavigatorScreenParams<DrawerRoutes> | undefined };

declare global {
  namespace ReactNavigation {
    // What the library's own hooks and references know.
    interface RootParamList extends Everything {}
  }
}
