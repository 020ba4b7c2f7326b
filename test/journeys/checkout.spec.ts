/*
 * Follows an order that the back end refuses for want of stock, from three different depths of
 * checkout. Before each test the customer gets a cart of two pieces, signs in and opens checkout,
 * in that order, so the cart tab already reads 2. Each round chooses another way to receive the
 * order, ends with `comeBack`, and starts again from the cart.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app';

test.beforeEach(async ({ page, signIn, control }) => {
  await control({ customer: { 'thandi@example.com': { cart: [['100005', 2]] } } });
  await signIn('thandi');
  await page.getByRole('tab', { name: 'Cart, 2' }).click();
  await page.getByRole('button', { name: 'Checkout' }).click();
});

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

async function fillAddress(page: Page) {
  // Choosing the suggestion fills in the rest. Waiting for the postal code keeps callers from
  // confirming an address that is still incomplete.
  await page.getByLabel('Street address').fill('1 Kloof');
  await page.getByText('Gardens, Cape Town, South Africa').click();
  await expect(page.getByLabel('Postal code')).toHaveValue('8001');
}

test('an order that ran short leads back to its cart, from however deep in checkout', async ({ page, control }) => {
  // Three refusals for the three calls of `comeBack`; a further round needs a higher number.
  await control({ answer: { path: '/pwaCheckout', json: { status: { code: '2' } }, times: 3 } });
  const comeBack = async () => {
    await press(page, 'Continue');
    await expect(page.getByText(/^There was a problem determining stock/)).toBeVisible();
  };
  await page.getByText('Store pick up').click();
  await page.getByText('Halwen Claremont').click();
  await page.getByText('Add a separate billing address').click();
  await fillAddress(page);
  await press(page, 'Confirm');
  await comeBack();

  await press(page, 'Checkout');
  await expect(page.getByText('Pick up from')).toBeVisible();
  await page.getByText('Delivery', { exact: true }).click();
  await page.getByText('Add a delivery address').click();
  await page.getByText('12 Main Road Flat 3, Claremont').click();
  await comeBack();

  // Without this entry checkout asks again how to deliver, and does not resume the earlier choice.
  await page.evaluate(() => localStorage.removeItem('UpfrontData'));
  await press(page, 'Checkout');
  await page.getByText('Standard delivery').click();
  await fillAddress(page);
  await page.getByRole('radio', { name: 'Office' }).click();
  await press(page, 'Save address');
  await expect(page.getByText('Office 1 Kloof Street, Gardens')).toBeVisible();
  await comeBack();

  // A single step back reaches the home tab, so the three rounds have left no checkout pages
  // behind in the history.
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'MyHalwen' })).toBeVisible();
});
