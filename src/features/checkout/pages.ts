import type { PageTable } from '../../shell/routes';

export const checkoutPages = {} satisfies PageTable;
