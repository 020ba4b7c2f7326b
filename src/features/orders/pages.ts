import type { PageTable } from '../../shell/routes';

export const ordersPages = {
  MyOrderPage: async () => (await import('./history/MyOrderPage')).MyOrderPage,
  MyCartOrdersPage: async () => (await import('./history/MyCartOrdersPage')).MyCartOrdersPage,
  OrderDetailsPage: async () => (await import('./OrderDetailsPage')).OrderDetailsPage,
  OrderTrackingPage: async () => (await import('./OrderTrackingPage')).OrderTrackingPage,
  ShoppingOrderConfirmationPage: async () =>
    (await import('./ShoppingOrderConfirmationPage')).ShoppingOrderConfirmationPage,
} satisfies PageTable;
