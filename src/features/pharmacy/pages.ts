import type { PageTable } from '../../shell/routes';

export const pharmacyPages = {
  AddMedicalAidPage: async () => (await import('./forms/AddMedicalAidPage')).AddMedicalAidPage,
  CompleteYourMedicalProfilePage: async () =>
    (await import('./forms/CompleteYourMedicalProfilePage')).CompleteYourMedicalProfilePage,
  YourDependantMedicalProfilePage: async () =>
    (await import('./forms/YourDependantMedicalProfilePage')).YourDependantMedicalProfilePage,
  WhoIsTheOrderForPage: async () => (await import('./otc/WhoIsTheOrderForPage')).WhoIsTheOrderForPage,
  StoreSearchPage: async () => (await import('./otc/StoreSearchPage')).StoreSearchPage,
  ClaimFromMedicalAid: async () => (await import('./otc/ClaimFromMedicalAid')).ClaimFromMedicalAid,
  ReturningUserOTCPage: async () => (await import('./otc/ReturningUserOTCPage')).ReturningUserOTCPage,
  ExistingMedicalAidPage: async () => (await import('./otc/ExistingMedicalAidPage')).ExistingMedicalAidPage,
} satisfies PageTable;
