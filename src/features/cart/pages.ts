import type { PageTable } from '../../shell/routes';

export const cartPages = {} satisfies PageTable;
