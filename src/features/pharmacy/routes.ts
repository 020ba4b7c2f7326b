import type { MedicalAidRecord, PatientProfile } from '../../core/patientRecords';
import type { ProductItems } from '../cart/checkoutParams';
import type { Store } from '../location/stores';
import type { OtcOrderRequest } from './otcOrder';
import type { ScriptOrderParams } from './scriptOrder';

/** A prescription on its way, or with `forPage` "otcCart" medicine from the shelf. */
export type AddMedicalAidParams = ScriptOrderParams & {
  forPage?: string;
  request?: OtcOrderRequest;
  productItems?: ProductItems;
};

export type CompleteProfileParams = {
  /** The pharmacy that the customer has chosen in the store finder, which also brings the photo back. */
  store?: Store;
  /** The photo of the prescription that waits for the registration. */
  scriptImage?: string;
  params?: { scriptImage?: string };
  patientDetails?: PatientProfile;
  /** Back leads to the page before, not to a new prescription. */
  completeMedProfile?: boolean;
  newScript?: boolean;
};

/** A step in the order of medicine from the shelf. */
type OtcStepParams = { request: OtcOrderRequest; fromPage?: string; productItems?: ProductItems };

/** The parameters of this area's screens. */
export type PharmacyRoutes = {
  PharmacyLandingPageNew: undefined;
  BookingTypePage: undefined;
  WhatDoYouNeedHelpPage: undefined;
  ClaimMedicationPage: undefined;
  PrescriptionDetails: undefined;
  MedicalInformation: undefined;
  WhoIsTheOrderForPage: OtcStepParams & { newUser?: boolean };
  StoreSearchPage: OtcStepParams;
  ClaimFromMedicalAid: { request: OtcOrderRequest; productItems?: ProductItems };
  /** `total` is text: "R1,234.50". */
  ReturningUserOTCPage: OtcStepParams & { total: string; patientDetails: PatientProfile };
  ExistingMedicalAidPage: { request: OtcOrderRequest; aid: MedicalAidRecord };
  AddMedicalAidPage: AddMedicalAidParams | undefined;
  CompleteYourMedicalProfilePage: CompleteProfileParams | undefined;
  /** The page reads the main member's record itself. */
  YourDependantMedicalProfilePage: { patientDetails?: PatientProfile; scriptImage?: string } | undefined;
};
