import { onlyShown } from '../../core/onlyShown';
import { apiConstants } from '../../core/apiConstants';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { keptAnswer } from '../../core/keptAnswer';
import { recordsIn } from '../../core/records';
import { fetchFail, type ServiceAnswer } from '../../core/serviceAnswer';
import { postService } from '../../core/services';
import { isSignedIn, sameSignIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import { isMemberKnown } from './perklineDetails';

/** One deal, picked for one card. The pictures are whole addresses. */
export type Promo = {
  promotionID?: string;
  promotionCorrelationID?: string;
  promotionName?: string;
  promotionDesc?: string;
  dealsImg?: string;
  stickerURL?: string;
};

/** The deals of one card. */
export type PromoData = {
  code?: string;
  promotionsList?: Promo[];
  /** There are deals for the member. */
  promotionsToBeRegistered?: boolean;
  /** They must be unlocked first. */
  dealsLocked?: boolean;
  /** The picture of locked deals. */
  newAppImageUrl?: string;
  errors?: { message?: string }[];
};

/** How often the deals have changed: an answer from before is neither kept nor shared. */
let changes = 0;

const deals = keptAnswer<PromoData>({
  key: dBConstants.PromotionsUrl,
  hours: 8,
  ask: async () => {
    const isSame = await sameSignIn();
    const member = await memberOfCard();
    if (!member || !(await isSame())) return null;
    return onlyShown(postService.serviceCall<PromoData>(apiConstants.FetchPerklinePromotions, member, true));
  },
  isGood: (answer) => answer.fetch_status !== 'Fail' && answer.code === 'SUCCESS',
  lastChange: () => changes,
});

/** Whom the back end's deals are for; null while nobody is signed in, or for a customer without a card. */
export async function memberOfCard(): Promise<{ perklineID: string; emailID: string } | null> {
  if (!(await isMemberKnown())) return null;
  const [perklineID, emailID] = await Promise.all([
    Utility.getSecureValue<string>(dBConstants.PerklineNumber),
    Utility.getSecureValue<string>(dBConstants.UserEmail),
  ]);
  return perklineID && emailID ? { perklineID, emailID } : null;
}

/** The member's deals, at most 8 hours old; null for whoever has no card. A refusal comes as a failure. */
export async function loadDeals(): Promise<ServiceAnswer<PromoData> | null> {
  if (!(await isSignedIn())) return null;
  const answer = await deals.load();
  if (!answer || answer.fetch_status === 'Fail' || answer.code === 'SUCCESS') return answer;
  return fetchFail(recordsIn(answer.errors)[0]?.message || errorConstants.DataAccessing);
}

/** The member's deals as the back end has them now. */
export const refreshDeals = deals.refresh;

/** After a change to the deals: they are asked for anew. */
export function forgetDeals() {
  changes++;
  return Utility.clearSingleValue(dBConstants.PromotionsUrl);
}
