import type { PageTable } from '../../shell/routes';

export const productPages = {
  ProductDetailsPage: async () => (await import('./ProductDetailsPage')).ProductDetailsPage,
  ReviewPage: async () => (await import('./ReviewPage')).ReviewPage,
} satisfies PageTable;
