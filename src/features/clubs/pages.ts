import type { PageTable } from '../../shell/routes';

export const clubsPages = {} satisfies PageTable;
