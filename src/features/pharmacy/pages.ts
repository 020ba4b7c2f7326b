import type { PageTable } from '../../shell/routes';

export const pharmacyPages = {
  AddMedicalAidPage: async () => (await import('./forms/AddMedicalAidPage')).AddMedicalAidPage,
} satisfies PageTable;
