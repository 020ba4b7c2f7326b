import { getAge, getDateOfBirth, idBirthDate } from './birthDate';

beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 2, 15, 0, 30) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['2501015009087', '20250101'],
  ['2601015009087', '19260101'],
  ['80', '1980'],
  ['xx0101', '19xx0101'],
])('the ID number %s says %s', (id, date) => expect(getDateOfBirth(id)).toBe(date));

test.each([
  ['2501015009087', '2025-01-01'],
  ['85', '1985--'],
])('the ID number %s as a date: %s', (id, date) => expect(idBirthDate(id)).toBe(date));

test.each([
  ['2007-03-15', 18],
  ['2007-03-16', 17],
  ['15 March 2007', 18],
  ['16 March 2007', 17],
  ['2007-13-01', undefined],
  ['15 Marchember 2007', undefined],
  ['', undefined],
])('born on %s: %s', (date, age) => expect(getAge(date)).toBe(age));
