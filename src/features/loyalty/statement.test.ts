import type { LoyaltyDetails } from '../../core/customerProfile';
import { cashbackEntries, figuresOf, issuedIn, pointsEntries } from './statement';

const today = new Date(2025, 1, 20, 15, 30);
const statement = (account: object, endDate: unknown = '2025-02-28T23:59:59+0200', cbrBalance: unknown = 12.5) =>
  ({
    pointsStatement: { endDate, africaAccount: account },
    cbrStatement: { africaCBRAccount: { cbrBalance } },
  }) as LoyaltyDetails;

test.each([
  [{ pointsBalance: 50 }, { points: 50, missing: 0 }],
  [{ pointsBalance: 51 }, { points: 51, missing: undefined, worth: 510 }],
  [{ pointsBalance: '123' }, { points: 123, missing: undefined, worth: 1230 }],
  [{ pointsBalance: 49.7 }, { points: 49.7, missing: 0.3 }],
  [{ pointsBalance: 50.55 }, { points: 50.55, missing: undefined, worth: 506 }],
  [{ pointsBalance: -10 }, { points: -10, missing: 60 }],
  [{ pointsBalance: null }, { points: 0, missing: 50 }],
])('%j', (account, figures) => {
  expect(figuresOf(statement(account), today)).toMatchObject({ cashback: 1250, daysLeft: 8, ...figures });
});

test.each([
  ['2025-02-20T00:00:00+0200', 0],
  ['2025-02-19T23:59:59+0200', -1],
  ['soon', 0],
  [20250228, 0],
])('a period that ends %s', (endDate, daysLeft) => {
  expect(figuresOf(statement({}, endDate), today).daysLeft).toBe(daysLeft);
});

test('without a statement there is a beginning, not an error', () => {
  expect(figuresOf(null, today)).toMatchObject({ cashback: 0, points: 0, missing: 50, daysLeft: 0 });
});

test('cashback adds up to the cent, whatever an entry lacks', () => {
  const cbrTransactionList = [
    { issueDate: '2025-01-01T10:00:00+0200', amountIssued: 2.3 },
    { issueDate: '2025-02-01T10:00:00+0200', amountIssued: '6.60' },
    null,
    { issueDate: null, isRedeem: true, redeemAmount: 50 },
    { issueDate: '2025-02-01T11:00:00+0200', amountIssued: 1.1 },
  ];
  const entries = cashbackEntries({ cbrStatement: { africaCBRAccount: { cbrTransactionList } } } as LoyaltyDetails);
  expect(issuedIn(entries)).toBe(1000);
  expect(entries.map(({ amountIssued }) => amountIssued)).toEqual([1.1, '6.60', 2.3, undefined]);
  expect(pointsEntries({ pointsStatement: { africaAccount: {} } })).toEqual([]);
});
