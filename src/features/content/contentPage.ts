import { withoutNulls, withTexts } from '../../core/onlyShown';
import type { ReactElement } from 'react';
import { keptAnswer } from '../../core/keptAnswer';
import { momentary } from '../../core/momentary';
import { parseJson } from '../../core/parseJson';
import { recordsIn } from '../../core/records';
import type { ServiceAnswer } from '../../core/serviceAnswer';
import { getService } from '../../core/services';
import { Utility } from '../../core/Utility';
import { TrackError } from '../../platform/trackError';
import { addCmsComponents, type CmsPageKey, isRendererReady, loadRenderer } from './contentRenderers';

/** A picture of a content page; `url` is a path below `BASE_URL`. */
export type CmsPicture = { url?: string };

/** One tile, chip, brand or banner of a component, as the back end sends it. */
export type CmsSubComponent = {
  code?: string;
  linkName?: string;
  linkUrl?: string;
  /** The entry's place, a number written as text. */
  sectionName?: string;
  title?: string;
  visible?: boolean;
  media?: CmsPicture;
  logo?: CmsPicture;
  isPersonalised?: boolean;
  description?: string;
  component?: ReactElement;
};

/** One block of a content page, as the back end sends it. */
export type CmsComponentRecord = CmsSubComponent & {
  subComponents?: readonly CmsSubComponent[];
  type?: string;
  partnerType?: string;
  /** The campaign whose content may replace the block's own; also the storage key of that content. */
  target?: string;
  /** The line above the heading of the recommended products; the ground of a partner's or a club's card. */
  additionalInfo?: string;
  /** The colour of the text on such a card. */
  additionalInfo2?: string;
};

/** A block of a page that a screen shows: `component` is its ready widget, absent when the block is hidden or unknown. */
export type CmsComponent = CmsComponentRecord & { approved: true };

type PageAnswer = {
  code?: string;
  name?: string;
  description?: string;
  filters?: string[];
  components?: readonly CmsComponentRecord[] | null;
};

/** A page as all its readers get it: nobody changes it for the others. */
export type CmsPage = Omit<PageAnswer, 'components'> & { components: readonly CmsComponent[] };

/**
 * A content page with its widgets: the copy kept for an hour under its key, else the back end's. A page that could not
 * be had has no components; nothing is kept of it, so the next call asks again.
 */
export async function getCmsComponents(path: string, pageKey: CmsPageKey): Promise<Partial<CmsPage>> {
  try {
    const [answer] = await Promise.all([loadPage(path, pageKey), loadRenderer(pageKey)]);
    return keptPage(pageKey) ?? withWidgets(answer?.fetch_status === 'Fail' ? null : answer, pageKey);
  } catch (error) {
    TrackError(error);
    return {};
  }
}

const loadPage = (path: string, pageKey: CmsPageKey) =>
  keptAnswer<PageAnswer>({
    key: pageKey,
    hours: 1,
    ask: async () => (await requestFor(path)()).answer,
    isGood: (answer) => answer.fetch_status !== 'Fail' && Array.isArray(answer.components),
  }).load();

const requests = new Map<string, ReturnType<typeof momentary<ServiceAnswer<PageAnswer>>>>();

/** The home tab reads one page under two keys at the same moment: one request serves both. */
function requestFor(path: string) {
  const request = requests.get(path) ?? momentary(() => getService.serviceCall<PageAnswer>(path, {}, true));
  requests.set(path, request);
  return request;
}

const made = new Map<CmsPageKey, { text: string; page: CmsPage }>();

/** The page of the copy that was last read or kept, at once. While the copy is the same, its widgets are the same. */
export function keptPage(pageKey: CmsPageKey): CmsPage | undefined {
  const text = Utility.knownText(pageKey);
  if (!text || !isRendererReady(pageKey)) return undefined;
  const last = made.get(pageKey);
  if (last?.text === text) return last.page;
  try {
    const page = withWidgets(parseJson<PageAnswer>(text), pageKey);
    made.set(pageKey, { text, page });
    return page;
  } catch {
    return undefined; // whoever reads the damaged copy reports and removes it
  }
}

/** The page that an answer of the back end describes, with its widgets. */
export async function cmsResponse(answer: PageAnswer | undefined, pageKey: CmsPageKey): Promise<CmsPage> {
  await loadRenderer(pageKey).catch(TrackError);
  return withWidgets(answer, pageKey);
}

function withWidgets(answer: PageAnswer | null | undefined, pageKey: CmsPageKey): CmsPage {
  const { code, components, description, name, filters } = withTexts(withoutNulls(answer ?? {}));
  return { code, components: cmsComponentData(components, pageKey), description, name, filters };
}

/** The blocks of a page in its order; a visible one carries the widget that the page's renderer makes of it. */
function cmsComponentData(records: PageAnswer['components'], pageKey: CmsPageKey): CmsComponent[] {
  return readable(records).map((record) => {
    const block = { ...record, subComponents: record.subComponents && readable(record.subComponents) };
    const component = record.visible === true ? addCmsComponents(pageKey, block) : undefined;
    return { ...block, component, approved: true };
  });
}

/** The entries that can be read: one that is none must not cost the page the others. */
function readable<Entry extends object>(entries: readonly Entry[] | null | undefined): Entry[] {
  const records = recordsIn(entries);
  if (entries && records.length !== entries.length) TrackError(new TypeError('A content page holds a damaged entry'));
  return records;
}

/** The entries of a block, hidden ones included: most widgets decide for themselves whom they show. */
export function cmsSubComponents(records: readonly CmsSubComponent[] | null | undefined): CmsSubComponent[] {
  return recordsIn(records).map(({ component, ...entry }) =>
    entry.visible === true && component ? { ...entry, component } : entry,
  );
}
