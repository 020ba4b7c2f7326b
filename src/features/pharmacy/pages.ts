import type { PageTable } from '../../shell/routes';

export const pharmacyPages = {
  PharmacyLandingPageNew: async () => (await import('./landing/PharmacyLandingPageNew')).PharmacyLandingPageNew,
  BookingTypePage: async () => (await import('./help/BookingTypePage')).BookingTypePage,
  WhatDoYouNeedHelpPage: async () => (await import('./help/WhatDoYouNeedHelpPage')).WhatDoYouNeedHelpPage,
  ClaimMedicationPage: async () => (await import('./help/ClaimMedicationPage')).ClaimMedicationPage,
  PrescriptionDetails: async () => (await import('./help/PrescriptionDetails')).PrescriptionDetails,
  MedicalInformation: async () => (await import('./help/MedicalInformation')).MedicalInformation,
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
