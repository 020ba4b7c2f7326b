import type { PageTable } from '../../shell/routes';

export const cataloguePages = {
  ShoppingLandingPage: async () => (await import('./ShoppingLandingPage')).ShoppingLandingPage,
  CategoryLandingPage: async () => (await import('./CategoryLandingPage')).CategoryLandingPage,
  CategoryListingPage: async () => (await import('./CategoryListingPage')).CategoryListingPage,
} satisfies PageTable;
