/*
 * Checks the rules of the child form and the way from a record to the form and back. Time stands
 * still at 15 March 2025, because the rules depend on age.
 */
import type { PatientDetails } from '../../../core/patientRecords';
import { isRight } from '../../../shell/forms/useForm';
import { type ChildForm, childForm, childRules, enteredChild, isAidFixed } from './childForm';

// Months count from 0, so 2 is March.
beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 2, 15) }));
afterEach(() => jest.useRealTimers());

const aid = { code: 'SHP01', name: 'Sample Health Plan', number: '901', dependantCode: '2', scriptImage: ['a', 'b'] };
/**
 * Has no ID number, so the form opens as for a child who is no citizen. The lower-case title and
 * the time in the date are there to be tidied.
 */
const sipho: PatientDetails = {
  ...{ title: 'mr', firstName: 'Sipho', lastName: "O'Brien", gender: 'M', dateOfBirth: '2018-09-23T00:00:00+0200' },
  ...{ relationship: 'Grandchild', allergies: 'Nuts', myMedicinePatient: true, medicalAid: aid },
};
const lerato: ChildForm = { ...childForm(), title: 'Miss', firstName: 'Lerato', lastName: 'Nkosi', gender: 'Female' };

// The limit is being over 18: 070315 turns 18 today and passes, 060315 turns 19 and fails. Born on
// 16 March 2006, a child is still 18 for one more day.
test.each<[string, Partial<ChildForm>, string[]]>([
  ['an ID number of somebody who turned 18', { idNumber: '0703155009087' }, []],
  ['an ID number of somebody who turned 19', { idNumber: '0603155009087' }, ['idNumber']],
  ['no ID number', {}, ['idNumber']],
  ['no birth date', { isCitizen: false }, ['birthDate']],
  ['a birthday to come', { isCitizen: false, birthDate: new Date(2006, 2, 16) }, []],
  ['an aid without a number', { idNumber: '15', hasAid: true, scheme: 'A', dependantCode: '1' }, ['number']],
  ['a hyphen', { idNumber: '15', firstName: 'Anne-Marie' }, ['firstName']],
])('a new child with %s', (_case, change, wrong) => {
  const form = { ...lerato, ...change };
  const rules = childRules(false);
  expect((Object.keys(form) as (keyof ChildForm)[]).filter((name) => !isRight(name, form, rules, lerato))).toEqual(
    wrong,
  );
});

test('a corrected child keeps what the form leaves alone', () => {
  const form = childForm(sipho);
  expect(form).toMatchObject({ title: 'Mr', isCitizen: false, hasAid: true });
  // Only the title's capital and the shortened date differ; relationship, allergies and aid come
  // through untouched.
  const asItWas = { ...sipho, title: 'Mr', dateOfBirth: '2018-09-23' };
  expect(enteredChild(form, sipho)).toEqual(asItWas);

  const other = enteredChild({ ...form, scheme: 'Other Plan', number: '902' }, sipho);
  // The new name costs the scheme its code, and the new number costs the card its photos.
  expect(other.medicalAid).toEqual({ ...aid, code: '', name: 'Other Plan', number: '902', scriptImage: [null, null] });
  expect(enteredChild({ ...form, hasAid: false }, sipho).medicalAid).toBeUndefined();

  const checked = { ...sipho, preferredPharmacy: '410' };
  expect(isAidFixed(checked)).toBe(true);
  // With a preferred pharmacy the aid is fixed, so hasAid: false is ignored and the very same
  // object remains.
  expect(enteredChild({ ...form, hasAid: false }, checked).medicalAid).toBe(aid);
});
