import {
  askShoppingCart,
  type Cart,
  type CartLine,
  forgetCarts,
  getExistingCart,
  type PwaCartData,
  quantityIn,
} from '../../core/cartLookups';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { recordsIn } from '../../core/records';
import { Utility } from '../../core/Utility';
import { delay } from '../../platform/delay';
import { hasVoucher, heldVoucher, holdVoucher } from './cartVoucher';
import { changeShoppingCart } from './changeCart';
import { cartTexts } from './texts';

/** A cart that checkout sends back, because the stock has changed or the payment was refused. */
type WaitingCart = { cart?: Partial<Pick<Cart, 'cartID' | 'products'>> & { vouchers?: string[] } };

export type PricedCart = {
  cart: Cart;
  /** The customer's billing address is among them. */
  addresses: NonNullable<NonNullable<PwaCartData['delivery']>['addresses']>;
  /** The code of the voucher that the price counts with; "" without one. */
  voucher: string;
};

/** `isGone`: there is no cart, or no longer. `failure` may come beside a cart that stays as it was. */
export type Pricing = { priced?: PricedCart; failure?: string; isGone?: boolean };

const { CLPEError, PaymentInProgressBasket, PleaseTryAgainComeBackLater } = errorConstants;

const refusals: Record<string, string | undefined> = { '1': CLPEError, '4': CLPEError, '5': PaymentInProgressBasket };

type PriceOptions = {
  without?: string;
  postalCode?: string;
  /** Hears of the lines while the server still prices them. */
  onLines?: (lines: CartLine[]) => void;
};

/** Has the server price the cart and look at its stock, on the way without one of the products. */
export async function priceCart({ without = '', postalCode, onLines }: PriceOptions = {}): Promise<Pricing> {
  const waiting = (await Utility.getJsonValue<WaitingCart>(dBConstants.ExistingCart))?.cart;
  let lines: CartLine[] | undefined;
  let voucher = '';
  const change = await changeShoppingCart(async (cart) => {
    if (!cart?.products) return undefined;
    const sentBack = waiting?.cartID === cart.cartID ? waiting : undefined;
    lines = withWaiting(cart.products, recordsIn(sentBack?.products)).filter(({ sku }) => sku !== without);
    onLines?.(lines);
    voucher = (await heldVoucher(cart.cartID)) || (sentBack?.vouchers?.[0] ?? '');
    return { lines, voucher, postalCode };
  });
  if (change.before && !lines) {
    await forgetCarts(); // emptied elsewhere: what the phone keeps of it is out of date
    return { isGone: true };
  }
  const pricing = await readPricing(change.after, voucher);
  if (lines?.length === 0 && !pricing.failure) return { isGone: true };
  return orFailure(pricing);
}

/**
 * The cart as its last change has left it, where it can't be priced anew. None with a voucher: its price doesn't count with
 * that.
 */
export async function changedCart(): Promise<Pricing | undefined> {
  const known = await getExistingCart();
  if (known.fetch_status === 'Fail' || !known.cart?.totalPrice) return undefined;
  if (await heldVoucher(known.cart.cartID)) return undefined;
  return { priced: { cart: known.cart, addresses: recordsIn(known.delivery?.addresses), voucher: '' } };
}

/**
 * Whether the server's cart still holds these lines, and no others. Ask before they are ordered: an order that is refused
 * waits for the cart's page, but what was taken out on another phone must not come back from there. The order itself
 * doesn't wait for a slow answer.
 */
export async function isStillCart(lines: readonly Pick<CartLine, 'sku' | 'quantity'>[]): Promise<boolean> {
  const answer = await Promise.race([askShoppingCart(), delay(4000)]);
  const held = !answer || answer.fetch_status === 'Fail' ? [] : recordsIn(answer.cart?.products);
  return held.length === lines.length && lines.every(({ sku, quantity }) => quantityIn(held, sku) === Number(quantity));
}

/** An answer that tells nothing of the cart is none. */
const orFailure = (pricing: Pricing): Pricing =>
  pricing.priced || pricing.failure ? pricing : { failure: PleaseTryAgainComeBackLater };

/**
 * The server's lines, with what checkout could not have of them: asked for once more, the server says what it lacks. What
 * the customer has added meanwhile stays.
 */
function withWaiting(held: CartLine[], waiting: CartLine[]): CartLine[] {
  const missing = waiting.filter(({ sku }) => !held.some((line) => line.sku === sku));
  const raised = held.map((line) => ({ ...line, quantity: Math.max(line.quantity, quantityIn(waiting, line.sku)) }));
  return [...raised, ...missing];
}

async function readPricing(answer: PwaCartData | undefined, voucher: string): Promise<Pricing> {
  const cart = answer?.cart;
  const failure = answer ? refusals[answer.status?.code ?? ''] : PleaseTryAgainComeBackLater;
  if (!cart?.products && !cart?.modifiedProducts) return { failure };
  const held = failure ? await heldVoucher(cart.cartID) : await holdVoucher(cart, voucher);
  return { priced: { cart, addresses: recordsIn(answer?.delivery?.addresses), voucher: held }, failure };
}

/** Puts a voucher on the cart, or with "" takes it off; `message` says that it worked. */
export async function changeVoucher(code: string): Promise<Pricing & { message?: string }> {
  const { before, after } = await changeShoppingCart(
    (cart) => cart?.products && { lines: cart.products, voucher: code },
  );
  if (!before?.cart?.products) return { failure: CLPEError };
  const pricing = orFailure(await readPricing(after, code));
  if (pricing.failure || !pricing.priced) return pricing;
  const { cart } = pricing.priced;
  if (hasVoucher(cart)) return { ...pricing, message: cartTexts.VoucherApplied };
  if (!code) return { ...pricing, message: cartTexts.VoucherRemoved };
  return { ...pricing, failure: cart.voucherMsg || CLPEError };
}
