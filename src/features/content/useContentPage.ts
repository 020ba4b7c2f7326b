import { useReading } from '../../shell/useReading';
import { type CmsPage, getCmsComponents, keptPage } from './contentPage';
import type { CmsPageKey } from './contentRenderers';

/** What a screen that was here before shows at once. */
function lastVisit(pageKey: CmsPageKey): Partial<CmsPage> | undefined {
  try {
    return keptPage(pageKey);
  } catch {
    return undefined; // a damaged copy: the reading that follows removes it
  }
}

/** A content page, read again whenever its screen gains focus. There is none while the first reading goes on. */
export function useContentPage(path: string, pageKey: CmsPageKey) {
  const { value, isReading, retry } = useReading<Partial<CmsPage>>(
    path,
    async () => {
      const page = await getCmsComponents(path, pageKey);
      return page.code || page.components?.length ? page : undefined;
    },
    { first: () => lastVisit(pageKey) },
  );
  return { page: value ?? (isReading ? undefined : {}), retry };
}
