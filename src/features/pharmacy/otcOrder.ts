import { appConstants } from '../../core/appConstants';
import type { MedicationLine } from '../../core/cartLookups';
import type { MedicalAidRecord, PatientMember } from '../../core/patientRecords';
import type { ServiceAnswer } from '../../core/serviceAnswer';
import type { GenderText } from '../../shell/forms/personRules';
import type { Store } from '../location/stores';
import { joinedAllergies } from './allergies';
import { type Built, lacking } from './built';
import { noMedicalAid, privatePayment } from './medicalAid';
import { genderCode } from './patientRegistration';

/** Whom medicine from the shelf is for. */
export type OtcRecipient = {
  isForSelf: boolean;
  title?: string;
  firstName?: string;
  lastName?: string;
  gender?: string;
  dateOfBirth?: string;
  contactNumber?: string;
  acceptGeneric: boolean;
  addrline1?: string;
  addrline2?: string;
  addrsuburb?: string;
  addrpostalCode?: string;
  /** "ME" for a customer who is no patient yet; a dependant without one cannot be ordered for. */
  ostrandId?: string;
  myMedicinePatient?: boolean;
  linkedOstrandId?: string;
  relationship?: string;
  medicalAid?: MedicalAidRecord;
  allergies?: string;
};

/** Where it is collected. */
type OtcStore = {
  ramsNumber: string;
  storeId: string;
  line1: string;
  line2: string;
  suburb: string;
  town: string;
  postalCode: string;
  closingTime: string;
};

/** The order that the steps hand on, each with what it has learnt. The medication cart begins it. */
export type OtcOrderRequest = {
  cartID: string;
  modifiedProducts: MedicationLine[];
  totalPrice: string;
} & Partial<OtcRecipient> &
  Partial<OtcStore>;

/** What somebody who is no patient yet says of themselves. */
export type NewcomerForm = {
  title: string;
  firstName: string;
  lastName: string;
  gender: GenderText;
  contactNumber: string;
  address: { line1?: string; line2?: string; suburb?: string; pinCode?: string };
  acceptsGeneric?: boolean;
  allergies: string[];
};

const withoutBlanks = (text: string) => `${text}`.replace(/\s/g, '');

export const newcomer = (form: NewcomerForm, dateOfBirth?: string | null): OtcRecipient => ({
  isForSelf: true,
  title: form.title,
  firstName: form.firstName,
  lastName: form.lastName,
  gender: genderCode(form.gender),
  dateOfBirth: dateOfBirth ?? undefined,
  contactNumber: withoutBlanks(form.contactNumber),
  acceptGeneric: form.acceptsGeneric === true,
  addrline1: form.address.line1 || 'line1',
  addrline2: form.address.line2 || ' ',
  addrsuburb: form.address.suburb || 'suburb',
  addrpostalCode: form.address.pinCode || '7441',
  ostrandId: 'ME',
  myMedicinePatient: false,
  allergies: joinedAllergies('', form.allergies) || undefined,
});

function fromRecord({ patientDetails: details = {}, patientIdentifier }: PatientMember) {
  const address = details.physicalAddress;
  return {
    title: details.title,
    firstName: details.firstName,
    lastName: details.lastName,
    gender: details.gender,
    dateOfBirth: details.dateOfBirth,
    contactNumber: details.contactNumber,
    acceptGeneric: true,
    addrline1: address?.line1,
    addrline2: address?.line2,
    addrsuburb: address?.suburb || 'NA',
    addrpostalCode: address?.postalCode || 'NA',
    ostrandId: patientIdentifier?.ostrandId,
    medicalAid: details.medicalAid ?? noMedicalAid,
    allergies: details.allergies || undefined,
  };
}

/** The customer as a patient, under the names and the number that were corrected for this order. */
export function mainMember(
  member: PatientMember,
  corrected: Partial<Pick<OtcRecipient, 'firstName' | 'lastName' | 'contactNumber'>> = {},
): OtcRecipient {
  const recipient = { ...fromRecord(member), ...corrected };
  return {
    ...recipient,
    isForSelf: true,
    contactNumber: recipient.contactNumber && withoutBlanks(recipient.contactNumber),
    ostrandId: recipient.ostrandId || 'ME',
    myMedicinePatient: member.validated ?? false,
  };
}

/** A child of the customer: everything comes from the child's own record. */
export const dependant = (member: PatientMember): OtcRecipient => ({
  ...fromRecord(member),
  isForSelf: false,
  relationship: 'Child',
  myMedicinePatient: member.patientDetails?.myMedicinePatient,
  linkedOstrandId: member.patientDetails?.linkedOstrandId,
});

export const collectionStore = ({ name = '', displayName = '', address = {} }: Store): OtcStore => ({
  ramsNumber: '383813',
  storeId: name,
  line1: address.line1 ?? '',
  line2: address.line2 ?? '',
  suburb: displayName,
  town: address.town ?? '',
  postalCode: address.postalCode ?? '',
  closingTime: 'closingTime',
});

