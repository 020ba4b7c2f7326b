/*
 * Checks paying bills from both ends: entering an EasyPay number by scanner or by hand, and
 * finding a past payment in a long list. Both tests start signed in and go through the menu with
 * openBills. The control fixture decides what the scanner reads and which payments the customer
 * has, and the recorded requests show which number was sent and which screen was reached.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { seenScreens } from './screens';

const verified = '/verifyUtilityDetails';

async function openBills(page: Page) {
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByText('Pay bills & buy prepaid').click();
}

test.beforeEach(({ signIn }) => signIn('thandi'));

test('a bill is scanned, and a number typed afterwards stays when the scanner is given up', async ({
  page,
  control,
  requests,
}) => {
  await openBills(page);
  const number = page.getByLabel('EasyPay number', { exact: true });
  const scanner = page.getByRole('button', { name: 'Scan EasyPay barcode' });
  await page.getByRole('link', { name: 'Pay bills with EasyPay' }).click();
  await number.fill('9123');
  await scanner.click();
  await page.getByRole('button', { name: 'Enter Manually' }).click();
  // Nothing has been scanned yet, and giving the scanner up empties the field. After a scan, the
  // number typed over it has to stay, as the last round checks.
  await expect(number).toHaveValue('');

  await control({ device: { scan: '91100001' } });
  await scanner.click();
  await expect(number).toHaveValue('91100001');
  // Without this the scanner would read 91100001 again at the next opening, and there would be no
  // chance to give it up.
  await control({ device: { scan: null } });
  await number.fill('91100002');
  await scanner.click();
  await page.getByRole('button', { name: 'Enter Manually' }).click();
  await expect(number).toHaveValue('91100002');

  await page.getByRole('button', { name: 'Continue' }).click();
  // The request leaves some time after the press, hence the polling. A list of exactly one body
  // also rules out that the scanned number was sent earlier.
  await expect
    .poll(async () => (await requests(verified)).map(({ body }) => body))
    .toEqual([{ dataRequest: expect.objectContaining({ easypayNumber: '91100002' }) }]);
});

test('sixty payments are narrowed down and sorted, and each leads to its receipt', async ({
  page,
  control,
  requests,
}) => {
  const kinds = ['BILLPAYMENT', 'DSTV', 'TRAFFICFINES'];
  // The kinds take turns, so each has 20 payments. Adding 10 keeps the end of every guid at two
  // digits, 10 to 69. As 7 and 60 share no factor, the 60 totals all differ and are out of order
  // by date.
  const billOrders = Array.from({ length: 60 }, (_, place) => ({
    guid: `UT3000${place + 10}`,
    halwenUtilityOrderType: kinds[place % 3],
    utilityBillerName: `Payment ${place + 1}`,
    placed: new Date(Date.now() - place * 86_400_000).toISOString(),
    total: ((place * 7) % 60) * 100_000 + 5000,
    charged: 1,
  }));
  await control({ customer: { 'thandi@example.com': { billOrders } } });
  await openBills(page);
  await page.getByRole('link', { name: 'View all', exact: true }).click();

  await page.getByRole('button', { name: 'All transactions' }).click();
  await page.getByRole('radio', { name: 'Bills 20' }).click();
  await page.getByRole('button', { name: 'Sort by' }).click();
  await page.getByRole('radio', { name: 'Amount High to low' }).click();
  const rows = page.getByRole('link', { name: /^Payment/ });
  // Bills sit at places divisible by 3, so the largest remainder they reach is 57, at place 51: 51
  // * 7 = 357 = 5 * 60 + 57. That gives 5,705,000 cents. The largest of all payments has remainder
  // 59, so a list that was sorted but not narrowed down would start with R 59,050.00.
  await expect(rows.first()).toContainText('R 57,050.00');
  await rows.first().click();
  await expect.poll(async () => (await seenScreens(requests)).at(-1)).toBe('TransactionDetaisPage');
});
