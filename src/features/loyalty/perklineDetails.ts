import { isFound, type LoyaltyDetails, refreshCustomer } from '../../core/customerProfile';
import { dBConstants } from '../../core/dBConstants';
import { momentary } from '../../core/momentary';
import { cacheExpire } from '../../core/remoteConfig';
import { isSignedIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import { TrackError } from '../../platform/trackError';

type Statement = LoyaltyDetails | null;

const ask = momentary(load);

/**
 * The member's loyalty statement: the stored one while it is fresh, else the back end's, else the stored one however
 * old. Null when there is none. Blocks of one screen that ask at the same moment share one load.
 */
export async function PerklineDetails(): Promise<Statement> {
  try {
    return (await isSignedIn()) ? await (await ask()).answer : null;
  } catch (error) {
    TrackError(error);
    return null;
  }
}

async function load(): Promise<Statement> {
  const isFresh = await Utility.getSecureValue(dBConstants.LoyaltyDtls);
  const kept = await Utility.getSecureJson<LoyaltyDetails>(dBConstants.LoyaltyDetails);
  if (isFresh && kept) return kept;
  const customer = await refreshCustomer();
  if (!customer) return null;
  if (!isFound(customer) || !customer.loyaltyDetails) return kept;
  Utility.setSecureValue(dBConstants.LoyaltyDtls, customer.emailAddress, cacheExpire(dBConstants.AccountTime));
  return customer.loyaltyDetails;
}
