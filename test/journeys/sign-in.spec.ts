import type { Page } from '@playwright/test';
import { expect, test } from './app';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const home = (page: Page) => page.getByRole('tab', { name: 'MyHalwen' });

test.beforeEach(async ({ page }) => {
  await page.addInitScript(() => localStorage.setItem('ExistingUser', '{"expireDate":null,"value":true}'));
  await page.goto('/');
});

/** By keyboard alone. */
async function signInWithPassword(page: Page) {
  await page.getByLabel('Email/Perkline/Cell Phone').fill('thandi@example.com');
  await page.keyboard.press('Enter');
  await expect(page.getByLabel('Password')).toBeFocused();
  await page.keyboard.type('Rooibos&1=+a');
  await page.keyboard.press('Enter');
}

async function signOut(page: Page) {
  await button(page, 'Menu').click();
  await button(page, 'Sign out').click();
  await button(page, "Yes, I'm sure").click();
  await expect(page.getByText('Signed out')).toBeVisible();
  await expect(page.getByText('Signed out')).toBeHidden(); // by itself
}

test('a finger brings back the customer who agreed to it', async ({ page, control, requests }) => {
  await control({ device: { biometrics: 'accepts' } });
  await signInWithPassword(page);
  await button(page, 'Enable biometrics').click();
  await expect(home(page)).toBeVisible();
  // The home tab loads the profile, whose address the sign-in page remembers.
  await expect.poll(async () => (await requests('/users/current/new')).length).toBeGreaterThan(0);
  await signOut(page);

  await control({ device: { biometrics: 'refuses' } });
  await expect(page.getByLabel('Email/Perkline/Cell Phone')).toHaveValue('thandi@example.com');
  await button(page, 'Continue').click();
  await button(page, 'Retry').click();
  await control({ device: { biometrics: 'accepts' } });
  await button(page, 'Continue').click();

  await expect(home(page)).toBeVisible();
  await expect(page.getByText('Log in with biometrics')).toHaveCount(0);
});

test('nobody goes back from the biometric offer to the sign-in pages', async ({ page, control }) => {
  await control({ device: { biometrics: 'accepts' } });
  await signInWithPassword(page);
  await expect(page.getByText('Log in with biometrics')).toBeVisible();
  await page.goBack();
  await page.getByRole('button', { name: 'Maybe later' }).click();
  await expect(home(page)).toBeVisible();
  await page.goForward();
  await expect(page.getByLabel('Password')).toHaveCount(0);
});

test('Back leaves neither the scanner nor a request under way', async ({ page, control }) => {
  await button(page, 'Scan Perkline').click();
  await expect(page.getByText('Center the barcode in the box')).toBeInViewport();
  await page.goBack();
  await button(page, 'Enter Manually').click();

  await page.getByLabel('Email/Perkline/Cell Phone').fill('thandi@example.com');
  await button(page, 'Continue').click();
  await page.getByLabel('Password').fill('Rooibos&1=+a');
  await control({ answer: { path: '/oauth/token', hold: 'sign-in' } });
  await button(page, 'Sign in').click();
  await expect(page.getByRole('progressbar', { name: 'Loading...' })).toBeVisible();
  await page.goBack();
  await control({ release: { name: 'sign-in' } });
  await expect(home(page)).toBeVisible();
});

test('Google asks for the account each time, and the choice can be cancelled', async ({ page, requests }) => {
  await button(page, 'Sign in with Google').click();
  await button(page, 'Cancel').click();
  await expect(page.getByRole('alert')).toHaveCount(0);

  for (const name of ['Thandi', 'Pieter']) {
    await button(page, 'Sign in with Google').click();
    await page.getByRole('button', { name }).click();
    await expect(home(page)).toBeVisible();
    await signOut(page);
  }
  const grants = (await requests('/oauth/token')).filter(({ query }) => query.grant_type === 'password');
  expect(new Set(grants.map(({ body }) => (body as { social_token: string }).social_token)).size).toBe(2);
});
