import { errorConstants } from '../../core/errorConstants';
import type { Rules } from '../../shell/forms/useForm';
import type { MedicalAidRecord } from './patientRecords';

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

/** A person can claim without typing anything. */
export const hasMedicalAid = (aid?: MedicalAidRecord | null) => `${aid?.code || ''}`.trim() !== '';

export type MedicalAidForm = { scheme: string; dependantCode: string; number: string };

export const medicalAidForm = (onFile?: MedicalAidRecord | null): MedicalAidForm => ({
  scheme: schemeOf(onFile),
  dependantCode: `${onFile?.dependantCode ?? ''}`.replaceAll('"', ''),
  number: onFile?.number ?? '',
});

const isFilled = (text: string) => text.trim() !== '';

export const medicalAidRules = {
  scheme: (text) => isFilled(text) || `${errorConstants.PleaseProvideYour}medicalaid provider`,
  dependantCode: (text) => isFilled(text) || `${errorConstants.PleaseProvideYour}dependant code`,
  number: (text) => isFilled(text) || `${errorConstants.PleaseProvideYour}Membership number `,
} satisfies Rules<MedicalAidForm>;

/**
 * The record that a filled form makes. A scheme that nobody touched keeps code and name; a new one has its name alone,
 * which a prescription also wants as its code. Photos show the card of one number and go with it.
 */
export function enteredMedicalAid(
  { scheme, dependantCode, number }: MedicalAidForm,
  onFile?: MedicalAidRecord | null,
  isForPrescription = false,
): MedicalAidRecord {
  const isKnown = onFile && scheme === schemeOf(onFile);
  const [front = null, back = null] = (number === onFile?.number && onFile.scriptImage) || [];
  return {
    code: isKnown ? (onFile.code ?? '') : isForPrescription ? scheme : '',
    dependantCode,
    name: isKnown ? (onFile.name ?? '') : scheme,
    number,
    scriptImage: [front, back],
  };
}
