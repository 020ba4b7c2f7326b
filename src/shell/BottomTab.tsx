import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useNavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { pages } from './pages';
import type { Routes } from './routes';
import { TabBar } from './TabBar';

const Tab = createBottomTabNavigator<Routes>();

/** The five tabs; a return to one of them starts at its first screen. */
export function BottomTab() {
  return (
    <Tab.Navigator
      screenOptions={{ headerShown: false }}
      screenLayout={({ route, children }) => <Kept tab={route.key}>{children}</Kept>}
      tabBar={(props) => <TabBar {...props} />}
    >
      <Tab.Screen name="MyHalwen" component={pages.MyHalwenLandingPage} />
      <Tab.Screen name="Shop" component={pages.ShoppingNavigator} />
      <Tab.Screen name="Perkline" component={pages.PerklineNavigator} />
      <Tab.Screen name="Pharmacy" component={pages.PharmacyLandingPageNew} />
      <Tab.Screen name="Cart" component={pages.CartNavigator} />
    </Tab.Navigator>
  );
}

/** Takes a tab down when another one is chosen. A screen that only covers the tab bar leaves it as it is. */
function Kept({ tab, children }: { tab: string; children: ReactNode }) {
  const chosen = useNavigationState((state) => state.routes[state.index].key);
  return tab === chosen ? children : null;
}
