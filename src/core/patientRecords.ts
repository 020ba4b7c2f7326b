import { TrackError } from '../platform/trackError';
import { apiConstants } from './apiConstants';
import { dBConstants } from './dBConstants';
import { errorConstants } from './errorConstants';
import { keptAnswer } from './keptAnswer';
import { withTexts } from './onlyShown';
import { isRecord, recordsIn } from './records';
import { cacheExpire } from './remoteConfig';
import { fetchFail, type ServiceAnswer } from './serviceAnswer';
import { getService } from './services';
import { isSignedIn } from './signIn';
import { Utility } from './Utility';

export type MedicalAidRecord = {
  code: string | number;
  name: string;
  number: string;
  /** 0 when there is none. */
  dependantCode: string | number;
  /** Photos of the card as Base64: first side, second side. */
  scriptImage?: (string | null)[] | null;
};

/** Where a patient lives. A delivery address has other fields. */
export type PatientAddress = { line1?: string; line2?: string; suburb?: string; postalCode?: string };

export type PatientDetails = {
  title?: string;
  firstName?: string;
  lastName?: string;
  /** "M" or "F". */
  gender?: string;
  dateOfBirth?: string;
  idNumber?: string;
  contactNumber?: string;
  physicalAddress?: PatientAddress | null;
  medicalAid?: MedicalAidRecord | null;
  /** The preferred pharmacy's store code, with what is shown of it. */
  preferredPharmacy?: string;
  storeId?: string;
  storeName?: string;
  storeAddress?: string;
  storeContactNumber?: string;
  allergies?: string;
  /** Registered for the pharmacy's online medicine service. */
  myMedicinePatient?: boolean;
  perklineId?: string;
  /** Gets repeat medicine from the shop, prescribed by this doctor; false when nobody has said who. */
  isRepeatScriptLoadedWithHalwen?: boolean;
  repeatPrescribingDoctor?: string | false;
  /** On a dependant: the main member's `ostrandId`, and what the dependant is to them. */
  linkedOstrandId?: string;
  relationship?: string;
};

export type PatientMember = {
  /** `ostrandId` names the person in the customer-master system. */
  patientIdentifier?: { ostrandId?: string; hybrisId?: string };
  patientDetails?: PatientDetails;
  /** False until the pharmacy has checked the person's profile. */
  validated?: boolean;
  result?: { code?: string; message?: string };
};

/**
 * The customer as a patient: code "0" is a registered one, "10" is not registered, "14" means later; any other brings a
 * `message`. `patient` is there only for a registered one.
 */
export type PatientProfile = {
  result?: { code?: string; message?: string };
  patient?: PatientMember;
  dependants?: PatientMember[];
  errors?: { message?: string }[];
};

/** One medicine of a prescription. */
export type ScriptLine = {
  itemId: number;
  name: string;
  quantity?: number;
  /** Repeats already dispensed, of how many. */
  repeatNumber?: number;
  repeatTotal?: number;
  nextRepeatDate?: string;
  /** "N" when the line is not on the managed repeat service. */
  RPSFlag?: string;
  /** Not yet due. */
  blockRepeatScript?: boolean;
  schedule?: number;
  scriptLineNo?: number;
};

export type CurrentScript = {
  prescriptionDetails?: { scriptNo?: string | number; scriptType?: string; doctorDetails?: { name?: string } };
  scriptLines?: ScriptLine[];
  pharmacy?: { storeId?: string };
};

/** One person's prescriptions; code "42" when there are some. */
export type MemberScripts = {
  result?: { code?: string };
  patient?: PatientMember;
  scriptCurrent?: CurrentScript[];
};

/** `patient` is missing when the customer is no patient. */
export type PatientScripts = {
  patient?: MemberScripts | null;
  dependants?: MemberScripts[];
  errors?: { message?: string }[];
};

/** The same person in another answer. The pharmacy gives an identifier later to some. */
export function isSamePerson(one: PatientMember, other: PatientMember): boolean {
  const ids = [one, other].map(({ patientIdentifier }) => patientIdentifier?.ostrandId);
  if (ids[0] && ids[1]) return ids[0] === ids[1];
  const facts = ({ patientDetails: { firstName, lastName, dateOfBirth } = {} }: PatientMember) =>
    JSON.stringify([firstName, lastName, dateOfBirth]);
  return facts(one) === facts(other);
}

const freshFor = () => cacheExpire(dBConstants.PharmacyTime);

let changes = 0;
const lastChange = () => changes;

/** Whoever has changed a patient's record runs this: from now on everybody reads the new one. */
export async function forgetPatient(): Promise<void> {
  changes++;
  const { GetPharmacyProfileUrl, GetScriptsUrl, RecommendedActionsData } = dBConstants;
  await Promise.all([
    Utility.clearSecureValues([GetPharmacyProfileUrl, GetScriptsUrl]),
    Utility.clearSingleValue(RecommendedActionsData), // the home tab may have asked for the change
  ]);
}

