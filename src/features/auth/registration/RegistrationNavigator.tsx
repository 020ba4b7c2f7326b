import { pageConstants } from '../../../core/pageConstants';
import { stackSettings } from '../../../shell/returningRouter';
import type { Routes } from '../../../shell/routes';
import { createStackNavigator } from '../../../shell/stack';
import { EnterPerklinePage } from './EnterPerklinePage';
import { PersonalDetailsPage } from './PersonalDetailsPage';
import { SetPasswordPage } from './SetPasswordPage';
import { SignUpWithEmailPage } from './SignUpWithEmailPage';
import { WelcomeBackPage } from './WelcomeBackPage';

const Stack = createStackNavigator<Routes>();

export function RegistrationNavigator() {
  return (
    <Stack.Navigator {...stackSettings} initialRouteName={pageConstants.EnterPerklinePage}>
      <Stack.Screen name={pageConstants.EnterPerklinePage} component={EnterPerklinePage} />
      <Stack.Screen name={pageConstants.SignUpWithEmailPage} component={SignUpWithEmailPage} />
      <Stack.Screen name={pageConstants.PersonalDetailsPage} component={PersonalDetailsPage} />
      <Stack.Screen name={pageConstants.SetPasswordPage} component={SetPasswordPage} />
      <Stack.Screen name={pageConstants.WelcomeBackPage} component={WelcomeBackPage} />
    </Stack.Navigator>
  );
}
