import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { type CmsPage, getCmsComponents, keptPage } from './contentPage';
import type { CmsPageKey } from './contentRenderers';

const isEmpty = (page: Partial<CmsPage>) => !page.components?.length;

type Reading = { reading: string; page: Partial<CmsPage> };

/** What a screen that was here before shows at once. */
function lastVisit(pageKey: CmsPageKey, reading: string): Reading | undefined {
  try {
    const page = keptPage(pageKey);
    return page && { reading, page };
  } catch {
    return undefined; // a damaged copy: the reading that follows removes it
  }
}

/** A content page, read again whenever its screen gains focus. There is none while the first reading goes on. */
export function useContentPage(path: string, pageKey: CmsPageKey) {
  const [attempt, setAttempt] = useState(1);
  const reading = `${path} ${attempt}`;
  const [read, setRead] = useState(() => lastVisit(pageKey, reading));

  useFocusEffect(
    useCallback(() => {
      let isCurrent = true;
      getCmsComponents(path, pageKey).then((page) => {
        if (!isCurrent) return;
        // A page that shows already outlives a reading that brings nothing.
        setRead((shown) =>
          shown?.reading === reading && (shown.page === page || isEmpty(page)) ? shown : { reading, page },
        );
      });
      return () => {
        isCurrent = false;
      };
    }, [path, pageKey, reading]),
  );

  return { page: read?.reading === reading ? read.page : undefined, retry: () => setAttempt(attempt + 1) };
}
