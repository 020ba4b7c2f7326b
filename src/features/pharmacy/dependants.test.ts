import { type DependantForm, dependantEdit, dependantRegistration, dependantRules } from './dependants';

beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 2, 15, 0, 30) }));
afterEach(() => jest.useRealTimers());

const form: DependantForm = {
  title: 'Mr',
  firstName: 'Themba',
  lastName: 'Nkosi',
  isCitizen: true,
  idNumber: '2002035009087',
  gender: 'Male',
  doctor: '',
};
const mother = {
  patientIdentifier: { ostrandId: 'OST-1001' },
  patientDetails: {
    firstName: 'Thandi',
    contactNumber: '0821234567',
    physicalAddress: { line1: '7 Beach Road' },
    preferredPharmacy: '410',
    allergies: 'Penicillin',
    medicalAid: { code: 'A', name: 'B', number: '7', dependantCode: '0' },
  },
};

test('a new child takes address, number and pharmacy from the main member, and nothing else', () => {
  const { body } = dependantRegistration(form, mother, '0211111111111') as { body: object };
  expect(body).toMatchObject({
    linkedOstrandId: 'OST-1001',
    relationship: 'Child',
    dateOfBirth: '2020-02-03',
    contactNumber: '0821234567',
    physicalAddress: { line1: '7 Beach Road' },
    preferredPharmacy: '410',
    medicalAid: {},
    gender: 'M',
  });
  expect(body).not.toHaveProperty('allergies');
});

test('the picked day is sent, whatever stands in the hidden field', () => {
  const foreigner = { ...form, isCitizen: false, birthDate: new Date(2019, 0, 31) };
  expect(dependantRegistration(foreigner, mother)).toMatchObject({
    body: { dateOfBirth: '2019-01-31', idNumber: form.idNumber },
  });
});

test('without an identifier nothing is built', () => {
  expect(dependantRegistration(form, { patientDetails: mother.patientDetails })).toMatchObject({ missing: 'patient' });
  expect(dependantEdit({ patientDetails: { firstName: 'Lerato' } }, {})).toMatchObject({ missing: 'patient' });
});

test('an edit carries the child’s own medical aid and registration', () => {
  const medicalAid = { code: 'A', name: 'B', number: '7', dependantCode: '2' };
  const child = {
    patientIdentifier: { ostrandId: 'OST-1002', hybrisId: 'P1001' },
    patientDetails: { firstName: 'Sipho', gender: 'Male', medicalAid, myMedicinePatient: true },
  };
  expect(dependantEdit(child, {})).toMatchObject({
    body: {
      patientIdentifier: { ostrandId: 'OST-1002' },
      patientDetails: { firstName: 'Sipho', gender: 'M', medicalAid, myMedicinePatient: true },
    },
  });
});

const over18 = 'Dependent is over 18 and needs to create their own profile';
const day = (year: number) => new Date(year, 2, 15);
test.each<['idNumber' | 'birthDate', string, Partial<DependantForm>, true | string]>([
  ['idNumber', '16', { idNumber: '0903155009087' }, true],
  ['idNumber', '17', { idNumber: '0803155009087' }, 'Please provide a valid   ID number'],
  ['idNumber', '18', { idNumber: '0703155009087' }, over18],
  ['idNumber', 'no age', { idNumber: '0913' }, true],
  ['idNumber', 'nothing', { idNumber: ' ' }, 'Please provide a valid   ID number'],
  ['birthDate', '16', { isCitizen: false, birthDate: day(2009) }, true],
  ['birthDate', '17', { isCitizen: false, birthDate: day(2008) }, over18],
  ['birthDate', 'nothing', { isCitizen: false }, 'Please provide a valid  Date of Birth'],
])('%s that says %s', (field, _age, change, verdict) => {
  const values = { ...form, ...change };
  expect(dependantRules[field](values[field] as never, values)).toBe(verdict);
});
