import { apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import { type CampaignTarget, dBConstants } from '../../../core/dBConstants';
import { eventListener } from '../../../core/eventListener';
import { isSignedIn, sameSignIn } from '../../../core/signIn';
import { Utility } from '../../../core/Utility';
import { ConfirmCard } from '../../../shell/widgets/ConfirmCard';
import { openSheet } from '../../../shell/widgets/openSheet';
import { SetCampaignData } from '../../content/campaigns';
import { getCmsComponents } from '../../content/contentPage';
import { PerklineDetails } from '../perklineDetails';
import { ChosenPictures } from './ChosenPictures';
import { PersonalOptionOverLay } from './PersonalOptionOverLay';
import { PerklineOnboardOverlay } from './PerklineOnboardOverlay';
import type { PreferenceCategory } from './preferences';

/** Also the target of a campaign: what the personalisation service knows of the member counts as a choice. */
const preferences = 'perkline_pref' as CampaignTarget;

/** Welcomes a member without preferences, asks for them, and passes them on. Whoever declines is asked again later. */
export async function greetMember(isHere: () => boolean) {
  await PerklineDetails(); // after it the profile is known, and with it whom the campaign is for
  if (!(await isSignedIn())) return;
  const isSame = await sameSignIn();
  await SetCampaignData(preferences);
  if ((await Utility.getJsonValue(preferences)) !== null) return;
  const welcome = await getCmsComponents(apiConstants.FetchOnBoarding, dBConstants.FetchOnBoarding);
  if (!welcome.components?.length || !isHere() || !(await isSame())) return;

  const isWilling = await openSheet<boolean>((answer) => (
    <PerklineOnboardOverlay page={welcome} onProceed={() => answer(true)} onGoBack={() => answer()} />
  ));
  if (!isWilling) return;
  const chosen = await openSheet<PreferenceCategory[]>((answer) => (
    <PersonalOptionOverLay onProceed={answer} onGoBack={() => answer()} />
  ));
  if (!chosen) return;

  const titles = chosen.map(({ title }) => `${title},`).join('');
  eventListener.setUserAttribute('appPerklinePref', titles);
  if (await isSame()) Utility.setJsonValue(preferences, titles);

  const thanks = await getCmsComponents(apiConstants.FetchGreatChoicesUrl, dBConstants.FetchGreatChoicesUrl);
  const { title = '', description } = thanks.components?.find(({ code }) => code === 'perkline-001-02-title') ?? {};
  await openSheet((answer) => (
    <ConfirmCard title={title} text={description} yes={appConstants.Done} onYes={() => answer()} onClose={stay}>
      <ChosenPictures chosen={chosen} />
    </ConfirmCard>
  ));
}

const stay = () => {};
