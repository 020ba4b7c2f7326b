import { useState } from 'react';
import {
  type Cart,
  type CartLine,
  forgetEmptyCarts,
  getExistingCart,
  getOTCCart,
  type OtcCartData,
} from '../../core/cartLookups';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { loadProducts } from '../../core/multiSkuProducts';
import { recordsIn } from '../../core/records';
import { isSignedIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import type { Outcome } from '../../shell/useAction';
import { useReading } from '../../shell/useReading';
import { pictureAddress } from '../content/contentLinks';
import { hasVoucher, heldVoucher } from './cartVoucher';
import { priceCart } from './priceCart';

type Carts = {
  /** Missing without lines. */
  shopping?: Cart;
  medication?: OtcCartData;
  /** One of them couldn't be read: nobody knows whether it is empty. */
  hasFailed: boolean;
  /** Only customers have carts. */
  isVisitor?: boolean;
  notice?: Outcome;
};

/** What the two carts hold, read at each visit. */
export function useCarts() {
  const { value: carts, isReading, retry } = useReading('carts', readCarts);
  const codes = recordsIn(carts?.shopping?.products)
    .map(({ sku }) => `${sku},`)
    .join('');
  const { value: pictures = [] } = useReading(`pictures ${codes}`, () => findPictures(codes));
  const [hidden, setHidden] = useState<Outcome>();
  const notice = carts?.notice === hidden ? undefined : carts?.notice;
  const feedback = { message: '', ...notice, isLoading: isReading, onDismiss: () => setHidden(notice) };
  return { carts, pictures, feedback, isReading, retry };
}

async function readCarts(): Promise<Carts> {
  if (!(await isSignedIn())) return { hasFailed: true, isVisitor: true };
  await forgetEmptyCarts();
  const shopping = await readShopping();
  const answer = await getOTCCart();
  const medication = answer.fetch_status !== 'Fail' && answer.result?.code === '0' ? answer : undefined;
  const isNone = answer.fetch_status !== 'Fail' && answer.result?.code === '02';
  const hasFailed = shopping.hasFailed || !(medication || isNone);
  const isPartly = hasFailed && !!(shopping.shopping || medication);
  const notice =
    (await removalNotice()) ?? shopping.notice ?? (isPartly ? { message: errorConstants.PleaseTryAgain } : undefined);
  return { shopping: shopping.shopping, medication, hasFailed, notice };
}

async function readShopping(): Promise<Omit<Carts, 'medication'>> {
  const answer = await getExistingCart();
  if (answer.fetch_status === 'Fail') return { hasFailed: true };
  const { cart } = answer;
  if (!cart?.products) return { hasFailed: false };
  // A change from elsewhere names no voucher, and the server leaves it out of the price.
  const lacksVoucher = !hasVoucher(cart) && !!(await heldVoucher(cart.cartID));
  if (cart.totalPrice !== undefined && !lacksVoucher) {
    Utility.setJsonValue(dBConstants.ExistingCart, {}); // the cart's page shall price the server's cart
    return { shopping: cart, hasFailed: false };
  }
  let asked: CartLine[] = [];
  const onLines = (lines: CartLine[]) => {
    asked = lines;
  };
  const { priced, failure } = await priceCart({ onLines });
  if (priced) {
    // Asked for it once more, the server tells the cart's page too what it lacks.
    const lacking = recordsIn(priced.cart.modifiedProducts).map(({ sku }) => sku);
    const products = asked.filter(({ sku }) => lacking.includes(sku));
    await Utility.setJsonValue(dBConstants.ExistingCart, { cart: { cartID: priced.cart.cartID, products } });
  }
  if (priced?.cart.products) return { shopping: priced.cart, hasFailed: false };
  if (priced) return { hasFailed: false, notice: { message: errorConstants.ProductRemovedLowStock, isGood: true } };
  return { hasFailed: !!failure };
}

/** A cart's page went back after its last product had gone. Said once. */
async function removalNotice(): Promise<Outcome | undefined> {
  if ((await Utility.getValue(dBConstants.RemoveMsg)) !== true) return undefined;
  await Utility.setValue(dBConstants.RemoveMsg, false);
  return { message: errorConstants.ProductRemoved, isGood: true };
}

async function findPictures(codes: string): Promise<string[] | undefined> {
  if (!codes) return [];
  const products = await loadProducts(codes);
  return products && picturesOf(recordsIn(products).map(({ images }) => images?.[0]?.url));
}

/** Whole addresses; a product without a picture has none. */
export const picturesOf = (paths: (string | undefined)[]) =>
  paths.flatMap((url) => (url ? [pictureAddress({ url })] : []));
