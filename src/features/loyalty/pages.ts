import type { PageTable } from '../../shell/routes';

export const loyaltyPages = {} satisfies PageTable;
