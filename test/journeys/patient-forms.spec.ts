import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { openPage } from './openPage';

const continues = (page: Page) => page.getByRole('button', { name: 'Continue' }).last().click();

async function choose(page: Page, field: string, option: string) {
  await page.getByLabel(field).click();
  await page.getByRole('option', { name: option, exact: true }).click();
}

async function choosePharmacy(page: Page, store: string) {
  await page.getByLabel('Preferred Pharmacy').click();
  await page.getByRole('application').getByRole('button', { name: store }).click();
  await page.getByRole('link', { name: store }).last().click();
  await page.getByRole('button', { name: 'Select pharmacy' }).click();
  await expect(page.getByLabel('Preferred Pharmacy')).toHaveValue(store);
}

/** Any picture will do. */
async function addPhoto(page: Page, side: string) {
  await page.getByRole('button', { name: side }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Upload a photo' }).click();
  await (await chooser).setFiles({ name: 'card.png', mimeType: 'image/png', buffer: await page.screenshot() });
  await expect(page.getByRole('button', { name: side }).locator('img')).toBeVisible();
}

test('a new patient looks for a pharmacy twice; the form and the photo of the prescription stay', async ({
  page,
  signIn,
  requests,
}) => {
  await signIn('pieter');
  const photo = { scriptImage: 'photo' };
  await openPage(page, 'PharmacyNavigator', 'CompleteYourMedicalProfilePage', { params: photo });
  await expect(page.getByLabel('ID number')).toHaveValue('7907045123089');
  await continues(page);
  await expect(page.getByLabel('Title')).toBeFocused(); // the first that is wrong
  await expect(page.getByText('Please provide your title')).toBeInViewport();

  await choose(page, 'Title', 'Mr');
  await choose(page, 'Gender', 'Male');
  await page.getByLabel('First name').fill('Pieter Jan');
  await page.getByRole('button', { name: 'Add physical address' }).click();
  await page.getByLabel('Address line 1').fill('1 Kloof Street');
  await page.getByLabel('Suburb').fill('Gardens');
  await page.getByLabel('Postal code').fill('8001');
  await page.getByRole('button', { name: 'Add physical address' }).last().click();
  await page.getByRole('button', { name: 'Add medical aid details' }).click();
  await page.getByLabel('Medical aid scheme').fill('Sample Plan');
  await page.getByLabel('Dependent code').fill('01');
  await page.getByLabel('Membership number').fill('123');
  await addPhoto(page, 'Front of the card');
  await continues(page);
  await choosePharmacy(page, 'Halwen Claremont');
  await choosePharmacy(page, 'Halwen Newlands');
  await page.getByLabel('Preferred Pharmacy').click();
  await expect(page.getByRole('button', { name: 'Show 10 stores' })).toBeVisible();
  await page.goBack(); // without a choice

  await expect(page.getByLabel('First name')).toHaveValue('Pieter Jan');
  await continues(page);
  await expect(page.getByText('Profile created successfully')).toBeVisible();
  const [{ body }] = await requests('/onlinescripts/register');
  expect(body).toMatchObject({
    firstName: 'Pieter Jan',
    preferredPharmacy: '402',
    physicalAddress: { suburb: 'Gardens' },
    medicalAid: { name: 'Sample Plan', number: '123', scriptImage: [expect.stringMatching(/^\/9j\//), null] },
  });
  expect(page.url()).not.toContain('photo');
});
