import { type NavigatorScreenParams, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp, StackScreenProps } from '@react-navigation/stack';
import type { pageConstants } from '../core/pageConstants';
import type { AuthRoutes, AuthStacks, RegistrationRoutes, ResetPasswordRoutes } from '../features/auth/routes';
import type { CommonRoutes } from '../features/payment/routes';

/** Screens whose parameters nobody has described yet: anything goes until their feature declares them. */
type Undescribed<Name extends string> = { [Route in Name]: object | undefined };

type ShoppingRoutes = Undescribed<
  | 'ShoppingLandingPage'
  | 'ConfirmNewDeliveryAddressDetailsPage'
  | 'SavedAddressPage'
  | 'AlgoliaSearchPage'
  | 'AddEditAddressPage'
  | 'DepartmentsPage'
  | 'CheckOutOrderDetailsPage'
  | 'OTCCartPage'
  | 'ShoppingCartPage'
  | 'CreateVoucherPage'
  | 'DepartmentNavigationPage'
  | 'ReviewPage'
  | 'MyListPage'
  | 'MyOrderPage'
  | 'OrderTrackingPage'
  | 'PromoNavigationPage'
  | 'MyCartOrdersPage'
  | 'MyFavoritesPage'
  | 'DigitalVouchersPage'
  | 'BrandAtoZLandingPage'
  | 'PromotionLandingPage'
> &
  CartRoutes & {
    /** `linkURL` is the listing query; a link from outside gives nothing else. */
    CategoryListingPage: { linkURL: string; title?: string; trackTitle?: string; [more: string]: unknown };
    CategoryLandingPage: { code: string; [more: string]: unknown };
    ProductDetailsPage: { productCode: string; [more: string]: unknown };
    OrderDetailsPage: { orderNumber: string; [more: string]: unknown };
  };

type CartRoutes = { CartLandingPage: undefined };

type AccountRoutes = Undescribed<
  | 'ProfilePage'
  | 'MyProfileLandingPage'
  | 'EditProfilePage'
  | 'AddDependantPage'
  | 'EnterNewDetailsPage'
  | 'ProfilePicPage'
  | 'ShopManagementPage'
  | 'ChangePasswordPage'
  | 'HelpCenterPage'
  | 'AppSettingsPage'
  | 'StoreLocatorPage'
  | 'MedicalDetailsPage'
  | 'StoreDetailsPage'
  | 'NotificationPage'
  | 'BurgerMenuPage'
  | 'MyAccountPage'
>;

type PharmacyRoutes = Undescribed<
  | 'PharmacyLandingPageNew'
  | 'HowWouldYouLikeToGetYourMedicationPage'
  | 'DoYouWantToClaimMedicationPage'
  | 'ClaimMedicalAidForOrderPage'
  | 'PrescriptionDetails'
  | 'MedicalInformation'
  | 'BookingTypePage'
  | 'WhatDoYouNeedHelpPage'
  | 'YourDependantMedicalProfilePage'
  | 'AddMedicalAidPage'
  | 'WhoIsTheScriptForPage'
  | 'MedicationTypePage'
  | 'CompleteYourMedicalProfilePage'
  | 'YourMedicalInfoPage'
  | 'EnterDetailsScriptFetchPage'
  | 'MedicationOrderSubmittedPage'
  | 'ManageRepeatOrder'
  | 'PrescriptionPage'
  | 'OrderNewPrescription'
  | 'UploadingScriptPage'
  | 'OverTheCounterMedication'
  | 'YourOrderPage'
  | 'YourScriptsPage'
  | 'Processingmedication'
  | 'EnterPatientDetailsPage'
  | 'ClaimMedicationPage'
>;

type PerklineRoutes = Undescribed<
  | 'PerklineLandingPage'
  | 'OnBoardingStructure'
  | 'Clubpage'
  | 'AddEditChildPage'
  | 'CashbackWalletPage'
  | 'PartnersLandingPage'
  | 'ClubLandingPage'
  | 'SeniorsClubPage'
  | 'PerklinePointsDetailPage'
  | 'PerklineDealsPage'
  | 'PartnerCategoryPage'
  | 'TransactionLandingPage'
  | 'WelcomeBabyClubPage'
  | 'BabyClubHomePage'
  | 'PerklineDealsLandingPage'
  | 'DealsLockedPage'
  | 'CyclePage'
