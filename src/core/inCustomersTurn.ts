import { oneByOne } from '../platform/oneByOne';
import { dBConstants } from './dBConstants';
import { Utility } from './Utility';

/**
 * Runs a customer's changes of one thing one after the other, in all tabs of a browser. The next customer doesn't wait for
 * those of the last one, whose requests may hang for minutes.
 */
export async function inCustomersTurn<T>(name: string, change: () => Promise<T>): Promise<T> {
  const token = await Utility.getSecureValue<string>(dBConstants.AccessToken);
  return oneByOne(`${name} ${token?.slice(-8)}`, change); // enough to tell one sign-in from another
}
