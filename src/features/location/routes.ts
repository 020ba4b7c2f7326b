import type { AddressDetails } from './places';
import type { StoreDetailsParams, StoreLocatorParams } from './storeFinder/pharmacyChoice';

/** The parameters of this area's screens. */
export type LocationRoutes = {
  StoreLocatorPage: StoreLocatorParams | undefined;
  StoreDetailsPage: StoreDetailsParams | undefined;
  SavedAddressPage: undefined;
  /** `mockData` is the saved address to change; without it the page adds one. */
  AddEditAddressPage: { mockData?: AddressDetails; title?: string } | undefined;
};
