import { pageConstants } from '../../../core/pageConstants';
import { stackSettings } from '../../../shell/returningRouter';
import type { Routes } from '../../../shell/routes';
import { createStackNavigator } from '../../../shell/stack';
import { ResetPasswordNewPage } from './ResetPasswordNewPage';
import { ResetPasswordPage } from './ResetPasswordPage';

const Stack = createStackNavigator<Routes>();

export function ResetPasswordNavigator() {
  return (
    <Stack.Navigator {...stackSettings} initialRouteName={pageConstants.ResetPasswordPage}>
      <Stack.Screen name={pageConstants.ResetPasswordPage} component={ResetPasswordPage} />
      <Stack.Screen name={pageConstants.ResetPasswordNewPage} component={ResetPasswordNewPage} />
    </Stack.Navigator>
  );
}
