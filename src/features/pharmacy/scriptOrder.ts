import type {
  CurrentScript,
  MedicalAidRecord,
  PatientDetails,
  PatientMember,
  PatientProfile,
  PatientScripts,
  ScriptLine,
} from '../../core/patientRecords';
import { uuid } from '../../platform/hashing';
import type { Store } from '../location/stores';
import { joinedAllergies } from './allergies';
import { type Built, lacking } from './built';
import { privatePayment } from './medicalAid';
import { pharmacyFrom, pharmacyOnFile } from './pharmacyStore';
import { medicineKey, type RefillRow, sourceOf } from './refillRows';

type AnyOrder = {
  /** An aid that was typed or corrected for this order. */
  medicalAid?: MedicalAidRecord;
  store?: Store;
  fromPage?: string;
};

/** The order of a new prescription. */
export type NewScriptOrder = AnyOrder & {
  isRepeatScript?: false;
  patient?: PatientMember;
  isForSelf?: boolean;
  /** Its photo as Base64. */
  scriptImage?: string;
  allergies?: string[];
  specialInstuction?: string[];
  acceptGeneric?: boolean;
  includeRepeats?: boolean;
  newPatient?: boolean;
  medicalAidNewPatient?: MedicalAidRecord;
  isMedicalAidPayment?: boolean;
};

/** The order of medicine that the family has had before. */
export type RepeatOrder = AnyOrder & {
  isRepeatScript: true;
  selectedScript?: RefillRow[];
  repeatData?: RefillRow[];
  /** The answer that the rows were made from. */
  scriptHistory?: PatientScripts;
  repeats?: boolean;
  generic?: boolean;
  additionalComments?: string | null;
  payfromMedicalAid?: boolean;
  medicalAidData?: MedicalAidRecord;
};

/** What the steps of a prescription order hand on, each with its own answers. */
export type ScriptOrderParams = NewScriptOrder | RepeatOrder;

export type SelectedPharmacy = {
  storeId?: string | null;
  pharmacyName?: string | null;
  pharmacyContactNumber?: string | null;
};

/** The order as the screen holds it when the customer sends it. */
export type ScriptRequestContext<Order extends ScriptOrderParams = ScriptOrderParams> = {
  params: Order;
  isDelivery: 'Delivery' | 'Collection';
  selectedPharmacy?: SelectedPharmacy;
  deliveryAddressText?: string;
  deliveryNote: string;
  isPrePayUsingSMS: boolean;
  pharmacyProfile?: PatientProfile;
};

/** One order for one person. */
export type ScriptRequest = {
  isForSelf: boolean;
  patient: {
    patientIdentifier: { ostrandId: string; hybrisId?: string };
    patientDetails: Omit<PatientDetails, 'preferredPharmacy' | 'allergies' | 'relationship' | 'linkedOstrandId'> & {
      acceptGeneric: boolean;
      allergies?: string | null;
      relationship?: string | null;
      isNewPatient?: boolean;
      linkedOstrandId?: string | null;
      preferredPharmacy: string;
    };
  };
  script: {
    medicalAid: Partial<MedicalAidRecord>;
    orderNo: string;
    pharmacy: SelectedPharmacy;
    scriptImage?: string[];
    specialInstructions?: string;
    additionalComments?: string | null;
    addOnOTCProducts: string;
    otcPaymentType: string;
    isConsentOnOtcProducts: boolean;
    isRPSSubscribed?: boolean;
    prescriptionDetails?: CurrentScript['prescriptionDetails'];
    scriptLines?: OrderedLine[];
  };
  rfmDelivery: object | null;
};
type OrderedLine = ScriptLine & { ostrandScriptNo?: string | number; Dispense: true };

/**
 * The pharmacy of an order, its number and name from one record: the chosen one, that of the store locator, the
 * patient's own. Only what is collected may also lie where the first prescription does.
 */
