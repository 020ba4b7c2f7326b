/*
 * Registers the routes that pay for an already verified bill, fine, meter or account and report
 * what came of it. Starting a payment checks the request against the back end's verified bills,
 * puts an unpaid order on the customer's list and hands the gateway a callback that books it. From
 * then on `asks` counts the confirmations asked for, and that count and the sum paid decide each
 * answer. History and details show just orders with `charged` above 0, so an unpaid or refused one
 * stays out of both.
 */
import { randomUUID } from 'node:crypto';
import {
  type BackEnd,
  type BillOrder,
  ConnectionCut,
  type Customer,
  fieldsOf,
  recordIn,
  shopTime,
  textOf,
} from './backEnd';
import { dayText, hasPaidFine, numberIn, utilityBase } from './bills';
import { startPayment } from './gateway';
import { decimalText, moneyText, toCents } from './money';
import { saleFacts, seedBillOrders } from './seeds/bills';

/**
 * "W7070701" gives water; a number that starts with neither W nor G counts as electricity.
 */
function saleOf(number: string) {
  if (number.startsWith('W')) return 'WATER SALE';
  return number.startsWith('G') ? 'GAS SALE' : 'ELECTRICITY SALE';
}

const refund = (guid: string) => ({
  refundStatus: 'Refunded',
  responseCode: 'A/12/3',
  responseMessage: 'Declined by the provider',
  payuReference: `PU-${guid}`,
});

/** Everything about an order: its receipt and, for a prepaid meter, the tokens. */
function receiptOf(order: BillOrder, { profile }: Customer, hasSale = true) {
  const { guid, halwenUtilityOrderType: type, utilityBillerName, number, placed, total } = order;
  const holder = `${profile.firstName.slice(0, 1)} ${profile.lastName}`;
  // The tax is contained in `total`, hence 15/115: of 10000 cents it is 1304.
  const sale = {
    slipName: order.prepaidMeterType,
    meter: number,
    auth: placed.slice(0, 16).replace('T', ' '),
    vat: decimalText(Math.round((total * 15) / 115)),
    ...saleFacts,
  };
  // Spreading `false` adds nothing, so members that do not fit the kind stay out. `hasSale`
  // matters to prepaid meters alone.
  return {
    orderData: {
      halwenUtilityOrderType: type,
      orderDate: dayText(placed),
      totalAmount: decimalText(total),
      utilityBillerName,
      ...(type === 'PREPAIDELECTRICITY' && { receiverName: holder }),
      ...(type === 'DSTV' && { customerName: holder }),
    },
    dataResponse: {
      transID: guid,
      utilityResponseMessage: 'Successful',
      ...(type === 'PREPAIDELECTRICITY' ? hasSale && { prepaidElectricityData: sale } : { easypayNumber: number }),
    },
  };
}

/** Who pays this, in cents, is charged nothing: the provider refuses it. */
const refused = 6300;

/** How a payment has ended. What was paid, in whole rands, brings the rarer endings. */
function outcomeOf(order: BillOrder, customer: Customer): object {
  const { total, guid } = order;
  if (order.asks === undefined) return {}; // not paid for yet
  // Counted before the cut below: the lost ask of a 6400 payment is the first, so the next one is
  // the second and gets the receipt.
  const ask = ++order.asks;
  if (total === 6400 && ask === 1) throw new ConnectionCut('The first ask was lost');
  if (ask < 2 || total === 6100) return {}; // still in progress
  if (total === 6200) return { ...receiptOf(order, customer, false), ...refund(guid) };
  if (total === refused) return { code: 'Error', dataResponse: { utilityResponseMessage: 'Payment not Successful' } };
  const nothing = total === 6600 && { refundStatus: null, responseCode: null };
  // At 6500 the second ask gets a receipt without tokens and the third one with them.
  return { code: 'Success', ...receiptOf(order, customer, total !== 6500 || ask > 2), ...nothing };
}

