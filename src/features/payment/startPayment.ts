import { apiConstants } from '../../core/apiConstants';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { sumOf, toCents } from '../../core/money';
import { postService } from '../../core/services';
import { sameSignIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import { delay } from '../../platform/delay';
import { isWebAddress } from '../../platform/openable';
import { isStillCart } from '../cart/priceCart';
import type { CartPaymentParams } from '../checkout/paymentParams';
import { CheckoutStatusCodes } from '../checkout/statusCodes';
import type { Tenders } from '../checkout/tenders';
import { withoutReturnAddresses } from './gatewayAddress';
import { keepOrderSummary } from './orderSummary';
import { type PaymentMethod, payTypeOf } from './paymentMethods';
import type { BillPaymentParams, PaymentPageParams, VoucherPaymentParams } from './routes';
import { paymentTexts } from './texts';
import { askForVoucherOrders } from './vouchers/voucherOrders';

/**
 * How the start of a payment ended. "open": it is made at the gateway. "paid": nothing is left to pay. "unclear": the
 * payment may have been made, and only the back end knows.
 */
export type Start =
  | { state: 'open' | 'paid'; payment: PaymentPageParams }
  | { state: 'unclear'; payment: PaymentPageParams; message: string }
  | { state: 'refused'; message: string; hasCartChanged?: boolean };

type CartAnswer = { status?: { code?: string }; payment?: { redirectUrl?: string } };

/** What is left to pay after cashback and eBucks, in cents; undefined without a readable total. */
export function amountDue(total: string, { cashback, eBucks }: Tenders): number | undefined {
  const cents = toCents(total);
  return cents === undefined ? undefined : cents - sumOf([cashback, eBucks]);
}

/** `waiting` is the gateway's page for the same payment, when one was started before and left. */
export async function startCartPayment(
  order: CartPaymentParams,
  tenders: Tenders,
  method: PaymentMethod | undefined,
  waiting?: string,
): Promise<Start> {
  const isCovered = amountDue(order.total, tenders) === 0;
  const body = {
    ...order.request,
    payment: {
      payType: isCovered || !method ? 'Cashback' : payTypeOf(method),
      isCashbackUsed: (toCents(tenders.cashback) ?? 0) > 0,
      isCashbackFullyUsed: isCovered,
      cashbackUsedAmount: tenders.cashback,
    },
  };
  const isSame = await sameSignIn();
  const isCurrent = await isStillCart(order.request.cart.products);
  if (!(await isSame())) return { state: 'refused', message: errorConstants.PleaseTryAgain };
  await Utility.clearSingleValue(dBConstants.OrderConfirmCache); // an earlier order's
  const answer = await postService.serviceCall<CartAnswer>(apiConstants.ShoppingPaymentUrl, body, true);

  const { storeID, productItems, request } = order;
  const paymentAt = (url: string): PaymentPageParams => ({
    url,
    fromPage: 'shoppingCart',
    cartId: request.cart.cartID,
    storeID,
    productItems,
  });
  const unclear = (message: string): Start => ({ state: 'unclear', payment: paymentAt(''), message });
  if (!(await isSame())) return { state: 'refused', message: errorConstants.PleaseTryAgain };
  if (answer.fetch_status === 'Fail') return unclear(errorConstants.PleaseTryAgain);

  const code = answer.status?.code ?? '';
  const isWaiting = code === '5' && !!waiting;
  if (code === '0' || isWaiting) {
    const url = isWaiting ? waiting : (answer.payment?.redirectUrl ?? '').trim();
    const isPaid = withoutReturnAddresses(url).toLowerCase().includes('orderconfirmation');
    if (!isPaid && !isWebAddress(url)) return unclear(errorConstants.CurrentlyFacingIssue);
    await keepOrderSummary(order, tenders);
    await Utility.setJsonValue(dBConstants.ExistingCart, {}); // no cart to come back to
    return { state: isPaid ? 'paid' : 'open', payment: paymentAt(url) };
  }
  const message = CheckoutStatusCodes[code];
  if (!message) return unclear(errorConstants.CLPEError);
  const hasCartChanged = code === '2';
  if (hasCartChanged) await Utility.setJsonValue(dBConstants.ExistingCart, isCurrent ? request : {});
  return { state: 'refused', message, hasCartChanged };
}

type BillAnswer = { status?: string; payuURL?: string; payuReference?: string; guid?: string };

export async function startBillPayment(bill: BillPaymentParams, method: PaymentMethod): Promise<Start> {
  const isSame = await sameSignIn();
  const [email, customerFirstName, customerLastName] = await Promise.all(
    [dBConstants.UserEmail, dBConstants.FirstName, dBConstants.LastName].map((key) => Utility.getSecureValue(key)),
  );
  // A payment without an address is booked to nobody, and its tokens are never found.
  if (!email || !(await isSame())) return { state: 'refused', message: paymentTexts.BillNotStarted };
  const { fromPage, easyPayNumber, meterName, totalAmount, dataResponse, idSmartCardNumber } = bill;
  const billData = bill.billData ?? {};
  const verified = billData.dataResponse ?? {};
  const body = {
    email,
    payType: payTypeOf(method),
    dataRequest: {
      easypayNumber: easyPayNumber || '',
      billerName: meterName || billData.utilityBiller || '',
      noticeNumber: billData.noticeNumber || '',
      utilityType: verified.utilityType || billData.utilityType,
      UIReferenceNumber: verified.UIReferenceNumber,
      meterNumber: verified.meterNumber || '',
      receiverID: '',
      receiverName: verified.receiverName || billData.receiverName,
      customerNumber: billData.customerNumber || '',
      customerAccountNumber: billData.customerNumber,
      customerInitial: billData.customerInitial,
      customerSurname: billData.customerSurname,
    },
    tenderAmount: totalAmount,
    customerEmailid: email,
    customerFirstName,
    customerLastName,
  };
  const answer = await postService.serviceCall<BillAnswer>(apiConstants.InitiatePayment, body, true);
  if (!(await isSame())) return { state: 'refused', message: errorConstants.PleaseTryAgain };
  const isStarted = answer.fetch_status !== 'Fail' && answer.status === 'Success';
  const url = isStarted && `${answer.payuURL}${answer.payuReference}`;
  if (!url || !answer.payuReference || !isWebAddress(url))
    return { state: 'refused', message: paymentTexts.BillNotStarted };
  return {
    state: 'open',
    payment: {
      url,
      guid: answer.guid,
      fromPage,
      easyPayNumber: easyPayNumber || null,
      totalAmount,
      dataResponse: dataResponse || null,
      serviceType: billData.utilityType || null,
      billData: bill.billData || null,
      idSmartCardNumber: idSmartCardNumber || null,
    },
  };
}

export async function startVoucherPayment(vouchers: VoucherPaymentParams, method: PaymentMethod): Promise<Start> {
  const { customerName, customerEmail, totalVoucherAmount, recipients } = vouchers;
  const body = { customerName, customerEmail, totalVoucherAmount, cardId: '', payType: payTypeOf(method), recipients };
  const isSame = await sameSignIn();
  const history = await Promise.race([askForVoucherOrders(), delay(4000)]); // may tell later whether these were paid for
  if (!(await isSame())) return { state: 'refused', message: errorConstants.PleaseTryAgain };
  const answer = await postService.serviceCall<object>(apiConstants.PayuWebViewURL, body, true);
  if (!(await isSame())) return { state: 'refused', message: errorConstants.PleaseTryAgain };
  if (answer.fetch_status === 'Fail') return { state: 'refused', message: answer.fetch_message };
  const url: unknown = answer;
  if (!isWebAddress(url)) return { state: 'refused', message: errorConstants.CurrentlyFacingIssue };
  const orders = history && history.fetch_status !== 'Fail' ? history.orders : undefined;
  const earlier = orders?.map(({ orderNumber }) => orderNumber);
  return { state: 'open', payment: { url, fromPage: 'vouchers', recipients, earlier } };
}
