import type { ReactElement } from 'react';
import type { dBConstants } from '../../core/dBConstants';
import { TrackError } from '../../platform/trackError';
import type { CmsComponentRecord } from './contentPage';

/** Makes the widget of one block, or nothing for a block that it does not know. */
export type ContentRenderer = (component: CmsComponentRecord) => ReactElement | undefined;

/** A content page, by the key under which it is kept for an hour. */
export type CmsPageKey = Extract<(typeof dBConstants)[keyof typeof dBConstants], string>;

type Renderers = { [Key in CmsPageKey]?: ContentRenderer };
type Load = () => Promise<{ renderers: Renderers }>;

const modules = new Map<string, Load>();
const loaded = new Map<Load, Renderers>();

async function loadModule(load: Load) {
  if (!loaded.has(load)) loaded.set(load, (await load()).renderers);
}

export type ContentTable = { [Key in CmsPageKey]?: () => Promise<{ renderers: Record<Key, ContentRenderer> }> };

/** Says which module draws the blocks of which page, before anybody asks for one. */
export function drawContent(table: ContentTable) {
  for (const [pageKey, load] of Object.entries(table)) modules.set(pageKey, load);
}

/** The modules, for whoever loads them ahead. */
export const contentAreas = () => [...new Set(modules.values())].map((load) => ({ warmUp: () => loadModule(load) }));

/** Has the page's blocks drawn from now on. */
export async function loadRenderer(pageKey: CmsPageKey) {
  const load = modules.get(pageKey);
  if (load) await loadModule(load);
}

/** The screens themselves draw the pages for which there is no module. */
export function isRendererReady(pageKey: CmsPageKey) {
  const load = modules.get(pageKey);
  return !load || loaded.has(load);
}

/** A renderer that looks the block's `code` up in a table. */
export const byCode =
  (table: Record<string, ContentRenderer>): ContentRenderer =>
  (component) =>
    component.code && Object.hasOwn(table, component.code) ? table[component.code](component) : undefined;

/** The widget of one block. A block whose renderer fails stays empty, and the rest of the page is built as usual. */
export function addCmsComponents(pageKey: CmsPageKey, component: CmsComponentRecord): ReactElement | undefined {
  try {
    const load = modules.get(pageKey);
    return load && loaded.get(load)?.[pageKey]?.(component);
  } catch (error) {
    TrackError(error);
  }
}
