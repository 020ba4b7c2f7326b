import { customerDetails, isFound, type LoyaltyDetails, setUserData } from '../../core/customerProfile';
import { dBConstants } from '../../core/dBConstants';
import { momentary } from '../../core/momentary';
import { cacheExpire } from '../../core/remoteConfig';
import { isSignedIn, sameSignIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import { TrackError } from '../../platform/trackError';

/** The member's statement, or why there is none: nobody is signed in, the back end has none, or it could not tell. */
export type StatementAnswer = LoyaltyDetails | 'guest' | 'none' | 'failed';

const ask = momentary(load);

/**
 * The member's loyalty statement: the stored one while it is fresh, else the back end's, else the stored one however
 * old. Blocks of one screen that ask at the same moment share one load.
 */
export async function loadStatement(): Promise<StatementAnswer> {
  try {
    return (await isSignedIn()) ? await (await ask()).answer : 'guest';
  } catch (error) {
    TrackError(error);
    return 'failed';
  }
}

/** The same for whoever needs no reason: null when there is no statement. */
export async function PerklineDetails(): Promise<LoyaltyDetails | null> {
  const answer = await loadStatement();
  return typeof answer === 'string' ? null : answer;
}

/** Whether the phone knows who is signed in. From then on card number, address and club flags are that member's own. */
export async function isMemberKnown(): Promise<boolean> {
  await PerklineDetails(); // brings the profile up to date
  return (await isSignedIn()) && !!(await Utility.getSecureValue(dBConstants.CurrentData));
}

async function load(): Promise<StatementAnswer> {
  const isSame = await sameSignIn();
  const isFresh = await Utility.getSecureValue(dBConstants.LoyaltyDtls);
  // A damaged copy counts as none: the next one takes its place.
  const kept = await Utility.getSecureJson<LoyaltyDetails>(dBConstants.LoyaltyDetails).catch(() => null);
  if (isFresh && kept) return kept;
  const customer = await customerDetails();
  if (!(await isSame())) return 'guest';
  if (!isFound(customer)) return kept ?? 'failed';
  if (kept && !customer.loyaltyDetails) return kept; // storing the answer would take it away
  await setUserData(customer);
  if (!(await isSame())) return 'guest';
  if (!customer.loyaltyDetails) return 'none';
  Utility.setSecureValue(dBConstants.LoyaltyDtls, customer.emailAddress, cacheExpire(dBConstants.AccountTime));
  return customer.loyaltyDetails;
}
