import type { PageTable } from '../../shell/routes';

export const locationPages = {
  SavedAddressPage: async () => (await import('./SavedAddressPage')).SavedAddressPage,
  AddEditAddressPage: async () => (await import('./AddEditAddressPage')).AddEditAddressPage,
} satisfies PageTable;
