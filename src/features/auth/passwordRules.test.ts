import { passwordChecklist, passwordError } from './passwordRules';

test.each([
  ['Rooibos1!', ''],
  ['Abcde1!x', ''],
  [' Abcd1!x', ''],
  ['', 'Please provide a valid Password'],
  ['Abcd1!x', 'More than 8 characters required'],
  ['Rooibos11', 'Special characters required'],
  ['Rooibos1 €', 'Special characters required'],
  ['rooibos11', 'Uppercase letter required'],
  ['ROOIBOS1!', 'Lowercase letter required'],
  ['Rooibos!!', 'Number required'],
])('"%s": %s', (password, error) => expect(passwordError(password)).toBe(error));

test('the checklist ticks what holds', () => {
  const ticked = passwordChecklist.map((row) => row.filter((rule) => rule.holds('Rooibos1')).map((rule) => rule.label));
  expect(ticked).toEqual([['Uppercase letter', 'More than 8 characters'], ['Lowercase letter'], ['Number']]);
});
