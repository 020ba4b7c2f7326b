import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { type CmsPage, getCmsComponents } from './contentPage';
import type { CmsPageKey } from './contentRenderers';

const isEmpty = (page: Partial<CmsPage>) => !page.components?.length;

/** A content page, read again whenever its screen gains focus. There is none while the first reading goes on. */
export function useContentPage(path: string, pageKey: CmsPageKey) {
  const [read, setRead] = useState<{ reading: string; page: Partial<CmsPage> }>();
  const [attempt, setAttempt] = useState(1);
  const reading = `${path} ${attempt}`;

  useFocusEffect(
    useCallback(() => {
      let isCurrent = true;
      getCmsComponents(path, pageKey).then((page) => {
        if (!isCurrent) return;
        // A page that shows already outlives a reading that brings nothing.
        setRead((shown) => (shown?.reading === reading && isEmpty(page) ? shown : { reading, page }));
      });
      return () => {
        isCurrent = false;
      };
    }, [path, pageKey, reading]),
  );

  return { page: read?.reading === reading ? read.page : undefined, retry: () => setAttempt(attempt + 1) };
}
