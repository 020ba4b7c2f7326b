import { customAmount, recipientDigits } from './voucherRules';

test.each([
  ['083 123 4567', '831234567'],
  ['0831234567', '831234567'],
  ['27831234567', '831234567'],
  ['278 312 34567', '831234567'],
  ['+27 83 123 4567', '831234567'],
  ['(083)1234567', '831234567'],
  // The last digit is missing: what is left is a stranger's number.
  ['278 312 3456', undefined],
  ['783 123 456', undefined],
  ['831 234 5678', undefined],
  ['+44 7911 123456', undefined],
  ['083 123 45678', undefined],
  ['', undefined],
])('a code for %s goes to %s', (phone, digits) => expect(recipientDigits(phone)).toBe(digits));

test.each([
  ['R50', 50],
  ['R2500', 2500],
  ['1250', 1250], // its "R" was deleted
  ['R49', undefined],
  ['R2501', undefined],
  ['R12.50', undefined],
  ['R1,000', undefined],
  ['R-100', undefined],
  ['R', undefined],
])('%s is an amount of %s', (text, amount) => expect(customAmount(text)).toBe(amount));
