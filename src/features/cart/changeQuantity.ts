import { appConstants } from '../../core/appConstants';
import { keptQuantity, type PwaCartData, quantityIn } from '../../core/cartLookups';
import { errorConstants } from '../../core/errorConstants';
import { eventListener } from '../../core/eventListener';
import { getProductItem } from '../../core/productEvents';
import { sameSignIn } from '../../core/signIn';
import { TrackError } from '../../platform/trackError';
import type { ThemePalette } from '../../shell/colorThemes';
import { changeMedicine, changeShoppingCart } from './changeCart';

type QuantityChange = {
  sku: string;
  /** Medicine, which has a cart of its own. */
  otcFlag?: boolean;
  step: 1 | -1;
  /** What the customer saw; undefined before the carts were read. */
  shown: number | undefined;
};

/** What there is to say about a change, in which colour, and how many units the cart holds now. */
export type CartOutcome = {
  message: string;
  color: Extract<keyof ThemePalette, 'Red900' | 'Green900' | 'PrimaryDarkColor'>;
  count: number;
};

const refused = (message: string, count: number): CartOutcome => ({ message, color: 'Red900', count });

const doneText = (step: number, count: number) => {
  if (step > 0) return appConstants.AddedToCart + count + appConstants.RightOpenBracket;
  return count === 0 ? appConstants.ProductRemoved : appConstants.QuantityUpdated;
};

/**
 * Puts one unit into the cart where the product belongs, or takes one out. Never fails. There is nothing to say when the
 * customer has left meanwhile: the next one hears of no change, and none is told of them.
 */
export async function changeQuantity(change: QuantityChange): Promise<CartOutcome | undefined> {
  const { sku, otcFlag, step, shown } = change;
  const isSame = await sameSignIn();
  let outcome = refused(errorConstants.CLPEError, shown ?? 0);
  try {
    outcome = await (otcFlag ? changeMedicineBy(change) : changeProductBy(change));
  } catch (error) {
    TrackError(error);
  }
  if (!(await isSame())) return undefined;
  if (step > 0) eventListener.addToCart(sku, outcome.count || 1);
  getProductItem(sku, step > 0 ? 'logAddToCart' : 'logRemoveFromCart');
  return outcome;
}

/**
 * The customer adds to what she sees, which is what the phone keeps of the cart: a change made since her tap counts. Only
 * before the carts were read does the server's number hold.
 */
async function wantedQuantity({ sku, otcFlag, step, shown }: QuantityChange, held: number) {
  const seen = (await keptQuantity(sku, !!otcFlag)) ?? shown ?? held;
  return Math.max(seen + step, 0);
}

async function changeProductBy(change: QuantityChange): Promise<CartOutcome> {
  const { sku, step, shown = 0 } = change;
  let wanted = shown;
  const { after } = await changeShoppingCart(async (cart) => {
    if (!cart && step < 0) return undefined;
    const lines = cart?.products ?? [];
    wanted = await wantedQuantity(change, quantityIn(lines, sku));
    const others = lines.filter((line) => line.sku !== sku);
    return { lines: wanted > 0 ? [...others, { sku, quantity: wanted }] : others };
  });
  if (!after) return refused(errorConstants.CLPEError, shown);

  // The server has no code for a cart that is now empty.
  const isGone = step < 0 && (!after.status?.code || (wanted === 0 && !after.cart?.products?.length));
  const { message, color, isDone } = judge(after, sku, isGone);
  const count = after.cart ? quantityIn(after.cart.products, sku) : isDone ? wanted : shown;
  return { message: message ?? doneText(step, wanted), color, count };
}

/** Without a message the change was made as wished. */
type Judgement = Pick<CartOutcome, 'color'> & { message?: string; isDone?: boolean };

const asWished: Judgement = { color: 'PrimaryDarkColor', isDone: true };

function judge({ cart, status }: PwaCartData, sku: string, isGone: boolean): Judgement {
  const code = status?.code;
  if (code === '5') return { message: errorConstants.PaymentInProgressBasket, color: 'Red900' };
  if (code === '0' || isGone) return asWished;
  if (code !== '2' || !cart?.modifiedProducts) return { message: errorConstants.CLPEError, color: 'Red900' };
  const changed = cart.modifiedProducts.find((entry) => entry.sku === sku);
  if (!changed) return asWished;
  return Number(changed.quantityAdded) === 0
    ? { message: errorConstants.NoStockProduct, color: 'Red900' }
    : { message: errorConstants.LowerQuantityAdded, color: 'PrimaryDarkColor' };
}

async function changeMedicineBy(change: QuantityChange): Promise<CartOutcome> {
  const { sku, step, shown = 0 } = change;
  const makeWish = async (held: number) => {
    const wanted = await wantedQuantity(change, held);
    return held > 0 ? wanted : Math.min(wanted, 1); // a medicine comes in as a single one
  };
  const { code, quantity = 0, after } = await changeMedicine(sku, makeWish);
  const count = after ? quantityIn(after.products, sku) : code === '0' ? quantity : shown;
  if (code === '0') return { message: doneText(step, quantity), color: 'Green900', count };
  return refused(code === '02' && step > 0 ? errorConstants.OTCQuantityExceed : errorConstants.CLPEError, count);
}