export function pharmacyOf(
  context: Pick<ScriptRequestContext, 'params' | 'selectedPharmacy' | 'isDelivery' | 'pharmacyProfile'>,
): (SelectedPharmacy & { storeId: string }) | undefined {
  const { params, selectedPharmacy, isDelivery, pharmacyProfile } = context;
  if (selectedPharmacy?.storeId) return { ...selectedPharmacy, storeId: selectedPharmacy.storeId };
  const isCollected = isDelivery === 'Collection';
  const patient = params.isRepeatScript ? pharmacyProfile?.patient : params.patient;
  const store = params.store?.name
    ? pharmacyFrom(params.store)
    : isCollected && pharmacyOnFile(patient?.patientDetails);
  if (store) {
    const { preferredPharmacy: storeId, storeName: pharmacyName, storeContactNumber: pharmacyContactNumber } = store;
    return { storeId, pharmacyName, pharmacyContactNumber };
  }
  const scripts = params.isRepeatScript && isCollected ? params.scriptHistory?.patient?.scriptCurrent : undefined;
  const storeId = scripts?.[0]?.pharmacy?.storeId;
  return storeId ? { storeId, pharmacyName: null, pharmacyContactNumber: null } : undefined;
}

const deliveryOf = (context: ScriptRequestContext, isClaimed?: boolean) =>
  context.isDelivery === 'Delivery'
    ? {
        paymentMethod: isClaimed ? 'medicalaid' : 'card',
        isPrePayUsingSMS: context.isPrePayUsingSMS,
        isNewOrRepeatScriptDeliveryRequest: true,
        deliveryAddress: context.deliveryAddressText ?? null,
        deliveryNote: context.deliveryNote,
      }
    : null;

/** An aid as an order names it; what it lacks reads as paying privately. */
const claimed = ({ name, code, number, dependantCode, scriptImage }: MedicalAidRecord) => ({
  name: name || 'PRIVATE',
  code: code || 0,
  number: number || '0',
  dependantCode: dependantCode || 0,
  scriptImage,
});

const paidPrivately = { ...privatePayment(0), scriptImage: null };

const personal = (details: PatientDetails) => ({
  contactNumber: details.contactNumber,
  dateOfBirth: details.dateOfBirth,
  idNumber: details.idNumber,
  firstName: details.firstName,
  lastName: details.lastName,
  gender: details.gender,
  title: details.title,
  physicalAddress: details.physicalAddress,
  perklineId: details.perklineId,
});

const orderOf = (pharmacy: SelectedPharmacy) => ({
  orderNo: uuid(),
  pharmacy: {
    storeId: pharmacy.storeId,
    pharmacyContactNumber: pharmacy.pharmacyContactNumber ?? null,
    pharmacyName: pharmacy.pharmacyName ?? null,
  },
  addOnOTCProducts: '',
  otcPaymentType: '',
});

/** The order of a photographed prescription. */
export function createScriptRequest(
  recipient: PatientMember | undefined,
  context: ScriptRequestContext<NewScriptOrder>,
): Built<ScriptRequest> {
  const { params } = context;
  const ostrandId = recipient?.patientIdentifier?.ostrandId;
  if (!ostrandId) return lacking('patient');
  const pharmacy = pharmacyOf(context);
  if (!pharmacy) return lacking('pharmacy');

  const details = recipient.patientDetails ?? {};
  const onFile = details.medicalAid ?? undefined;
  const aid = params.medicalAid ?? onFile;
  // The photos on file show the card with the number on file.
  const hasPhotos = aid?.scriptImage?.some(Boolean) || aid?.number !== onFile?.number;
  const { scriptImage } = (hasPhotos ? aid : onFile) ?? {};
  const isClaimed = params.isMedicalAidPayment === true;
  const delivery = deliveryOf(context, isClaimed);
  return {
    body: {
      isForSelf: params.isForSelf === true,
      patient: {
        patientIdentifier: { ...recipient.patientIdentifier, ostrandId },
        patientDetails: {
          ...personal(details),
          acceptGeneric: params.acceptGeneric ?? false,
          allergies: joinedAllergies(details.allergies, params.allergies) || null,
          myMedicinePatient: details.myMedicinePatient,
          relationship: details.relationship || null,
          isNewPatient: recipient.validated !== true,
          medicalAid: aid,
          linkedOstrandId: params.isForSelf ? null : details.linkedOstrandId,
          preferredPharmacy: pharmacy.storeId,
        },
      },
      script: {
        ...orderOf(pharmacy),
        medicalAid: aid ? (isClaimed ? claimed({ ...aid, scriptImage }) : paidPrivately) : {},
        scriptImage: [params.scriptImage || ''],
        specialInstructions: '',
        additionalComments: params.specialInstuction?.join(', ') || null,
        isConsentOnOtcProducts: true,
        isRPSSubscribed: params.includeRepeats,
      },
      rfmDelivery: delivery && { ...delivery, isOTCCollection: false, isOTCDelivery: false },
    },
  };
}

