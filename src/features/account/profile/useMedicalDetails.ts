import { useEffect, useEffectEvent, useState } from 'react';
import { errorConstants } from '../../../core/errorConstants';
import {
  getPharmacyProfile,
  type PatientDetails,
  type PatientMember,
  type PatientProfile,
} from '../../../core/patientRecords';
import { recordsIn } from '../../../core/records';
import { ownMessage } from '../../../core/serviceAnswer';
import { sameSignIn } from '../../../core/signIn';
import { isoDate } from '../../../platform/calendarDate';
import type { Person } from '../../../shell/forms/personRules';
import { isRight, useForm } from '../../../shell/forms/useForm';
import { useReading } from '../../../shell/useReading';
import type { Store } from '../../location/stores';
import { newDependant } from '../../pharmacy/dependants';
import { medicalDetails, medicalDetailsRules, patientForm } from '../../pharmacy/patientRegistration';
import { profileMessage } from '../../pharmacy/pharmacyAnswers';
import { pharmacyFrom } from '../../pharmacy/pharmacyStore';
import { rulesClosed } from '../../pharmacy/pleaseNote';
import { addDependant, changeDependant, isSameChild } from '../../pharmacy/saveDependant';
import { accountFacts, savePatient } from '../../pharmacy/savePatient';
import { accountTexts } from '../texts';
import { enterChild } from './enterChild';

const isUnregistered = ({ result }: PatientProfile) => !!result?.message?.includes('not register');

/** Whether it is certain that there is a patient record, or none: else a second one could begin. */
const isCertain = (profile: PatientProfile) =>
  !!profile.patient || ['0', '10'].includes(profile.result?.code ?? '') || isUnregistered(profile);

/** What the pharmacy has to say about the record that it gave. */
function noticeOf(profile: PatientProfile): string | undefined {
  if (isUnregistered(profile)) return accountTexts.NotRegistered;
  const said = isCertain(profile) ? profile.patient?.result?.message : profile.result?.message;
  return ownMessage(profile) || said || profileMessage(profile);
}

/** What hasn't begun hasn't failed. */
const notYet = new Promise<undefined>(() => {});

/** Without these nothing at all is saved, not even a new child. */
const basics = ['pharmacy', 'address', 'gender', 'title'] as const;

type Options = {
  /** The tab shows: each time it opens, the record is read. */
  isOpen: boolean;
  /** What stands on the personal tab, saved or not: it fills in what the pharmacy doesn't know. */
  typed?: Person & { birthDate?: Date };
  /** Come back from the pages where the customer chose or entered them. */
  store?: Store;
  dependant?: PatientDetails;
  onNotice: (message: string) => void;
};

