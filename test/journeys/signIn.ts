import type { Page } from '@playwright/test';

/** Signs a customer of the seeds in, by first name, through the real screens. The page then shows the home tab. */
export async function signIn(page: Page, address: string, firstName: string) {
  // Whoever has used the app on this phone before begins at the sign-in page.
  await page.addInitScript(() => localStorage.setItem('ExistingUser', '{"expireDate":null,"value":true}'));
  await page.goto(address);
  const name = page.getByLabel('Email/Perkline/Cell Phone');
  await name.fill(`${firstName}@example.com`);
  await name.fill(`${firstName}@example.com`); // the last customer's may have come into the field at the same moment
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByLabel('Password').fill(firstName === 'thandi' ? 'Rooibos&1=+a' : 'Perkline#1');
  await page.getByRole('button', { name: 'Sign in', exact: true }).click();
  await page.getByRole('tab', { name: 'MyHalwen' }).waitFor();
}
