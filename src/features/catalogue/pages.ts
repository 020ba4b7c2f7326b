import type { PageTable } from '../../shell/routes';

export const cataloguePages = {
  ShoppingLandingPage: async () => (await import('./ShoppingLandingPage')).ShoppingLandingPage,
  CategoryLandingPage: async () => (await import('./CategoryLandingPage')).CategoryLandingPage,
} satisfies PageTable;
