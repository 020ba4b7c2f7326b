import type { NavigationContainerRef } from '@react-navigation/native';

/** Only a browser has a history of its own. */
export const followBrowserHistory = (_navigation: NavigationContainerRef<ReactNavigation.RootParamList>) => () => {};

/** A phone's back key asks the open window by itself. */
export const onBackFromWindow = (_answer?: () => void, _order?: number) => () => {};
