import type { Undescribed } from '../../shell/routes';
import type { AddressDetails } from './places';

/** The parameters of this area's screens. */
export type LocationRoutes = Undescribed<'StoreLocatorPage' | 'StoreDetailsPage'> & {
  SavedAddressPage: undefined;
  /** `mockData` is the saved address to change; without it the page adds one. */
  AddEditAddressPage: { mockData?: AddressDetails; title?: string } | undefined;
};
