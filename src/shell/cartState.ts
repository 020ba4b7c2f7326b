import { type NavigationProp, StackActions } from '@react-navigation/native';
import { type CartRedirection, countItems, getCartRedirection, getExistingCart, getOTCCart } from '../core/cartLookups';
import { pageConstants } from '../core/pageConstants';
import type { Routes } from './routes';
import { withLoader } from './widgets/openSheet';

/** What a cart button shows, and where it leads; nobody knows that until both carts are read. */
type CartState = { cartCount: number; cartRedirection?: CartRedirection };

export const unreadCarts: CartState = { cartCount: 0 };

/** What there is new to show: a cart that could not be read leaves the count as it was. */
export async function readCarts(options: Parameters<typeof countItems>[2]): Promise<Partial<CartState>> {
  const [shoppingCart, medicationCart] = await Promise.all([getExistingCart(), getOTCCart()]);
  const isRead = [shoppingCart, medicationCart].every(({ fetch_status }) => fetch_status !== 'Fail');
  if (!isRead) return { cartRedirection: undefined };
  return {
    cartCount: countItems(shoppingCart, medicationCart, options),
    cartRedirection: await getCartRedirection(),
  };
}

/** Opens the only cart that there is, else the choice between the two. */
export async function openCart(
  navigation: Pick<NavigationProp<Routes>, 'navigate' | 'dispatch'>,
  known: CartRedirection | undefined,
) {
  const { navigatorName, screenName } = known ?? (await withLoader(getCartRedirection));
  if (navigatorName === 'Cart') navigation.navigate('Cart', { screen: pageConstants.CartLandingPage, initial: false });
  else navigation.dispatch(StackActions.push(navigatorName, { screen: screenName }));
}
