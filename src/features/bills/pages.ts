import type { PageTable } from '../../shell/routes';

export const billsPages = {} satisfies PageTable;
