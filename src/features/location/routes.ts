import type { Undescribed } from '../../shell/routes';

/** The parameters of this area's screens. */
export type LocationRoutes = Undescribed<
  'StoreLocatorPage' | 'StoreDetailsPage' | 'SavedAddressPage' | 'AddEditAddressPage'
>;
