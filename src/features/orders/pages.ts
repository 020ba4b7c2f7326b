import type { PageTable } from '../../shell/routes';

export const ordersPages = {} satisfies PageTable;