>;

type CheckoutRoutes = Undescribed<
  | 'WhoIsTheOrderForPage'
  | 'ClaimFromMedicalAid'
  | 'StoreSearchPage'
  | 'ReturningUserShoppingPage'
  | 'ReturningUserOTCPage'
  | 'ExistingMedicalAidPage'
  | 'ShoppingOrderConfirmationPage'
  | 'SelectDeliveryMethodPage'
>;

type BillsAndPrepaidRoutes = Undescribed<
  | 'BillsAndPrepaidPage'
  | 'AddBillPage'
  | 'AddPrepaidMeterPage'
  | 'AddDStvPage'
  | 'PayTrafficFinePage'
  | 'TransactionConfirmationPage'
  | 'TransactionDetaisPage'
  | 'TransactionHistoryPage'
  | 'SelectAmountPage'
  | 'TrafficFineDetailsPage'
>;

type WebviewRoutes = Undescribed<'PaymentPage'> & { WebviewPage: { url: string; personID?: string } | undefined };

/** The five tabs; their route names are also their labels. */
export type TabRoutes = {
  MyHalwen: undefined;
  Shop: NavigatorScreenParams<ShoppingRoutes> | undefined;
  Perkline: NavigatorScreenParams<PerklineRoutes> | undefined;
  Pharmacy: undefined;
  Cart: NavigatorScreenParams<CartRoutes> | undefined;
};

type DrawerRoutes = {
  BottomTab: NavigatorScreenParams<TabRoutes> | undefined;
  ShoppingNavigator: NavigatorScreenParams<ShoppingRoutes> | undefined;
  AccountNavigator: NavigatorScreenParams<AccountRoutes> | undefined;
  CartNavigator: NavigatorScreenParams<CartRoutes> | undefined;
};

type RootRoutes = AuthStacks &
  Omit<DrawerRoutes, 'BottomTab'> & {
    CheckoutNavigator: NavigatorScreenParams<CheckoutRoutes> | undefined;
    PharmacyNavigator: NavigatorScreenParams<PharmacyRoutes> | undefined;
    WebviewNavigator: NavigatorScreenParams<WebviewRoutes> | undefined;
    BillsAndPrepaidNavigator: NavigatorScreenParams<BillsAndPrepaidRoutes> | undefined;
    PerklineNavigator: NavigatorScreenParams<PerklineRoutes> | undefined;
    CommonNavigator: NavigatorScreenParams<CommonRoutes> | undefined;
    DrawerNavigator: NavigatorScreenParams<DrawerRoutes> | undefined;
  };

type Described = RootRoutes &
  DrawerRoutes &
  TabRoutes &
  AuthRoutes &
  RegistrationRoutes &
  ResetPasswordRoutes &
  ShoppingRoutes &
  AccountRoutes &
  PharmacyRoutes &
  PerklineRoutes &
  CheckoutRoutes &
  BillsAndPrepaidRoutes &
  CommonRoutes &
  WebviewRoutes;

type NamedPage = (typeof pageConstants)[keyof typeof pageConstants];

/**
 * Every route of the app with its parameters. A screen may name any of them, wherever it is registered: the navigator
 * that holds the asking screen is asked first, then those around it, then those below.
 */
export type Routes = { [Name in keyof Described]: Described[Name] } & Undescribed<Exclude<NamedPage, keyof Described>>;

declare global {
  namespace ReactNavigation {
    // What the library's own hooks and references know.
    interface RootParamList extends Routes {}
  }
}

/** What a screen receives: `function LoginPage({ route, navigation }: PageProps<'LoginPage'>)`. */
export type PageProps<Name extends keyof Routes> = StackScreenProps<Routes, Name>;

/** Navigation for widgets, which belong to no route of their own. */
export const useAppNavigation = () => useNavigation<StackNavigationProp<Routes>>();
