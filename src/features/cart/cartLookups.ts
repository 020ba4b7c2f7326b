import { apiConstants } from '../../core/apiConstants';
import { dBConstants } from '../../core/dBConstants';
import { pageConstants } from '../../core/pageConstants';
import type { Answered, ServiceAnswer } from '../../core/serviceAnswer';
import { getService, postService } from '../../core/services';
import { sameSignIn } from '../../core/signIn';
import { TrackError } from '../../core/trackError';
import { Utility } from '../../core/Utility';
import { store } from '../../shell/store';

/** A line of the shopping cart. A writer sends a line back whole, with every field that it came with. */
export type CartLine = {
  sku: string;
  quantity: number;
  title?: string;
  basePrice?: string;
  totalPrice?: number | string;
  promotionalDiscount?: string;
  appliedPromoDescription?: string;
};

/** The shopping cart. `cart` is missing when the customer has none. */
export type PwaCartData = {
  cart?: {
    cartID: string;
    products?: CartLine[];
    /** Lines whose quantity the server lowered for lack of stock; 0: the line was dropped. */
    modifiedProducts?: { sku: string; quantityAdded: number }[];
    /** Missing while the cart has still to be priced. */
    totalPrice?: string;
    totalTax?: string;
    orderDiscount?: string | number;
    staffDiscount?: string | number;
    totalPromotionalDiscount?: string;
    /** "0.0" when no voucher is applied. */
    voucherTotal?: string;
    voucherMsg?: string;
    perklinePoints?: number | string;
  };
  delivery?: { addresses?: ({ type?: string } & Record<string, unknown>)[] };
  /** The outcome of a change: "0" done, "1" and "4" failed, "2" less in stock, "5" a payment is in progress. */
  status?: { code?: string };
};

/** A line of the medication cart. Every change of the line sends its `entryNumber` back. */
export type MedicationLine = {
  sku: string;
  quantity: number;
  entryNumber?: number | string;
  /** Becomes the `itemId` of an order. */
  nappiCode?: string;
  imageURL?: string;
  description?: string;
  title?: string;
  /** "R", one separator, the amount. */
  totalPrice?: string;
  basePrice?: string;
};

/** The medication cart; code "0": there is one, "02": there is none. */
export type OtcCartData = {
  result?: { code?: string };
  cartID?: string;
  products?: MedicationLine[];
  modifiedProducts?: MedicationLine[];
  totalPrice?: string;
};

/** The cart screen to open. */
export type CartRedirection =
  | { navigatorName: 'Cart'; screenName: 'CartLandingPage' }
  | { navigatorName: 'ShoppingNavigator'; screenName: 'ShoppingCartPage' | 'OTCCartPage' };

const cacheHours = 2;

/** A fresh record after each change of a cart. */
const lastChange = () => store.getState().cartItem;

/** The questions under way: the header and the tab bar look at the same moment, and one request serves both. */
const asked = new Map<string, { isSame: () => Promise<boolean>; change: unknown; answer: Promise<unknown> }>();

/**
 * The kept cart, else the server's. That is kept when it tells of a cart, its customer is still here and no cart was
 * changed since it was asked for.
 */
async function lookUp<T extends object>(
  key: typeof dBConstants.ExistingCartUrl | typeof dBConstants.GetOTCCartUrl,
  ask: () => Promise<ServiceAnswer<T>>,
  isCart: (answer: T) => boolean,
): Promise<ServiceAnswer<T> | null> {
  try {
    const kept = await Utility.getJsonValue<Answered<T>>(key);
    if (kept) return kept;
    const isSame = await sameSignIn();
    const earlier = asked.get(key);
    const isShared = earlier?.change === lastChange() && (await earlier.isSame());
    const question = isShared
      ? earlier
      : { isSame, change: lastChange(), answer: ask().finally(() => asked.delete(key)) };
    asked.set(key, question);
    const answer = (await question.answer) as ServiceAnswer<T>;
    if (answer.fetch_status === 'Fail') return answer;
    if (!(await isSame())) return null;
    if (isCart(answer) && question.change === lastChange()) Utility.setJsonValue(key, answer, cacheHours);
    return answer;
  } catch (error) {
    TrackError(error);
    Utility.clearSingleValue(key); // a damaged copy would fail every time
    return null;
  }
}

/** The shopping cart: at most two hours old, and renewed by every change made in the app. */
export async function getExistingCart(): Promise<ServiceAnswer<PwaCartData>> {
  const ask = () => postService.serviceCall<PwaCartData>(apiConstants.ExistingCartUrl, {}, true);
  return (await lookUp(dBConstants.ExistingCartUrl, ask, (answer) => !('errors' in answer || 'error' in answer))) ?? {};
}

/** The medication cart, likewise. */
export async function getOTCCart(): Promise<ServiceAnswer<OtcCartData>> {
  const ask = () => getService.serviceCall<OtcCartData>(apiConstants.GetOTCCartUrl, {}, true);
  const isCart = ({ result }: OtcCartData) => result?.code === '0' || result?.code === '02';
  return (await lookUp(dBConstants.GetOTCCartUrl, ask, isCart)) ?? {};
}

const cartChooser: CartRedirection = { navigatorName: 'Cart', screenName: pageConstants.CartLandingPage };

/** The cart screen to open: the one cart that there is, else the choice between the two. */
export async function getCartRedirection(): Promise<CartRedirection> {
  const { ShoppingNavigator, ShoppingCartPage, OTCCartPage } = pageConstants;
  const shopping = await getExistingCart();
  const medication = await getOTCCart();
  const hasShopping = shopping.fetch_status !== 'Fail' && !!shopping.cart && 'products' in shopping.cart;
  const hasMedication = medication.fetch_status !== 'Fail' && medication.result?.code === '0';
  if (hasShopping === hasMedication) return cartChooser;
  if (hasMedication) return { navigatorName: ShoppingNavigator, screenName: OTCCartPage };
  // The page shall price the server's cart, not one that was left waiting there.
  Utility.setJsonValue(dBConstants.ExistingCart, {});
  return { navigatorName: ShoppingNavigator, screenName: ShoppingCartPage };
}

/** The units in both carts. With `onlyFound` a medication cart counts only when the server says that there is one. */
export function countItems(
  shopping: ServiceAnswer<PwaCartData>,
  medication: ServiceAnswer<OtcCartData>,
  { onlyFound }: { onlyFound: boolean },
): number {
  const lines: { quantity: number }[] = [];
  if (shopping.fetch_status !== 'Fail') lines.push(...(shopping.cart?.products ?? []));
  if (medication.fetch_status !== 'Fail' && (!onlyFound || medication.result?.code === '0')) {
    lines.push(...(medication.products ?? []));
  }
  return lines.reduce((sum, line) => sum + Number(line.quantity), 0);
}
