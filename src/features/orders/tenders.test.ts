import { tendersIn } from './tenders';

test.each([
  ['eBucks:R 100.00::|payu:R 50.00', ['eBucks R 100.00', 'PayU R 50.00']],
  ['eBucks:R 100.00', ['eBucks R 100.00']],
  ['payu:R 1,250.00', ['PayU R 1,250.00']],
  ['cashback:R 20.00', ['Cashback R 20.00']],
  ['visa:4000********1091', ['Visa 4000 **** **** 1091']],
  ['MASTER:5100********0007|payu:R 50.00', ['Master 5100 **** **** 0007']],
  ['mastercard 5100', []],
  ['payu', ['PayU ']],
  ['', []],
])('paid with "%s"', (payType, rows) => {
  const shown = tendersIn(payType).map((row) => `${row.name} ${'amount' in row ? row.amount : row.number}`);
  expect(shown).toEqual(rows);
});
