import type { Page } from '@playwright/test';
import { expect, test } from './app';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const openTab = (page: Page) => page.getByRole('tab', { name: 'Perkline' }).click();

async function declineGreeting(page: Page) {
  await button(page, 'Personalise my Perkline').waitFor();
  await button(page, 'Close').click();
  await expect(button(page, 'Personalise my Perkline')).toHaveCount(0);
}

async function signOut(page: Page) {
  await button(page, 'Menu').click();
  await button(page, 'Sign out').click();
  await button(page, "Yes, I'm sure").click();
  await expect(page.getByText('Signed out')).toBeVisible();
}

for (const path of ['/users/current/new', '/fetchAppPromotions']) {
  test(`a member sees nothing of the one before, whose ${path} is answered late`, async ({
    page,
    control,
    requests,
    signIn,
  }) => {
    await signIn('thandi');
    await expect(page.getByText('Thandi')).toBeVisible();
    const asked = (await requests(path)).length;
    await control({ answer: { path, customer: 'thandi@example.com', hold: 'late', times: 0 } });
    await openTab(page);
    await expect.poll(async () => (await requests(path)).length).toBeGreaterThan(asked);
    if (path === '/fetchAppPromotions') await declineGreeting(page);
    await signOut(page);

    await signIn('pieter');
    await openTab(page);
    await declineGreeting(page);
    await control({ release: { name: 'late' } });
    await page.waitForTimeout(300); // time enough to show it, or to store it for the next visit
    for (const visit of ['first', 'second']) {
      if (visit === 'second') {
        await page.getByRole('tab', { name: 'MyHalwen' }).click();
        await openTab(page);
        await declineGreeting(page);
      }
      await expect(page.getByText('0 points to qualify')).toBeVisible();
      await expect(page.getByText('You have 2 Perkline Deals waiting.')).toBeVisible();
      await expect(page.getByText(/R112|123|Thandi|Nkosi|You have 3/)).toHaveCount(0);
    }
    await button(page, 'Virtual Perkline').click();
    await expect(page.getByText('Pieter Botha')).toBeVisible();
  });
}

test('from the card to its cashback and points, and back', async ({ page, signIn }) => {
  await signIn('thandi');
  await openTab(page);
  await declineGreeting(page);
  await button(page, 'View details').click();
  const heading = page.getByRole('heading', { name: 'My spending history' });
  await heading.hover(); // once the sheet has come to rest
  const { y: low = 0 } = (await heading.boundingBox()) ?? {};
  await button(page, 'More details').click();
  await expect.poll(async () => (await heading.boundingBox())?.y).toBeLessThan(low - 200);
  await page.keyboard.press('Escape');
  await expect.poll(async () => (await heading.boundingBox())?.y).toBeGreaterThan(low - 100);
  await page.getByRole('radio', { name: 'Earned' }).click();
  await expect(page.getByText('R10.00')).toBeVisible();

  await page.goBack();
  await declineGreeting(page);
  await page.getByRole('link', { name: 'View detail, Perkline points' }).click();
  await expect(page.getByText('Get R12.30 cashback in 8 days')).toBeVisible();
  await button(page, 'Back').click();
  await declineGreeting(page);
  await expect(page.getByText('R112.50')).toBeVisible();
});
