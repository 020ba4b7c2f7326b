import { pageConstants } from '../../core/pageConstants';
import { LaterPage } from '../../shell/LaterPage';
import { stackSettings } from '../../shell/returningRouter';
import type { Routes } from '../../shell/routes';
import { createStackNavigator } from '../../shell/stack';
import { SuccessPage } from './SuccessPage';

const Stack = createStackNavigator<Routes>();

/** How payments are made, and how they and registrations end. */
export function CommonNavigator() {
  return (
    <Stack.Navigator {...stackSettings} initialRouteName={pageConstants.SuccessPage}>
      <Stack.Screen name={pageConstants.SuccessPage} component={SuccessPage} />
      <Stack.Screen name={pageConstants.SelectPaymentPage} component={LaterPage} />
    </Stack.Navigator>
  );
}
