import { apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import { type CampaignTarget, dBConstants } from '../../../core/dBConstants';
import { eventListener } from '../../../core/eventListener';
import { sameSignIn } from '../../../core/signIn';
import { Utility } from '../../../core/Utility';
import { ConfirmCard } from '../../../shell/widgets/ConfirmCard';
import { isAppCovered } from '../../../shell/widgets/ModalWindow';
import { openSheet } from '../../../shell/widgets/openSheet';
import { SetCampaignData } from '../../content/campaigns';
import { getCmsComponents } from '../../content/contentPage';
import { isMemberKnown } from '../perklineDetails';
import { ChosenPictures } from './ChosenPictures';
import { PersonalOptionOverLay, type Ticked } from './PersonalOptionOverLay';
import { PerklineOnboardOverlay } from './PerklineOnboardOverlay';
import type { PreferenceCategory } from './preferences';

/** Also the target of a campaign: what the personalisation service knows of the member counts as a choice. */
const preferences = 'perkline_pref' as CampaignTarget;

/** Welcomes a member without preferences, asks for them, and passes them on. Whoever declines is asked again later. */
export async function greetMember(isHere: () => boolean, ticked: Ticked) {
  const isSame = await sameSignIn();
  if (!(await isMemberKnown())) return;
  await SetCampaignData(preferences);
  if ((await Utility.getJsonValue(preferences)) !== null) return;
  // The thanks too: late ones would cover whatever the member has opened since, such as the card at a till.
  const [welcome, thanks] = await Promise.all([
    getCmsComponents(apiConstants.FetchOnBoarding, dBConstants.FetchOnBoarding),
    getCmsComponents(apiConstants.FetchGreatChoicesUrl, dBConstants.FetchGreatChoicesUrl),
  ]);
  // A page that could not be had lacks even its code; one without blocks still leads on.
  if (!(welcome.code || welcome.components?.length) || !(await isSame()) || !isHere() || isAppCovered()) return;

  const isWilling = await openSheet<boolean>((answer) => (
    <PerklineOnboardOverlay page={welcome} onProceed={() => answer(true)} onGoBack={() => answer()} />
  ));
  if (!isWilling) return;
  const chosen = await openSheet<PreferenceCategory[]>((answer) => (
    <PersonalOptionOverLay ticked={ticked} onProceed={answer} onGoBack={() => answer()} />
  ));
  if (!chosen || !(await isSame())) return;

  const titles = chosen.map(({ title }) => `${title},`).join('');
  eventListener.setUserAttribute('appPerklinePref', titles);
  Utility.setJsonValue(preferences, titles);

  const { title = '', description } = thanks.components?.find(({ code }) => code === 'perkline-001-02-title') ?? {};
  if (!isHere()) return;
  await openSheet((answer) => (
    <ConfirmCard title={title} text={description} yes={appConstants.Done} onYes={() => answer()} onClose={stay}>
      <ChosenPictures chosen={chosen} />
    </ConfirmCard>
  ));
}

const stay = () => {};
