import { errorConstants } from '../../core/errorConstants';
import type { PatientProfile } from '../../core/patientRecords';
import { ownMessage, type ServiceAnswer } from '../../core/serviceAnswer';
import type { SelectedPharmacy } from './scriptOrder';
import { pharmacyTexts } from './texts';

// What the pharmacy's answers say to a customer; nothing when all went well.

/** The outcome of a registration, an update or an order. A message is a text or a list of texts. */
export type PharmacyAnswer = {
  code?: string;
  message?: string | string[];
  errors?: { message?: string }[];
  /** Of a patient who has just been registered. */
  ostrandId?: string;
  /** The number of a script order. */
  RFM?: string;
};

const firstMessage = ({ message }: PharmacyAnswer): string | undefined => [message ?? []].flat()[0];

/** "idNumber" of "patientDetails.idNumber" */
const fieldIn = (message = '') => message.slice(message.lastIndexOf('.') + 1);

/** What each code says; "other" stands for every code that is not there. */
type Refusals = Record<string, (answer: PharmacyAnswer) => string> & { other: (answer: PharmacyAnswer) => string };

const refusalFrom = (refusals: Refusals) => (answer: ServiceAnswer<PharmacyAnswer>) => {
  if (answer.fetch_status === 'Fail') return answer.fetch_message;
  if (answer.code === 'Success') return undefined;
  return (refusals[answer.code ?? ''] ?? refusals.other)(answer);
};

const wrongField = (beginning: string, otherwise: string) => (answer: PharmacyAnswer) => {
  const message = firstMessage(answer);
  return message ? beginning + fieldIn(message) : otherwise;
};
const callCentre = () => errorConstants.PleaseContactCallCenter;
const tooOld = () => errorConstants.DependantShouldBeunder;

const patientRefusal = refusalFrom({
  '01': wrongField(pharmacyTexts.ProvideValid, errorConstants.SomethingWentWrong),
  '03': callCentre,
  '04': callCentre,
  other: (answer) => firstMessage(answer) || errorConstants.SomethingWentWrong,
});

/** A patient's registration or update. */
export const registrationRefusal = (answer: ServiceAnswer<PharmacyAnswer>) =>
  answer.fetch_status === 'Fail' ? errorConstants.SomethingWentWrong : patientRefusal(answer);

/** A new dependant. */
export const dependantRefusal = refusalFrom({
  '01': wrongField(errorConstants.PleaseProvideYour, errorConstants.DependantCouldNotCreate),
  DependantOver16: tooOld,
  DependantOver18: tooOld,
  other(answer) {
    const message = firstMessage(answer) || ownMessage(answer) || errorConstants.DependantCouldNotCreate;
    return message.includes('under 18') ? tooOld() : message;
  },
});

export type EditAnswer = { errors?: { message?: string }[]; patient?: { result?: { message?: string } } };

/** A changed dependant: an answer that says nothing has taken the change. */
export function dependantEditRefusal(answer: ServiceAnswer<EditAnswer>): string | undefined {
  if (answer.fetch_status === 'Fail') return answer.fetch_message;
  const isRefused = !!answer.errors?.length;
  return answer.patient?.result?.message || ownMessage(answer) || (isRefused ? errorConstants.TryAgain : undefined);
}

const scriptMessage = (answer: PharmacyAnswer) => {
  const message = firstMessage(answer) || errorConstants.UnableToSubmitScript;
  return message.includes('does not exist') ? pharmacyTexts.PharmacyUnavailable : message;
};

/** Of several reasons against an order the first counts. */
export const firstReason = ({ errors }: PharmacyAnswer) => errors?.find(({ message }) => message)?.message;

/** An order of prescribed medicine. */
export const scriptRefusal = refusalFrom({
  '01': scriptMessage,
  '04': scriptMessage,
  ServiceError: scriptMessage,
  Exception: scriptMessage,
  other: (answer) => firstReason(answer) || errorConstants.UnableToSubmitScript,
});

/** Why there is no patient record to be had. Whoever has none yet has nothing to be told: they can register. */
export function profileMessage(answer: ServiceAnswer<PatientProfile> | null | undefined): string | undefined {
  if (!answer) return errorConstants.TryAgain;
  if (answer.fetch_status === 'Fail') return answer.fetch_message;
  const { code, message } = answer.result ?? {};
  if (answer.patient || code === '0' || code === '10') return undefined;
  if (code === '14') return errorConstants.PleaseTryAgainComeBackLater;
  if (message?.includes('my medicine')) return errorConstants.PleaseRegisterForPharmacyServices;
  return message || errorConstants.TryAgain;
}

export type AddressValidationAnswer = {
  isDeliveryPossible?: boolean | null;
  storeID?: string;
  storeName?: string;
  storeContactNumber?: string;
  errors?: { message?: string }[];
};

/** Whether medicine can be brought to an address and who would bring it, or why nobody knows. */
export type DeliveryVerdict = { isPossible: boolean; pharmacy?: SelectedPharmacy } | { message: string };

export function deliveryVerdict(answer: ServiceAnswer<AddressValidationAnswer>): DeliveryVerdict {
  if (answer.fetch_status === 'Fail') return { message: answer.fetch_message };
  if (!('isDeliveryPossible' in answer)) return { message: errorConstants.TryAgain };
  const { storeID: storeId, storeName: pharmacyName, storeContactNumber: pharmacyContactNumber } = answer;
  const isPossible = answer.isDeliveryPossible === true;
  return { isPossible, ...(isPossible && { pharmacy: { storeId, pharmacyName, pharmacyContactNumber } }) };
}