/** Pays for what `bills` has verified, and tells what became of it. */
export function billPayments(backEnd: BackEnd) {
  const { routes } = backEnd;

  // The customer must exist whenever this runs, since `setRecords` drops what is meant for an
  // address that it does not find.
  backEnd.onStart(() => backEnd.setRecords({ 'thandi@example.com': { billOrders: seedBillOrders() } }));

  routes.post(`${utilityBase}/userUtilityOrderHistory`, (context) => {
    const paid = backEnd.customerOf(context).billOrders.filter((order) => order.charged > 0);
    const orderDataList = paid.map((order) => ({
      halwenUtilityOrderType: order.halwenUtilityOrderType,
      prepaidMeterType: order.prepaidMeterType,
      utilityBillerName: order.utilityBillerName,
      orderDate: dayText(order.placed),
      totalAmount: moneyText(order.total),
      halwenOrderCode: order.guid,
    }));
    // With nothing paid the list is left out, not sent empty.
    return context.json({ code: 'Success', ...(orderDataList.length && { orderDataList }) });
  });

  routes.post(`${utilityBase}/initiatePayment`, (context) => {
    const customer = backEnd.customerOf(context);
    const { email, dataRequest, tenderAmount } = fieldsOf(context);
    const fields = recordIn({ dataRequest }, 'dataRequest');
    const verified = backEnd.verifiedBills.get(textOf(fields.UIReferenceNumber));
    const amount = toCents(Number(textOf(tenderAmount)));
    // Only what was verified for this customer can be paid, under the same number, and a fine once.
    const isRight =
      !!textOf(email) &&
      amount > 0 &&
      verified?.customerId === customer.id &&
      numberIn(fields, verified.kind) === verified.number &&
      !(verified.kind === 'TRAFFICFINES' && hasPaidFine(customer, verified.number));
    if (!isRight) return context.json({ status: 'Error' });

    const { kind, number } = verified;
    const order: BillOrder = {
      guid: randomUUID(),
      halwenUtilityOrderType: kind,
      prepaidMeterType: kind === 'PREPAIDELECTRICITY' ? saleOf(number) : undefined,
      utilityBillerName: textOf(fields.billerName),
      number,
      placed: shopTime(new Date()),
      total: amount,
      charged: 0,
    };
    customer.billOrders = [order, ...customer.billOrders];
    // A refused sum starts the count of asks without a charge, so the confirmation can report the
    // failure while the history stays silent. `??=` keeps a count that has already begun, and the
    // filter moves the order to the front where it would otherwise be listed twice.
    const book = () => {
      if (amount !== refused) order.charged++;
      order.asks ??= 0;
      order.placed = shopTime(new Date());
      customer.billOrders = [order, ...customer.billOrders.filter((other) => other !== order)];
      return order.guid;
    };
    const { payuURL, payuReference } = startPayment(backEnd, context, {
      amount,
      shopPage: '/halwen/en/checkout',
      book,
    });
    return context.json({ status: 'Success', payuURL, payuReference, guid: order.guid });
  });

  routes.post(`${utilityBase}/utilityOrderConfirmation`, (context) => {
    const customer = backEnd.customerOf(context);
    // An unknown guid, or that of another customer, gets the same empty answer as a payment in
    // progress.
    const order = customer.billOrders.find(({ guid }) => guid === fieldsOf(context).guId);
    return context.json(order ? outcomeOf(order, customer) : {});
  });

  routes.post(`${utilityBase}/utilityOrderDetails`, (context) => {
    const customer = backEnd.customerOf(context);
    const { halwenOrderCode } = fieldsOf(context);
    const order = customer.billOrders.find(({ guid, charged }) => guid === halwenOrderCode && charged > 0);
    if (!order) return context.json({ code: 'Error' });
    // Paying 6200 never sets `isRefunded`, so the sum is checked too; the details then agree with
    // the confirmation.
    const isRefunded = order.isRefunded || order.total === 6200;
    return context.json({
      code: 'Success',
      ...receiptOf(order, customer, !isRefunded),
      ...(isRefunded && refund(order.guid)),
    });
  });
}
