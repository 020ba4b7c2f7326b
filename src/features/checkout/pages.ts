import type { PageTable } from '../../shell/routes';

export const checkoutPages = {
  ReturningUserShoppingPage: async () => (await import('./ReturningUserShoppingPage')).ReturningUserShoppingPage,
  CheckOutOrderDetailsPage: async () => (await import('./CheckOutOrderDetailsPage')).CheckOutOrderDetailsPage,
  SelectDeliveryMethodPage: async () => (await import('./SelectDeliveryMethodPage')).SelectDeliveryMethodPage,
  ConfirmNewDeliveryAddressDetailsPage: async () =>
    (await import('./ConfirmNewDeliveryAddressPage')).ConfirmNewDeliveryAddressPage,
} satisfies PageTable;
