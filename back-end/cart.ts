/*
 * Keeps a customer's shopping cart and medication cart, and tells what is in them. Both kinds of
 * change read their lines through linesIn, check them and cut each quantity to what can be had.
 * They differ in reach: a change of the shopping cart replaces all of it, while one of the
 * medication cart alters only the lines named. The basket beside the shopping cart holds its
 * identifier, voucher, payment and chosen delivery, and a change that is taken in updates the
 * voucher and forgets the delivery.
 */
import { appBase, type BackEnd, type CartLine, type Customer, fieldsOf, isRecord, Refusal, textOf } from './backEnd';
import {
  type Line,
  linesOf,
  lineTotal,
  plannedCode,
  pointsFor,
  savingOn,
  taxIn,
  totalsOf,
  voucherOf,
  vouchers,
} from './basket';
import { isSoldOut, pictureOf, priceOf } from './catalogue';
import { isWaiting } from './gateway';
import { decimalText, moneyText } from './money';
import { seedCarts } from './seeds/carts';
import { type Product, promotions } from './seeds/products';

/** The lines that a body names, with a whole quantity each; it may come as a text. */
export function linesIn(products: unknown): CartLine[] {
  // Malformed input throws a Refusal here, whereas a well-formed change that can't be carried out
  // gets a status code from the routes.
  if (!Array.isArray(products)) throw new Refusal(400, 'ValidationError', 'The cart has no list of products');
  return products.map((line): CartLine => {
    // An empty quantity becomes NaN on purpose: Number of an empty text is 0, which would pass as
    // a wish to remove the line. "2" gives 2, while "1.5" fails the check below.
    const [sku, quantity] = isRecord(line) ? [textOf(line.sku), Number(textOf(line.quantity) || Number.NaN)] : ['', 0];
    if (!sku || !Number.isInteger(quantity) || quantity < 0) {
      throw new Refusal(400, 'ValidationError', `"${sku}": a line needs a product code and a whole quantity`);
    }
    return [sku, quantity];
  });
}

/**
 * Infinity stands for no limit, so comparisons and Math.min work without a special case.
 */
const mostOf = (product: Product) => (isSoldOut(product) ? 0 : (product.atMost ?? Number.POSITIVE_INFINITY));

/** A medicine as the cart and its order show it. */
export const medicineRecord = (line: Line) => ({
  sku: line.product.code,
  quantity: line.quantity,
  imageURL: pictureOf(line.product),
  description: line.product.brand,
  title: line.product.name,
  totalPrice: moneyText(lineTotal(line)),
});

