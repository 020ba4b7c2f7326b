import { appConstants } from '../../core/appConstants';
import { errorConstants } from '../../core/errorConstants';

const messages = {
  /** The record of the person it is for, or its identifier: ask for the patient record once more. */
  patient: errorConstants.TryAgain,
  /** The prescription that a chosen repeat belongs to: read the scripts again. */
  script: errorConstants.UnableToSubmitScript,
  pharmacy: appConstants.ChoosePharmacyToCollectFrom,
  medicalAid: errorConstants.PleaseProvideYourMedicalAidProvider,
};

/**
 * The body of a request, or what it lacks, with a message for the customer. A gap is never filled from the record of
 * somebody else: what is incomplete is not sent.
 */
export type Built<T> = { body: T; missing?: undefined } | { missing: keyof typeof messages; message: string };

export const lacking = (missing: keyof typeof messages) => ({ missing, message: messages[missing] });
