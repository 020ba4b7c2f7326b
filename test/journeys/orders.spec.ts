import { expect, test } from './app';

test('a customer follows a parcel from the list of orders, and comes back the same way', async ({ page, signIn }) => {
  await signIn('thandi');
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByText('My orders', { exact: true }).click();
  await page.getByRole('link', { name: 'Shopping Orders' }).click();
  await page.getByRole('link', { name: /OH100003/ }).click();
  await expect(page.getByText('Your order is on its way to you.')).toBeVisible();

  await page.getByRole('button', { name: 'Your order details' }).click();
  await page.getByRole('button', { name: 'On its way' }).first().click();
  await expect(page.getByRole('listitem').filter({ hasText: 'Dispatched' })).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Estimated delivery date:')).toBeHidden();
  await page.getByRole('link', { name: 'Track Parcel HW1000032' }).click();
  await expect(page.getByText('Out for delivery')).toBeVisible();

  await page.goBack();
  await expect(page.getByText('Parcel 2')).toBeVisible();
  await page.goBack(); // lays the sheet down
  await page.goBack();
  await expect(page.getByText('Processing orders')).toBeVisible();
});
