import type { PageTable } from '../../shell/routes';

export const cartPages = {
  CartLandingPage: async () => (await import('./CartLandingPage')).CartLandingPage,
  ShoppingCartPage: async () => (await import('./ShoppingCartPage')).ShoppingCartPage,
  OTCCartPage: async () => (await import('./OTCCartPage')).OTCCartPage,
} satisfies PageTable;
