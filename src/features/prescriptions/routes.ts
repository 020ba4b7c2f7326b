import type { Undescribed } from '../../shell/routes';
import type { PatientProfile } from '../pharmacy/patientRecords';
import type { ScriptOrderParams } from '../pharmacy/scriptOrder';

/** Who the customer is as a patient, if the page before knows it. */
type Patient = { patientDetails?: PatientProfile };

export type UploadingScriptParams = Patient & {
  /** Where the photo lies on the phone. */
  image: string;
  /** The photo as bare Base64. */
  scriptImage: string;
};

export type ScriptRecipientParams = Patient &
  Pick<ScriptOrderParams, 'scriptImage' | 'medicalAidNewPatient' | 'newPatient'>;

/**
 * The parameters of this area's screens. An order is one record, to which each step adds its answers; it lives in the
 * parameters alone, which no address, history or storage ever gets.
 */
export type PrescriptionRoutes = Undescribed<
  'Processingmedication' | 'MedicationOrderSubmittedPage' | 'YourScriptsPage' | 'YourOrderPage'
> & {
  MedicationTypePage: undefined;
  OrderNewPrescription: (Patient & { userPresent?: boolean; isRepeatScript?: boolean; screen?: string }) | undefined;
  UploadingScriptPage: UploadingScriptParams;
  /** Who has just registered comes with everything under `params`. */
  WhoIsTheScriptForPage: (ScriptRecipientParams & { params?: ScriptRecipientParams }) | undefined;
  YourMedicalInfoPage: ScriptOrderParams | undefined;
  ClaimMedicalAidForOrderPage: ScriptOrderParams | undefined;
  DoYouWantToClaimMedicationPage: ScriptOrderParams | undefined;
  /** The store finder comes back with a `store`, which joins what the order holds already. */
  HowWouldYouLikeToGetYourMedicationPage: ScriptOrderParams | undefined;
  ManageRepeatOrder: undefined;
  EnterPatientDetailsPage: undefined;
  EnterDetailsScriptFetchPage: undefined;
  PrescriptionPage: undefined;
  OverTheCounterMedication: undefined;
};
