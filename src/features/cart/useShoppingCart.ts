import { StackActions, useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { appConstants } from '../../core/appConstants';
import type { Cart, CartLine } from '../../core/cartLookups';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { loadProducts, type MultiSkuProduct } from '../../core/multiSkuProducts';
import { recordsIn } from '../../core/records';
import { Utility } from '../../core/Utility';
import { logEvent } from '../../platform/analytics';
import { usePalette } from '../../shell/colorThemes';
import { useAppNavigation } from '../../shell/routes';
import { readCurrentMode } from '../location/addresses';
import { postalCodeOf, readShoppingMode } from '../location/shoppingMode';
import { checkoutPage } from './checkoutParams';
import { leaveEmptyCart, leaveFoundEmpty } from './leaveEmptyCart';
import { changedCart, changeVoucher, type PricedCart, type Pricing, priceCart } from './priceCart';
import { type Said, useCartFeedback } from './useCartFeedback';

type Products = Record<string, MultiSkuProduct | undefined>;

/** What the page shows of a cart. */
type Shown = {
  priced?: PricedCart;
  /** What the look-up says of the products, by their code in the cart. */
  products: Products;
  /** Products of which there was less in stock than asked for, since the page was opened. */
  modified: NonNullable<Cart['modifiedProducts']>;
};

/** The shopping cart as its page shows and changes it. The server prices it anew at each visit and after each change. */
export function useShoppingCart() {
  const navigation = useAppNavigation();
  const { PrimaryDarkColor } = usePalette();
  const { begin, run, feedback, isVisitor } = useCartFeedback();
  const [shown, setShown] = useState<Shown>({ products: {}, modified: [] });

  /**
   * Takes in what the server has made of the cart, and says what there is to say. Only products that aren't `known` are
   * looked up.
   */
  const show = async (
    { priced, failure }: Pricing,
    said?: Said,
    known = shown.products,
    isArrival = false,
  ): Promise<Said> => {
    if (priced) {
      const modified = recordsIn(priced.cart.modifiedProducts);
      const lines = [...modified, ...recordsIn(priced.cart.products)];
      const found = await findProducts(lines.filter(({ sku }) => !known[sku]));
      const isNew = ({ sku }: { sku: string }) => !modified.some((entry) => entry.sku === sku);
      setShown((before) => ({
        priced,
        products: { ...before.products, ...known, ...found },
        modified: isArrival ? modified : [...modified, ...before.modified.filter(isNew)],
      }));
      if (!found && !failure && !said) return { message: errorConstants.PleaseTryAgain };
    }
    return failure ? { message: failure } : said;
  };

  const showChange = async (pricing: Pricing, said: Said) => {
    if (!pricing.isGone) return show(pricing, said);
    await leaveEmptyCart(navigation, PrimaryDarkColor);
  };

  const arrive = async () => {
    let lookUp: ReturnType<typeof findProducts> | undefined;
    const onLines = (lines: CartLine[]) => {
      lookUp = findProducts(lines);
    };
    const pricing = await priceCart({ postalCode: '', onLines });
    const said = await show(pricing, undefined, await lookUp, true);
    if (pricing.isGone) leaveFoundEmpty(navigation, PrimaryDarkColor);
    if (!(await Utility.getValue(dBConstants.SourcingErrorMessage))) return said;
    await Utility.clearSingleValue(dBConstants.SourcingErrorMessage);
    return { message: errorConstants.SourcingFailed };
  };

  const isFocused = useIsFocused();
  const startVisit = useEffectEvent(() => run(arrive));
  useEffect(() => {
    if (isFocused) startVisit();
  }, [isFocused]);

  const checkOut = async () => {
    if (!shown.priced) return;
    const [stack, target] = await checkoutPage(shown.priced, await readCurrentMode());
    if (!navigation.isFocused()) return; // the customer has gone on meanwhile, or has been signed out
    navigation.dispatch(StackActions.push(stack, target));
    logEvent('begin_checkout', target.params.productItems);
    logEvent('view_cart', target.params.productItems);
  };

  return {
    ...shown,
    feedback,
    isVisitor,
    retry: () => run(arrive),
    /** A stepper changes a quantity by itself, between these two. */
    beginChange: begin,
    endChange: (message: string, bgColor: string) =>
      run(async () => {
        const pricing = await priceCart({ postalCode: '' });
        const isPriced = pricing.priced || pricing.isGone;
        return showChange((!isPriced && (await changedCart())) || pricing, { message, bgColor });
      }),
    remove: (sku: string) =>
      run(async () =>
        showChange(await priceCart({ without: sku, postalCode: '' }), {
          message: appConstants.ProductRemoved,
          bgColor: PrimaryDarkColor,
        }),
      ),
    /** "" takes the voucher off. */
    voucherApply: (code: string) =>
      run(async () => {
        const { message = '', ...pricing } = await changeVoucher(code);
        return show(pricing, { message, isGood: true });
      }),
    checkOut: () => run(async () => void (await checkOut())),
  };
}

/** What the cart doesn't tell of its products, and of those that it no longer has. */
async function findProducts(lines: Pick<CartLine, 'sku'>[]): Promise<Products | undefined> {
  if (lines.length === 0) return {};
  const codes = lines.map(({ sku }) => `${sku},`).join('');
  const postalCode = postalCodeOf(await readShoppingMode()) || '7441';
  const found = await loadProducts(`${codes}?postalCode=${encodeURIComponent(postalCode)}`);
  return found && Object.fromEntries(recordsIn(found).map((product) => [product.sku || product.code, product]));
}
