import type { Undescribed } from '../../shell/routes';
import type { ProductItems } from '../cart/checkoutParams';
import type { OtcOrderRequest } from './otcOrder';
import type { ScriptOrderParams } from './scriptOrder';

/** A prescription on its way, or with `forPage` "otcCart" medicine from the shelf. */
export type AddMedicalAidParams = ScriptOrderParams & {
  forPage?: string;
  request?: OtcOrderRequest;
  productItems?: ProductItems;
};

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
  | 'MedicalDetailsPage'
  | 'WhatDoYouNeedHelpPage'
  | 'BookingTypePage'
  | 'ClaimMedicationPage'
  | 'PrescriptionDetails'
  | 'MedicalInformation'
> & {
  AddMedicalAidPage: AddMedicalAidParams | undefined;
};
