import type { ReactElement } from 'react';
import type { dBConstants } from '../../core/dBConstants';
import { TrackError } from '../../core/trackError';
import type { CmsComponentRecord } from './contentPage';

/** The key under which a content page is kept for an hour; it also chooses who draws the page's blocks. */
export type CmsPageKey = Extract<(typeof dBConstants)[keyof typeof dBConstants], string>;

/** Makes the widget of one block by the block's `code`, or nothing for a code that it does not know. */
export type ContentRenderer = (component: CmsComponentRecord) => ReactElement | undefined;

/**
 * Who draws which page. The areas that own the widgets add their renderers when they load, so that the page loader,
 * which some of those widgets call, needs to know none of them.
 */
const renderers: Partial<Record<CmsPageKey, ContentRenderer>> = {};

export function addContentRenderers(added: Partial<Record<CmsPageKey, ContentRenderer>>) {
  Object.assign(renderers, added);
}

/** A renderer that looks the block's `code` up in a table. */
export const byCode =
  (table: Record<string, ContentRenderer>): ContentRenderer =>
  (component) =>
    component.code && Object.hasOwn(table, component.code) ? table[component.code](component) : undefined;

/** The widget of one block. A block whose renderer fails stays empty, and the rest of the page is built as usual. */
export function addCmsComponents(pageKey: CmsPageKey, component: CmsComponentRecord): ReactElement | undefined {
  try {
    return renderers[pageKey]?.(component);
  } catch (error) {
    TrackError(error);
  }
}
