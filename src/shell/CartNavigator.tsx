import { pageConstants } from '../core/pageConstants';
import { pages } from './pages';
import { stackSettings } from './returningRouter';
import type { Routes } from './routes';
import { createStackNavigator } from './stack';

const Stack = createStackNavigator<Routes>();

export function CartNavigator() {
  return (
    <Stack.Navigator {...stackSettings}>
      <Stack.Screen name={pageConstants.CartLandingPage} component={pages.CartLandingPage} />
    </Stack.Navigator>
  );
}
