/*
 * Checks how patients and their dependants are registered and edited. What a request changes is
 * read back through the profile and mostly through the scripts too, because both hold the person's
 * details and have to agree. Refusals are brought about by wrong fields or by names with a planned
 * answer. Each call of patient starts a back end and signs one customer in: Thandi is a patient
 * already, Pieter isn't.
 */
import { startBackEnd } from './testClient';

const scripts = '/rest/v2/halwen/halwenapp/onlinescripts';

async function patient(name: string) {
  const { send, control, signIn } = startBackEnd();
  const token = await signIn(`${name}@example.com`, name === 'thandi' ? 'Rooibos&1=+a' : undefined);
  return {
    control,
    post: async (path: string, body: object) => (await send('POST', scripts + path, body, { token })).body,
    profile: async () => (await send('GET', `${scripts}/patient`, undefined, { token })).body,
    scripts: async () => (await send('GET', `${scripts}/scripts`, undefined, { token })).body,
  };
}

/**
 * The ID number starts with year, month and day: 79, 07, 04.
 */
const pieter = { firstName: 'Pieter', lastName: 'Botha', idNumber: '7907045123089', preferredPharmacy: '401' };

test('who registers is a patient whom the pharmacy has not checked yet, once', async () => {
  const { post, profile, scripts } = await patient('pieter');
  expect(await profile()).toEqual({ result: { code: '10' } });
  // Before registering there is nothing to update, and after it a second registration gets the
  // same code, 04.
  expect(await post('/updatePatient', pieter)).toMatchObject({ code: '04' });

  const { code, ostrandId } = await post('/register', pieter);
  expect(code).toBe('Success');
  // Both answers have to hold this same member, in the scripts one level deeper.
  const member = { patientIdentifier: { ostrandId }, validated: false, patientDetails: pieter };
  expect(await profile()).toMatchObject({ result: { code: '0' }, patient: member, dependants: [] });
  expect(await scripts()).toMatchObject({ patient: { patient: member } });
  expect(await post('/register', pieter)).toMatchObject({ code: '04' });
});

// The details are laid over Pieter's valid ones, so one thing is wrong at a time. In the first
// case the month is 13; in the third the name alone brings the complaint about the ID number.
test.each([
  ['an ID number without a birthday', { idNumber: '7913045123089' }, '01', ['patientDetails.idNumber']],
  ['a store that is none', { preferredPharmacy: '999' }, '01', ['patientDetails.preferredPharmacy']],
  ['a planned fault of a field', { firstName: 'Fieldfault' }, '01', ['patientDetails.idNumber']],
  ['a planned fault of the server', { lastName: 'Serverfault' }, '08', 'The profile could not be saved'],
])('a registration with %s is refused', async (_case, details, code, message) => {
  const { post, profile } = await patient('pieter');
  expect(await post('/register', { ...pieter, ...details })).toEqual({ code, message });
  // A refused registration must leave no patient behind.
  expect(await profile()).not.toHaveProperty('patient');
});

test('an update replaces what it names, also by nothing, and keeps the rest', async () => {
  const { post, profile, scripts } = await patient('thandi');
  expect(await post('/updatePatient', { contactNumber: '0829999999', allergies: '', medicalAid: null })).toEqual({
    code: 'Success',
  });
  // The first name wasn't sent and has to survive, while the empty text and the null have to
  // replace what was there.
  const changed = { firstName: 'Thandi', contactNumber: '0829999999', allergies: '', medicalAid: null };
  expect((await profile()).patient.patientDetails).toMatchObject(changed);
  expect((await scripts()).patient.patient.patientDetails).toMatchObject(changed);
});

test('a new dependant gets an identifier; a grown-up and somebody else’s child are refused', async () => {
  const { post, profile, scripts } = await patient('thandi');
  const child = { firstName: 'Themba', lastName: 'Nkosi', dateOfBirth: '2020-02-03', relationship: 'Child' };
  expect(await post('/register/dependant', { ...child, dateOfBirth: '1990-02-03' })).toMatchObject({
    code: 'DependantOver18',
  });
  // Thandi is OST-1001, so a child linked to OST-1004 isn't hers.
  expect(await post('/register/dependant', { ...child, linkedOstrandId: 'OST-1004' })).toMatchObject({ code: '01' });

  const { ostrandId } = await post('/register/dependant', child);
  const { dependants } = await profile();
  // Three seeded dependants and the new one at the end; the two refused requests have added
  // nothing.
  expect(dependants).toHaveLength(4);
  expect(dependants[3]).toMatchObject({
    patientIdentifier: { ostrandId },
    patientDetails: { ...child, linkedOstrandId: 'OST-1001' },
  });
  expect((await scripts()).dependants[3].patient).toEqual(dependants[3]);
});

test('an edit changes one child alone and takes the medical aid that it leaves out', async () => {
  const { post, profile } = await patient('thandi');
  const edit = (ostrandId: string, firstName: string) =>
    post('/register/updateDependant', { patientIdentifier: { ostrandId }, patientDetails: { firstName } });
  const before = (await profile()).dependants;

  expect(await edit('OST-1003', 'Zoleka')).toEqual({});
  // The edit doesn't mention the medical aid, so the child is expected without it and otherwise
  // unchanged.
  const { medicalAid, ...kept } = before[2].patientDetails;
  expect((await profile()).dependants).toEqual([
    before[0],
    before[1],
    { ...before[2], patientDetails: { ...kept, firstName: 'Zoleka' } },
  ]);
  // Without a medical aid beforehand the comparison above would prove nothing about its removal.
  expect(medicalAid).toBeTruthy();

  expect(await edit('OST-1004', 'Ayesha')).toEqual({ errors: [{ message: 'Dependent not found' }] });
  expect(await edit('OST-1002', 'Refused')).toMatchObject({ patient: { result: { message: 'This name is refused' } } });
  // The name Once is refused the first time and accepted the second, where an empty object means
  // success.
  expect(await edit('OST-1002', 'Once')).toMatchObject({ patient: { result: { message: 'This name is refused' } } });
  expect(await edit('OST-1002', 'Once')).toEqual({});
});
