import { apiConstants } from '../../core/apiConstants';
import { getCustomerDetails } from '../../core/customerProfile';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { leaveAccount } from '../../core/leaveAccount';
import { forgetRecordsOf } from '../../core/ownRecords';
import { isRecord } from '../../core/records';
import { refusesToken, type ServiceAnswer } from '../../core/serviceAnswer';
import { deleteService } from '../../core/services';
import { sameSignIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import { isConnected } from '../../platform/network';
import { showToast } from '../../shell/widgets/toast';
import { accountTexts } from './texts';

type DeletionAnswer = { code?: string | number; status?: string; errors?: unknown; error?: unknown };

const { PleaseTryAgain, GuestUser, PleaseCheckYourInternetConnectivity } = errorConstants;

/** Why the account goes on. Any other code means that it has ended, and so does an answer without one. */
function refusalOf(answer: ServiceAnswer<DeletionAnswer>): string | undefined {
  if (answer.fetch_status === 'Fail' || answer.status === 'fail') return PleaseCheckYourInternetConnectivity;
  if (!isRecord(answer) || answer.errors || answer.error || `${answer.code}` === '3') return PleaseTryAgain;
  return `${answer.code}` === '2' ? GuestUser : undefined;
}

/** From now on the account may have ended: see `leaveAccount`. */
const markEnding = () => Utility.setValue(dBConstants.AccountEnding, Date.now(), 24);

/**
 * Has the back end delete the customer's account, and then takes everything of theirs off the phone. Gives why that was
 * refused.
 */
export async function deleteAccount(): Promise<string | undefined> {
  const isSame = await sameSignIn();
  const isKnown = await getCustomerDetails(); // until then the address may be missing
  const email = await Utility.getSecureValue<string>(dBConstants.UserEmail);
  if (!isKnown || !email || !(await isSame())) return PleaseTryAgain;
  if (!(await isConnected())) return PleaseCheckYourInternetConnectivity;

  const wasAsked = await Utility.getValue(dBConstants.AccountEnding);
  await markEnding();
  const path = `${apiConstants.CustomerUrl}/${encodeURIComponent(email)}`;
  const answer = await deleteService.serviceCall<DeletionAnswer>(path, {}, true);
  const isStillSignedIn = isSame();
  const refusal = refusalOf(answer);
  const isLost = answer.fetch_status === 'Fail';
  const isTurnedAway = refusesToken(answer);
  const mayHaveEnded = isLost || (isTurnedAway && wasAsked);
  if (isLost && (await isStillSignedIn))
    await markEnding(); // also for a profile that was asked for meanwhile
  else if (refusal && !mayHaveEnded) await Utility.clearSingleValue(dBConstants.AccountEnding);
  if (!refusal) await forgetRecordsOf(email);
  if ((refusal && !isTurnedAway) || !(await isStillSignedIn)) return refusal;
  await leaveAccount({ saysSo: false });
  // A refused token ends the sign-in, which must not look like the end of the account.
  if (refusal) showToast({ message: mayHaveEnded ? accountTexts.MaybeDeleted : refusal });
  return undefined;
}
