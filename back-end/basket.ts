import { randomUUID } from 'node:crypto';
import type { CartLine, Customer, EBucksAccount } from './backEnd';
import { priceOf } from './catalogue';
import { toCents } from './money';
import { type Product, productOf } from './seeds/products';

/** What a customer's shopping cart has beside its lines. An order ends it, and the next one has another id. */
export type Basket = {
  id: string;
  voucher: string;
  /** What has been paid with eBucks already, in cents, and from which account. */
  eBucks: number;
  eBucksAccount?: EBucksAccount;
  /** Where it goes, as checkout was told: forgotten with each change, since the customer has not seen the new total. */
  delivery?: Delivery;
  /** The gateway's reference of the payment that was started last. */
  payment?: string;
  /** Whether a total has been shown since product 100007 came in. */
  isPriced: boolean;
};

/** A store where it is collected, or the postal code to which a courier brings it. */
export type Delivery = { storeCode?: string; postalCode: string };

export const newBasket = (): Basket => ({ id: randomUUID(), voucher: '', eBucks: 0, isPriced: false });

export type Line = { product: Product; quantity: number };

/** Lines whose code is exactly a product's: "100008-1" names one only in look-ups. */
export const linesOf = (cart: CartLine[] | null): Line[] =>
  (cart ?? []).flatMap(([code, quantity]) => {
    const product = productOf(code);
    return product?.code === code ? { product, quantity } : [];
  });

/** The answer that the first product with such a code brings: "05" for 920005. */
export const plannedCode = (cart: CartLine[], beginning: string, ...others: string[]) =>
  cart
    .filter(([code]) => code.length === 6 && code.startsWith(beginning))
    .map(([code]) => code.slice(4))
    .find((code) => !others.includes(code));

export const lineTotal = ({ product, quantity }: Line) => toCents(priceOf(product)) * quantity;

/** What the promotion takes off a line. */
export const savingOn = (line: Line) => toCents(line.product.price) * line.quantity - lineTotal(line);

const sumOf = (lines: Line[], amount: (line: Line) => number) => lines.reduce((sum, line) => sum + amount(line), 0);

type Voucher = { off: number; message?: string };

export const vouchers: Record<string, Voucher | undefined> = {
  SAVE10: { off: 1000, message: 'Voucher applied' },
  SILENT: { off: 1000 },
  OLD: { off: 0, message: 'This voucher has expired' },
};

export const voucherOf = (basket: Basket) => vouchers[basket.voucher]?.off ?? 0;

/** All in cents; `total` is what the goods cost after everything that is taken off. */
export function totalsOf(lines: Line[], off = 0) {
  const goods = sumOf(lines, lineTotal);
  const voucher = Math.min(goods, off);
  return { saving: sumOf(lines, savingOn), voucher, total: goods - voucher };
}

export const taxIn = (total: number) => Math.round((total * 15) / 115);

/** One for each five rand. */
export const pointsFor = (total: number) => Math.floor(total / 500);

/** After an order nothing is left in the cart. */
export function endBasket(customer: Customer) {
  customer.cart = [];
  customer.basket = newBasket();
}

/** The same for the medication cart. */
export function endMedicationCart(customer: Customer) {
  customer.medicationCart = null;
  customer.medicationCartID = randomUUID();
}
