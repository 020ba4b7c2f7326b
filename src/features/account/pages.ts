import type { PageTable } from '../../shell/routes';

export const accountPages = {
  EditProfilePage: async () => (await import('./profile/EditProfilePage')).EditProfilePage,
  AddDependantPage: async () => (await import('./profile/AddDependantPage')).AddDependantPage,
} satisfies PageTable;
