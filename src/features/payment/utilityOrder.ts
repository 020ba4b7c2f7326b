import { apiConstants } from '../../core/apiConstants';
import { dBConstants } from '../../core/dBConstants';
import { textOf } from '../../core/records';
import { postService } from '../../core/services';
import { Utility } from '../../core/Utility';

/** What a prepaid sale gave: the tokens for the meter, and what the slip says of them. All are texts. */
export type PrepaidSale = Partial<
  Record<
    | 'slipName'
    | 'meter'
    | 'auth'
    | 'receiver'
    | 'supplierGroupCode'
    | 'keyRevisionCode'
    | 'transactionSequenceNumber'
    | 'tokenTechnology'
    | 'tariffIndex'
    | 'units'
    | 'token'
    | 'vat'
    | 'summaryMessage'
    | 'rcvrMessage'
    | 'kcToken'
    | 'saleToken'
    | 'saleKWH'
    | 'fbeToken'
    | 'fbeKWH'
    | 'overRecToken'
    | 'overRecKWH'
    | 'pwrLmtToken',
    string | null
  >
>;

/** The fields we read of what the back end says of one bill or prepaid purchase. */
export type UtilityOrderResult = {
  /** "Success" once the outcome is final; missing while the payment is under way, or was never made. */
  code?: string | null;
  orderData?: Partial<
    Record<
      'halwenUtilityOrderType' | 'orderDate' | 'totalAmount' | 'utilityBillerName' | 'receiverName' | 'customerName',
      string | null
    >
  > | null;
  dataResponse?: {
    transID?: string | number | null;
    easypayNumber?: string | null;
    utilityResponseMessage?: string | null;
    prepaidElectricityData?: PrepaidSale | null;
  } | null;
  errors?: unknown;
} & Partial<Record<'refundStatus' | 'responseCode' | 'responseMessage' | 'payuReference', string | null>>;

/** Asks how a payment ended. `guId` names it since its start. */
export async function askForUtilityOrder(guId: string | undefined) {
  const userEmail = await Utility.getSecureValue(dBConstants.UserEmail);
  return postService.serviceCall<UtilityOrderResult>(apiConstants.OrderConfirmation, { userEmail, guId }, true);
}

/** Whether the payment failed and its money goes back. Beside a `code`, empty fields say nothing of that. */
export function isRefunded(answer: UtilityOrderResult): boolean {
  const fields = [answer.refundStatus, answer.responseCode];
  return answer.code ? fields.every(textOf) : fields.every((field) => field !== undefined);
}
