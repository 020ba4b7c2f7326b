/*
 * Checks that a cart can be ordered as the app sees it, and answers with its totals, its parts by
 * vendor and the ways to deliver it. The checks run in a fixed order, and the first that fails
 * gives the status: the basket, then a code planned by a product, then the delivery. Only after
 * them is the delivery stored in the basket. The checks and the summary are functions of their
 * own, apart from the route, so that other steps of an order can share them.
 */
import { appBase, type BackEnd, type Customer, type Fields, fieldsOf, isRecord, recordIn, textOf } from './backEnd';
import {
  type Delivery,
  type Line,
  linesOf,
  lineTotal,
  plannedCode,
  pointsFor,
  taxIn,
  totalsOf,
  voucherOf,
} from './basket';
import { deliveryTo, isSoldOut, pictureOf } from './catalogue';
import { isWaiting } from './gateway';
import { decimalText, toCents } from './money';
import { deliveryFee } from './orderRecord';
import { storeOf } from './seeds/stores';

/**
 * Anything but a list counts as empty, and entries that aren't records are dropped, so callers can
 * read fields without further checks.
 */
export const recordsIn = (value: unknown): Fields[] => (Array.isArray(value) ? value.filter(isRecord) : []);

export const isPostalCode = (value: unknown) => /^\d{4}$/.test(textOf(value));

/**
 * Why the basket that a request means can't be ordered: "5" while a payment is under way, "1" when it has been ordered
 * already, "2" when the customer's cart holds something else by now.
 */
export function basketRefusal(backEnd: BackEnd, { cart, basket }: Customer, wanted: Fields): string | undefined {
  if (isWaiting(backEnd, basket.payment)) return '5';
  if (wanted.cartID !== basket.id || !cart?.length) return '1';
  // Both sides are compared as texts such as "100001 2", so a quantity may come as number or text,
  // and the order of the lines doesn't matter.
  const named = recordsIn(wanted.products).map(({ sku, quantity }) => `${textOf(sku)} ${textOf(quantity)}`);
  const isSame =
    cart.length === named.length && cart.every(([code, quantity]) => named.includes(`${code} ${quantity}`));
  // A product that has sold out since it was added gives 2 as well, even when the lines agree.
  return isSame && !linesOf(cart).some(({ product }) => isSoldOut(product)) ? undefined : '2';
}

/** The store or postal code that a request names, or the code of what is wrong with it. */
export function deliveryIn(fields: Fields): Delivery | string {
  const { deliveryModeforCheckout, clickAndCollectStoreID, addresses } = recordIn(fields, 'delivery');
  // Only the first address counts. For a collection the postal code is passed on unchecked, since
  // the store decides there.
  const postalCode = textOf(recordsIn(addresses)[0]?.pinCode);
  if (deliveryModeforCheckout === 'clickCollect') {
    const storeCode = textOf(clickAndCollectStoreID);
    return storeOf(storeCode) ? { storeCode, postalCode } : '1';
  }
  if (deliveryModeforCheckout !== 'standard-gross') return '1';
  // A text as the result is a refusal code and an object is a delivery; the route tells them apart
  // by typeof.
  return isPostalCode(postalCode) ? { postalCode } : '7';
}

const vendorNames: Record<string, string | undefined> = { KHR: 'Kaapse Hare' };

const orderedProduct = (line: Line) => {
  const { product, quantity } = line;
  return {
    sku: product.code,
    title: product.name,
    brand: product.brand,
    vendorCode: product.vendor ?? 'OTD',
    imageURL: product.noPictures ? undefined : pictureOf(product),
    quantity,
    totalPrice: decimalText(lineTotal(line)),
  };
};

/** What one vendor sends together takes as long as its slowest product. */
function sourcingEntry(vendorCode: string, lines: Line[], { storeCode, postalCode }: Delivery) {
  // A collection takes 1 to 3 days whatever the products are. Otherwise products without delivery
  // times are left out of the reckoning.
  const times = storeCode
    ? [{ minimumETA: 1, maximumETA: 3 }]
    : lines.flatMap(({ product }) => deliveryTo(postalCode, product) ?? []);
  // The largest of both ends counts: 2 to 4 and 3 to 3 days give 3 to 4. Without any times the
  // fields are left out, as Math.max of nothing would be -Infinity.
  return {
    ...(times.length && {
      minimumETA: Math.max(...times.map(({ minimumETA }) => minimumETA)),
      maximumETA: Math.max(...times.map(({ maximumETA }) => maximumETA)),
    }),
    vendorName: vendorNames[vendorCode] ?? '',
    products: lines.map(orderedProduct),
  };
}

