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
  PrescriptionPage: async () => (await import('./newScript/PrescriptionPage')).PrescriptionPage,
  ManageRepeatOrder: async () => (await import('./details/ManageRepeatOrder')).ManageRepeatOrder,
  EnterPatientDetailsPage: async () => (await import('./details/EnterPatientDetailsPage')).EnterPatientDetailsPage,
  EnterDetailsScriptFetchPage: async () =>
    (await import('./details/EnterDetailsScriptFetchPage')).EnterDetailsScriptFetchPage,
  OverTheCounterMedication: async () =>
    (await import('./overTheCounter/OverTheCounterMedication')).OverTheCounterMedication,
  YourScriptsPage: async () => (await import('./refills/YourScriptsPage')).YourScriptsPage,
  YourOrderPage: async () => (await import('./refills/YourOrderPage')).YourOrderPage,
  HowWouldYouLikeToGetYourMedicationPage: async () =>
    (await import('./delivery/HowWouldYouLikeToGetYourMedicationPage')).HowWouldYouLikeToGetYourMedicationPage,
  MedicationOrderSubmittedPage: async () =>
    (await import('./delivery/MedicationOrderSubmittedPage')).MedicationOrderSubmittedPage,
  Processingmedication: async () => (await import('./delivery/Processingmedication')).Processingmedication,
} satisfies PageTable;
