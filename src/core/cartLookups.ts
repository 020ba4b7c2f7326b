import { withoutNulls } from './onlyShown';
import { onChangeInOtherTab } from '../platform/otherTabs';
import { apiConstants } from './apiConstants';
import { dBConstants } from './dBConstants';
import { errorConstants } from './errorConstants';
import { keptAnswer } from './keptAnswer';
import { pageConstants } from './pageConstants';
import { isRecord } from './records';
import { fetchFail, type ServiceAnswer } from './serviceAnswer';
import { getService, postService } from './services';
import { store } from './store';
import { Utility } from './Utility';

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

export type Cart = {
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
  /** Holds "applied", or why a voucher was refused. Some vouchers come without a word. */
  voucherMsg?: string;
  perklinePoints?: number | string;
};

/** An address of the customer; `type` says what for, such as "billing". */
type CartAddress = Partial<Record<'line1' | 'line2' | 'suburb' | 'town' | 'province' | 'pinCode' | 'type', string>>;

/** The shopping cart. `cart` is missing when the customer has none. */
export type PwaCartData = {
  cart?: Cart;
  delivery?: { addresses?: CartAddress[] };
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

/** A fresh record after each change of a cart. */
const lastChange = () => store.getState().cartItem;
const signalChange = () => store.dispatch({ type: 'change_cart' });
// The tabs of a browser share what is kept.
onChangeInOtherTab([dBConstants.ExistingCartUrl, dBConstants.GetOTCCartUrl], signalChange);

const isLine = (line: unknown) =>
  isRecord(line) && typeof line.sku === 'string' && !Number.isNaN(Number(line.quantity));

const isThere = (value: unknown) => value !== undefined && value !== null;

/** A list of lines that screens can draw, or none at all. */
const hasReadableLines = (holder: unknown) =>
  !isThere(holder) ||
  (isRecord(holder) &&
    (!isThere(holder.products) || (Array.isArray(holder.products) && holder.products.every(isLine))));

/**
 * An error of the back end, or lines that cannot be read, are no news of a cart: both count as no answer. So does a mere
 * `code`: carts name theirs in `status` or `result`.
 */
function orFailure<T extends object>(answer: ServiceAnswer<T>, holder: (answer: T) => unknown): ServiceAnswer<T> {
  if (answer.fetch_status === 'Fail') return answer;
  const isError = Object.entries(answer).some(([name, value]) => /^(errors?|code)$/.test(name) && isThere(value));
  return isError || !hasReadableLines(holder(answer)) ? fetchFail(errorConstants.TryAgain) : answer;
}

export const readableCart = (answer: ServiceAnswer<PwaCartData>) => orFailure(answer, ({ cart }) => cart);
export const readableMedicationCart = (answer: ServiceAnswer<OtcCartData>) => orFailure(answer, (cart) => cart);

/** The carts as the server has them at this moment, for whoever is about to change one. */
export const askShoppingCart = async () =>
  readableCart(await postService.serviceCall<PwaCartData>(apiConstants.ExistingCartUrl, {}, true));
export const askMedicationCart = async () =>
  readableMedicationCart(await getService.serviceCall<OtcCartData>(apiConstants.GetOTCCartUrl, {}, true));

const shoppingCart = keptAnswer<PwaCartData>({
  key: dBConstants.ExistingCartUrl,
  hours: 2,
  ask: askShoppingCart,
  isGood: (answer) => readableCart(answer).fetch_status !== 'Fail',
  lastChange,
});

const medicationCart = keptAnswer<OtcCartData>({
  key: dBConstants.GetOTCCartUrl,
  hours: 2,
  ask: askMedicationCart,
  isGood: (answer) => {
    const cart = readableMedicationCart(answer);
    return cart.fetch_status !== 'Fail' && ['0', '02'].includes(cart.result?.code ?? '');
  },
  lastChange,
});

/** Makes a change whose answer is the cart from now on, everywhere. After one without a cart the server is asked again. */
export const changingShoppingCart = (change: () => Promise<ServiceAnswer<PwaCartData>>) =>
  shoppingCart.change(change, signalChange);
export const changingMedicationCart = (change: () => Promise<ServiceAnswer<OtcCartData>>) =>
  medicationCart.change(change, signalChange);

/** Has the next look at a cart ask the server, after something else than a change of its lines, such as an order. */
export async function forgetCarts() {
  await Utility.clearMultipleValues([dBConstants.ExistingCartUrl, dBConstants.GetOTCCartUrl]);
  signalChange();
}

/** Kept answers without a line prove nothing by themselves: a cart may have been filled elsewhere since. */
export async function forgetEmptyCarts() {
  const [shopping, medication] = await Promise.all([shoppingCart.kept(), medicationCart.kept()]);
  if (shopping && medication && countItems(shopping, medication, { onlyFound: true }) === 0) await forgetCarts();
}

/** How many units of a product the lines hold. */
export const quantityIn = (lines: readonly Pick<CartLine, 'sku' | 'quantity'>[] | undefined, sku: string | undefined) =>
  Number(lines?.find((line) => line.sku === sku)?.quantity ?? 0);

/** What the app last knew of a product's quantity; undefined while the carts are still to be read. */
export async function keptQuantity(sku: string, isMedication: boolean): Promise<number | undefined> {
  if (isMedication) {
    const kept = await medicationCart.kept();
    return kept && kept.fetch_status !== 'Fail' ? quantityIn(kept.products, sku) : undefined;
  }
  const kept = await shoppingCart.kept();
  return kept && kept.fetch_status !== 'Fail' ? quantityIn(kept.cart?.products, sku) : undefined;
}

/** The shopping cart: at most two hours old, and renewed by every change made in the app. */
export const getExistingCart = async (): Promise<ServiceAnswer<PwaCartData>> =>
  withoutNulls((await shoppingCart.load()) ?? {});

/** The medication cart, likewise. */
export const getOTCCart = async (): Promise<ServiceAnswer<OtcCartData>> => (await medicationCart.load()) ?? {};

/** The medication cart as the server has it now, for its own page. */
export const refreshOTCCart = async (): Promise<ServiceAnswer<OtcCartData>> => (await medicationCart.refresh()) ?? {};

const cartChooser: CartRedirection = { navigatorName: 'Cart', screenName: pageConstants.CartLandingPage };

/** The cart screen to open: the one cart that there is, else the choice between the two. */
export async function getCartRedirection(): Promise<CartRedirection> {
  const { ShoppingNavigator, ShoppingCartPage, OTCCartPage } = pageConstants;
  const [shopping, medication] = await Promise.all([getExistingCart(), getOTCCart()]);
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
