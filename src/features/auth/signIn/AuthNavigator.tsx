import { useEffect } from 'react';
import { pageConstants } from '../../../core/pageConstants';
import { quietMoment } from '../../../platform/quietMoment';
import { TrackError } from '../../../platform/trackError';
import { area } from '../../../shell/area';
import { stackSettings } from '../../../shell/returningRouter';
import type { Routes } from '../../../shell/routes';
import { createStackNavigator } from '../../../shell/stack';
import { LoginPage } from './LoginPage';
import { OnboardingPage } from './OnboardingPage';

const Stack = createStackNavigator<Routes>();

// One of the two pages above opens the app; what follows them loads meanwhile.
const PasswordPage = area(async () => (await import('./PasswordPage')).PasswordPage);
const OtpPage = area(async () => (await import('./OtpPage')).OtpPage);

/** Whoever has signed in on this phone before begins at the sign-in page, anybody else with the walkthrough. */
export function AuthNavigator({ isExistingUser }: { isExistingUser: boolean }) {
  useEffect(() => {
    quietMoment()
      .then(() => Promise.all([PasswordPage.warmUp(), OtpPage.warmUp()]))
      .catch(TrackError);
  }, []);

  return (
    <Stack.Navigator
      {...stackSettings}
      initialRouteName={isExistingUser ? pageConstants.LoginPage : pageConstants.OnboardingPage}
    >
      <Stack.Screen name={pageConstants.OnboardingPage} component={OnboardingPage} />
      <Stack.Screen name={pageConstants.LoginPage} component={LoginPage} />
      <Stack.Screen name={pageConstants.PasswordPage} component={PasswordPage} />
      <Stack.Screen name={pageConstants.OtpPage} component={OtpPage} />
    </Stack.Navigator>
  );
}
