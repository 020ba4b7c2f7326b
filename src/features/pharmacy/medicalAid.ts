import { errorConstants } from '../../core/errorConstants';
import type { MedicalAidRecord } from '../../core/patientRecords';
import type { Rules } from '../../shell/forms/useForm';

export const noMedicalAid: MedicalAidRecord = { code: '', dependantCode: 0, name: '', number: '' };

/** Who pays without a medical aid. Medicine from the shelf has the code "PR", prescriptions have 0. */
export const privatePayment = (code: 'PR' | 0): MedicalAidRecord => ({
  code,
  dependantCode: 0,
  name: 'PRIVATE',
  number: '0',
});

/** What is shown of a scheme: its code, else its name. */
export const schemeOf = (aid?: MedicalAidRecord | null) => `${aid?.code || aid?.name || ''}`;

/** A person can claim without typing anything. An aid that was entered in the app may have a name alone. */
export const hasMedicalAid = (aid?: MedicalAidRecord | null) =>
  schemeOf(aid).trim() !== '' && aid?.name !== privatePayment(0).name;

export type MedicalAidForm = {
  scheme: string;
  dependantCode: string;
  number: string;
  /** Both sides of the card, as Base64. */
  photos: (string | null)[];
};

export const medicalAidForm = (onFile?: MedicalAidRecord | null): MedicalAidForm => ({
  photos: [onFile?.scriptImage?.[0] ?? null, onFile?.scriptImage?.[1] ?? null], // the return key leads to no photo
  scheme: schemeOf(onFile),
  dependantCode: `${onFile?.dependantCode ?? ''}`.replaceAll('"', ''),
  number: onFile?.number ?? '',
});

/** The photos on file show the card with the number on file: with another number only new ones count. */
export const cardPhotos = ({ number, photos }: MedicalAidForm, onFile?: MedicalAidRecord | null) =>
  photos.map((photo, side) => (number !== onFile?.number && photo === onFile?.scriptImage?.[side] ? null : photo));

const isFilled = (text: string) => text.trim() !== '';

export const medicalAidRules = {
  scheme: (text) => isFilled(text) || `${errorConstants.PleaseProvideYour}medicalaid provider`,
  dependantCode: (text) => isFilled(text) || `${errorConstants.PleaseProvideYour}dependant code`,
  number: (text) => isFilled(text) || `${errorConstants.PleaseProvideYour}Membership number `,
} satisfies Rules<MedicalAidForm>;

/**
 * The record that a filled form makes. A scheme that nobody touched keeps code and name; a new one has its name alone,
 * which a prescription also wants as its code.
 */
export function enteredMedicalAid(
  form: MedicalAidForm,
  onFile?: MedicalAidRecord | null,
  isForPrescription = false,
): MedicalAidRecord {
  const { scheme, dependantCode, number } = form;
  const isKnown = onFile && scheme === schemeOf(onFile);
  return {
    code: isKnown ? (onFile.code ?? '') : isForPrescription ? scheme : '',
    dependantCode,
    name: isKnown ? (onFile.name ?? '') : scheme,
    number,
    scriptImage: cardPhotos(form, onFile),
  };
}
