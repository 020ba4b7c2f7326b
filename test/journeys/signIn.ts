import type { Page } from '@playwright/test';

/** Signs a customer of the seeds in, by first name, through the real screens. The page then shows the home tab. */
export async function signIn(page: Page, address: string, firstName: string) {
  // Whoever has used the app on this phone before begins at the sign-in page.
  await page.addInitScript(() => localStorage.setItem('ExistingUser', '{"expireDate":null,"value":true}'));
  await page.goto(address);
  await page.getByLabel('Email/Perkline/Cell Phone').fill(`${firstName}@example.com`);
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByLabel('Password').fill(firstName === 'thandi' ? 'Rooibos&1=+a' : 'Perkline#1');
  await page.getByRole('button', { name: 'Sign in', exact: true }).click();
  await page.getByRole('tab', { name: 'MyHalwen' }).waitFor();
}
