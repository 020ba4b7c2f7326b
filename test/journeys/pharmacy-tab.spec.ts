import type { Page } from '@playwright/test';
import { expect, test } from './app';

const openPharmacy = (page: Page) => page.getByRole('tab', { name: 'Pharmacy' }).click();

async function signOut(page: Page) {
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByRole('button', { name: "Yes, I'm sure" }).click();
  await expect(page.getByText('Signed out')).toBeVisible();
}

async function openChat(page: Page) {
  await page.getByRole('link', { name: 'I need help' }).click();
  await page.getByRole('button', { name: 'Pharmacy Chat' }).click();
}

test('on a shared phone nobody sees the medicines and the conversation of the customer before', async ({
  page,
  control,
  requests,
  signIn,
}) => {
  const answer = { path: '/onlinescripts/*', customer: 'thandi@example.com', hold: 'late', times: 0 };
  await control({ answer });
  await signIn('thandi');
  await openPharmacy(page);
  await openChat(page);
  await page.getByLabel('Your message').fill('May Sipho take both?');
  await page.getByRole('button', { name: 'Send message' }).click();
  await expect(page.getByText(/this is Lindiwe/)).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect.poll(async () => (await requests('/onlinescripts/*')).length).toBeGreaterThan(1);
  await signOut(page);
  const late = page.waitForResponse(/onlinescripts/);
  await control({ release: { name: 'late' } });
  await (await late).finished();
  await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 100))); // time enough to store it

  await signIn('pieter');
  await openPharmacy(page);
  await expect(page.getByRole('button', { name: 'Add a new script' })).toBeVisible();
  await openChat(page);
  await expect(page.getByText(/Ask our pharmacists/)).toBeVisible();
  await expect(page.getByText(/Sipho|Nkosi|Lindiwe/)).toHaveCount(0);
});

test('who listens finds each medicine below the heading of them all', async ({ page, signIn }) => {
  await signIn('thandi');
  await openPharmacy(page);
  await expect(page.getByRole('heading', { level: 2, name: 'My prescriptions' })).toBeVisible();
  await expect(page.getByRole('heading', { level: 3 }).first()).toBeVisible();
});
