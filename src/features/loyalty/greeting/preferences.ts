import { apiConstants } from '../../../core/apiConstants';
import { dBConstants } from '../../../core/dBConstants';
import { errorConstants } from '../../../core/errorConstants';
import { keptAnswer } from '../../../core/keptAnswer';
import { isRecord, recordsIn } from '../../../core/records';
import { fetchFail, type ServiceAnswer } from '../../../core/serviceAnswer';
import { getService } from '../../../core/services';
import { textIn } from '../statement';

/** Something that members like to shop for; `imageUrl` is a whole address. */
export type PreferenceCategory = { id: string | number; title: string; imageUrl?: string };

type PreferencesAnswer = {
  categories?: { categoryDetailsList?: PreferenceCategory[] };
  pageData?: { components?: { title?: string; description?: string }[] };
  errors?: { message?: string }[];
};

export type Preferences = { title?: string; description?: string; categories: PreferenceCategory[] };

const answers = keptAnswer<PreferencesAnswer>({
  key: dBConstants.FetchPreferencesUrl,
  ask: () => getService.serviceCall<PreferencesAnswer>(apiConstants.FetchPreferences, {}, true),
  isGood: (answer) => answer.fetch_status !== 'Fail' && isRecord(answer.categories),
});

/** What members can choose from. */
export async function loadPreferences(): Promise<ServiceAnswer<Preferences>> {
  const answer = await answers.load();
  if (answer?.fetch_status === 'Fail') return answer;
  if (!answer?.categories) return fetchFail(recordsIn(answer?.errors)[0]?.message || errorConstants.DataAccessing);
  const { title, description } = recordsIn(answer.pageData?.components)[0] ?? {};
  const categories = recordsIn(answer.categories.categoryDetailsList).map(({ id, title: name, imageUrl }) => ({
    id,
    title: textIn(name),
    imageUrl: textIn(imageUrl),
  }));
  return { title, description, categories };
}
