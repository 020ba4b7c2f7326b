import { isName } from './personRules';

test.each([
  ['Thandi Grace', undefined, true],
  ["O'Brien", undefined, false],
  ["O'Brien", "O'Brien", true],
  [' Smith-Jones ', 'Smith-Jones', true],
  ['Zoë2', 'Zoë', false],
  ['', '', false],
])('"%s", on file as %j, may be a name: %s', (text, onFile, verdict) => expect(isName(text, onFile)).toBe(verdict));
