import { useEffect, useEffectEvent, useState } from 'react';
import { apiConstants } from '../../core/apiConstants';
import { getCustomerDetails } from '../../core/customerProfile';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { onlyShown } from '../../core/onlyShown';
import { postService } from '../../core/services';
import { isSignedIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import { useAction } from '../../shell/useAction';
import type { BillPayService, CaptureParameter } from './billRecords';
import { askForBillsHistory, type BillsHistory } from './billsHistory';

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
  /** Missing when the back end didn't tell; it holds no list when there are no payments. */
  history?: BillsHistory;
};

/**
 * What the customer can pay for, and the latest payments. Each is read once: whoever has paid comes to a new page, and a
 * retry asks only for what is missing.
 */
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
    if (!email) {
      say(errorConstants.CLPEError);
      return setBills({ customer }); // asked about nobody, the back end would tell of no payments
    }
    const known = bills === 'no customer' ? undefined : bills;
    const [services, history] = await Promise.all([
      known?.services ?? readServices(customer.email),
      known?.history ?? readHistory(customer.email),
    ]);
    setBills({ customer, services, history });
  };
  const load = () => start(read, errorConstants.CLPEError);
  const loadFirst = useEffectEvent(load);
  useEffect(() => {
    loadFirst();
  }, []);

  return { bills, retry: load, feedback };
}
