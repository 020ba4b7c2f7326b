import { createStackNavigator } from '@react-navigation/stack';
import { pageConstants } from '../../core/pageConstants';
import { LaterPage } from '../../shell/LaterPage';
import { stackSettings } from '../../shell/returningRouter';
import type { Routes } from '../../shell/routes';

const Stack = createStackNavigator<Routes>();

export function ResetPasswordNavigator() {
  return (
    <Stack.Navigator {...stackSettings} initialRouteName={pageConstants.ResetPasswordPage}>
      <Stack.Screen name={pageConstants.ResetPasswordPage} component={LaterPage} />
      <Stack.Screen name={pageConstants.ResetPasswordNewPage} component={LaterPage} />
    </Stack.Navigator>
  );
}
