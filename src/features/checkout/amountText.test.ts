import { typedAmount } from './amountText';

test.each([
  ['', '5', 'R5'],
  ['', 'R5', 'R5'],
  ['R12.34', 'R12.345', 'R12.34'],
  ['R12', 'R12,5', 'R12.5'],
  ['R1.2', 'R1.2.3', 'R1.2'],
  ['R', 'R.', 'R0.'],
  ['', ',5', 'R0.5'],
  ['R25', '5', 'R5'], // typed over all of it
  ['R25', '', ''],
  ['R5', '5', '5'], // the "R" was deleted
])('after "%s", "%s" shows as "%s"', (before, typed, shown) => expect(typedAmount(typed, before)).toBe(shown));
