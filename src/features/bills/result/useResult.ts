import { useEffect, useEffectEvent, useState } from 'react';
import { apiConstants } from '../../../core/apiConstants';
import { dBConstants } from '../../../core/dBConstants';
import { errorConstants } from '../../../core/errorConstants';
import type { ServiceAnswer } from '../../../core/serviceAnswer';
import { postService } from '../../../core/services';
import { Utility } from '../../../core/Utility';
import { delay } from '../../../platform/delay';
import { TrackError } from '../../../platform/trackError';
import { endBillPayment } from '../../../shell/openPayments';
import { askForUtilityOrder, isRefunded, type UtilityOrderResult } from '../../payment/utilityOrder';
import type { TransactionParams } from '../routes';
import type { ResultKind } from './kinds';
import { orderDetails, type ReceiptRow, salesTokenOrder } from './receipt';

/** What is known of a payment. */
export type Result =
  | { state: 'paid'; answer: UtilityOrderResult; rows: ReceiptRow[]; tokens: ReceiptRow[] }
  | { state: 'refunded'; answer: UtilityOrderResult }
  /** Nothing for certain. The page goes on asking while `isAsking`; otherwise the customer may have it ask again. */
  | { state: 'unclear'; message: string; isAsking?: boolean; canAsk?: boolean };

const pause = 5000;
/** So long the customer waits without a word. */
const patience = 60_000;

const { ErrorInProcessingTheStatusOfYourTransaction, ErrorInAccessingData } = errorConstants;

const unclear = (message: string): Result => ({ state: 'unclear', message, canAsk: true });

/** A sale without any token is none yet, unless its money went back. */
function paid(answer: UtilityOrderResult, { hasTokens }: ResultKind): Result {
  const rows = orderDetails(answer);
  const named = salesTokenOrder(answer);
  const token = answer.dataResponse?.prepaidElectricityData?.token;
  const tokens = named.length || !token ? named : rows.filter(({ lebel }) => lebel === 'Token');
  if (hasTokens && !tokens.length && !isRefunded(answer)) return unclear(ErrorInProcessingTheStatusOfYourTransaction);
  return { state: 'paid', answer, rows, tokens };
}

/** Undefined while the payment is under way. */
function judge(answer: ServiceAnswer<UtilityOrderResult>, kind: ResultKind): Result | undefined {
  if (answer.fetch_status === 'Fail') return unclear(answer.fetch_message);
  if (isRefunded(answer)) return { state: 'refunded', answer };
  if (!answer.code) return undefined;
  return answer.code === 'Success' ? paid(answer, kind) : unclear(kind.refusal(answer));
}

async function readFromHistory(halwenOrderCode: string | undefined, kind: ResultKind): Promise<Result> {
  const userEmail = await Utility.getSecureValue(dBConstants.UserEmail);
  const body = { userEmail, halwenOrderCode };
  const answer = await postService.serviceCall<UtilityOrderResult>(apiConstants.OrderDetails, body, true);
  if (answer.fetch_status === 'Fail') return unclear(answer.fetch_message);
  return answer.code === 'Success' ? paid(answer, kind) : unclear(ErrorInAccessingData);
}

/** Asks how a payment ended until the back end knows it, or reads an earlier one. Undefined until there is something to say. */
export function useResult(params: TransactionParams | undefined, kind: ResultKind) {
  const [result, setResult] = useState<Result>();
  const [attempt, setAttempt] = useState(0);
  const isEarlier = params?.fromPage === 'transactionDetail';
  const name = isEarlier ? params.data.halwenOrderCode : params?.guid;

  const read = useEffectEvent(async (isHere: () => boolean): Promise<Result | undefined> => {
    if (isEarlier) return readFromHistory(name, kind);
    if (!name) return { state: 'unclear', message: ErrorInProcessingTheStatusOfYourTransaction };
    while (isHere()) {
      const known = judge(await askForUtilityOrder(name), kind);
      if (known) return known;
      await delay(pause);
    }
    return undefined;
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt reads the same again
  useEffect(() => {
    let isHere = true;
    const show = (next?: Result) => isHere && setResult(next);
    const message = ErrorInProcessingTheStatusOfYourTransaction;
    const late = setTimeout(() => show({ state: 'unclear', message, isAsking: true }), patience);
    show();
    if (kind.hasTokens) Utility.clearSingleValue(dBConstants.BillsHistoryData); // the menu reads it anew
    read(() => isHere)
      .catch((error) => {
        TrackError(error);
        return unclear(errorConstants.TryAgain);
      })
      .then((known) => {
        clearTimeout(late);
        show(known);
        if (isHere && name && known && known.state !== 'unclear') endBillPayment(name).catch(TrackError);
      });
    return () => {
      isHere = false;
      clearTimeout(late);
    };
  }, [name, isEarlier, attempt]);

  return { result, askAgain: () => setAttempt(attempt + 1) };
}
