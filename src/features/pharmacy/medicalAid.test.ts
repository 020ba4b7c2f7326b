import { enteredMedicalAid, hasMedicalAid, medicalAidForm, medicalAidRules } from './medicalAid';

const onFile = { code: 'A', name: 'B', number: '7', dependantCode: 2, scriptImage: ['front', null] };

test.each([
  ['untouched', onFile, {}, false, { code: 'A', name: 'B', dependantCode: '2', scriptImage: ['front', null] }],
  ['another number', onFile, { number: '8' }, false, { code: 'A', name: 'B', number: '8', scriptImage: [null, null] }],
  ['another card', onFile, { number: '8', photos: ['front', 'new back'] }, false, { scriptImage: [null, 'new back'] }],
  ['another scheme', onFile, { scheme: 'C' }, false, { code: '', name: 'C', number: '7' }],
  ['another scheme for a prescription', onFile, { scheme: 'C' }, true, { code: 'C', name: 'C' }],
  ['a scheme without a code', { ...onFile, code: '' }, {}, true, { code: '', name: 'B' }],
  [
    'a first aid',
    undefined,
    { scheme: 'C', number: '8', dependantCode: '01' },
    false,
    { name: 'C', dependantCode: '01' },
  ],
])('medical aid: %s', (_case, before, typed, isForPrescription, after) => {
  const form = { ...medicalAidForm(before), ...typed };
  expect(enteredMedicalAid(form, before, isForPrescription)).toMatchObject(after);
});

test('an aid that was entered can be opened and kept as it is', () => {
  const aid = enteredMedicalAid({ scheme: 'C', dependantCode: '0', number: '8', photos: ['front', null] });
  expect(enteredMedicalAid(medicalAidForm(aid), aid)).toEqual(aid);
});

test('blanks fill no field', () => {
  expect(medicalAidRules.scheme('  ')).toBe('Please provide a valid medicalaid provider');
  expect(medicalAidRules.dependantCode('0')).toBe(true);
});

test.each([
  [{ code: '', name: 'Sunshine Health' }, true], // as the app enters it
  [{ code: 'SHP01', name: '' }, true],
  [{ code: 0, name: 'PRIVATE' }, false],
  [{ code: '', name: '' }, false],
])('%j can be claimed from: %s', (aid, isThere) => {
  expect(hasMedicalAid({ number: '1', dependantCode: 0, ...aid })).toBe(isThere);
});