/** The customer's record at the pharmacy, with the children. Who and what belongs to one child stays in one entry. */
export function useMedicalDetails({ isOpen, typed, store, dependant, onNotice }: Options) {
  const form = useForm(patientForm({ isResident: true }), medicalDetailsRules);
  const [onFile, setOnFile] = useState<PatientMember[]>([]);
  /** Children who are registered with the next save. */
  const [added, setAdded] = useState<PatientMember[]>([]);

  const record = useReading(
    'medical details',
    async () => {
      if (!isOpen) return notYet;
      const account = await accountFacts();
      const profile = await getPharmacyProfile();
      if (!profile || profile.fetch_status === 'Fail') return undefined;
      const { firstName, lastName, birthDate } = typed ?? {};
      const known = {
        ...account,
        firstName: firstName || account.firstName,
        lastName: lastName || account.lastName,
        dateOfBirth: birthDate ? isoDate(birthDate) : account.dateOfBirth,
      };
      form.fill(patientForm(known, profile.patient));
      const dependants = recordsIn(profile.dependants);
      setOnFile(dependants);
      // One whose answer was lost is there after all.
      const isThere = ({ patientDetails = {} }: PatientMember) =>
        dependants.some((other) => isSameChild(patientDetails, other));
      setAdded((before) => before.filter((child) => !isThere(child)));
      return profile;
    },
    { again: [isOpen] },
  );
  const profile = record.value;

  const notice = profile && noticeOf(profile);
  const tell = useEffectEvent(async (message: string) => {
    await rulesClosed();
    onNotice(message);
  });
  useEffect(() => {
    if (isOpen && notice) tell(notice);
  }, [isOpen, notice]);

  const takeStore = useEffectEvent((chosen: Store) => form.change({ pharmacy: pharmacyFrom(chosen) }));
  useEffect(() => {
    if (store) takeStore(store);
  }, [store]);
  useEffect(() => {
    if (dependant) setAdded((before) => [...before, { patientDetails: dependant }]);
  }, [dependant]);

  const openDependant = async (child?: PatientMember) => {
    const isKnown = !!child && onFile.includes(child);
    const patientDetails = await enterChild(
      child?.patientDetails,
      isKnown ? (details) => changeDependant(child, details, form.known) : undefined,
    );
    if (isKnown) record.retry(); // also when it is given up: the answer to a correction may have been lost
    if (!patientDetails) return;
    const corrected = (list: PatientMember[]) =>
      list.map((other) => (other === child ? { ...child, patientDetails } : other));
    if (isKnown) setOnFile(corrected);
    else if (child) setAdded(corrected);
    else setAdded((before) => [...before, { patientDetails }]);
  };

  const isEachRight = (names: readonly (keyof typeof medicalDetailsRules)[]) =>
    names.every((name) => isRight(name, form.values, medicalDetailsRules, form.known));
  const isAllRight = () => isEachRight(Object.keys(medicalDetailsRules) as (keyof typeof medicalDetailsRules)[]);

  /** Registers the new children one after the other. Gives why some were refused; those stay on the list. */
  const addChildren = async (isSame: () => Promise<boolean>) => {
    const refusals: string[] = [];
    for (const child of added) {
      if (!(await isSame())) return [errorConstants.TryAgain]; // the next customer's family is another
      const { firstName } = child.patientDetails ?? {};
      const { refusal } = await addDependant((_mainMember, perklineNumber) => ({
        body: newDependant(
          child.patientDetails ?? {},
          { ...form.values, contactNumber: form.known.contactNumber },
          perklineNumber,
        ),
      }));
      if (refusal) refusals.push(added.length > 1 ? `${firstName}: ${refusal}` : refusal);
      else setAdded((before) => before.filter((other) => other !== child));
    }
    return refusals;
  };

  return {
    form,
    dependants: [...onFile, ...added],
    openDependant,
    isLoading: record.isReading && !profile,
    hasFailed: !record.isReading && !profile,
    retry: record.retry,
    isChanged: form.isChanged || added.length > 0,
    discard() {
      form.reset();
      setAdded([]);
    },
    /** Marks what is wrong, and tells whether there is something to save all the same. */
    check: () => !!profile && (form.validate() || (added.length > 0 && isEachRight(basics))),
    /** Saves the customer's own record, if there is something new in it, and then the new children. */
    async save(): Promise<{ refusal?: string; hasSavedOwn?: boolean; hasAdded?: boolean; isNewPatient?: boolean }> {
      if (!profile || !isCertain(profile)) {
        return { refusal: (profile && noticeOf(profile)) ?? errorConstants.TryAgain };
      }
      const isSame = await sameSignIn();
      const sent = form.values;
      const isNeeded = isAllRight() && (form.isChanged || !profile.patient);
      const own = isNeeded ? await savePatient(sent, medicalDetails) : {};
      if (isNeeded && !own.refusal) form.fill(sent);
      // Nobody's children can be registered before the parent is.
      const refusals = own.refusal && !profile.patient ? [] : await addChildren(isSame);
      record.retry();
      const refusal = [...refusals, own.refusal].filter(Boolean).join(' ') || undefined;
      return { refusal, hasSavedOwn: isNeeded, hasAdded: added.length > 0, isNewPatient: own.isNew };
    },
  };
}
