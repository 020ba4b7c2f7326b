import type { PageTable } from '../../shell/routes';

export const locationPages = {
  SavedAddressPage: async () => (await import('./addressBook/SavedAddressPage')).SavedAddressPage,
  AddEditAddressPage: async () => (await import('./addressBook/AddEditAddressPage')).AddEditAddressPage,
  StoreLocatorPage: async () => (await import('./storeFinder/StoreLocatorPage')).StoreLocatorPage,
  StoreDetailsPage: async () => (await import('./storeFinder/StoreDetailsPage')).StoreDetailsPage,
} satisfies PageTable;
