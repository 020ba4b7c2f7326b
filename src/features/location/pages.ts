import type { PageTable } from '../../shell/routes';

export const locationPages = {} satisfies PageTable;
