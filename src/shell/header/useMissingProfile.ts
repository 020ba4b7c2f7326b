import { getCustomerDetails } from '../../core/customerProfile';
import { dBConstants } from '../../core/dBConstants';
import { isSignedIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import { useReading } from '../useReading';

/**
 * The home tab reads the profile after a sign-in. Whoever signed in from another tab comes back there without one: this
 * reads it, and what it gives changes then, as the header's `fullname` wants it.
 */
export function useMissingProfile() {
  const { value } = useReading('profile', async () => {
    const isMissing = (await isSignedIn()) && !(await Utility.getSecureValue(dBConstants.CurrentData));
    return isMissing ? `${await getCustomerDetails()}` : undefined;
  });
  return value;
}
