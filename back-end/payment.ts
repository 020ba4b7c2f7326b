/*
 * Starts the payment for a checked-out cart. The request goes through the checks of the basket, a
 * planned answer, the building of the order and the sums, and the first objection is returned as a
 * status code. What passes is either booked at once, when cashback covers it, or handed to the
 * gateway together with the function that books it. Until that function runs, the customer's
 * orders, balance and cart stay as they are.
 */
import {
  appBase,
  type BackEnd,
  type Customer,
  type Fields,
  fieldsOf,
  type Order,
  type OrderAddress,
  recordIn,
  shopTime,
  textOf,
} from './backEnd';
import { endBasket, plannedCode, voucherOf } from './basket';
import { basketRefusal, cashbackAccount, cashbackOf, deliveryIn, isPostalCode, recordsIn } from './checkout';
import { startPayment } from './gateway';
import { decimalText, toCents } from './money';
import { newOrder } from './orderRecord';

/**
 * Takes over the named fields alone, so nothing else that a request sends gets into the order.
 */
const addressIn = (fields: Fields): OrderAddress => ({
  type: textOf(fields.type),
  line1: textOf(fields.line1),
  line2: textOf(fields.line2),
  suburb: textOf(fields.suburb),
  town: textOf(fields.town),
  province: textOf(fields.province),
  pinCode: textOf(fields.pinCode),
  deliveryInstruction: textOf(fields.deliveryInstruction),
});

/** The order that a payment request asks for, or the code of what is wrong with it. */
function orderIn({ cart, basket }: Customer, fields: Fields, orderNumber: string): Order | string {
  const delivery = deliveryIn(fields);
  if (typeof delivery === 'string') return delivery;
  const addresses = recordsIn(recordIn(fields, 'delivery').addresses).map(addressIn);
  // One billing address with a bad postal code is enough for code 6; other types aren't checked
  // here.
  if (addresses.some(({ type, pinCode }) => type === 'billing' && !isPostalCode(pinCode))) return '6';
  // The total has to be the one that checkout showed.
  if (!basket.delivery) return '2';
  if (basket.delivery.storeCode !== delivery.storeCode) return '1';

  const { payType, isCashbackUsed, cashbackUsedAmount } = recordIn(fields, 'payment');
  // The cashback counts only if isCashbackUsed is exactly true. Its text is an amount in rand, so
  // 60.30 becomes 6030 cents.
  return newOrder({
    orderNumber,
    cartID: basket.id,
    storeCode: delivery.storeCode,
    products: cart ?? [],
    voucher: voucherOf(basket),
    cashback: isCashbackUsed === true ? toCents(Number(textOf(cashbackUsedAmount))) : 0,
    eBucks: basket.eBucks,
    payType: textOf(payType),
    addresses,
  });
}

export function payment(backEnd: BackEnd) {
  backEnd.routes.post(`${appBase}/pwaPayment`, (context) => {
    const customer = backEnd.customerOf(context);
    const { cart, basket } = customer;
    const fields = fieldsOf(context);
    const refuse = (code: string) => context.json({ status: { code } });

    const refusal = basketRefusal(backEnd, customer, recordIn(fields, 'cart'));
    if (refusal) return refuse(refusal);
    const planned = plannedCode(cart ?? [], '9300');
    // The planned digits 00 are a text that isn't empty, so they get this far and are answered as
    // code 0.
    if (planned) return refuse(`${Number(planned)}`);
    const order = orderIn(customer, fields, backEnd.newOrderNumber());
    if (typeof order === 'string') return refuse(order);

    const { total, cashback = 0, eBucks = 0, payType } = order;
    const due = total - cashback - eBucks;
    const isCovered = payType === 'Cashback';
    // Written as a negation so that NaN, which fails both comparisons, is refused too. The payType
    // Cashback and a due of 0 have to come together: 6030 - 6030 passes, 16598 - 10000 doesn't.
    if (!(cashback >= 0 && cashback <= cashbackOf(customer)) || due < 0 || isCovered !== (due === 0))
      return refuse('1');

    // Adds an order and lowers the balance whenever it runs, so it may run once per payment. The
    // order gets its time here, not when the payment was started.
    const book = () => {
      customer.orders = [{ ...order, placed: shopTime(new Date()) }, ...customer.orders];
      const account = cashbackAccount(customer);
      if (account) account.cbrBalance = decimalText(cashbackOf(customer) - cashback);
      endBasket(customer);
      return order.orderNumber;
    };
    const shopPage = '/halwen/en/checkout';
    if (isCovered) {
      // book() runs while the address is put together, so the order is in the record before the
      // app is sent to its confirmation.
      const redirectUrl = `${new URL(context.req.url).origin}${shopPage}/orderConfirmation/${book()}`;
      return context.json({ status: { code: '0' }, payment: { redirectUrl } });
    }
    // The gateway asks for what is left after cashback and eBucks, not for the total.
    const { reference, payuURL, payuReference } = startPayment(backEnd, context, { amount: due, shopPage, book });
    basket.payment = reference;
    return context.json({ status: { code: '0' }, payment: { redirectUrl: payuURL + payuReference } });
  });
}