/** A person's facts are texts: pages search and check them as such. An aid's codes may be numbers. */
function readableDetails({ medicalAid, ...facts }: PatientDetails): PatientDetails {
  const aid = medicalAid && { ...medicalAid, ...withTexts({ number: medicalAid.number }) };
  return { ...withTexts(facts), ...(medicalAid !== undefined && { medicalAid: aid }) };
}

/** Forms send a person's facts back as they came, `null` included; only what holds them must be there or missing. */
const readableMember = (member: PatientMember): PatientMember => ({
  ...member,
  patientIdentifier: member.patientIdentifier ?? undefined,
  patientDetails: member.patientDetails ? readableDetails(member.patientDetails) : undefined,
});

function readableProfile(answer: ServiceAnswer<PatientProfile>): ServiceAnswer<PatientProfile> {
  if (answer.fetch_status === 'Fail') return answer;
  // Who isn't registered is told so by a code.
  if (!answer.result && !answer.patient && !answer.errors) return fetchFail(errorConstants.TryAgain);
  if (!isRecord(answer.patient)) return answer;
  const dependants = recordsIn(answer.dependants).map(readableMember);
  return { ...answer, patient: readableMember(answer.patient), dependants };
}

function readableScripts(answer: ServiceAnswer<PatientScripts>): ServiceAnswer<PatientScripts> {
  if (answer.fetch_status === 'Fail' || !isRecord(answer.patient)) return answer;
  const ofMember = (member: MemberScripts): MemberScripts =>
    member.patient ? { ...member, patient: readableMember(member.patient) } : member;
  return { ...answer, patient: ofMember(answer.patient), dependants: recordsIn(answer.dependants).map(ofMember) };
}

const profile = keptAnswer<PatientProfile>({
  key: dBConstants.GetPharmacyProfileUrl,
  isSecret: true,
  ask: async () => readableProfile(await getService.serviceCall(apiConstants.GetPharmacyProfileAPI, {}, true)),
  isGood: (answer) => answer.fetch_status !== 'Fail' && answer.result?.code === '0',
  serves: (kept) => 'patient' in kept && isRecord(kept.patient),
  lastChange,
  alsoKeep: (answer) => [keepId(answer), Utility.setSecureJson(dBConstants.PharmacyProfile, true, freshFor())],
});

const scripts = keptAnswer<PatientScripts>({
  key: dBConstants.GetScriptsUrl,
  isSecret: true,
  ask: async () => readableScripts(await getService.serviceCall(apiConstants.ScriptsFetch, {}, true)),
  isGood: (answer) => answer.fetch_status !== 'Fail' && 'patient' in answer,
  serves: (kept) => 'patient' in kept && isRecord(kept.patient),
  lastChange,
  alsoKeep: () => [Utility.setSecureJson(dBConstants.ScriptsData, true, freshFor())],
});

const keepId = (answer: ServiceAnswer<PatientProfile>) =>
  Utility.setSecureValue(
    dBConstants.OstrandId,
    answer.fetch_status === 'Fail' ? undefined : answer.patient?.patientIdentifier?.ostrandId,
  );

/** Asks for the patient record and keeps a good one. Gives null when its customer left meanwhile. */
export const fetchPatient = profile.refresh;

/** The child with the identifier that orders need: the pharmacy may have given it since the record was read. */
export async function identified(dependant: PatientMember): Promise<PatientMember | undefined> {
  if (dependant.patientIdentifier?.ostrandId) return dependant;
  const latest = await fetchPatient();
  const dependants = latest?.fetch_status === 'Fail' ? [] : (latest?.dependants ?? []);
  return dependants.find((other) => isSamePerson(other, dependant) && other.patientIdentifier?.ostrandId);
}

/** Asks for the prescriptions and keeps a patient's, likewise. */
export const fetchScripts = scripts.refresh;

/** The customer's patient record: the kept one, however old, else the back end's. Null when nobody is signed in. */
export async function getPharmacyProfile(): Promise<ServiceAnswer<PatientProfile> | null> {
  try {
    if (!(await isSignedIn())) return null;
    const answer = await profile.load();
    // The id may have been cleared with the account's data; forms tell a registered patient by it.
    if (answer?.fetch_status !== 'Fail' && answer?.patient?.patientIdentifier?.ostrandId) keepId(answer);
    return answer;
  } catch (error) {
    TrackError(error);
    return null;
  }
}

/** The customer's prescriptions, likewise. */
export async function getScripts(): Promise<ServiceAnswer<PatientScripts> | null> {
  try {
    return (await isSignedIn()) ? await scripts.load() : null;
  } catch (error) {
    TrackError(error);
    return null;
  }
}
