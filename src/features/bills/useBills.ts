import { useEffect, useEffectEvent, useState } from 'react';
import { apiConstants } from '../../core/apiConstants';
import { getCustomerDetails } from '../../core/customerProfile';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { onlyShown } from '../../core/onlyShown';
import { recordsIn } from '../../core/records';
import { postService } from '../../core/services';
import { isSignedIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import { useAction } from '../../shell/useAction';
import type { BillPayService, CaptureParameter, UtilityOrderSummary } from './billRecords';
import { askForBillsHistory } from './billsHistory';

type ServicesAnswer = {
  status?: string;
  title?: string;
  title_message?: string;
  billPayServices?: BillPayService[];
};

type Bills = {
  customer: Pick<CaptureParameter, 'name' | 'email'>;
  /** What can be paid for; missing when the back end didn't tell. */
  services?: ServicesAnswer;
  /** Missing when the back end knows of none. */
  transactions?: UtilityOrderSummary[];
  hasHistoryFailed: boolean;
};

/** What the customer can pay for, and the latest payments. Both are read once: whoever has paid comes to a new page. */
export function useBills() {
  const { start, say, feedback } = useAction();
  const [bills, setBills] = useState<Bills | 'no customer'>();

  const readServices = async (email: string) => {
    const answer = await onlyShown(
      postService.serviceCall<ServicesAnswer>(apiConstants.PayBillsAndBuyPrepaidUrl, { email }, true),
    );
    const isUsable = answer.fetch_status !== 'Fail' && answer.status === 'SUCCESS';
    say(isUsable ? undefined : errorConstants.CLPEError);
    return isUsable ? answer : undefined;
  };

  const readHistory = async (email: string) => {
    const answer = await askForBillsHistory(email);
    const isUsable = answer.fetch_status !== 'Fail' && answer.code === 'Success';
    if (!isUsable) say(errorConstants.CLPEError);
    return isUsable ? answer : undefined;
  };

  const read = async () => {
    if (!(await isSignedIn())) return setBills('no customer');
    await getCustomerDetails(); // right after a sign-in the profile may still be on its way
    const [email, name] = await Promise.all(
      [dBConstants.UserEmail, dBConstants.FirstName].map((key) => Utility.getSecureValue<string>(key)),
    );
    const customer = { email: email ?? '', name: name ?? '' };
    const [services, history] = await Promise.all([readServices(customer.email), readHistory(customer.email)]);
    const transactions = history?.orderDataList && recordsIn(history.orderDataList);
    setBills({ customer, services, transactions, hasHistoryFailed: !history });
  };
  const readFirst = useEffectEvent(() => start(read, errorConstants.CLPEError));
  useEffect(() => {
    readFirst();
  }, []);

  return { bills, retry: () => start(read, errorConstants.CLPEError), feedback };
}
