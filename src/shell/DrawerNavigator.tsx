import { createDrawerNavigator, type DrawerNavigationOptions } from '@react-navigation/drawer';
import { pageConstants } from '../core/pageConstants';
import { area, quietMoment } from './area';
import { BottomTab } from './BottomTab';
import { pages } from './pages';
import type { Routes } from './routes';
import { widthPx } from './sizing';

const Drawer = createDrawerNavigator<Routes>();

// The closed drawer holds its menu already. It must not keep the first tab waiting.
const BurgerMenuPage = area(async () => {
  await quietMoment();
  return (await import('./BurgerMenuPage')).BurgerMenuPage;
});

const screenOptions: DrawerNavigationOptions = {
  headerShown: false,
  swipeEdgeWidth: 0, // only the header's menu button opens the drawer
  drawerStyle: { width: widthPx(335) },
};

/** The signed-in app: the tab bar, and the stacks that a tab's screen opens in its place. */
export function DrawerNavigator() {
  return (
    <Drawer.Navigator
      initialRouteName={pageConstants.BottomTab}
      screenOptions={screenOptions}
      drawerContent={({ navigation }) => <BurgerMenuPage navigation={navigation} />}
    >
      <Drawer.Screen name={pageConstants.BottomTab} component={BottomTab} />
      <Drawer.Screen name={pageConstants.ShoppingNavigator} component={pages.ShoppingNavigator} />
      <Drawer.Screen name={pageConstants.AccountNavigator} component={pages.AccountNavigator} />
      <Drawer.Screen name={pageConstants.CartNavigator} component={pages.CartNavigator} />
    </Drawer.Navigator>
  );
}
