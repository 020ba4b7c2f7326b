import type { NavigationContainerRef } from '@react-navigation/native';

/** Only a browser has a history of its own. */
export const followBrowserHistory = (_navigation: NavigationContainerRef<ReactNavigation.RootParamList>) => () => {};
