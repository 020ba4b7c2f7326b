import type { NavigationProp } from '@react-navigation/native';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { navigationRef } from '../../core/navigationRef';
import { pageConstants } from '../../core/pageConstants';
import { Utility } from '../../core/Utility';
import type { Routes } from '../../shell/routes';
import { showToast } from '../../shell/widgets/toast';

/** Leaves the page of a cart whose last product has gone. The choice between the carts says so itself. */
export async function leaveEmptyCart(navigation: Pick<NavigationProp<Routes>, 'isFocused' | 'goBack'>, color: string) {
  if (!navigation.isFocused()) return;
  await Utility.setValue(dBConstants.RemoveMsg, true);
  navigation.goBack();
  if (navigationRef.getCurrentRoute()?.name === pageConstants.CartLandingPage) return;
  await Utility.setValue(dBConstants.RemoveMsg, false);
  showToast({ message: errorConstants.ProductRemoved, bgColor: color });
}
