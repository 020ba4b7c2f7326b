import type { PageTable } from '../../shell/routes';

export const prescriptionsPages = {
  MedicationTypePage: async () => (await import('./newScript/MedicationTypePage')).MedicationTypePage,
  OrderNewPrescription: async () => (await import('./newScript/OrderNewPrescription')).OrderNewPrescription,
  UploadingScriptPage: async () => (await import('./newScript/UploadingScriptPage')).UploadingScriptPage,
  WhoIsTheScriptForPage: async () => (await import('./newScript/WhoIsTheScriptForPage')).WhoIsTheScriptForPage,
  YourMedicalInfoPage: async () => (await import('./newScript/YourMedicalInfoPage')).YourMedicalInfoPage,
  ClaimMedicalAidForOrderPage: async () =>
    (await import('./newScript/ClaimMedicalAidForOrderPage')).ClaimMedicalAidForOrderPage,
  DoYouWantToClaimMedicationPage: async () =>
    (await import('./newScript/DoYouWantToClaimMedicationPage')).DoYouWantToClaimMedicationPage,
} satisfies PageTable;
