import type { CartLine, Customer } from './backEnd';
import { randomUUID } from 'node:crypto';
import { priceOf } from './catalogue';
import { toCents } from './money';
import { type Product, productOf } from './seeds/products';

/** What a customer's shopping cart has beside its lines. An order ends it, and the next one has another id. */
export type Basket = {
  id: string;
  voucher: string;
  /** What has been paid with eBucks already, in cents. */
  eBucks: number;
  /** The payment that was started last: nothing can be changed while the gateway waits for it. */
  payment?: string;
  /** Whether a total has been shown since product 100007 came in. */
  isPriced: boolean;
};

export const newBasket = (): Basket => ({ id: randomUUID(), voucher: '', eBucks: 0, isPriced: false });

export type Line = { product: Product; quantity: number };

/** Lines whose code is exactly a product's: "100008-1" names one only in look-ups. */
export const linesOf = (cart: CartLine[] | null): Line[] =>
  (cart ?? []).flatMap(([code, quantity]) => {
    const product = productOf(code);
    return product?.code === code ? { product, quantity } : [];
  });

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

/** All in cents; `total` is what the goods cost after everything that is taken off. */
export function totalsOf(lines: Line[], voucherCode = '') {
  const goods = sumOf(lines, lineTotal);
  const voucher = Math.min(goods, vouchers[voucherCode]?.off ?? 0);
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
