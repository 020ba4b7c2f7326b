import { createStackNavigator } from '@react-navigation/stack';
import { pageConstants } from '../../core/pageConstants';
import { LaterPage } from '../../shell/LaterPage';
import { stackSettings } from '../../shell/returningRouter';
import type { Routes } from '../../shell/routes';

const Stack = createStackNavigator<Routes>();

export function RegistrationNavigator() {
  return (
    <Stack.Navigator {...stackSettings} initialRouteName={pageConstants.EnterPerklinePage}>
      <Stack.Screen name={pageConstants.EnterPerklinePage} component={LaterPage} />
      <Stack.Screen name={pageConstants.SignUpWithEmailPage} component={LaterPage} />
      <Stack.Screen name={pageConstants.PersonalDetailsPage} component={LaterPage} />
      <Stack.Screen name={pageConstants.SetPasswordPage} component={LaterPage} />
      <Stack.Screen name={pageConstants.WelcomeBackPage} component={LaterPage} />
    </Stack.Navigator>
  );
}
