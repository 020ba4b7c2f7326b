import type { PageTable } from '../../shell/routes';

export const listsPages = {} satisfies PageTable;
