import type { PageTable } from '../../shell/routes';

export const productPages = {} satisfies PageTable;
