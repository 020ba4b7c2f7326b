import { apiConstants } from '../../core/apiConstants';
import { dBConstants } from '../../core/dBConstants';
import { keptAnswer } from '../../core/keptAnswer';
import { postService } from '../../core/services';
import { isSignedIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';

/** The fields we read. The list is missing when the request was refused. */
export type BillsHistory = { code?: string; orderDataList?: object[] };

/**
 * The customer's bill payments and prepaid purchases: the answer of the last two hours, a failure included, else the
 * server's. Right after a sign-in nothing is asked and nothing given, since the server knows the customer by the e-mail
 * address, which comes with the profile.
 */
export const { load: loadBillsHistory } = keptAnswer<BillsHistory>({
  key: dBConstants.BillsHistoryData,
  hours: 2,
  async ask() {
    if (!(await isSignedIn())) return null;
    const email = await Utility.getSecureValue(dBConstants.UserEmail);
    return email ? postService.serviceCall(apiConstants.FetchBillsAndPayOrderHistory, { email }, true) : null;
  },
  isGood: () => true,
});
