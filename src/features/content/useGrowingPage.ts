import { useCallback, useEffect, useRef, useState } from 'react';
import { Dimensions, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { afterFrame } from '../../platform/afterFrame';
import { shownBlocks } from './Blocks';
import type { CmsPage } from './contentPage';

/**
 * Draws the next block when the end of the page comes near: a screen opens at once, however long its page is. With
 * something above the blocks, a page that is known already leaves the first picture to that. A block that has nothing to
 * show changes nothing by which one could tell, so after a while the page looks again.
 */
export function useGrowingPage(page: Partial<CmsPage> | undefined, hasTop = true) {
  const total = shownBlocks(page).length;
  const [count, setCount] = useState(hasTop && page ? 0 : 1);
  const place = useRef({ top: 0, height: 0 });
  const look = useCallback(
    (change: Partial<typeof place.current> = {}) => {
      const { top, height } = Object.assign(place.current, change);
      const screen = Dimensions.get('window').height;
      const grow = () => setCount((drawn) => Math.min(drawn + 1, Math.max(total, 1)));
      if (height - top < 2 * screen) afterFrame().then(grow); // what is there already comes first
    },
    [total],
  );

  useEffect(() => {
    const timer = setTimeout(look, count ? 300 : 0);
    return () => clearTimeout(timer);
  }, [look, count]);

  return {
    count,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => look({ top: nativeEvent.contentOffset.y }),
    onContentSizeChange: (_width: number, height: number) => look({ height }),
  };
}
