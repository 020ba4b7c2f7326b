import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useState } from 'react';
import { appConstants } from '../../core/appConstants';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { toCents } from '../../core/money';
import { Utility } from '../../core/Utility';
import { TrackError } from '../../platform/trackError';
import { useAction } from '../../shell/useAction';
import { cancelEBucks } from '../checkout/eBucks';
import { type Tenders, useTenders } from '../checkout/tenders';
import { checkoutTexts } from '../checkout/texts';
import type { PaymentMethod } from './paymentMethods';
import type { PaymentParams } from './routes';
import { amountDue } from './startPayment';
import { paymentTexts } from './texts';
import type { PaymentFailure } from './useGateway';
import { usePay } from './usePay';

/** What is left to pay, in cents. */
function amountOf(params: PaymentParams, tenders: Tenders) {
  if (params.fromPage === 'shoppingCart') return amountDue(params.total, tenders);
  return toCents(params.fromPage === 'digitalVouchers' ? params.totalVoucherAmount : params.totalAmount);
}

/** The choice of a payment method, and the payment that is started with it. */
export function usePayment(params: PaymentParams) {
  const { start: run, say, feedback } = useAction();
  const tenders = useTenders();
  const [method, setMethod] = useState<PaymentMethod>();
  const { pay, sayOpen } = usePay(params, tenders, method);
  const isCart = params.fromPage === 'shoppingCart';
  const due = amountOf(params, tenders);
  const isReady = !isCart || tenders.isRead;
  const isCovered = isCart && due === 0;
  const canPay = isCovered || (!!method && due !== undefined);

  /** How the gateway's page was left. */
  const takeFailure = useEffectEvent(async () => {
    const failure = await Utility.getValue<PaymentFailure>(dBConstants.PaymentErrorMessage);
    if (!failure) return say(); // what stood here spoke of the time before
    await Utility.clearSingleValue(dBConstants.PaymentErrorMessage);
    const { PaymentCancel, PaymentFailed } = errorConstants;
    const refusal = params.fromPage === 'digitalVouchers' ? PaymentCancel : PaymentFailed;
    say(failure === true ? refusal : await sayOpen(failure));
  });
  useFocusEffect(useCallback(() => void takeFailure().catch(TrackError), []));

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
