import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { apiConstants } from '../../../core/apiConstants';
import { onlyShown } from '../../../core/onlyShown';
import { pageConstants } from '../../../core/pageConstants';
import { recordsIn } from '../../../core/records';
import { postService } from '../../../core/services';
import { sameSignIn } from '../../../core/signIn';
import { useAppNavigation } from '../../../shell/routes';
import { useOneAtATime } from '../../../shell/useOneAtATime';
import { forgetDeals, memberOfCard, type PromoData, refreshDeals } from '../../loyalty/promotions';

/** How long the confetti has the page for itself. */
const celebration = 4000;

/** Loads the offered deals to the member's card, and gives what it then holds; undefined where that was refused. */
async function register({ promotionsList }: PromoData) {
  const offered = recordsIn(promotionsList);
  const isSame = await sameSignIn();
  const member = await memberOfCard();
  if (offered.length === 0 || !member || !(await isSame())) return undefined;
  const named = offered.map(({ promotionID, promotionCorrelationID }) => ({
    promoCode: promotionID,
    promoCorrelID: promotionCorrelationID,
  }));
  const answer = await onlyShown(
    postService.serviceCall<{ registerPromoList?: PromoData[] }>(
      apiConstants.DealsRegistration,
      { ...member, promotionsList: named },
      true,
    ),
  );
  const isDone = answer.fetch_status !== 'Fail' && Array.isArray(answer.registerPromoList);
  const unlocked = isDone ? recordsIn(answer.registerPromoList) : await unlockedBefore();
  if (!unlocked || !(await isSame())) return undefined;
  await forgetDeals();
  return unlocked;
}

/** The deals may be on the card already: the answer got lost, or another phone was first. */
async function unlockedBefore() {
  const deals = await refreshDeals();
  const isUnlocked = deals?.fetch_status !== 'Fail' && deals?.dealsLocked === false && !!deals.promotionsList?.length;
  return isUnlocked ? [deals] : undefined;
}

/** Unlocks the deals, celebrates, and then leads to them: at once where the page still shows, else on the way back. */
export function useUnlocking(promoData: PromoData = {}) {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const { busy, run } = useOneAtATime();
  const [unlocked, setUnlocked] = useState<PromoData[]>();
  const [isCelebrated, setIsCelebrated] = useState(false);

  const unlock = () => run(async () => setUnlocked(await register(promoData)));

  useEffect(() => {
    if (!unlocked) return;
    const timer = setTimeout(() => setIsCelebrated(true), celebration);
    return () => clearTimeout(timer);
  }, [unlocked]);

  const showDeals = useEffectEvent(() => {
    setIsCelebrated(false); // whoever comes back from the deals stays
    navigation.navigate(pageConstants.PerklineDealsPage, { promoData: unlocked?.[0] });
  });
  useEffect(() => {
    if (isCelebrated && isFocused) showDeals();
  }, [isCelebrated, isFocused]);

  return { isUnlocked: !!unlocked, isUnlocking: busy, unlock };
}
