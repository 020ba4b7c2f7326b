import { apiConstants } from '../../../core/apiConstants';
import { dBConstants } from '../../../core/dBConstants';
import { errorConstants } from '../../../core/errorConstants';
import { keptAnswer } from '../../../core/keptAnswer';
import { recordsIn } from '../../../core/records';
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

const offeredBy = ({ categories }: PreferencesAnswer) => recordsIn(categories?.categoryDetailsList);

const answers = keptAnswer<PreferencesAnswer>({
  key: dBConstants.FetchPreferencesUrl,
  ask: () => getService.serviceCall<PreferencesAnswer>(apiConstants.FetchPreferences, {}, true),
  // The copy has no end: an empty one would leave nothing to choose from for good.
  isGood: (answer) => answer.fetch_status !== 'Fail' && offeredBy(answer).length > 0,
});

/** What members can choose from. */
export async function loadPreferences(): Promise<ServiceAnswer<Preferences>> {
  const answer = await answers.load();
  if (answer?.fetch_status === 'Fail') return answer;
  const offered = answer ? offeredBy(answer) : [];
  if (offered.length === 0) return fetchFail(recordsIn(answer?.errors)[0]?.message || errorConstants.DataAccessing);
  const { title, description } = recordsIn(answer?.pageData?.components)[0] ?? {};
  const categories = offered.map(({ id, title: name, imageUrl }) => ({
    id,
    title: textIn(name),
    imageUrl: textIn(imageUrl),
  }));
  return { title, description, categories };
}
