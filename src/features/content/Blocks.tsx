import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { FaultGuard } from '../../shell/FaultGuard';
import type { CmsPage } from './contentPage';

/** What a page shows of its blocks. */
export const shownBlocks = (page: Partial<CmsPage> | undefined) =>
  page?.components?.filter(({ visible, component }) => visible === true && component) ?? [];

/** The blocks of a content page inside a screen that scrolls them; `most` draws only the first ones. */
export const Blocks = ({ page, most }: { page?: Partial<CmsPage>; most?: number }) =>
  shownBlocks(page)
    .slice(0, most)
    // biome-ignore lint/suspicious/noArrayIndexKey: a page may hold several blocks with one code
    .map(({ code, component }, place) => <Block key={`${code} ${place}`}>{component}</Block>);

/**
 * Keeps the failure of one block from taking down its page. The block gets another chance when its content changes, and
 * at the next visit, which reads its products anew.
 */
export const Block = ({ children }: { children: ReactNode }) => (
  <FaultGuard again={[children, useIsFocused()]}>{children}</FaultGuard>
);
