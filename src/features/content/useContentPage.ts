import { Utility } from '../../core/Utility';
import { useReading } from '../../shell/useReading';
import { type CmsPage, getCmsComponents, keptPage } from './contentPage';
import type { CmsPageKey } from './contentRenderers';

/** A content page, read again whenever its screen gains focus. There is none while the first reading goes on. */
export function useContentPage(path: string, pageKey: CmsPageKey) {
  const { value, isReading, retry } = useReading<Partial<CmsPage>>(
    path,
    async () => {
      const page = await getCmsComponents(path, pageKey);
      return page.code || page.components?.length ? page : undefined;
    },
    { first: () => keptPage(pageKey) },
  );
  return {
    page: value ?? (isReading ? undefined : {}),
    /** Asks the back end: the copy that the phone keeps had nothing to show. */
    retry: () => Utility.clearSingleValue(pageKey).then(retry),
  };
}
