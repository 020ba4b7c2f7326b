import type { Routes } from './routes';

/**
 * Screens and whole stacks that are still to come: opened, they all say so on the same page. Whoever builds one takes it
 * off here and enters it in `pages`.
 */
export const laterRoutes = [
  // Stacks
  'CheckoutNavigator',
  'AccountNavigator',
  'PharmacyNavigator',
  'WebviewNavigator',
  'BillsAndPrepaidNavigator',
  'PerklineNavigator',
  // Tabs
  'PharmacyLandingPageNew',
  // Screens of the shop and cart stacks
  'ConfirmNewDeliveryAddressDetailsPage',
  'SavedAddressPage',
  'AlgoliaSearchPage',
  'AddEditAddressPage',
  'DepartmentsPage',
  'CartLandingPage',
  'CheckOutOrderDetailsPage',
  'OTCCartPage',
  'ShoppingCartPage',
  'CreateVoucherPage',
  'ProductDetailsPage',
  'DepartmentNavigationPage',
  'ReviewPage',
  'MyListPage',
  'MyOrderPage',
  'OrderDetailsPage',
  'OrderTrackingPage',
  'PromoNavigationPage',
  'MyCartOrdersPage',
  'MyFavoritesPage',
  'CategoryListingPage',
  'DigitalVouchersPage',
  'BrandAtoZLandingPage',
  'PromotionLandingPage',
] as const satisfies (keyof Routes)[];
