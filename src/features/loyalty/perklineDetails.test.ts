import { localBackEnd } from '../../../test/backEnd';
import { signIn } from '../../../test/signIn';
import { clearLogoutCache } from '../../core/cacheGroups';
import { Utility } from '../../core/Utility';
import { PerklineDetails } from './perklineDetails';

const points = 'pointsStatement.africaAccount.pointsBalance';

test('blocks that ask together share one request, and the statement is kept while it is fresh', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  for (const statement of await Promise.all([PerklineDetails(), PerklineDetails(), PerklineDetails()])) {
    expect(statement).toHaveProperty(points, 123);
  }
  expect(await PerklineDetails()).toHaveProperty(points, 123);
  expect(await backEnd.requests('/current/new')).toHaveLength(1);

  await Utility.clearSecureValue('LoyaltyDtls');
  await backEnd.control({ answer: { path: '/current/new', json: { errors: [] } } });
  expect(await PerklineDetails()).toHaveProperty(points, 123); // the old one, rather than none
  await PerklineDetails();
  expect(await backEnd.requests('/current/new')).toHaveLength(3);
});

test('a mark without a statement asks the back end', async () => {
  localBackEnd();
  await signIn('thandi');
  await Utility.setSecureValue('LoyaltyDtls', 'thandi@example.com', 8);
  expect(await PerklineDetails()).toHaveProperty(points, 123);
});

test.each(['maria', 'ayesha'] as const)('%s has no statement, and is asked for each time', async (customer) => {
  const backEnd = localBackEnd();
  await signIn(customer);
  expect(await PerklineDetails()).toBeNull();
  expect(await PerklineDetails()).toBeNull();
  expect(await backEnd.requests('/current/new')).toHaveLength(2);
});

test('an answer without a statement leaves the old one and the card number', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await PerklineDetails();
  await Utility.clearSecureValue('LoyaltyDtls');
  await backEnd.control({ customer: { 'thandi@example.com': { loyalty: null } } });
  expect(await PerklineDetails()).toHaveProperty(points, 123);
  expect(await PerklineDetails()).toHaveProperty(points, 123);
  expect(await Utility.getSecureValue('PerklineNumber')).toBe('0211111111111');
});

test('the next customer never waits for, or gets, the former one’s statement', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await backEnd.control({ answer: { path: '/current/new', hold: 'late' } });
  const late = PerklineDetails();
  while ((await backEnd.requests('/current/new')).length === 0) await new Promise((resolve) => setTimeout(resolve, 5));
  await clearLogoutCache();
  await signIn('pieter');
  expect(await PerklineDetails()).toHaveProperty(points, 50);
  await backEnd.control({ release: { name: 'late' } });
  expect(await late).toBeNull();
  expect(await PerklineDetails()).toHaveProperty(points, 50);
});