/** What checkout and order confirmation both tell of a cart. */
export function cartSummary(lines: Line[], off: number, delivery: Delivery) {
  const { saving, voucher, total } = totalsOf(lines, off);
  // A Set keeps the order of first appearance, so the parts follow the cart. Products without a
  // vendor share the part "OTD".
  const vendors = [...new Set(lines.map(({ product }) => product.vendor ?? 'OTD'))];
  return {
    products: lines.map(orderedProduct),
    sourcingEntries: vendors.map((vendor) => {
      const own = lines.filter(({ product }) => (product.vendor ?? 'OTD') === vendor);
      return sourcingEntry(vendor, own, delivery);
    }),
    orderDiscount: '0.00',
    staffDiscount: '0.00',
    totalPromotionalDiscount: decimalText(saving),
    voucherTotal: decimalText(voucher),
    perklinePoints: pointsFor(total),
    totalItem: lines.length,
    totalUnit: lines.reduce((sum, { quantity }) => sum + quantity, 0),
  };
}

/**
 * The tax is taken from the sum with the fee, so it differs between the modes. Total and fee have
 * to be in the same unit.
 */
export const deliveryMode = (mode: string, total: number, fee: number) => ({
  deliveryMode: mode,
  deliveryFee: decimalText(fee),
  totalPriceWithDeliveryFee: decimalText(total + fee),
  totalTax: decimalText(taxIn(total + fee)),
});

/** The part of the loyalty record that holds the cashback; none for a customer without a statement. */
export function cashbackAccount({ loyalty }: Customer): Fields | undefined {
  // Each level is checked before the next is read, as the loyalty record may lack any of them; the
  // check below turns a failed chain into undefined.
  const account = isRecord(loyalty) && isRecord(loyalty.cbrStatement) && loyalty.cbrStatement.africaCBRAccount;
  return isRecord(account) ? account : undefined;
}

/**
 * Without an account or balance this is 0, so whoever must tell "none" from "nothing saved" has to
 * ask cashbackAccount.
 */
export const cashbackOf = (customer: Customer) => toCents(Number(cashbackAccount(customer)?.cbrBalance ?? 0));

export function checkout(backEnd: BackEnd) {
  backEnd.routes.post(`${appBase}/pwaCheckout`, (context) => {
    const customer = backEnd.customerOf(context);
    const { cart, basket, card } = customer;
    const fields = fieldsOf(context);
    const refuse = (code: string) => context.json({ status: { code } });

    const refusal = basketRefusal(backEnd, customer, recordIn(fields, 'cart'));
    if (refusal) return refuse(refusal);
    const planned = plannedCode(cart ?? [], '9200');
    // "00" isn't a refusal: it goes on and later empties the list of delivery modes. Number drops
    // leading zeros, so a planned "07" is answered as "7".
    if (planned && planned !== '00') return refuse(`${Number(planned)}`);
    const delivery = deliveryIn(fields);
    if (typeof delivery === 'string') return refuse(delivery);

    // Set only when every check has passed, so a refused checkout leaves the earlier choice in
    // place.
    basket.delivery = delivery;
    const lines = linesOf(cart);
    const { total } = totalsOf(lines, voucherOf(basket));
    return context.json({
      status: { code: '0' },
      cart: {
        cartID: basket.id,
        ...cartSummary(lines, voucherOf(basket), delivery),
        deliveryModes: planned
          ? []
          : [deliveryMode('standard-gross', total, deliveryFee), deliveryMode('clickCollect', total, 0)],
      },
      customer: {
        perkline: card,
        ebucks: { EBucksAmt: decimalText(basket.eBucks) },
        ...(cashbackAccount(customer) && { cashBack: { cashBackBalance: decimalText(cashbackOf(customer)) } }),
      },
    });
  });
}
