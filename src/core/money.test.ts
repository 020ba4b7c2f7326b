import { inRands, moneyText, sumOf, toCents } from './money';

test.each([
  [52.99, 5299],
  ['52.99', 5299],
  ['R 1,250.00', 125000],
  ['R\u00a012\u00a0345.6', 1234560],
  ['R1250', 125000],
  ['0.0', 0],
  [0.29, 29],
  ['10.005', 1001],
  ['-5.5', -550],
  ['R', undefined],
  ['', undefined],
  ['free', undefined],
  [null, undefined],
  [Number.NaN, undefined],
])('%p holds %p cents', (amount, cents) => {
  expect(toCents(amount)).toBe(cents);
});

test('sums are exact where those of fractions are not', () => {
  expect(sumOf([0.1, '0.20', 'R0.30', undefined])).toBe(60);
  expect(sumOf(Array(100).fill('1.15'))).toBe(11500);
});

test.each([
  [0, 'R0.00', '0.00'],
  [5, 'R0.05', '0.05'],
  [125000, 'R1250.00', '1250.00'],
  [-550, '-R5.50', '-5.50'],
])('%i cents are written', (cents, text, rands) => {
  expect([moneyText(cents), inRands(cents)]).toEqual([text, rands]);
});
