import type { Undescribed } from '../../shell/routes';

/** The parameters of this area's screens. */
export type PrescriptionRoutes = Undescribed<
  | 'MedicationTypePage'
  | 'OrderNewPrescription'
  | 'UploadingScriptPage'
  | 'WhoIsTheScriptForPage'
  | 'YourMedicalInfoPage'
  | 'ClaimMedicalAidForOrderPage'
  | 'DoYouWantToClaimMedicationPage'
  | 'HowWouldYouLikeToGetYourMedicationPage'
  | 'Processingmedication'
  | 'MedicationOrderSubmittedPage'
  | 'YourScriptsPage'
  | 'YourOrderPage'
  | 'ManageRepeatOrder'
  | 'EnterPatientDetailsPage'
  | 'EnterDetailsScriptFetchPage'
  | 'PrescriptionPage'
  | 'OverTheCounterMedication'
>;
