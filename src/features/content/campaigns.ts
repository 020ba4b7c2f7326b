import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { type CampaignTarget, dBConstants } from '../../core/dBConstants';
import { eventListener } from '../../core/eventListener';
import { Utility } from '../../core/Utility';
import { delay } from '../../platform/delay';
import { TrackError } from '../../platform/trackError';
import type { CmsComponentRecord } from './contentPage';

/** Content chosen for one customer. Each member replaces the block's own only when it is present. */
export type CampaignData = {
  /** Product codes, separated by commas. */
  products?: string;
  titleText?: string;
  additionalInfo?: string;
  /** The whole address of a picture. */
  bannerImage?: string;
  /** A site link. */
  imageUrl?: string;
  /** Banners: `url` is the link, `imageUrl` the whole address of the picture. */
  bannerImages?: { url: string; imageUrl: string }[];
};

const campaignHours = 6;

/** Has the personalisation service deliver a target's content, and gives a first delivery half a second to arrive. */
export async function SetCampaignData(target: string, hours?: number) {
  const key = target as CampaignTarget;
  const customer = await Utility.getSecureValue(dBConstants.PersonID);
  if (!customer) return;
  try {
    eventListener.setCampaignHandler(target, async (data: CampaignData) => {
      // A delivery may arrive after its customer has signed out.
      if ((await Utility.getSecureValue(dBConstants.PersonID)) !== customer) return;
      await Utility.clearSingleValue(key);
      await Utility.setJsonValue(key, data, hours);
    });
    await delay(500);
  } catch (error) {
    TrackError(error);
  }
}

/** Ends the listening for campaign content; a screen with personalised blocks calls it when it closes. */
export function ClearCampaignData() {
  try {
    eventListener.removeAllListeners('InteractionStudioCampaignHandler');
  } catch (error) {
    TrackError(error);
  }
}

/** The content chosen for this customer in place of a block's own; nothing for a block that is the same for everybody. */
export async function campaignOf({ isPersonalised, target }: CmsComponentRecord): Promise<CampaignData | null> {
  if (isPersonalised !== true || !target) return null;
  await SetCampaignData(target, campaignHours);
  return storedCampaign({ isPersonalised, target });
}

/** The same for a block on the screen, asked for at each visit. Nothing is known until the first answer. */
export function useCampaign({ isPersonalised, target }: CmsComponentRecord = {}): CampaignData | null | undefined {
  const [campaign, setCampaign] = useState<CampaignData | null>();

  useFocusEffect(
    useCallback(() => {
      let isCurrent = true;
      campaignOf({ isPersonalised, target }).then((found) => isCurrent && setCampaign(found));
      return () => {
        isCurrent = false;
      };
    }, [isPersonalised, target]),
  );

  return isPersonalised === true && target ? campaign : null;
}

/** The content that an earlier visit received, without asking for more. */
export async function storedCampaign({ isPersonalised, target }: CmsComponentRecord): Promise<CampaignData | null> {
  if (isPersonalised !== true || !target) return null;
  try {
    return await Utility.getJsonValue<CampaignData>(target as CampaignTarget);
  } catch (error) {
    TrackError(error);
    return null; // the block has content of its own
  }
}
