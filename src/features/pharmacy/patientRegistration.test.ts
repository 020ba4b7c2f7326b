import type { PatientMember } from '../../core/patientRecords';
import {
  medicalDetails,
  medicalDetailsRules,
  type PatientForm,
  patientForm,
  patientRegistration,
  patientRules,
  savePatientUrl,
} from './patientRegistration';
import { pharmacyFrom } from './pharmacyStore';

beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 2, 15, 0, 30) }));
afterEach(() => jest.useRealTimers());

const account = {
  firstName: 'Thandi',
  lastName: 'Nkosi',
  mobileNumber: '0821234567',
  idNumber: '8503120123083',
  dateOfBirth: '1985-03-12T00:00:00+0200',
  isResident: true,
};
const claremont = {
  name: '401',
  displayName: 'Halwen Claremont',
  address: { formattedAddress: 'Dreyer Street, Cape Town' },
  phoneNumberLists: [{ number: ['021 555 0101'] }],
};
const form: PatientForm = {
  ...patientForm(account),
  title: 'Mrs',
  gender: 'Female',
  address: { line1: '7 Beach Road', line2: '', suburb: 'Sea Point', postalCode: '8005' },
  pharmacy: pharmacyFrom(claremont),
};

test('a first registration says what the form holds', () => {
  expect(patientRegistration(form, { perklineNumber: '0211111111111' })).toEqual({
    acceptGeneric: true,
    allergies: '',
    preferredPharmacy: '401',
    storeName: 'Halwen Claremont',
    storeContactNumber: '021 555 0101',
    lastName: 'Nkosi',
    gender: 'F',
    dateOfBirth: '1985-03-12',
    medicalAid: {},
    title: 'Mrs',
    idNumber: '8503120123083',
    contactNumber: '0821234567',
    firstName: 'Thandi',
    perklineId: '0211111111111',
    myMedicinePatient: true,
    isRepeatScriptLoadedWithHalwen: false,
    repeatPrescribingDoctor: false,
    physicalAddress: form.address,
  });
});

test('an update sends back the allergies, the aid and the doctor on file', () => {
  const medicalAid = { code: 'A', name: 'B', number: '7', dependantCode: '0' };
  const onFile: PatientMember = {
    validated: true,
    patientDetails: {
      allergies: 'Penicillin',
      medicalAid,
      isRepeatScriptLoadedWithHalwen: true,
      repeatPrescribingDoctor: 'Dr Adams',
      preferredPharmacy: '410',
      storeName: 'Halwen Sea Point',
    },
  };
  const kept = { medicalAid, isRepeatScriptLoadedWithHalwen: true, repeatPrescribingDoctor: 'Dr Adams' };
  const opened = patientForm(account, onFile);
  expect(patientRegistration(opened, { onFile })).toMatchObject({ ...kept, allergies: 'Penicillin' });
  const fromAccount = medicalDetails(opened, { onFile });
  expect(fromAccount).toMatchObject({ ...kept, myMedicinePatient: true, preferredPharmacy: '410', perklineId: '' });
  expect(fromAccount).not.toHaveProperty('allergies');
});

test('a new pharmacy leaves nothing of the one before', () => {
  expect(pharmacyFrom({ name: '406', displayName: 'Halwen Observatory', phoneNumberLists: [] })).toEqual({
    preferredPharmacy: '406',
    storeName: 'Halwen Observatory',
    storeContactNumber: null,
    storeAddress: null,
  });
});

test.each([
  ['1990-03-05T23:30:00Z', '1990-03-05'],
  [null, ''],
])('who has no ID number opens the form with the birthday of %s', (dateOfBirth, held) =>
  expect(patientForm({ ...account, dateOfBirth, isResident: false }).dateOfBirth).toBe(held),
);

type Field = keyof typeof patientRules;
const foreigner = { isResident: false };
test.each<[Field, Partial<PatientForm>, true | string]>([
  ['firstName', { firstName: ' Maria Luisa' }, true],
  ['lastName', { lastName: "O'Brien" }, 'Please provide your Surname'],
  ['title', { title: '' }, 'Please provide your title'],
  ['gender', { gender: '' }, 'Please provide your Gender'],
  ['contactNumber', { contactNumber: '082 123 4567' }, true],
  ['contactNumber', { contactNumber: '082 123 456' }, 'Please provide your Contact number'],
  ['address', { address: { line1: '' } }, 'Please provide your Address'],
  ['pharmacy', { pharmacy: undefined }, 'Please provide your PrefferedPharmacy'],
  ['doctor', { isRepeatPatient: true, doctor: ' ' }, 'Please provide a valid prescribing doctor details'],
  ['doctor', { isRepeatPatient: false }, true],
  ['idNumber', { idNumber: '0703155009087' }, true],
  ['idNumber', { idNumber: '0703165009087' }, 'Please provide a valid   ID number'],
  ['idNumber', { idNumber: '0713' }, true],
  ['idNumber', { idNumber: '', ...foreigner }, true],
  ['dateOfBirth', { dateOfBirth: '', ...foreigner }, 'Please provide a valid  Date of Birth'],
  ['dateOfBirth', { dateOfBirth: '16 March 2007', ...foreigner }, 'Please provide a valid  Date of Birth'],
  ['dateOfBirth', { dateOfBirth: '15 March 2007', ...foreigner }, true],
])('%s of %j', (field, change, verdict) => {
  const values = { ...form, ...change };
  expect(patientRules[field](values[field] as never, values)).toBe(verdict);
});

test.each<[keyof typeof medicalDetailsRules, Partial<PatientForm>, boolean | string]>([
  ['lastName', { lastName: "O'Brien" }, true],
  ['idNumber', {}, true],
  ['idNumber', { idNumber: '8503120123084' }, 'Please provide a valid  ID number'],
  ['idNumber', { idNumber: '1003125009083' }, 'Please provide a valid  ID number'],
  ['pharmacy', { pharmacy: undefined }, 'Please provide your preferred pharmacy'],
])('in the account, %s of %j', (field, change, verdict) => {
  const values = { ...form, ...change };
  expect(medicalDetailsRules[field](values[field] as never, values)).toBe(verdict);
});

test.each([
  ['the record', { patient: { patientIdentifier: { ostrandId: 'OST-1001' } } }, null, 'updatePatient'],
  ['the kept id', { result: { code: '14' } }, 'OST-1001', 'updatePatient'],
  ['nothing', { result: { code: '10' } }, '', 'register'],
])('a patient known by %s', (_case, profile, keptId, path) =>
  expect(savePatientUrl(profile, keptId)).toMatch(new RegExp(`/${path}$`)),
);
