import { apiConstants } from '../../core/apiConstants';
import { dBConstants } from '../../core/dBConstants';
import type { ServiceAnswer } from '../../core/serviceAnswer';
import { postService } from '../../core/services';
import { sameSignIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';

/** The fields we read. The list is missing when the request was refused. */
export type BillsHistory = { code?: string; orderDataList?: object[] };

/**
 * The customer's bill payments and prepaid purchases: the answer of the last two hours, a failure included, else the
 * server's. Right after a sign-in nothing is asked and nothing given, since the server knows the customer by the e-mail
 * address, which comes with the profile.
 */
export async function loadBillsHistory(): Promise<ServiceAnswer<BillsHistory> | null> {
  const kept = await Utility.getJsonValue<ServiceAnswer<BillsHistory>>(dBConstants.BillsHistoryData);
  if (kept) return kept;
  const isSameSignIn = await sameSignIn();
  const email = await Utility.getSecureValue(dBConstants.UserEmail);
  if (!email) return null;
  const answer = await postService.serviceCall<BillsHistory>(
    apiConstants.FetchBillsAndPayOrderHistory,
    { email },
    true,
  );
  if (await isSameSignIn()) Utility.setJsonValue(dBConstants.BillsHistoryData, answer, 2);
  return answer;
}
