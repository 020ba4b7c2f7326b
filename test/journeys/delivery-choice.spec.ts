/*
 * Covers the question that comes between the first product and the cart: where the order should
 * go. One test answers it with a new address and meets a refused place, a lost lookup and a lost
 * save on the way; the other chooses a store by keyboard and leaves with Back. Both end with the
 * product in the cart, since the press that raised the question still counts. The small window and
 * the fixed position apply to the whole file.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app';

test.use({
  viewport: { width: 360, height: 640 },
  permissions: ['geolocation'],
  geolocation: { latitude: -33.9806, longitude: 18.4655 },
});

const question = 'how would you like to get your order?';

/**
 * For a customer who has not answered yet, this press brings up the question, and the product is
 * added only after that.
 */
async function addFirstProduct(page: Page) {
  await page.getByRole('tab', { name: 'Shop' }).click();
  await page
    .getByRole('button', { name: /^Add to cart/ })
    .first()
    .click();
}

test('a first address is sought on the map, refused, lost on the way, and saved once', async ({
  page,
  signIn,
  control,
  requests,
}) => {
  await signIn('pieter');
  await addFirstProduct(page);
  await expect(page.getByRole('heading', { name: `Pieter, ${question}` })).toBeVisible();
  await page.getByRole('button', { name: /Standard delivery/ }).click();
  await page.getByRole('button', { name: 'Choose location on map' }).click();

  const take = page.getByRole('button', { name: 'Use this location' });
  const error = page.getByRole('heading', { name: 'Address error' });
  // Types into the search and takes a suggestion, which puts the place on the map; saving it is
  // left to `take`.
  const seek = async (text: string, suggestion: RegExp) => {
    await page.getByLabel('Enter street address').fill(text);
    await page.getByRole('button', { name: suggestion }).click();
  };
  await seek('Table', /^Table Mountain/); // has no postal code
  await take.click();
  await expect(error).toBeVisible();
  await page.keyboard.press('Escape'); // closes what lies on top, and nothing else
  await expect(error).toHaveCount(0);
  await expect(take).toBeVisible();
  // The refused place was turned down before anything was sent.
  expect(await requests('/halwenapp/address')).toHaveLength(0);

  await control({ answer: { path: '/place/details/json', cut: 'before' } });
  await seek('Kloof', /^1 Kloof Street/);
  await expect(page.getByRole('alert')).toContainText("We can't find that address");
  await expect(take).toHaveCount(0); // it would still take the place before
  await seek('Kloof', /^1 Kloof Street/);
  // Arranged after the place has been found again, so that only the saving is lost and the map
  // keeps its place for another try.
  await control({ answer: { path: '/halwenapp/address', cut: 'before' } });
  await take.click();
  await page.getByRole('button', { name: 'Search new address' }).click();
  // A double press must save once. Together with the lost attempt that makes the two requests
  // counted at the end; three would mean a duplicate address.
  await take.dblclick();

  await expect(page.getByText('Added to cart (1)')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await requests('/halwenapp/address')).toHaveLength(2);
});

test('by keyboard to a store; Back closes the question, and the product is in the cart all the same', async ({
  page,
  signIn,
}) => {
  await signIn('thandi');
  await addFirstProduct(page);
  const sheet = page.getByRole('dialog', { name: 'How would you like to get your order?' });
  await sheet.getByRole('radio', { name: 'Store pick up' }).press('Space');
  await sheet.getByRole('button', { name: 'Change' }).press('Enter');
  await page.getByLabel('Search by address or store').fill('Durban');
  await page.getByRole('button', { name: /Marine Parade/ }).press('Enter');
  await expect(page.getByText('Showing 2 stores')).toBeVisible();
  // Back undoes one layer at a time: the first closes the list of stores and keeps the chosen one,
  // the second closes the question itself.
  await page.goBack();
  await expect(page.getByText('Choose your pick-up point')).toHaveCount(0);
  await expect(sheet.getByRole('radio', { name: /Halwen Claremont/ })).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Added to cart (1)')).toBeVisible();
});
