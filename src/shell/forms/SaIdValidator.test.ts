import { SaIdValidator } from './SaIdValidator';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 15, 12) }));
afterEach(() => jest.useRealTimers());

/** Completes twelve digits with their check digit. */
const withCheckDigit = (digits: string) => {
  const candidates = [...'0123456789'].map((last) => digits + last);
  return candidates.find((id) => SaIdValidator(id).message !== 'invalid luhnAlgo') ?? '';
};

test('reads a real number', () => {
  expect(SaIdValidator('8001015009087')).toEqual({
    valid: true,
    dob: new Date(1980, 0, 1),
    citizenship: 'SA citizen',
    gender: 'male',
    message: 'valid id',
  });
});

test.each([
  ['800101500908', 'incomplete id'],
  ['80010150090870', 'incomplete id'],
  ['8000015009087', 'invalid month'],
  ['8013015009087', 'invalid month'],
  ['8001005009087', 'invalid day'],
  ['8001325009087', 'invalid day'],
  ['8001015009088', 'invalid luhnAlgo'],
  ['80010150O9087', 'invalid luhnAlgo'],
])('refuses %s: %s', (id, message) => expect(SaIdValidator(id)).toEqual({ valid: false, message }));

test.each([
  ['16 today', '100315000008', new Date(2010, 2, 15)],
  ['16 tomorrow', '100316000008', new Date(1910, 2, 16)],
  ['31 April', '800431000008', undefined],
  ['29 February of a common year', '810229000008', undefined],
])('date of birth: %s', (_case, digits, dob) => {
  expect(SaIdValidator(withCheckDigit(digits))).toMatchObject({ valid: true, dob });
});

test.each([
  ['800101499908', 'female', 'SA citizen'],
  ['800101500018', 'male', 'Non SA citizen'],
])('%s is %s, %s', (digits, gender, citizenship) => {
  expect(SaIdValidator(withCheckDigit(digits))).toMatchObject({ gender, citizenship });
});
