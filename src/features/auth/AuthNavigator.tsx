import { createStackNavigator } from '@react-navigation/stack';
import { pageConstants } from '../../core/pageConstants';
import { area } from '../../shell/area';
import { stackSettings } from '../../shell/returningRouter';
import type { Routes } from '../../shell/routes';
import { LoginPage } from './LoginPage';

const Stack = createStackNavigator<Routes>();

const LaterPage = area(async () => (await import('../../shell/LaterPage')).LaterPage);
const PasswordPage = area(async () => (await import('./PasswordPage')).PasswordPage);

/** Whoever has signed in on this phone before begins at the sign-in page, anybody else with the walkthrough. */
export function AuthNavigator({ isExistingUser }: { isExistingUser: boolean }) {
  return (
    <Stack.Navigator
      {...stackSettings}
      initialRouteName={isExistingUser ? pageConstants.LoginPage : pageConstants.OnboardingPage}
    >
      <Stack.Screen name={pageConstants.OnboardingPage} component={LaterPage} />
      <Stack.Screen name={pageConstants.LoginPage} component={LoginPage} />
      <Stack.Screen name={pageConstants.PasswordPage} component={PasswordPage} />
      <Stack.Screen name={pageConstants.OtpPage} component={LaterPage} />
    </Stack.Navigator>
  );
}
