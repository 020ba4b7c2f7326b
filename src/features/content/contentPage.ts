import type { ReactElement } from 'react';
import { parseJson } from '../../core/parseJson';
import type { ServiceAnswer } from '../../core/serviceAnswer';
import { getService } from '../../core/services';
import { TrackError } from '../../core/trackError';
import { Utility } from '../../core/Utility';
import { addCmsComponents, type CmsPageKey } from './contentRenderers';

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
  subComponents?: CmsSubComponent[];
  type?: string;
  partnerType?: string;
  /** The campaign whose content may replace the block's own; also the storage key of that content. */
  target?: string;
  /** The line above the heading of the recommended products. */
  additionalInfo?: string;
};

/** A block of a page that a screen shows: `component` is its ready widget, absent when the block is hidden or unknown. */
export type CmsComponent = Omit<CmsComponentRecord, 'additionalInfo'> & { approved: true };

type PageAnswer = {
  code?: string;
  name?: string;
  description?: string;
  filters?: string[];
  components?: CmsComponentRecord[] | null;
};

export type CmsPage = Omit<PageAnswer, 'components'> & { components: CmsComponent[] };

/**
 * A content page with its widgets: the copy kept for an hour under its key, else the back end's. A page that could not
 * be had has no components; nothing is kept of it, so the next call asks again.
 */
export async function getCmsComponents(path: string, pageKey: CmsPageKey): Promise<Partial<CmsPage>> {
  try {
    await Utility.getValue(pageKey);
    const kept = keptPage(pageKey);
    if (kept) return kept;

    const answer = await askForPage(path);
    if (answer?.fetch_status === 'Fail') return cmsResponse(undefined, pageKey);
    if (answer?.components) Utility.setJsonValue(pageKey, answer, 1);
    return cmsResponse(answer, pageKey);
  } catch (error) {
    TrackError(error);
    Utility.clearSingleValue(pageKey); // a damaged copy would fail every retry of this hour
    return {};
  }
}

const made = new Map<CmsPageKey, { text: string; page: CmsPage }>();

/** The page of the copy that was last read or kept, at once. While the copy is the same, its widgets are the same. */
export function keptPage(pageKey: CmsPageKey): CmsPage | undefined {
  const text = Utility.knownText(pageKey);
  if (!text) return undefined;
  const last = made.get(pageKey);
  if (last?.text === text) return last.page;
  const answer = parseJson<PageAnswer | null>(text);
  if (!answer?.components) return undefined;
  const page = cmsResponse(answer, pageKey);
  made.set(pageKey, { text, page });
  return page;
}

const asked = new Map<string, Promise<ServiceAnswer<PageAnswer>>>();

/** The home tab reads one page under two keys at the same moment: one request serves both. */
function askForPage(path: string) {
  const request =
    asked.get(path) ?? getService.serviceCall<PageAnswer>(path, {}, true).finally(() => asked.delete(path));
  asked.set(path, request);
  return request;
}

/** The page that an answer describes, with its widgets. */
export function cmsResponse(answer: PageAnswer | undefined, pageKey: CmsPageKey): CmsPage {
  return {
    code: answer?.code,
    components: cmsComponentData(answer?.components, pageKey),
    description: answer?.description,
    name: answer?.name,
    filters: answer?.filters,
  };
}

/** The blocks of a page in its order; a visible one carries the widget that the page's renderer makes of it. */
export function cmsComponentData(
  records: CmsComponentRecord[] | null | undefined,
  pageKey: CmsPageKey,
): CmsComponent[] {
  const components: CmsComponent[] = [];
  try {
    for (const record of records ?? []) {
      const { additionalInfo, component, ...fields } = record;
      // The renderer gets the record as sent: some blocks read fields that the page's copy leaves out.
      const widget = record.visible === true ? addCmsComponents(pageKey, record) : undefined;
      components.push({ ...fields, component: widget, approved: true });
    }
  } catch (error) {
    TrackError(error);
  }
  return components;
}

/** The entries of a block, hidden ones included: most widgets decide for themselves whom they show. */
export function cmsSubComponents(records: CmsSubComponent[] | null | undefined): CmsSubComponent[] {
  return (records ?? []).map(({ component, ...entry }) =>
    entry.visible === true && component ? { ...entry, component } : entry,
  );
}
