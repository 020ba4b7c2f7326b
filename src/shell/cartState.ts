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

/** What a cart button shows, and where it leads. */
type CartState = { cartCount: number; cartRedirection: CartRedirection };

/** Until the carts are read, the button leads to the choice between them. */
export const unreadCarts: CartState = {
  cartCount: 0,
  cartRedirection: { navigatorName: 'Cart', screenName: pageConstants.CartLandingPage },
};

export async function readCarts(options: Parameters<typeof countItems>[2]): Promise<CartState> {
  const shoppingCart = await getExistingCart();
  const medicationCart = await getOTCCart();
  const cartRedirection = await getCartRedirection();
  return { cartCount: countItems(shoppingCart, medicationCart, options), cartRedirection };
}

export function openCart(
  navigation: Pick<NavigationProp<Routes>, 'navigate' | 'dispatch'>,
  { navigatorName, screenName }: CartRedirection,
) {
  if (navigatorName === 'Cart') navigation.navigate('Cart', { screen: pageConstants.CartLandingPage, initial: false });
  else navigation.dispatch(StackActions.push(navigatorName, { screen: screenName }));
}
