import type { NavigationProp } from '@react-navigation/native';
import { appConstants } from '../../core/appConstants';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { navigationRef } from '../../core/navigationRef';
import { pageConstants } from '../../core/pageConstants';
import { Utility } from '../../core/Utility';
import type { Routes } from '../../shell/routes';
import { showToast } from '../../shell/widgets/toast';

type CartNavigation = Pick<NavigationProp<Routes>, 'isFocused' | 'goBack'>;

/** Leaves the page of a cart that was found empty: it was emptied elsewhere. */
export function leaveFoundEmpty(navigation: CartNavigation, bgColor: string) {
  if (!navigation.isFocused()) return;
  navigation.goBack();
  showToast({ message: appConstants.YourCartIsEmpty, bgColor });
}

/** Leaves the page of a cart whose last product was taken out. The choice between the carts says so itself. */
export async function leaveEmptyCart(navigation: CartNavigation, color: string) {
  if (!navigation.isFocused()) return;
  await Utility.setValue(dBConstants.RemoveMsg, true);
  navigation.goBack();
  if (navigationRef.getCurrentRoute()?.name === pageConstants.CartLandingPage) return;
  await Utility.setValue(dBConstants.RemoveMsg, false);
  showToast({ message: errorConstants.ProductRemoved, bgColor: color });
}
