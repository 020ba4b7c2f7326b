import { type NavigationProp, StackActions } from '@react-navigation/native';
import { pageConstants } from '../core/pageConstants';
import {
  type CartRedirection,
  countItems,
  getCartRedirection,
  getExistingCart,
  getOTCCart,
} from '../features/cart/cartLookups';
import type { Routes } from './routes';
import { withLoader } from './widgets/openSheet';

/** What a cart button shows, and where it leads; nobody knows that until both carts are read. */
type CartState = { cartCount: number; cartRedirection?: CartRedirection };

export const unreadCarts: CartState = { cartCount: 0 };

export async function readCarts(options: Parameters<typeof countItems>[2]): Promise<CartState> {
  const shoppingCart = await getExistingCart();
  const medicationCart = await getOTCCart();
  const isRead = [shoppingCart, medicationCart].every(({ fetch_status }) => fetch_status !== 'Fail');
  const cartRedirection = isRead ? await getCartRedirection() : undefined;
  return { cartCount: countItems(shoppingCart, medicationCart, options), cartRedirection };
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
