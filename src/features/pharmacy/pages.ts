import type { PageTable } from '../../shell/routes';

export const pharmacyPages = {
  AddMedicalAidPage: async () => (await import('./forms/AddMedicalAidPage')).AddMedicalAidPage,
  CompleteYourMedicalProfilePage: async () =>
    (await import('./forms/CompleteYourMedicalProfilePage')).CompleteYourMedicalProfilePage,
  YourDependantMedicalProfilePage: async () =>
    (await import('./forms/YourDependantMedicalProfilePage')).YourDependantMedicalProfilePage,
} satisfies PageTable;
