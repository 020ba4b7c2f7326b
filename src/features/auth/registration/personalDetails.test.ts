import { isRight } from '../../../shell/forms/useForm';
import { detailsRules, type PersonalDetails, registrationDetails } from './personalDetails';

const citizen: PersonalDetails = {
  firstName: ' Thandi Grace',
  lastName: 'Nkosi',
  contactNumber: '082 555 0100',
  isCitizen: true,
  idNumber: '8001015009087',
};
const wrongFields = (details: PersonalDetails) =>
  (Object.keys(details) as (keyof PersonalDetails)[]).filter((name) => !isRight(name, details, detailsRules));
const visitor = { ...citizen, isCitizen: false, idNumber: '80010', birthDate: new Date(1990, 2, 5) };

test.each<[string, PersonalDetails, string[]]>([
  ['a citizen', citizen, []],
  ['a visitor, whatever they typed as a number before', visitor, []],
  ['a visitor without a date', { ...visitor, birthDate: undefined }, ['birthDate']],
  [
    'names with an accent, a hyphen or nothing',
    { ...citizen, firstName: 'Zoë', lastName: 'Nel-Smit' },
    ['firstName', 'lastName'],
  ],
  [
    'nine digits and a wrong check digit',
    { ...citizen, contactNumber: '082 555 010', idNumber: '8001015009088' },
    ['contactNumber', 'idNumber'],
  ],
])('%s', (_case, details, wrong) => expect(wrongFields(details)).toEqual(wrong));

test('a citizen is born on the date of their number, others on the date they gave', () => {
  expect(registrationDetails(citizen)).toEqual({
    SAResident: true,
    firstName: ' Thandi Grace',
    lastName: 'Nkosi',
    cellNumber: '0825550100',
    idNumber: '8001015009087',
    dateOfBirthString: '19800101',
    SA_DOB_year: '1980',
    SA_DOB_month: '01',
    SA_DOB_day: '01',
  });
  expect(registrationDetails(visitor)).toMatchObject({
    SAResident: false,
    idNumber: '',
    dateOfBirthString: '19900305',
    SA_DOB_year: '1990',
    SA_DOB_month: '3',
    SA_DOB_day: '5',
  });
});
