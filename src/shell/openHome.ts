import { CommonActions } from '@react-navigation/native';
import { navigationRef } from '../core/navigationRef';
import { pageConstants } from '../core/pageConstants';

/** Leads to the home tab. Nothing stays beneath it. */
export const openHome = () =>
  navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name: pageConstants.DrawerNavigator }] }));
