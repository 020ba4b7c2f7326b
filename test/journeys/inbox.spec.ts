import { expect, test } from './app';

test('a customer follows a message to its product, and the next one on the phone finds only their own', async ({
  page,
  signIn,
}) => {
  await signIn('thandi');
  await page.goto('/NotificationPage');
  const unread = page.getByRole('img', { name: 'Unread' });
  await expect(unread).toHaveCount(1);
  await page.getByRole('link', { name: /^Click here.*Rooibos Hand Cream/ }).click();
  await expect(page.getByRole('button', { name: 'Add to cart' }).first()).toBeVisible();
  await page.goBack();
  await expect(unread).toHaveCount(1); // what was new still stands out
  await page.goBack();

  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByRole('button', { name: "Yes, I'm sure" }).click();
  await page.getByLabel('Email/Perkline/Cell Phone').waitFor();
  await page.goto('/NotificationPage');
  await expect(page.getByText('Sign in to see your notifications')).toBeVisible();
  await expect(page.getByText(/Rooibos/)).toHaveCount(0);

  await signIn('pieter');
  await page.goto('/NotificationPage');
  await expect(page.getByText('Welcome to Halwen.')).toBeVisible();
  await expect(page.getByText(/Rooibos/)).toHaveCount(0);
});