/**
 * The aid that one person's repeat is claimed from: their own, or the one that was corrected for this order, on which a
 * dependant keeps the own code. Nothing when there is none to claim from.
 */
function repeatAid(params: RepeatOrder, onFile: MedicalAidRecord | undefined, isDependant: boolean) {
  if (!params.payfromMedicalAid) return onFile ? paidPrivately : {};
  const edited = params.medicalAid;
  if (!edited) return onFile && claimed(onFile);
  return claimed({ ...edited, dependantCode: (isDependant && onFile?.dependantCode) || edited.dependantCode });
}

/** An order for each repeat that the customer has chosen, or for none when one of them cannot be ordered. */
export function createMultpleScriptRequest(context: ScriptRequestContext<RepeatOrder>): Built<ScriptRequest[]> {
  const { params } = context;
  const pharmacy = pharmacyOf(context);
  if (!pharmacy) return lacking('pharmacy');
  const mainId = params.scriptHistory?.patient?.patient?.patientIdentifier?.ostrandId;

  const requests: ScriptRequest[] = [];
  for (const row of params.repeatData ?? []) {
    const source = sourceOf(row, params.scriptHistory ?? {});
    if (!source) return lacking('script');
    const { patient, script, line } = source;
    const ostrandId = patient.patientIdentifier?.ostrandId;
    if (!ostrandId || !mainId) return lacking('patient');
    const details = patient.patientDetails ?? {};
    const onFile = details.medicalAid ?? undefined;
    const medicalAid = repeatAid(params, onFile, row._dependantIndex >= 0);
    if (!medicalAid) return lacking('medicalAid');
    const { doctorDetails, scriptNo, scriptType } = script.prescriptionDetails ?? {};
    requests.push({
      isForSelf: row._dependantIndex < 0,
      patient: {
        patientIdentifier: { ostrandId },
        patientDetails: {
          ...personal(details),
          acceptGeneric: params.generic ?? false,
          allergies: details.allergies,
          myMedicinePatient: patient.validated,
          relationship: details.relationship,
          medicalAid: onFile,
          linkedOstrandId: mainId,
          preferredPharmacy: pharmacy.storeId,
        },
      },
      script: {
        ...orderOf(pharmacy),
        medicalAid,
        additionalComments: params.additionalComments,
        isConsentOnOtcProducts: false,
        isRPSSubscribed: params.repeats,
        prescriptionDetails: { doctorDetails, scriptNo, scriptType },
        scriptLines: [
          {
            ...line,
            repeatNumber: Number(line.repeatNumber ?? 0) + 1,
            ostrandScriptNo: row._scriptNumber,
            Dispense: true,
          },
        ],
      },
      rfmDelivery: deliveryOf(context, params.payfromMedicalAid),
    });
  }
  return { body: requests };
}

const keysOf = ({ patient, script }: ScriptRequest) =>
  JSON.stringify([patient.patientIdentifier.ostrandId, script.prescriptionDetails?.doctorDetails?.name]);

/** Repeats that follow each other and are for the same patient, from the same doctor, travel as one order. */
export function createNewRequest(requests: readonly ScriptRequest[]): ScriptRequest[] {
  const merged: ScriptRequest[] = [];
  for (const [index, request] of requests.entries()) {
    const keys = keysOf(request);
    const isNeighbour = index > 0 && keysOf(requests[index - 1]) === keys;
    const first = isNeighbour ? merged.findIndex((earlier) => keysOf(earlier) === keys) : -1;
    if (first < 0) {
      merged.push(request);
      continue;
    }
    const { script, ...rest } = merged[first];
    const scriptLines = [...(script.scriptLines ?? []), ...(request.script.scriptLines ?? [])];
    merged[first] = { ...rest, script: { ...script, scriptLines } };
  }
  return merged;
}

/** What is ordered, wherever and however it shall come: each repeat under its `medicineKey`, or somebody's new prescription. */
export function whatIsOrdered({ patient, script }: ScriptRequest): string[] {
  const { ostrandId } = patient.patientIdentifier;
  return (
    script.scriptLines?.map((line) => medicineKey(ostrandId, line.ostrandScriptNo, line.itemId, line.scriptLineNo)) ?? [
      JSON.stringify([ostrandId, 'a new prescription']),
    ]
  );
}
