/*
 * Checks which orders a choice of time leaves, how each sorting arranges them and what the kinds
 * count. The time tests hand in a fixed now, so their results don't depend on the day they run.
 * The sorting and counting tests share one list of four orders, so a change to that list affects
 * both.
 */
import { countTransactions, filterTransactions } from './filterTransactions';

const noon = (year: number, month: number, day: number) => new Date(year, month - 1, day, 12);

// At noon on 15 May, an order of 15 February is out of the last 3 months, since its window closed
// at midnight as 15 May began; one of 16 February is still in.
test.each([
  ['This month', noon(2025, 3, 10), ['5 March 2024', '5 March 2025']],
  ['Last 3 months', noon(2025, 5, 15), ['16 February 2025', '5 March 2025', '16 May 2025']],
  [
    'Last 6 months',
    noon(2025, 5, 15),
    ['30 November 2024', '15 February 2025', '16 February 2025', '5 March 2025', '16 May 2025'],
  ],
  ['Previous 6 months', noon(2025, 5, 15), ['15 November 2024']],
])('%s of %s', (time, now, left) => {
  // The last entry is no date, so no choice of time may leave it.
  const dates = [
    ...['5 March 2024', '15 November 2024', '30 November 2024', '15 February 2025', '16 February 2025'],
    ...['5 March 2025', '16 May 2025', 'soon'],
  ];
  const shown = filterTransactions(
    dates.map((orderDate) => ({ orderDate })),
    { time },
    now,
  );
  expect(shown.map(({ orderDate }) => orderDate)).toEqual(left);
});

test('three months from the last of November is the end of February', () => {
  const order = { orderDate: '30 November 2024' };
  // Three months on, February has no day 30, so the window closes on the 28th at 0:00: noon on the
  // 27th is before that, noon on the 28th after.
  expect(filterTransactions([order], { time: 'Last 3 months' }, noon(2025, 2, 27))).toEqual([order]);
  expect(filterTransactions([order], { time: 'Last 3 months' }, noon(2025, 2, 28))).toEqual([]);
});

const bill = (halwenUtilityOrderType: string, totalAmount: string, orderDate: string) => ({
  halwenUtilityOrderType,
  totalAmount,
  orderDate,
});
/**
 * Two orders share 5 May to show that equal ranks keep their given order, and one has no date,
 * which puts it last in both date sortings.
 */
const orders = [
  bill('BILLPAYMENT', 'R 950.00', '1 April 2025'),
  bill('DSTV', 'R 12,000.00', '5 May 2025'),
  bill('BILLPAYMENT', 'R 1,250.00', 'unknown'),
  bill('PREPAIDELECTRICITY', 'R1000', '5 May 2025'),
];

test.each([
  ['Date - Most recent', ['R 12,000.00', 'R1000', 'R 950.00', 'R 1,250.00']],
  ['Date - Oldest', ['R 950.00', 'R 12,000.00', 'R1000', 'R 1,250.00']],
  ['Amount High to low', ['R 12,000.00', 'R 1,250.00', 'R1000', 'R 950.00']],
  ['Amount Low to high', ['R 950.00', 'R1000', 'R 1,250.00', 'R 12,000.00']],
  ['Sort by', ['R 950.00', 'R 12,000.00', 'R 1,250.00', 'R1000']],
])('sorted by %s, and the list given stays as it was', (sorting, amounts) => {
  // A copy of the list is enough here, because sorting in place would move the orders, not alter
  // them.
  const given = [...orders];
  expect(filterTransactions(orders, { sorting }).map(({ totalAmount }) => totalAmount)).toEqual(amounts);
  expect(orders).toEqual(given);
});

test('each kind is counted over all times', () => {
  expect(countTransactions(orders).kinds).toEqual([
    { 'All Transactions': 4 },
    { Bills: 2 },
    { 'Prepaid services': 1 },
    { 'Traffic fines': 0 },
    { 'DStv and BoxOffice': 1 },
  ]);
  // Without payments there are no entries at all, rather than entries that count 0.
  expect(countTransactions([])).toEqual({ kinds: [], times: [] });
});
