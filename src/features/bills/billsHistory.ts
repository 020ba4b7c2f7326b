import { apiConstants } from '../../core/apiConstants';
import { dBConstants } from '../../core/dBConstants';
import { keptAnswer } from '../../core/keptAnswer';
import { onlyShown } from '../../core/onlyShown';
import { postService } from '../../core/services';
import { isSignedIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import type { UtilityOrderSummary } from './billRecords';

/** The fields we read. The list is missing when there is nothing, or when the request was refused. */
export type BillsHistory = { code?: string; orderDataList?: UtilityOrderSummary[] };

/** The server knows the customer by the e-mail address. */
export const askForBillsHistory = (email: string) =>
  onlyShown(postService.serviceCall<BillsHistory>(apiConstants.FetchBillsAndPayOrderHistory, { email }, true));

/**
 * The customer's bill payments and prepaid purchases: the answer of the last two hours, a failure included, else the
 * server's. Right after a sign-in nothing is asked and nothing given, since the address comes with the profile.
 */
export const { load: loadBillsHistory } = keptAnswer<BillsHistory>({
  key: dBConstants.BillsHistoryData,
  hours: 2,
  async ask() {
    if (!(await isSignedIn())) return null;
    const email = await Utility.getSecureValue<string>(dBConstants.UserEmail);
    return email ? askForBillsHistory(email) : null;
  },
  isGood: () => true,
});
