import { type NavigationAction, NavigationContainer } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StatusBar } from 'react-native';
import { useSelector } from 'react-redux';
import { leaveAccount } from '../core/leaveAccount';
import { navigationRef } from '../core/navigationRef';
import { pageConstants } from '../core/pageConstants';
import { hasSignInRunOut } from '../core/signIn';
import type { AppState } from '../core/store';
import { afterFrame } from '../platform/afterFrame';
import { followBrowserHistory } from '../platform/browserHistory';
import { followPages } from '../platform/pageFocus';
import { onLink } from '../platform/incomingLinks';
import { quietMoment } from '../platform/quietMoment';
import { TrackError } from '../platform/trackError';
import { area } from '../shell/area';
import { colorThemes } from '../shell/colorThemes';
import { FaultGuard } from '../shell/FaultGuard';
import { stackSettings } from '../shell/returningRouter';
import type { Routes } from '../shell/routes';
import { createStackNavigator } from '../shell/stack';
import { SheetHost } from '../shell/widgets/openSheet';
import { ToastHost, toastConfig } from '../shell/widgets/toast';
import { linkTarget } from './links';
import { AuthNavigator, pageOf, warmUpPages } from './pages';
import { screenTrace } from './screenTrace';
import type { Start } from './startUp';

const Root = createStackNavigator<Routes>();
const Overlays = area(async () => {
  await quietMoment();
  return (await import('./Overlays')).Overlays;
}, null);

const stacks = [
  'RegistrationNavigator',
  'ResetPasswordNavigator',
  'CheckoutNavigator',
  'AccountNavigator',
  'PharmacyNavigator',
  'WebviewNavigator',
  'ShoppingNavigator',
  'BillsAndPrepaidNavigator',
  'PerklineNavigator',
  'CommonNavigator',
  'DrawerNavigator',
  'CartNavigator',
] as const;

/** Routes that hold others; while such a route is innermost, its screen is still loading. */
const holders = new Set<string>([...stacks, 'AuthNavigator', 'BottomTab', 'Shop', 'Perkline', 'Cart']);

/** The root of all navigation, with what lies above every screen. */
export function Navigator({ isLoggedInUser, isExistingUser, link }: Start) {
  const isDark = useSelector((state: AppState) => state.appDarkMode);
  const seen = useRef('');

  const trackScreen = () => {
    const name = navigationRef.getCurrentRoute()?.name;
    if (name && !holders.has(name)) followPages(navigationRef.getCurrentRoute()?.key ?? '');
    if (!name || holders.has(name) || name === seen.current) return;
    seen.current = name;
    afterFrame()
      .then(quietMoment)
      .then(async () => {
        screenTrace(name); // the screen comes first, its reports after it
        (await import('./housekeeping')).keepHouse();
      })
      .catch(TrackError);
  };

  const start = () => {
    trackScreen();
    afterStart().catch(TrackError);
  };

  useEffect(() => followBrowserHistory(navigationRef), []);
  useEffect(() => onLink((address) => followLink(address).catch(TrackError)), []);

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={isDark ? colorThemes.darkModeColor : colorThemes.lightModeColor}
      initialState={link && { routes: [{ name: pageConstants.DrawerNavigator, params: link }] }}
      navigationInChildEnabled
      documentTitle={{ enabled: false }}
      onUnhandledAction={reportLostWay}
      onReady={start}
      onStateChange={trackScreen}
    >
      <Root.Navigator
        {...stackSettings}
        initialRouteName={isLoggedInUser ? pageConstants.DrawerNavigator : pageConstants.AuthNavigator}
      >
        <Root.Screen name={pageConstants.AuthNavigator}>
          {() => <AuthNavigator isExistingUser={isExistingUser} />}
        </Root.Screen>
        {stacks.map((name) => (
          <Root.Screen key={name} name={name} component={pageOf(name)} />
        ))}
      </Root.Navigator>
      <StatusBar barStyle={isDark ? 'light-content' : 'dark-content'} />
      <FaultGuard>
        <Overlays />
      </FaultGuard>
      <SheetHost />
      <ToastHost config={toastConfig} />
    </NavigationContainer>
  );
}

/** A name that comes from outside, such as a message's, may belong to no screen: nothing opens then. */
function reportLostWay({ payload }: NavigationAction) {
  if (payload && 'name' in payload) TrackError(new Error(`No screen has the name ${payload.name}`));
}

/** What the first screen need not wait for. */
async function afterStart() {
  await quietMoment();
  const { freshchatInit } = await import('../features/pharmacy/freshchat');
  await freshchatInit();
  await warmUpPages();
}

async function followLink(address: string) {
  const target = linkTarget(address);
  if (!target) return;
  const name = pageConstants.DrawerNavigator;
  if (await hasSignInRunOut()) await leaveAccount({ opens: { name, params: target } });
  else navigationRef.navigate(name, target);
}
