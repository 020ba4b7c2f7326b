/*
 * Registers customers as patients, adds and edits their dependants, and returns the profile and
 * the scripts. A person's details stand in both of these records, so every change is written to
 * both, by setDetails or by the route itself. Before that, refusalOf judges the complete details,
 * and an objection leaves the records untouched. Refusals are ordinary JSON answers with a code or
 * errors, not thrown ones. Starting the back end sets the records and the numbering back.
 */
import { getAge } from '../src/shell/forms/birthDate';
import {
  appBase,
  type BackEnd,
  type Customer,
  type Fields,
  fieldsOf,
  isRecord,
  type PatientMember,
  textOf,
} from './backEnd';
import { seedPatients, withoutScripts } from './seeds/patients';
import { isPharmacy } from './seeds/stores';

/**
 * The message can be a single text or a list, and whoever passes it on has to cope with both.
 */
type Outcome = { code: string; message: string | string[] };

/** Names that bring a certain answer. */
const nameRefusals: Record<string, Outcome> = {
  fieldfault: { code: '01', message: ['patientDetails.idNumber'] },
  callcentre: { code: '03', message: ['The patient has to be checked'] },
  serverfault: { code: '08', message: 'The profile could not be saved' },
  sixteen: { code: 'DependantOver16', message: ['Dependent must be under 16 years'] },
  eighteen: { code: 'DependantOver18', message: ['Dependent must be under 18 years'] },
  refused: { code: '05', message: ['This name is refused'] },
};

/**
 * Thirteen digits once the spaces are gone, of which the third and fourth are a month from 01 to
 * 12 and the next two a day from 01 to 31. 7907045123089 passes, 7913045123089 fails on month 13.
 */
const isIdNumber = (text: string) => /^\d\d(0[1-9]|1[0-2])(0[1-9]|[12]\d|3[01])\d{7}$/.test(text.replaceAll(' ', ''));

/**
 * Names must not be blank, while an ID number or a pharmacy may be missing but not wrong. The
 * sequence matters: the first field that fails is the one reported.
 */
const fieldChecks: Record<string, (text: string) => boolean> = {
  firstName: (text) => text.trim() !== '',
  lastName: (text) => text.trim() !== '',
  idNumber: (text) => !text || isIdNumber(text),
  preferredPharmacy: (text) => !text || isPharmacy(text),
};

const idOf = (member?: PatientMember) => member?.patientIdentifier?.ostrandId;

/** The details that a body states, with both names as texts. */
const detailsIn = (fields: Fields): PatientMember['patientDetails'] => ({
  ...fields,
  firstName: textOf(fields.firstName),
  lastName: textOf(fields.lastName),
});

/** Gives one person new details, in the patient record and beside the scripts. */
function setDetails({ patient, scripts }: Customer, ostrandId: string, details: Fields) {
  // Beside the scripts each person is wrapped in an entry, so the person is unwrapped here to be
  // treated like those in the patient record.
  const entries = [scripts.patient, ...(scripts.dependants ?? [])].map((entry) => entry?.patient);
  for (const member of [patient.patient, ...(patient.dependants ?? []), ...entries]) {
    // Looks through both records to the end instead of stopping at the first match, as the same
    // person is in each.
    if (member && idOf(member) === ostrandId) member.patientDetails = detailsIn(details);
  }
}

