import {
  createNavigatorFactory,
  type ParamListBase,
  type TabNavigationState,
  useNavigationBuilder,
} from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { guardPage } from '../shell/guardPage';
import { homeFirstRouter } from './homeFirstRouter';
import { pageOf } from './pages';
import { TabBar } from './TabBar';

type Options = Parameters<typeof useNavigationBuilder>[1];

/** Only the chosen tab stands: a tab that is left is torn down, and a return to it starts at its first screen. */
function Tabs(props: Options) {
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder(homeFirstRouter, props);
  const { key } = state.routes[state.index];
  return (
    <NavigationContent>
      <View style={styles.page}>
        {/* Its bottom edge is the bar's, not the phone's. */}
        <SafeAreaProvider>
          <View key={key} style={styles.page}>
            {descriptors[key].render()}
          </View>
        </SafeAreaProvider>
        <TabBar state={state as TabNavigationState<ParamListBase>} navigation={navigation} />
      </View>
    </NavigationContent>
  );
}

const Tab = createNavigatorFactory(Tabs)();

/** The five tabs of the signed-in app. */
export function BottomTab() {
  return (
    <Tab.Navigator screenLayout={guardPage}>
      <Tab.Screen name="MyHalwen" component={pageOf('MyHalwen')} />
      <Tab.Screen name="Shop" component={pageOf('ShoppingNavigator')} />
      <Tab.Screen name="Perkline" component={pageOf('PerklineNavigator')} />
      <Tab.Screen name="Pharmacy" component={pageOf('PharmacyLandingPageNew')} />
      <Tab.Screen name="Cart" component={pageOf('CartNavigator')} />
    </Tab.Navigator>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
