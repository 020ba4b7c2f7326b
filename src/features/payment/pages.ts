import type { PageTable } from '../../shell/routes';

export const paymentPages = {
  SuccessPage: async () => (await import('./SuccessPage')).SuccessPage,
} satisfies PageTable;
