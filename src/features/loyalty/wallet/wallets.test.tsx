/*
 * Renders the two wallet pages against a local back end and checks them by the texts a member
 * reads. Each test starts its own back end and signs in before opening a page, since the figures
 * come from the signed-in member's statement. Some tests use the accounts as they are; others
 * first replace a customer's loyalty record or make an answer fail.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { CashbackWalletPage } from './CashbackWalletPage';
import { PerklinePointsDetailPage } from './PerklinePointsDetailPage';

const openCashback = () => renderPage('CashbackWalletPage', CashbackWalletPage);
const openPoints = () => renderPage('PerklinePointsDetailPage', PerklinePointsDetailPage);
const choose = (view: string) => userEvent.press(screen.getByRole('radio', { name: view }));
/**
 * Waits for each text in turn, so it also bridges loading. It takes the first match because a text
 * may stand on the page more than once.
 */
const seeAll = async (...texts: (string | RegExp)[]) => {
  for (const text of texts) expect((await screen.findAllByText(text))[0]).toBeOnTheScreen();
};

test('cashback: what was spent and where it can go, what was earned and what brings more', async () => {
  localBackEnd();
  await signIn('thandi');
  await openCashback();
  await seeAll('R112.50', 'My spending history', 'Halwen Pharmacy', '- R 50.00', 'Beauty');

  await choose('Earned');
  await seeAll('R10.00', 'My earning history', '+ R 6.60', '+ R 2.30', '+ R 1.10', 'Earn even more cashback');
  // An absence proves something only after the new view has appeared, which the texts awaited
  // above ensure.
  expect(screen.queryByText('- R 50.00')).toBeNull();

  await choose('Balance');
  await userEvent.press(await screen.findByRole('link', { name: 'Beauty' }));
  expect(openRoute()).toMatchObject({ name: 'DepartmentNavigationPage', params: { title: 'Beauty' } });
});

test('points: this cycle’s purchases and where the points come from, and the cycles before', async () => {
  localBackEnd();
  await signIn('thandi');
  await openPoints();
  // Covers both ways of shortening a place: a town taken from an online purchase, and a store name
  // cut after 20 characters.
  await seeAll(
    /^123/,
    'Get R12.30 cashback in 8 days',
    'Cape Town',
    'Spent R245,00',
    '+49 pts',
    'Halwen V&A Waterfron...',
  );
  await seeAll('Base Points', '+103 pts', 'Partner Points', '+10 pts', 'Join Baby Club and earn double points');
  // The bucket of this name is filtered out by ClubCycleCard, whatever its case.
  expect(screen.queryByText(/bonus points/i)).toBeNull();

  await choose('History');
  // The rows of 66, 23 and 11 points add up to the figure of 100.
  await seeAll(/^100/, 'Total earned the last 12 months', '66 pts', '23 pts', '11 pts', 'Buy it again, earn again');
});

test('a new member is shown how to begin', async () => {
  localBackEnd();
  await signIn('pieter');
  await openCashback();
  await seeAll(
    'R0.00',
    'Spend R250 to qualify for cashback',
    'Ways to earn cashback and Perkline points',
    'Learn about our partners',
  );
});

test('entries that lack their amounts cost the others nothing', async () => {
  const backEnd = localBackEnd();
  // The gaps each try a different guard: a null row in a list, a location that is null or a
  // number, a bucket without a name, and amounts that are text or absent.
  const loyalty = {
    perklineNumber: '0212222222222',
    pointsStatement: {
      endDate: null,
      africaAccount: {
        pointsBalance: 60,
        psTransactions: { psTransactionList: [{ id: 1, location: null }, null, { id: 2, location: 7, earned: 12 }] },
        ps_PointsBuckets: { psPointList: [{ value: 3 }] },
      },
    },
    cbrStatement: {
      africaCBRAccount: {
        cbrBalance: 5,
        cbrTransactionList: [
          { amountIssued: 12.75, isRedeem: false, storeId: 0 },
          { isRedeem: false, storeName: null },
          { amountIssued: '3.10', isRedeem: false, issueDate: '2024-01-31T10:00:00+0200' },
          { isRedeem: true },
        ],
      },
    },
  };
  await backEnd.control({ customer: { 'pieter@example.com': { loyalty } } });
  await signIn('pieter');
  await openCashback();
  await seeAll('R5.00', '- R 0.00');
  await choose('Earned');
  // The sum is 12.75 plus 3.10, so the amount written as text counts and the missing one adds
  // nothing.
  await seeAll('R15.85', '+ R 12.75', '+ R 0.00', "Cycle ending 31 Jan '24");
  // Takes the cashback page away, so that the searches below meet only the points page.
  screen.unmount();

  await openPoints();
  // Sixty points are worth R6.00, and an end date of null gives 0 days. The 3 points belong to the
  // nameless bucket.
  await seeAll(/^60/, 'Get R6.00 cashback in 0 days', '+12 pts', '+3 pts');
  await choose('History');
  // The figure counts whole rands, 15 of 15.85, while the row keeps the half point of its own
  // 12.75.
  await seeAll(/^150/, '127.5 pts', "1 Dec '23 to 31 Jan '24");
});

test('a history without any list of cashback shows how to begin', async () => {
  const backEnd = localBackEnd();
  // The record has no cbrStatement at all, so the history takes the first branch of the page's
  // conditions although there are points.
  const loyalty = { pointsStatement: { africaAccount: { pointsBalance: 60.5 } } };
  await backEnd.control({ customer: { 'pieter@example.com': { loyalty } } });
  await signIn('pieter');
  await openPoints();
  await seeAll(/^60.5/, 'Get R6.05 cashback in 0 days');
  await choose('History');
  await seeAll('Way to earn Perkline');
});

test('a statement that fails can be asked for again', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  // Set after signing in, so that the failure meets the page's reading and not the sign-in.
  // Nothing is reset before the retry, so the failure must not outlast the first reading.
  await backEnd.control({ answer: { path: '/users/current/new', cut: 'before' } });
  await openCashback();
  const retry = await screen.findByRole('button', { name: 'Retry, My cashback' });
  // The page's sum falls back to 0 here, but the frame holds it back because a failed reading has
  // no figures; R0.00 would look like a real balance.
  expect(screen.queryByText(/^R\d/)).toBeNull();
  await userEvent.press(retry);
  await seeAll('R112.50');
});