/** Who pays: the aid in the patient's details, and that of the order. */
type Claim = { ofPatient: MedicalAidRecord; ofOrder: MedicalAidRecord };

export const claimFrom = (aid: MedicalAidRecord): Claim => ({ ofPatient: aid, ofOrder: aid });
export const payLater: Claim = { ofPatient: privatePayment('PR'), ofOrder: noMedicalAid };
/** The answer of a patient whose aid is on file. */
export const payLaterThisTime: Claim = claimFrom(noMedicalAid);

type About = {
  /** A new one each time. */
  orderNo: string;
  perklineNumber?: string | null;
};

/** The order as the pharmacy takes it. Texts that are missing get a filler; a person or a store never does. */
export function otcCheckout(
  request: OtcOrderRequest,
  claim: Claim,
  { orderNo, perklineNumber }: About,
): Built<OtcCheckoutRequest> {
  const { isForSelf = false, storeId } = request;
  const ostrandId = request.ostrandId || (isForSelf ? 'ME' : '');
  if (!ostrandId || (!isForSelf && ostrandId === 'ME') || !(request.firstName || request.lastName)) {
    return lacking('patient');
  }
  if (!storeId?.trim()) return lacking('pharmacy');
  return {
    body: {
      cartDetails: {
        cartID: request.cartID,
        modifiedProducts: request.modifiedProducts,
        source: appConstants.Source,
        totalPrice: request.totalPrice,
      },
      rfmDetails: {
        isForSelf,
        patient: {
          patientDetails: {
            contactNumber: request.contactNumber || 'NA',
            dateOfBirth: request.dateOfBirth || 'NA',
            firstName: request.firstName || 'NA',
            gender: request.gender || 'M',
            lastName: request.lastName || 'NA',
            medicalAid: claim.ofPatient,
            acceptGeneric: request.acceptGeneric ?? true,
            myMedicinePatient: request.myMedicinePatient,
            perklineId: perklineNumber || '',
            linkedOstrandId: request.linkedOstrandId,
            relationship: request.relationship || null,
            physicalAddress: {
              line1: request.addrline1 || 'NA',
              line2: request.addrline2 || 'NA',
              postalCode: request.addrpostalCode || 'NA',
              suburb: request.addrsuburb || 'NA',
            },
            preferredPharmacy: storeId,
            title: request.title || 'mr',
            allergies: request.allergies || undefined,
          },
          patientIdentifier: { hybrisId: '', ostrandId },
        },
        script: {
          isRPSSubscribed: false,
          medicalAid: claim.ofOrder,
          orderNo,
          pharmacy: {
            ramsNumber: request.ramsNumber || '1333',
            storeId,
            line1: request.line1 || '1333',
            line2: request.line2 || '1333',
            suburb: request.suburb || '1333',
            town: request.town || '1333',
            postalCode: request.postalCode || '1333',
            closingTime: request.closingTime || '1333',
          },
          scriptLines: (request.modifiedProducts ?? []).map(({ nappiCode = '', title, quantity }) => ({
            itemId: /^\d+$/.test(nappiCode) ? Number(nappiCode) : null,
            name: title,
            quantity,
            repeatNumber: 0,
            schedule: 0,
            scriptLineNo: 0,
          })),
        },
      },
    },
  };
}

export type OtcCheckoutRequest = {
  cartDetails: { cartID: string; modifiedProducts: MedicationLine[]; source: string; totalPrice: string };
  rfmDetails: { isForSelf: boolean; patient: object; script: { orderNo: string; [more: string]: unknown } };
};

/** Code "0": the order was taken. Money begins with a currency sign and a blank. */
export type OtcCheckoutResult = {
  result?: { code?: string };
  orderNumber?: string;
  totalFare?: string;
  storeDetails?: { storeId?: string };
  productDetials?: (MedicationLine & { quantityAdded?: number })[];
};

/** What the result page is told of an order. */
export type OtcSuccessParams = {
  headerText: string;
  descriptionText: string;
  isVoucherSuccess: boolean;
  forPage: typeof appConstants.OTCCart;
  result: OtcCheckoutResult;
};

export function otcOutcome(answer: ServiceAnswer<OtcCheckoutResult>): OtcSuccessParams {
  const isTaken = answer.fetch_status !== 'Fail' && answer.result?.code === appConstants.Zero;
  return {
    headerText: isTaken ? appConstants.MedicationOrderSubmitted : appConstants.MedicationOrderNotSubmitted,
    descriptionText: isTaken ? appConstants.YouCanPayInStore : appConstants.OrderCouldNotBeProcessed,
    isVoucherSuccess: isTaken,
    forPage: appConstants.OTCCart,
    result: isTaken ? answer : {},
  };
}
