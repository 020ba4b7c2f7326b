import type { PageTable } from '../../shell/routes';

export const pharmacyPages = {} satisfies PageTable;
