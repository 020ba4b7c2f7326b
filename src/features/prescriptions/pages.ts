import type { PageTable } from '../../shell/routes';

export const prescriptionsPages = {} satisfies PageTable;
