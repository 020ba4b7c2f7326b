import type { ComponentType } from 'react';
import { pageConstants } from '../core/pageConstants';
import { pages } from './pages';
import { stackSettings } from './returningRouter';
import type { Routes } from './routes';
import { createStackNavigator } from './stack';

const Stack = createStackNavigator<Routes>();

const screens = [
  'ShoppingLandingPage',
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
  'CategoryLandingPage',
  'BrandAtoZLandingPage',
  'PromotionLandingPage',
] as const;

/** The stack in which everything between a product and its delivery lives. */
export function ShoppingNavigator() {
  return (
    <Stack.Navigator {...stackSettings} initialRouteName={pageConstants.ShoppingLandingPage}>
      {screens.map((name) => (
        <Stack.Screen key={name} name={name} component={pages[name] as ComponentType} />
      ))}
    </Stack.Navigator>
  );
}
