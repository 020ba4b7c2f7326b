import type { Undescribed } from '../../shell/routes';

/** The parameters of this area's screens. */
export type OrderRoutes = Undescribed<
  'ShoppingOrderConfirmationPage' | 'MyOrderPage' | 'MyCartOrdersPage' | 'OrderTrackingPage'
> & { OrderDetailsPage: { orderNumber: string; [more: string]: unknown } };
