import type { PageTable } from '../../shell/routes';

export const accountPages = {} satisfies PageTable;
