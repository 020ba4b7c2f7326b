/*
 * Turns an inbox message into a navigation call. The sorting into a target is left to
 * linkTargetOf, and the table of openers holds one call per target, which takes what it needs from
 * the message. The hook only binds the navigation object; nothing opens until the function it
 * returns is called with a message. A web page whose address fails isWebAddress leads to the
 * contact page instead.
 */
import { apiConstants } from '../../../core/apiConstants';
import { type InboxMessage, type LinkTarget, linkTargetOf } from '../../../core/inboxMessage';
import { pageConstants } from '../../../core/pageConstants';
import { isWebAddress } from '../../../platform/openable';
import { TrackError } from '../../../platform/trackError';
import { useAppNavigation } from '../../../shell/routes';

type Navigation = ReturnType<typeof useAppNavigation>;

/** What a message shows that tells of a product without naming it. */
const usualProduct = '41481';

/** Pages of the tabs take the inbox's place; all others open above it. */
const openers: Record<LinkTarget, (to: Navigation, message: InboxMessage) => void> = {
  perkline: (to) => to.navigate('Perkline', { screen: pageConstants.PerklineLandingPage }),
  shop: (to) => to.navigate('Shop', { screen: pageConstants.ShoppingLandingPage }),
  pharmacy: (to) => to.navigate('Pharmacy'),
  stores: (to) => to.push(pageConstants.StoreLocatorPage),
  // An empty sku counts as missing too, because of the || operator.
  product: (to, { sku }) =>
    to.push(pageConstants.ShoppingNavigator, {
      screen: pageConstants.ProductDetailsPage,
      params: { productCode: sku || usualProduct },
    }),
  order: (to, { orderNumber }) =>
    to.push(pageConstants.ShoppingNavigator, {
      screen: pageConstants.OrderDetailsPage,
      params: { orderNumber, category: '' },
    }),
  'web page': (to, { url }) =>
    to.push(pageConstants.WebviewNavigator, {
      screen: pageConstants.WebviewPage,
      params: { url: isWebAddress(url) ? url : apiConstants.ContactUsUrl },
    }),
};

/** Gives what opens the link of a message. */
export function useMessageLink() {
  const navigation = useAppNavigation();
  return (message: InboxMessage) => {
    try {
      const target = linkTargetOf(message);
      // A message without a target does nothing.
      if (target) openers[target](navigation, message);
    } catch (error) {
      // Errors from sorting or navigating end here, so the caller never has to catch them.
      TrackError(error);
    }
  };
}
