import type { Undescribed } from '../../shell/routes';

/** The parameters of this area's screens. */
export type PharmacyRoutes = Undescribed<
  | 'PharmacyLandingPageNew'
  | 'WhoIsTheOrderForPage'
  | 'ClaimFromMedicalAid'
  | 'StoreSearchPage'
  | 'ReturningUserOTCPage'
  | 'ExistingMedicalAidPage'
  | 'CompleteYourMedicalProfilePage'
  | 'YourDependantMedicalProfilePage'
  | 'AddMedicalAidPage'
  | 'MedicalDetailsPage'
  | 'WhatDoYouNeedHelpPage'
  | 'BookingTypePage'
  | 'ClaimMedicationPage'
  | 'PrescriptionDetails'
  | 'MedicalInformation'
>;
