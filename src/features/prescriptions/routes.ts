import type { PatientProfile } from '../../core/patientRecords';
import type { NewScriptOrder, RepeatOrder, ScriptOrderParams } from '../pharmacy/scriptOrder';

/** Who the customer is as a patient, if the page before knows it. */
type Patient = { patientDetails?: PatientProfile };

export type UploadingScriptParams = Patient & {
  /** The photo as bare Base64. */
  scriptImage: string;
};

export type ScriptRecipientParams = Patient &
  Pick<NewScriptOrder, 'scriptImage' | 'medicalAidNewPatient' | 'newPatient'>;

export type YourScriptsParams = {
  /** The medicines that are chosen, by `refillKey`; the page itself keeps them here. */
  chosen?: string[];
  completeMedProfile?: boolean;
  /** Callers also say what they know. The page reads the scripts itself. */
  scriptData?: unknown;
  isRepeatScript?: boolean;
  isRepeat?: boolean;
  screen?: string;
};

/** An order that the pharmacy has taken. */
export type ScriptSubmittedParams = {
  /** Its number, or those of several repeats. */
  orderID: string | string[];
  /** Of the patient; only for a new prescription, like the photo. */
  name?: string;
  scriptImage?: string;
  isDelivery: 'Delivery' | 'Collection';
  acceptGeneric?: boolean;
  /** Repeats. */
  multipleScript: boolean;
  deliveryPharmacy?: string | null;
  deliveryPharmacyNumber?: string | null;
  /** Medicine that was asked for too, but refused. */
  notSubmitted?: string[];
  /** Medicine of which nobody knows whether it is ordered. */
  unclear?: string[];
};

/**
 * The parameters of this area's screens. An order is one record, to which each step adds its answers; it lives in the
 * parameters alone, which no address, history or storage ever gets.
 */
export type PrescriptionRoutes = {
  MedicationTypePage: undefined;
  OrderNewPrescription: (Patient & { userPresent?: boolean; isRepeatScript?: boolean; screen?: string }) | undefined;
  UploadingScriptPage: UploadingScriptParams;
  /** Who has just registered comes with everything under `params`. */
  WhoIsTheScriptForPage: (ScriptRecipientParams & { params?: ScriptRecipientParams }) | undefined;
  YourMedicalInfoPage: NewScriptOrder | undefined;
  ClaimMedicalAidForOrderPage: NewScriptOrder | undefined;
  DoYouWantToClaimMedicationPage: RepeatOrder | undefined;
  YourScriptsPage: YourScriptsParams | undefined;
  YourOrderPage: RepeatOrder | undefined;
  /** The store finder comes back with a `store`, which joins what the order holds already. */
  HowWouldYouLikeToGetYourMedicationPage: ScriptOrderParams | undefined;
  MedicationOrderSubmittedPage: ScriptSubmittedParams;
  Processingmedication: ScriptSubmittedParams;
  ManageRepeatOrder: undefined;
  EnterPatientDetailsPage: undefined;
  EnterDetailsScriptFetchPage: undefined;
  PrescriptionPage: undefined;
  OverTheCounterMedication: undefined;
};