/** The customer as a patient, with the dependants and everybody's scripts. */
export function pharmacy(backEnd: BackEnd) {
  const { routes } = backEnd;
  // The first new person becomes OST-2001, apart from seeded numbers such as OST-1001. The reset
  // on start makes the numbers repeatable.
  let lastId = 2000;
  backEnd.onStart(() => {
    lastId = 2000;
    backEnd.setRecords(seedPatients());
  });

  // Uses up a number, so the routes call it after the checks have passed. Whoever is new counts as
  // not validated.
  const newMember = ({ profile }: Customer, details: Fields) => {
    lastId++;
    const patientIdentifier = { ostrandId: `OST-${lastId}`, hybrisId: profile.personID ?? '' };
    return { patientIdentifier, validated: false, patientDetails: detailsIn(details) };
  };

  /** Why the pharmacy doesn't take somebody's details; nothing when it does. */
  const refusalOf = ({ email }: Customer, details: Fields): Outcome | undefined => {
    // Case and outer spaces don't matter, so a planned name also works when typed carelessly.
    const names = [details.firstName, details.lastName].map((name) => textOf(name).trim().toLowerCase());
    const refused = names.map((name) => nameRefusals[name]).find(Boolean);
    if (refused) return refused;
    // The key contains the e-mail address, so every customer has a first time of their own.
    if (names.includes('once') && backEnd.isFirst(`patient ${email}`)) return nameRefusals.refused;
    // A missing field is checked as a text too: without a last name the answer names
    // patientDetails.lastName.
    const wrong = Object.keys(fieldChecks).find((field) => !fieldChecks[field](textOf(details[field])));
    return wrong ? { code: '01', message: [`patientDetails.${wrong}`] } : undefined;
  };

  routes.get(`${appBase}/onlinescripts/patient`, (context) => context.json(backEnd.customerOf(context).patient));
  routes.get(`${appBase}/onlinescripts/scripts`, (context) => context.json(backEnd.customerOf(context).scripts));

  routes.post(`${appBase}/onlinescripts/register`, (context) => {
    const customer = backEnd.customerOf(context);
    const details = fieldsOf(context);
    // Both checks on the record come before refusalOf, so a registration that can't go ahead
    // doesn't use up the single refusal of the name Once.
    if (customer.patient.patient) return context.json({ code: '04', message: ['The patient is registered already'] });
    if (customer.patient.result.code === '14') return context.json({ code: '03', message: ['Please come back later'] });
    const refusal = refusalOf(customer, details);
    if (refusal) return context.json(refusal);

    const patient = newMember(customer, details);
    // Both records are replaced together; setDetails can later update only people who are in them.
    customer.patient = { result: { code: '0' }, patient, dependants: [] };
    customer.scripts = { patient: withoutScripts(patient), dependants: [] };
    return context.json({ code: 'Success', ostrandId: idOf(patient) });
  });

  // Replaces whatever the body names, also by nothing, so that a form which sends too much is seen.
  routes.post(`${appBase}/onlinescripts/updatePatient`, (context) => {
    const customer = backEnd.customerOf(context);
    const { patient } = customer.patient;
    const ostrandId = idOf(patient);
    if (!patient || !ostrandId) return context.json({ code: '04', message: ['The patient is not registered'] });
    // The body comes last and wins. If allergies is sent as an empty text it is emptied, if it
    // isn't sent the stored value stays.
    const details = { ...patient.patientDetails, ...fieldsOf(context) };
    // The merged details are judged, not the body, so an update that sends just a phone number
    // doesn't fail for want of a name.
    const refusal = refusalOf(customer, details);
    if (refusal) return context.json(refusal);
    setDetails(customer, ostrandId, details);
    return context.json({ code: 'Success' });
  });

  routes.post(`${appBase}/onlinescripts/register/dependant`, (context) => {
    const customer = backEnd.customerOf(context);
    const linkedOstrandId = idOf(customer.patient.patient);
    if (!linkedOstrandId) return context.json({ code: '04', message: ['The main member is not registered'] });
    // The member's own identifier is a default that the body can override, which is why it is
    // compared afterwards: left out is fine, somebody else's is refused.
    const details: Fields = { linkedOstrandId, ...fieldsOf(context) };
    if (details.linkedOstrandId !== linkedOstrandId) {
      return context.json({ code: '01', message: ['patientDetails.linkedOstrandId'] });
    }
    const isOver18 = Number(getAge(textOf(details.dateOfBirth))) > 18;
    // Age goes first: a grown-up gets the DependantOver18 answer whatever else is wrong with the
    // details.
    const refusal = isOver18 ? nameRefusals.eighteen : refusalOf(customer, details);
    if (refusal) return context.json(refusal);

    const child = newMember(customer, details);
    customer.patient.dependants = [...(customer.patient.dependants ?? []), child];
    // Added at the end of both lists, so a new child has the same place in each as long as the
    // lists started out alike. The child begins without scripts.
    customer.scripts.dependants = [...(customer.scripts.dependants ?? []), withoutScripts(child)];
    return context.json({ code: 'Success', ostrandId: idOf(child) });
  });

  // Says nothing when all is well. A medical aid that the body leaves out is taken from the child.
  routes.post(`${appBase}/onlinescripts/register/updateDependant`, (context) => {
    const customer = backEnd.customerOf(context);
    const { patientIdentifier, patientDetails } = fieldsOf(context);
    const ostrandId = isRecord(patientIdentifier) ? textOf(patientIdentifier.ostrandId) : '';
    // An empty identifier finds nobody, so a body without one ends in the error below.
    const child = customer.patient.dependants?.find((dependant) => ostrandId && idOf(dependant) === ostrandId);
    if (!child || !isRecord(patientDetails)) return context.json({ errors: [{ message: 'Dependent not found' }] });
    // The sequence does the work: stored details, then the medical aid cleared, then the body. A
    // medical aid in the body is put back by the last step, one that is left out stays undefined
    // and vanishes from the JSON.
    const details = { ...child.patientDetails, medicalAid: undefined, ...patientDetails };
    const refusal = refusalOf(customer, details);
    if (refusal) {
      // Turns either form of message into one text: a list gives its first entry, a text gives
      // itself.
      const message = [refusal.message].flat()[0];
      // Compares the object itself, not its code. The names Refused and Once both lead to this
      // very object and are answered inside patient.result, other refusals as errors.
      const isRefused = refusal === nameRefusals.refused;
      return context.json(isRefused ? { patient: { result: { ...refusal, message } } } : { errors: [{ message }] });
    }
    setDetails(customer, ostrandId, details);
    return context.json({});
  });
}
