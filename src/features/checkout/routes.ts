import type { Undescribed } from '../../shell/routes';

/** The parameters of this area's screens. */
export type CheckoutRoutes = Undescribed<
  | 'CheckOutOrderDetailsPage'
  | 'ConfirmNewDeliveryAddressDetailsPage'
  | 'SelectDeliveryMethodPage'
  | 'ReturningUserShoppingPage'
>;
