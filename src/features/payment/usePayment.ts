import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef, useState } from 'react';
import { appConstants } from '../../core/appConstants';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { toCents } from '../../core/money';
import { pageConstants } from '../../core/pageConstants';
import { Utility } from '../../core/Utility';
import { logEvent } from '../../platform/analytics';
import { TrackError } from '../../platform/trackError';
import { useAppNavigation } from '../../shell/routes';
import { type Outcome, useAction } from '../../shell/useAction';
import { cancelEBucks } from '../checkout/eBucks';
import { type Tenders, useTenders } from '../checkout/tenders';
import { checkoutTexts } from '../checkout/texts';
import { openCartAgain, openPaidResult, paidResult } from './afterResult';
import type { PaymentMethod } from './paymentMethods';
import { isPaid } from './placedOrder';
import type { PaymentPageParams, PaymentParams } from './routes';
import { amountDue, type Start, startBillPayment, startCartPayment, startVoucherPayment } from './startPayment';
import { paymentTexts } from './texts';
import type { PaymentFailure } from './useGateway';

/** What is left to pay, in cents. */
function amountOf(params: PaymentParams, tenders: Tenders) {
  if (params.fromPage === 'shoppingCart') return amountDue(params.total, tenders);
  return toCents(params.fromPage === 'digitalVouchers' ? params.totalVoucherAmount : params.totalAmount);
}

/** The choice of a payment method, and the payment that is started with it. */
export function usePayment(params: PaymentParams) {
  const navigation = useAppNavigation();
  const { start: run, say, feedback } = useAction();
  const tenders = useTenders();
  const [method, setMethod] = useState<PaymentMethod>();
  /** A payment that may have been made without the app having seen it: the next one has to wait for the answer. */
  const unclear = useRef<PaymentPageParams>(undefined);
  /** The gateway's page that was opened last, and what is paid there. */
  const opened = useRef<{ choice: string; payment?: PaymentPageParams }>(undefined);

  const isCart = params.fromPage === 'shoppingCart';
  const due = amountOf(params, tenders);
  const isReady = !isCart || tenders.isRead;
  const isCovered = isCart && due === 0;
  const canPay = isCovered || (!!method && due !== undefined);

  /** How the gateway's page was left. */
  const takeFailure = useEffectEvent(async () => {
    const failure = await Utility.getValue<PaymentFailure>(dBConstants.PaymentErrorMessage);
    if (!failure) return;
    await Utility.clearSingleValue(dBConstants.PaymentErrorMessage);
    const { PaymentCancel, PaymentFailed } = errorConstants;
    const refusal = params.fromPage === 'digitalVouchers' ? PaymentCancel : PaymentFailed;
    if (failure === 'unclear') unclear.current = opened.current?.payment;
    say(failure === 'unclear' ? paymentTexts.PaymentUnclear : refusal);
  });
  useFocusEffect(useCallback(() => void takeFailure().catch(TrackError), []));

  const start = (choice: string): Promise<Start> | undefined => {
    if (params.fromPage === 'shoppingCart') {
      const waiting = opened.current?.choice === choice ? opened.current.payment?.url : undefined;
      return startCartPayment(params, tenders, method, waiting);
    }
    if (!method) return undefined;
    return params.fromPage === 'digitalVouchers'
      ? startVoucherPayment(params, method)
      : startBillPayment(params, method);
  };

  /** Asks about a payment of which the app has not seen the end, and goes on when it was made. */
  const findOut = async (payment: PaymentPageParams) => {
    const paid = await isPaid(payment);
    unclear.current = paid === undefined ? payment : undefined;
    if (paid && navigation.isFocused()) openPaidResult(paidResult(payment));
    return paid;
  };

  const pay = async (): Promise<string | Outcome | undefined> => {
    if (unclear.current) {
      const paid = await findOut(unclear.current);
      if (paid === undefined) return paymentTexts.PaymentUnclear;
      if (paid) return undefined;
    }

    const choice = JSON.stringify([method?.value, tenders.cashback, tenders.eBucks]);
    const started = await start(choice);
    if (isCart && params.productItems?.items) logEvent('add_payment_info', params.productItems);
    if (!started) return undefined;
    if (started.state === 'refused') {
      const { message, hasCartChanged } = started;
      return hasCartChanged
        ? { message, extraFunction: appConstants.ViewCart, onExtraFunction: openCartAgain }
        : message;
    }
    const { state, payment } = started;
    if (state === 'unclear') return (await findOut(payment)) ? undefined : started.message;
    opened.current = { choice, payment };
    if (!navigation.isFocused()) return undefined; // a link has led elsewhere meanwhile
    if (state === 'paid') openPaidResult(paidResult(payment));
    else navigation.navigate(pageConstants.WebviewNavigator, { screen: pageConstants.PaymentPage, params: payment });
    return undefined;
  };

  const redirectToWebView = () => {
    if (canPay && isReady) run(pay, errorConstants.PleaseTryAgain);
  };

  /** Takes what was paid with eBucks back. */
  const removeEBucks = () =>
    run(async () => {
      const isCancelled = await cancelEBucks();
      if (isCancelled) await tenders.apply({ eBucks: '0' });
      const { PleaseTryAgain, PleaseTryAgainComeBackLater } = errorConstants;
      const refusal = isCancelled === undefined ? PleaseTryAgain : PleaseTryAgainComeBackLater;
      return isCancelled ? { message: checkoutTexts.EBucksRemoved, isGood: true } : refusal;
    }, errorConstants.PleaseTryAgain);
  const applyEBucks = async (eBucks: string) => {
    await tenders.apply({ eBucks });
    say({ message: `${appConstants.Reedem}${eBucks}${paymentTexts.EBucksUsed}`, isGood: true });
  };

  return {
    tenders,
    due,
    isCovered,
    method,
    handleCards: setMethod,
    canPay,
    redirectToWebView,
    applyEBucks,
    removeEBucks,
    praise: (message: string) => say({ message, isGood: true }),
    feedback,
  };
}
