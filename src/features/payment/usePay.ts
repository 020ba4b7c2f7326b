import { useRef } from 'react';
import { appConstants } from '../../core/appConstants';
import { getCustomerDetails } from '../../core/customerProfile';
import { errorConstants } from '../../core/errorConstants';
import { sameSignIn } from '../../core/signIn';
import { logEvent } from '../../platform/analytics';
import { endOpenPayment, keepOpenPayment, type OpenPayment, openPaymentOf } from '../../shell/openPayments';
import { useAppNavigation } from '../../shell/routes';
import type { Outcome } from '../../shell/useAction';
import { cartTexts } from '../cart/texts';
import { openPayment } from '../cart/useOpenPaymentOffer';
import type { Tenders } from '../checkout/tenders';
import { isBillsFlow, openCartAgain, openPaidResult, openReceipt, paidResult } from './afterResult';
import type { PaymentMethod } from './paymentMethods';
import { awaitOutcome, outcomeOf } from './placedOrder';
import type { PaymentPageParams, PaymentParams } from './routes';
import { type Start, startBillPayment, startCartPayment, startVoucherPayment } from './startPayment';
import { paymentTexts } from './texts';

/** What is paid for. A cart can't change while it is being paid for; vouchers and the amount of a bill can. */
function purchaseOf(params: PaymentParams): { subject: string; goods: string } {
  if (params.fromPage === 'shoppingCart') return { subject: params.request.cart.cartID, goods: '' };
  if (params.fromPage === 'digitalVouchers') return { subject: 'vouchers', goods: JSON.stringify(params.recipients) };
  const { fromPage, easyPayNumber, billData, totalAmount } = params;
  const number = easyPayNumber || billData?.noticeNumber || billData?.dataResponse?.meterNumber;
  return { subject: `${fromPage} ${number || billData?.customerNumber}`, goods: totalAmount };
}

const paidBefore = { descriptionText: paymentTexts.PaidBefore };

/** Whether the gateway's page of a payment can still be used. */
const isUsable = ({ isCancelled, since }: OpenPayment) => !isCancelled && Date.now() - since < 15 * 60_000;

/**
 * Pays, and gives what there is to say when that fails. What became of the payment that was opened last is asked first:
 * nothing is paid for twice.
 */
export function usePay(params: PaymentParams, tenders: Tenders, method: PaymentMethod | undefined) {
  const navigation = useAppNavigation();
  const { subject, goods } = purchaseOf(params);
  const isCart = params.fromPage === 'shoppingCart';
  const hasWarned = useRef(false);

  const openPage = (page: PaymentPageParams): undefined => {
    hasWarned.current = false; // it may be paid there now
    openPayment(navigation, page);
  };

  /** A message that leads to the page of the payment it speaks of. */
  const offering = (message: string, { page, isCancelled }: Partial<OpenPayment> = {}): Outcome => ({
    message,
    ...(page?.url && !isCancelled && { extraFunction: cartTexts.OpenPayment, onExtraFunction: () => openPage(page) }),
  });

  const start = (waiting?: string): Promise<Start> | undefined => {
    if (params.fromPage === 'shoppingCart') return startCartPayment(params, tenders, method, waiting);
    if (!method) return undefined;
    return params.fromPage === 'digitalVouchers'
      ? startVoucherPayment(params, method)
      : startBillPayment(params, method);
  };

  /** Shows how a payment ended of which the app had not seen the end. A bill is over once its receipt has been read. */
  const showEnd = async (page: PaymentPageParams, outcome: 'paid' | 'refunded'): Promise<undefined> => {
    const isBill = isBillsFlow(page.fromPage);
    if (!isBill) await endOpenPayment(page);
    if (outcome === 'refunded') openReceipt(page);
    else openPaidResult({ ...paidResult(page), ...(isBill && paidBefore) });
  };

  const pay = async (): Promise<Outcome | string | undefined> => {
    const isSameCustomer = await sameSignIn();
    /** A link may lead elsewhere meanwhile, and the next customer neither pays for this nor sees its page. */
    const isHere = async () => navigation.isFocused() && (await isSameCustomer());
    // Right after a sign-in the profile may still be on its way, and open payments are found by whose they are.
    if (!isCart && !(await getCustomerDetails())) return paymentTexts.BillNotStarted;
    const way = JSON.stringify([method?.value, tenders.cashback, tenders.eBucks]);
    const last = await openPaymentOf(subject);
    const isWanted = last?.goods === goods;
    const isSame = isWanted && last.way === way;
    const asks = isBillsFlow(params.fromPage) ? 2 : 1; // a bill that was paid just now is under way at the first
    const told = last && (await awaitOutcome(last.page, asks));
    const outcome = told === 'open' && last?.isMade ? 'paid' : told; // its result page goes on asking
    if (!(await isHere())) return undefined;
    if (last) {
      switch (outcome) {
        case undefined:
          if (isCart) break; // the back end refuses its second payment
          // Once its page is of no more use, one warning is enough: the first answer may just have got lost.
          if (hasWarned.current && !last.isMade && !isUsable(last)) break;
          hasWarned.current = true;
          return offering(paymentTexts.PaymentUnclear, last);
        case 'paid':
        case 'refunded':
          if (isWanted) return showEnd(last.page, outcome);
          await endOpenPayment(last.page);
          if (outcome === 'paid') return paymentTexts.EarlierPaid;
          break;
        case 'open':
          if (isCart || !isUsable(last)) break; // any other than a cart's would be charged as well
          return isSame ? openPage(last.page) : offering(paymentTexts.PaymentOpen, last);
        case 'refused': // nothing stands in the way of another one
      }
    }

    const started = await start(isSame ? last.page.url : undefined);
    if (isCart && params.productItems?.items) logEvent('add_payment_info', params.productItems);
    if (!started) return undefined;
    if (started.state === 'refused') {
      const { message, hasCartChanged } = started;
      if (hasCartChanged) return { message, extraFunction: appConstants.ViewCart, onExtraFunction: openCartAgain };
      return message === errorConstants.PaymentInProgressBasket ? offering(message, last) : message;
    }
    const { state, payment } = started;
    if (state !== 'unclear' || !last) await keepOpenPayment({ subject, goods, way, page: payment });
    if (state === 'unclear') {
      if ((await outcomeOf(payment)) === 'paid') return (await isHere()) ? showEnd(payment, 'paid') : undefined;
      const isGone = last && started.message === errorConstants.CLPEError; // a cart that was paid for is no longer known
      return isGone ? paymentTexts.PaymentUnclear : started.message;
    }
    if (!(await isHere())) return undefined;
    if (state === 'open') {
      openPage(payment);
    } else {
      await endOpenPayment(payment);
      openPaidResult(paidResult(payment));
    }
    return undefined;
  };

  const sayOpen = async (failure: 'open' | 'unclear') => {
    const { NoNews, PaymentUnclear } = paymentTexts;
    return offering(failure === 'open' ? NoNews : PaymentUnclear, await openPaymentOf(subject));
  };

  return { pay, sayOpen };
}