/** The two carts of a customer: one to be delivered or collected, one with medicine for a pharmacy. */
export function cart(backEnd: BackEnd) {
  const { routes } = backEnd;
  backEnd.onStart(() => backEnd.setRecords(seedCarts));

  function shoppingCart({ cart, basket }: Customer) {
    const lines = linesOf(cart);
    // A cart that still has to be priced, as after an addition in the web shop.
    const isLate = lines.some(({ product }) => product.code === '100007');
    // Must be read before the flag is set on the next line. The first answer with this product
    // lacks totalPrice and the following one has it; once the product leaves the cart, the flag
    // falls back and the wait can start anew.
    const isUnpriced = isLate && !basket.isPriced;
    basket.isPriced = isLate;
    // Comes after the flag is updated, so that emptying the cart resets it too.
    if (!lines.length) return { cartID: basket.id };
    const { saving, voucher, total } = totalsOf(lines, voucherOf(basket));
    return {
      cartID: basket.id,
      products: lines.map((line) => {
        const { product, quantity } = line;
        // The two promotion fields appear only when the line saves something.
        const saved = savingOn(line);
        return {
          sku: product.code,
          quantity,
          title: product.name,
          brandName: product.brand,
          basePrice: `R${product.price.toFixed(2)}`,
          totalPrice: decimalText(lineTotal(line)),
          ...(saved > 0 && {
            promotionalDiscount: decimalText(saved),
            appliedPromoDescription: promotions[product.promotion ?? '']?.description,
          }),
        };
      }),
      ...(!isUnpriced && { totalPrice: decimalText(total) }),
      totalTax: decimalText(taxIn(total)),
      orderDiscount: '0.00',
      staffDiscount: '0.00',
      totalPromotionalDiscount: decimalText(saving),
      voucherTotal: voucher ? decimalText(voucher) : '0.0',
      perklinePoints: pointsFor(total),
    };
  }

  /** Takes in the code of a change and gives what the answer says about it; "SILENT" comes and goes without a word. */
  function takeVoucher({ basket }: Customer, code: string): { voucherMsg?: string } {
    // Has to be noted before the new code overwrites the old one, since leaving out the code after
    // SILENT must give no message.
    const wasSilent = basket.voucher === 'SILENT';
    const voucher = vouchers[code];
    // Only a voucher that takes something off is kept. An unknown code leaves the basket without a
    // voucher, though the answer still gets a message about it.
    basket.voucher = voucher?.off ? code : '';
    if (code) return { voucherMsg: voucher ? voucher.message : 'This voucher code is not valid' };
    return wasSilent ? {} : { voucherMsg: '' };
  }

  // Repeats the message of the voucher that the basket holds and takes none in, which suits both a
  // plain read and a refused change.
  const unchangedCart = (customer: Customer) => ({
    ...shoppingCart(customer),
    voucherMsg: vouchers[customer.basket.voucher]?.message,
  });

  routes.post(`${appBase}/pwaExistingCart`, (context) => {
    const customer = backEnd.callerOf(context);
    // An emptied cart is still a list and passes this check; only a caller without any cart gets
    // the bare object.
    if (!customer?.cart) return context.json({});
    return context.json({ cart: unchangedCart(customer) });
  });

  routes.post(`${appBase}/pwaCart`, (context) => {
    const customer = backEnd.customerOf(context);
    const wanted = fieldsOf(context).cart;
    if (!isRecord(wanted)) throw new Refusal(400, 'ValidationError', 'The cart is missing');

    // The placeholder is dropped before the checks, so a list with nothing else becomes an empty
    // cart and not an unknown product.
    const named = linesIn(wanted.products).filter(([code]) => code !== 'NAN');
    const lines = linesOf(named);
    const planned = plannedCode(named, '9100', '00', '02');
    const isWrong = lines.length < named.length || lines.some(({ product }) => product.nappiCode);
    // A payment under way outranks the rest, then comes a code planned by the product, then 1 for
    // an unknown product or a medicine. Number turns "05" into 5 and false into 0, which lets the
    // change through.
    const refused = isWaiting(backEnd, customer.basket.payment) ? 5 : Number(planned ?? isWrong);
    if (refused) return context.json({ cart: unchangedCart(customer), status: { code: `${refused}` } });

    // Compares the quantities asked for, so it reads the lines and not the shortened cart. Asking
    // for 3 where 2 is the most stores 2 and reports 2; a sold-out product is reported with 0 and
    // filtered out of the cart.
    const short = lines.filter(({ product, quantity }) => quantity > mostOf(product));
    customer.cart = lines
      .map(({ product, quantity }): CartLine => [product.code, Math.min(quantity, mostOf(product))])
      .filter(([, quantity]) => quantity > 0);
    // Only the first voucher counts; anything but a list means none.
    const [voucher] = Array.isArray(wanted.vouchers) ? wanted.vouchers : [];
    // Has to run before shoppingCart below, which works out the total with the voucher in the
    // basket.
    const { voucherMsg } = takeVoucher(customer, textOf(voucher));
    // The delivery was chosen for the former contents, so checkout has to set it again.
    customer.basket.delivery = undefined;
    const modifiedProducts = short.map(({ product }) => ({ sku: product.code, quantityAdded: mostOf(product) }));
    return context.json({
      cart: { ...shoppingCart(customer), voucherMsg, ...(short.length && { modifiedProducts }) },
      status: { code: short.length ? '2' : '0' },
    });
  });

  // The entry number is the place in the list, so it can shift when an earlier line is removed.
  function medicationCart(customer: Customer) {
    const lines = linesOf(customer.medicationCart);
    const cartID = customer.medicationCartID;
    if (!lines.length) return { cartID };
    return {
      cartID,
      products: lines.map((line, entryNumber) => ({
        ...medicineRecord(line),
        entryNumber,
        nappiCode: line.product.nappiCode,
        basePrice: `R${priceOf(line.product).toFixed(2)}`,
      })),
      totalPrice: moneyText(totalsOf(lines).total),
    };
  }

  routes.get(`${appBase}/pwaCart/getOtcCart`, (context) => {
    const customer = backEnd.callerOf(context);
    if (!customer?.medicationCart?.length) return context.json({ result: { code: '02' } });
    return context.json({ result: { code: '0' }, ...medicationCart(customer) });
  });

  routes.post(`${appBase}/pwaCart/otcCart`, (context) => {
    const customer = backEnd.customerOf(context);
    const named = linesIn(fieldsOf(context).products);
    const changes = linesOf(named);
    const refused = plannedCode(named, '9400', '00', '02');
    if (refused) return context.json({ result: { code: refused } });
    // A sold-out medicine may still be named with quantity 0, otherwise it could never be taken
    // out. One wrong line refuses the whole change, before anything is stored.
    const isWrong = ({ product, quantity }: Line) => !product.nappiCode || (quantity > 0 && isSoldOut(product));
    if (changes.length < named.length || changes.some(isWrong)) return context.json({ result: { code: '01' } });

    // A Map of code to quantity keeps the lines that aren't named, and a line that is set again
    // stays in its place.
    const lines = new Map(customer.medicationCart);
    for (const { product, quantity } of changes) {
      if (quantity) lines.set(product.code, Math.min(quantity, mostOf(product)));
      else lines.delete(product.code);
    }
    customer.medicationCart = [...lines];
    // Looks at the quantities asked for, as the stored ones are already cut. Code 02 thus comes
    // with a cart that did change.
    const isLess = changes.some(({ product, quantity }) => quantity > mostOf(product));
    return context.json({ result: { code: isLess ? '02' : '0' }, ...medicationCart(customer) });
  });
}
