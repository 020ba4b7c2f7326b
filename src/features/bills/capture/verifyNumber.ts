import { apiConstants } from '../../../core/apiConstants';
import { errorConstants } from '../../../core/errorConstants';
import { toCents } from '../../../core/money';
import { withoutNulls, withTexts } from '../../../core/onlyShown';
import { isRecord } from '../../../core/records';
import type { ServiceAnswer } from '../../../core/serviceAnswer';
import { postService } from '../../../core/services';
import type { UtilityDetails } from '../billRecords';
import { billTexts } from '../texts';
import { type CaptureKind, captureKinds } from './captureKinds';

type VerifyAnswer = { code?: string | null; dataResponse?: UtilityDetails | null };

/** What is known of a right number, or why it cannot be paid now. Neither: the number is wrong. */
export type Verdict = { details?: UtilityDetails; message?: string };

const wrong: Verdict = {};

/** Asks the back end whether a number can be paid for. Bills always have the same type, the others that of their tile. */
export async function verifyNumber(kind: CaptureKind, serviceType: string, number: string): Promise<Verdict> {
  const { field } = captureKinds[kind];
  const dataRequest = {
    utilityType: kind === 'bill' ? 'BILLPAYMENT' : serviceType,
    easypayNumber: null,
    meterNumber: kind === 'dstv' ? undefined : null,
    customerNumber: null,
    noticeNumber: null,
    [field]: number,
  };
  const answer = await postService.serviceCall<VerifyAnswer>(apiConstants.VerifyBill, { dataRequest }, true);
  return judge(kind, number, answer);
}

function judge(kind: CaptureKind, number: string, answer: ServiceAnswer<VerifyAnswer>): Verdict {
  const isFine = kind === 'fine';
  const { ConnectionError, ErrorInAccessingData, TrafficFineAlreadyPaid } = errorConstants;
  if (answer.fetch_status === 'Fail') return { message: isFine ? ConnectionError : answer.fetch_message };
  if (answer.code !== 'Success' && !isFine) return { message: ErrorInAccessingData };
  if (answer.code && answer.code !== 'Success') return wrong; // `utilityBillerPayable` says nothing then
  if (!isRecord(answer.dataResponse)) return { message: ConnectionError };

  // The reference goes back as it came.
  const { UIReferenceNumber } = answer.dataResponse;
  const details = { ...withTexts(withoutNulls(answer.dataResponse)), UIReferenceNumber };
  if (kind === 'bill' && details.utilityBillerPayable !== true) return { message: billTexts.NotPayable };
  if (isFine && details.utilityBillerPayable === false) return { message: TrafficFineAlreadyPaid };
  if (details.utilityResponseMessage !== captureKinds[kind].success) return wrong;

  if (isFine && !details.correctAmount) return { message: ConnectionError };
  if (isFine && !fixedAmount(details)) return wrong;
  if (kind === 'bill' && owesSomething(details) && !fixedAmount(details)) return { message: billTexts.NotPayable };
  if (kind !== 'meter') return { details };
  const meterNumber = details.meterNumber || number;
  return bare(meterNumber) === bare(number) ? { details: { ...details, meterNumber } } : wrong;
}

const owesSomething = ({ correctAmount }: UtilityDetails) => !!correctAmount && toCents(correctAmount) !== 0;

/** What has to be paid, in whole rands; nothing where the customer chooses, or where it is less than one rand. */
export function fixedAmount({ correctAmount }: UtilityDetails): string | undefined {
  const rands = Math.floor((toCents(correctAmount) ?? 0) / 100);
  return rands > 0 ? `${rands}` : undefined;
}

/** Meters are written with and without leading zeros. */
const bare = (meter: string) => meter.replace(/\s/g, '').replace(/^0+/, '');
