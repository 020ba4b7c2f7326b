import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { dBConstants } from '../../core/dBConstants';
import { Utility } from '../../core/Utility';
import { logEvent } from '../../platform/analytics';
import { delay } from '../../platform/delay';
import { TrackError } from '../../platform/trackError';
import { useOneAtATime } from '../../shell/useOneAtATime';
import { endOpenPayment, noteOpenPayment } from '../../shell/openPayments';
import { useStaying } from '../../shell/useStaying';
import { isBillsFlow, openPaidResult, openReceipt, paidResult, paidVouchers } from './afterResult';
import { endingAt } from './gatewayAddress';
import { awaitOutcome, outcomeOf } from './placedOrder';
import type { PaymentPageParams, SuccessPageParams } from './routes';

/** What `PaymentErrorMessage` holds: the payment was refused, not made as it seems, or nobody knows how it ended. */
export type PaymentFailure = true | 'open' | 'unclear';

/** So long a customer who wants to leave waits for the news of the payment. */
const patience = 15_000;

/** Watches the gateway's page, and leaves it as the payment ends. */
export function useGateway(params: PaymentPageParams) {
  const navigation = useNavigation();
  const { busy, run } = useOneAtATime();
  const [isLeaving, setIsLeaving] = useState(false);
  const [isBroken, setIsBroken] = useState(false);
  // Gateways report an ending several times; only the first counts, and none once the page has been left.
  const isOver = useRef(false);
  const address = useRef<string>(undefined);

  useStaying(!isLeaving);
  useEffect(() => {
    if (isLeaving) navigation.goBack();
  }, [isLeaving, navigation]);
  useEffect(() => {
    isOver.current = false;
    return () => {
      isOver.current = true;
    };
  }, []);

  const succeed = (result: SuccessPageParams = paidResult(params)) => {
    isOver.current = true;
    const isBill = isBillsFlow(params.fromPage);
    (isBill ? noteOpenPayment(params, { isMade: true }) : endOpenPayment(params)).catch(TrackError);
    openPaidResult(result);
    if (params.fromPage === 'shoppingCart' && params.productItems?.items) logEvent('purchase', params.productItems);
  };

  /** Back to the choice of payment methods, which says what went wrong. */
  const goBack = async (failure: PaymentFailure | false = false) => {
    isOver.current = true;
    if (failure) await Utility.setValue(dBConstants.PaymentErrorMessage, failure);
    setIsLeaving(true);
  };
  /** The same from a payment that the gateway has ended: another one may begin. */
  const endUnpaid = async (failure?: true) => {
    isOver.current = true;
    await endOpenPayment(params).catch(TrackError);
    await goBack(failure);
  };

  /**
   * Leaves a page that has not told how the payment ended: the back end may know. It is asked once about a page that is
   * where it began, since hardly anybody has paid there.
   */
  const leave = (isProbablyPaid = params.fromPage !== 'shoppingCart' && params.fromPage !== 'vouchers') =>
    run(async () => {
      const isUntouched = !isBroken && address.current === params.url;
      const ask = isProbablyPaid && !isUntouched ? awaitOutcome : outcomeOf;
      const outcome = await Promise.race([ask(params), delay(patience)]);
      if (isOver.current) return;
      if (outcome === 'paid') succeed();
      else if (outcome === 'refunded') openReceipt(params);
      else if (outcome === 'refused') await goBack(true);
      else if (outcome && isUntouched) await goBack(isProbablyPaid && 'open');
      else await goBack((!outcome || isProbablyPaid) && 'unclear');
    });

  const onAddress = (reached: string) => {
    if (isOver.current) return;
    address.current = reached;
    const ending = endingAt(reached);
    if (ending === 'cancel') noteOpenPayment(params, { isCancelled: true }).catch(TrackError);
    if (ending === 'vouchersPaid') succeed(paidVouchers);
    else if (ending === 'vouchersFailed') endUnpaid(true);
    else if (params.fromPage === 'vouchers')
      return; // the web shop's own page tells how their payment ended
    else if (ending === 'success') succeed();
    else if (ending === 'failure') endUnpaid(true);
    else if (ending === 'shopPage') leave(true);
    else if (ending === 'cancel' && params.fromPage !== 'shoppingCart') endUnpaid();
  };

  return { busy, isBroken, leave: () => leave(), onAddress, onFailure: () => setIsBroken(true) };
}
