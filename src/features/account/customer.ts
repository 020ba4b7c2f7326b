import { BASE_URL } from '../../core/apiConstants';
import { getCustomerDetails } from '../../core/customerProfile';
import { dBConstants } from '../../core/dBConstants';
import { textOf } from '../../core/records';
import { isSignedIn } from '../../core/signIn';
import { openSignInPage } from '../../core/signInPage';
import { Utility } from '../../core/Utility';
import { useReading } from '../../shell/useReading';

/** What the phone keeps of the signed-in customer, however old. Of the last one it tells a visitor nothing. */
async function readCustomer() {
  if (!(await isSignedIn())) return { firstName: '', lastName: '', photo: '' };
  await getCustomerDetails();
  const picture = await Utility.getValue(dBConstants.ProfilePicture);
  return {
    firstName: textOf(await Utility.getSecureValue(dBConstants.FirstName)),
    lastName: textOf(await Utility.getSecureValue(dBConstants.LastName)),
    photo: picture ? `${BASE_URL}${picture}` : '',
  };
}

/** Whose account it is; read at each visit. */
export const useCustomer = () => useReading('customer', readCustomer);

/** A way to what only a customer has: a visitor signs in first. */
export const forCustomer = (open: () => unknown) => async () => {
  if (await isSignedIn()) await open();
  else openSignInPage();
};
