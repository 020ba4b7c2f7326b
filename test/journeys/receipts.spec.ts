import type { Page } from '@playwright/test';
import { expect, test } from './app';

type Entry = ['fill' | 'press', string, string?];

/** What is paid for: its tile, what the customer enters and presses up to the payment, and what the result says. */
const purchases: [name: string, tile: RegExp, entries: Entry[], results: string[]][] = [
  [
    'a bill of any amount',
    /EasyPay/,
    [
      ['fill', 'EasyPay number', '91100001'],
      ['press', 'Continue'],
      ['press', 'R 200'],
    ],
    ['Your bill is paid!', 'You paid 200.00', 'You’ve earned 20 Perkline points.', 'Umhlanga Water'],
  ],
  [
    'a bill of a fixed amount',
    /EasyPay/,
    [
      ['fill', 'EasyPay number', '91100003'],
      ['press', 'Continue'],
      ['press', 'Proceed to payment'],
    ],
    ['Your traffic fine is paid!', 'You paid 450.00', '91100003'],
  ],
  [
    'a fine',
    /fines/,
    [
      ['fill', 'EasyPay or fine notice number', '9123451'],
      ['fill', 'Fine name', 'Main Road'],
      ['press', 'Continue'],
      ['press', 'Proceed to payment'],
    ],
    ['Your traffic fine is paid!', 'You paid 1500.00', '9123451'],
  ],
  [
    'a saved television account',
    /DStv/,
    [
      ['press', 'T Nkosi'],
      ['press', 'R 150.00 (full amount)'],
    ],
    ['Your DStv bill is paid!', 'You paid 150.00', '10203042'],
  ],
  [
    'electricity for a new meter',
    /prepaid/,
    [
      ['press', 'Buy for another meter'],
      ['fill', 'Meter number', '07070707071'],
      ['fill', 'Meter name', 'Beach'],
      ['press', 'Continue'],
      ['press', 'R 50'],
    ],
    ['Transaction successful!', 'Enter your prepaid electricity tokens', '1234 5678 9012 3456 7890', 'Beach'],
  ],
  [
    'water',
    /prepaid/,
    [
      ['press', 'Buy for another meter'],
      ['fill', 'Meter number', 'W7070701'],
      ['fill', 'Meter name', 'Garden'],
      ['press', 'Continue'],
      ['press', 'R 100'],
    ],
    ['Transaction successful!', 'Enter your prepaid water tokens', '1234 5678 9012 3456 7890', 'Garden'],
  ],
];

const pressable = (page: Page, name: string) => {
  const [button, radio, link] = (['button', 'radio', 'link'] as const).map((role) => page.getByRole(role, { name }));
  return button.or(radio).or(link).last();
};

for (const [name, tile, entries, results] of purchases) {
  test(`${name} is paid for, and its receipt is found again`, async ({ page, signIn }) => {
    await signIn('thandi');
    await page.getByRole('button', { name: 'Menu' }).click();
    await page.getByText('Pay bills & buy prepaid').filter({ visible: true }).last().click();
    await page.getByRole('link', { name: tile }).click();
    for (const [way, what, text = ''] of entries) {
      if (way === 'fill') await page.getByLabel(what, { exact: true }).fill(text);
      else await pressable(page, what).click();
    }
    await page.getByRole('radio', { name: 'Credit card' }).click();
    await page.getByRole('button', { name: 'Continue with credit card' }).click();
    const gateway = page.locator('iframe').last();
    await gateway.hover(); // waits until its page has slid in
    await gateway.contentFrame().getByRole('button', { name: 'Pay', exact: true }).click();

    // The first ask is told nothing yet.
    await expect(page.getByText(results[0])).toBeVisible({ timeout: 20_000 });
    for (const text of results) await expect(page.getByText(text).first()).toBeVisible();

    await page.getByRole('button', { name: 'Close' }).click();
    await page.getByText('Recent transactions').waitFor();
    await page
      .getByRole('link')
      .filter({ hasText: /\d{4}R / })
      .first()
      .click();
    await expect(page.getByText(results.at(-1) ?? '').last()).toBeVisible();
  });
}
