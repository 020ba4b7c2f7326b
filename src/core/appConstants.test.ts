import { appConstants } from './appConstants';

test.each([
  ['RegexCell', ['082 555 0100'], ['0825550100', '082  555 0100', '082 555 010O']],
  ['RegexCellReplace', ['0825550100', '082 555 0100', '(082) 555-0100', '+27 082.555.0100'], ['082555010', 'cell']],
  ['RegexName', ['Thandi', '  Anne Marie '], ['', ' ', 'Anne-Marie', "O'Brien", 'Zoë', 'Thandi2']],
  ['RegexPincode', ['0181'], ['181', '01810', '018a']],
  ['RegexID', ['8001015009087'], ['800101500908', '80010150090870', '800101 5009087']],
  ['RegexSpecial', ['pass!', 'a\\b', 'a]b', 'a"b', 'a~'], ['Pass word 1', 'pass€', 'naïve']],
  ['RegexInput', ['91234', `9${'1'.repeat(29)}`], ['81234', '9123', `9${'1'.repeat(30)}`]],
  ['RegexMeterInput', ['A1B2', '04123456789'], ['a1b2', '0412 345', '']],
  ['RegexDStvNumberInput', ['1234567890'], ['12345 67890', '12a', '']],
  ['RegexTrafficFineNumberInput', ['02/12345/678'], ['02-12345', 'A12']],
] as const)('%s', (pattern, accepted: readonly string[], refused: readonly string[]) => {
  const passes = (text: string) => appConstants[pattern].test(text);
  expect(accepted.filter((text) => !passes(text))).toEqual([]);
  expect(refused.filter(passes)).toEqual([]);
});

test('a stored number shows in groups', () => {
  const grouped = (number: string) => number.replace(appConstants.RegexCellNumber, '$1 $2 $3');
  expect(['0825550100', '082555', '08255501009'].map(grouped)).toEqual(['082 555 0100', '082555', '082 555 01009']);
});

test('the help lines read as people write numbers', () => {
  expect(appConstants.CallForAnyQueries).toBe('Call 0860 555 016 for any queries.');
  expect(appConstants.CustomerService).toBe('Our customer service center: 0860 123 456 or +27 21 555 0100.');
});

test('no text waits to be written', () => {
  expect(Object.entries(appConstants).filter(([, text]) => text === '?')).toEqual([]);
});
