import { apiConstants } from '../../core/apiConstants';
import { appConstants } from '../../core/appConstants';
import {
  askMedicationCart,
  askShoppingCart,
  type Cart,
  type CartLine,
  changingMedicationCart,
  changingShoppingCart,
  getExistingCart,
  type MedicationLine,
  type OtcCartData,
  type PwaCartData,
  quantityIn,
  readableCart,
  readableMedicationCart,
} from '../../core/cartLookups';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { inCustomersTurn } from '../../core/inCustomersTurn';
import { type Answered, fetchFail, type ServiceAnswer } from '../../core/serviceAnswer';
import { postService } from '../../core/services';
import { sameSignIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import { uuid } from '../../platform/hashing';
import { hasVoucher } from './cartVoucher';

/**
 * Changes wait for one another, in all tabs of a browser: each builds on the cart that the one before has left. A change
 * belongs to whoever asked for it, however long it waits: `isSame` tells whether its customer is still there.
 */
async function inTurn<T>(change: (isSame: () => Promise<boolean>) => Promise<T>) {
  const isSame = await sameSignIn();
  return inCustomersTurn('cart', () => change(isSame));
}

type WantedLine = Pick<CartLine, 'sku'> & { quantity: number | string };

/** What the shopping cart shall hold. A voucher that isn't named is taken off. */
type WantedCart = {
  lines: WantedLine[];
  voucher?: string;
  /** Where it goes; "" says that a place is still to come. */
  postalCode?: string;
};

/** Makes the wanted cart from the one that there is; undefined leaves that alone. */
type Wish = (cart: Cart | undefined) => WantedCart | undefined | Promise<WantedCart | undefined>;

/**
 * `before` is missing when the cart couldn't be read, `after` also when nothing was sent or the change failed. Both are
 * once the customer has left: the cart of the next one is neither changed nor shown.
 */
type CartChange = { before?: Answered<PwaCartData>; after?: Answered<PwaCartData> };

const heard = <T extends object>(answer: ServiceAnswer<T>) => (answer.fetch_status === 'Fail' ? undefined : answer);

/**
 * Changes the shopping cart. The server takes a cart whole and drops what isn't named, so the wanted lines are made from
 * those that it has a moment before, each with all its fields.
 */
export const changeShoppingCart = (wish: Wish): Promise<CartChange> =>
  inTurn(async (isSame) => {
    const before = await askSurely();
    const wanted = before && (await wish(before.cart));
    if (!(await isSame())) return {};
    if (!wanted) return { before };
    let after: Answered<PwaCartData> | undefined;
    await changingShoppingCart(async () => {
      const answer = await postCart(before.cart?.cartID, wanted);
      after = heard(answer);
      return after && !after.cart ? askShoppingCart() : answer; // a refusal may come without the cart
    });
    if (!(await isSame())) return {};
    // Whatever waited to be priced was made from an earlier cart.
    Utility.setJsonValue(dBConstants.ExistingCart, {});
    return { before, after };
  });

/** What a post doesn't name is lost: a server that names no cart is asked again where the phone knows of one. */
async function askSurely() {
  const answer = heard(await askShoppingCart());
  if (!answer || (answer.cart && answer.cart.products !== null)) return answer;
  const isKnown = !!heard(await getExistingCart())?.cart?.products?.length;
  return isKnown ? heard(await askShoppingCart()) : answer;
}

async function postCart(cartID: string | undefined, wanted: WantedCart) {
  const { lines, voucher = '', postalCode } = wanted;
  const body = {
    cart: {
      cartID: cartID || uuid(),
      products: lines.length > 0 ? lines : [{ sku: appConstants.NAN, quantity: '1' }],
      ...(voucher.trim() && { vouchers: [voucher] }),
    },
    ...(postalCode !== undefined && { delivery: { adresses: [{ pinCode: postalCode }] } }),
    source: appConstants.Source,
  };
  const answer = readableCart(await postService.serviceCall<PwaCartData>(apiConstants.CartAPi, body, true));
  const isTold = answer.fetch_status !== 'Fail' && (answer.cart || answer.status?.code);
  return isTold ? answer : ((await madeUnheard(wanted)) ?? fetchFail(errorConstants.TryAgain));
}

/** After a lost or an empty answer the cart itself tells whether the change was made: by its lines, and by its voucher. */
async function madeUnheard({ lines, voucher = '' }: WantedCart): Promise<Answered<PwaCartData> | undefined> {
  const now = heard(await askShoppingCart());
  if (!now) return undefined;
  const held = now.cart?.products ?? [];
  const isPriced = lines.length === 0 || (!!now.cart && hasVoucher(now.cart)) === !!voucher.trim();
  const isMade =
    isPriced &&
    held.length === lines.length &&
    lines.every(({ sku, quantity }) => quantityIn(held, sku) === Number(quantity));
  return isMade ? { ...now, status: { code: '0' } } : undefined;
}

/** `code` is missing when the change was not made, or nobody knows; `quantity` is what was asked for. */
type MedicineChange = { code?: string; quantity?: number; after?: OtcCartData };

/** Changes one medicine of the medication cart, whose server wants to hear of that line alone; 0 takes it out. */
export const changeMedicine = (
  sku: string,
  wanted: (held: number) => WantedLine['quantity'] | Promise<number>,
): Promise<MedicineChange> =>
  inTurn(async (isSame) => {
    const before = heard(await askMedicationCart());
    if (!before || !['0', '02'].includes(before.result?.code ?? '')) return {};
    const line = before.products?.find((entry) => entry.sku === sku);
    const asked = await wanted(Number(line?.quantity ?? 0));
    const quantity = Number(asked);
    if (!(await isSame())) return {};
    let code: string | undefined;
    const after = await changingMedicationCart(async () => {
      const answer = heard(await postMedicine(before.cartID, line, { sku, quantity: asked }));
      const now = await askMedicationCart();
      // After a lost or an empty answer the cart itself tells whether the change was made.
      const isMade = !answer?.result?.code && quantityIn(heard(now)?.products, sku) === quantity;
      code = isMade && heard(now) ? '0' : answer?.result?.code;
      return now;
    });
    return (await isSame()) ? { code, quantity, after: heard(after) } : {};
  });

async function postMedicine(cartID: string | undefined, line: MedicationLine | undefined, wanted: WantedLine) {
  const body = {
    cartID: cartID || uuid(),
    action: line || wanted.quantity === 0 ? appConstants.Update : '',
    products: line || wanted.quantity !== 0 ? [{ ...wanted, entryNumber: line?.entryNumber ?? '' }] : [],
    source: appConstants.Source,
  };
  return readableMedicationCart(await postService.serviceCall<OtcCartData>(apiConstants.OTCCartUrl, body, true));
}

/** One unit more than a cart holds. In a selection the first one goes out as a text. */
const oneMore = (held: number) => (held > 0 ? held + 1 : '1');

/**
 * Adds one unit of each product to the cart where it belongs, such as a selection from a list. True when at least one
 * got there.
 */
export async function addToCarts({ shopping, medication }: { shopping: string[]; medication: string[] }) {
  const isSame = await sameSignIn();
  let isAdded = shopping.length > 0 && (await addProducts(shopping));
  for (const sku of medication) {
    if (!(await isSame())) return false;
    const { code } = await changeMedicine(sku, oneMore);
    isAdded ||= code === '0';
  }
  return isAdded;
}

async function addProducts(codes: string[]) {
  const { after } = await changeShoppingCart((cart) => {
    const lines = cart?.products ?? [];
    const added = codes.map((sku) => ({ sku, quantity: oneMore(quantityIn(lines, sku)) }));
    return { lines: [...added, ...lines.filter(({ sku }) => !codes.includes(sku))] };
  });
  const isShort = (sku: string) =>
    after?.cart?.modifiedProducts?.some((entry) => entry.sku === sku && Number(entry.quantityAdded) === 0);
  return after?.status?.code === '0' || (after?.status?.code === '2' && !codes.every(isShort));
}
