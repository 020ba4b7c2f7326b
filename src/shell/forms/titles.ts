import { onlyShown } from '../../core/onlyShown';
import { apiConstants } from '../../core/apiConstants';
import { dBConstants } from '../../core/dBConstants';
import { getService } from '../../core/services';
import { Utility } from '../../core/Utility';
import { TrackError } from '../../platform/trackError';

type TitlesAnswer = { titles?: { name: string }[] };

/** The personal titles to choose from, kept for 24 hours. Empty when the server sends none, nothing after a failure. */
export async function getTitleData() {
  try {
    const kept = await Utility.getJsonValue<TitlesAnswer>(dBConstants.TitlesUrl);
    if (kept?.titles) return kept.titles;
    const answer = await onlyShown(getService.serviceCall<TitlesAnswer>(apiConstants.TitlesUrl, {}, false));
    if (answer.fetch_status === 'Fail' || !answer.titles) return [];
    await Utility.setJsonValue(dBConstants.TitlesUrl, answer, 24);
    return answer.titles;
  } catch (error) {
    TrackError(error);
  }
}
