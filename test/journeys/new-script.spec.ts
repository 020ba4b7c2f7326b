import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { openPage } from './openPage';

/** Adds a photo as large as a phone's, and waits until it has gone into the order. */
async function addScript(page: Page) {
  const large = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 3000, height: 4000 });
    return canvas.toDataURL('image/jpeg').split(',')[1];
  });
  await page.getByRole('button', { name: 'Submit a New Script' }).click();
  await page.getByRole('button', { name: 'Add a new script' }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Upload a photo' }).click();
  const buffer = Buffer.from(large, 'base64');
  await (await chooser).setFiles({ name: 'script.jpg', mimeType: 'image/jpeg', buffer });
  await expect(page.getByText('Uploading your script')).toBeVisible();
  await expect(page.getByText('Who is the script for?')).toBeVisible({ timeout: 10_000 });
}

const sizeOf = (page: Page, photo: string) =>
  page.evaluate(async (base64) => {
    const { width, height } = await createImageBitmap(await (await fetch(`data:image/jpeg;base64,${base64}`)).blob());
    return { width, height };
  }, photo);

const cases = [
  {
    name: 'for oneself, with allergies that were typed and not added, paid later and delivered',
    recipient: 'Thandi Nkosi',
    allergy: 'Aspirin',
    finish: async (page: Page) => {
      await page.getByRole('button', { name: 'No, pay later' }).click();
      await expect(page.getByText('How would you like to get your medication order?')).toBeVisible();
    },
    order: {
      isForSelf: true,
      patient: { patientIdentifier: { ostrandId: 'OST-1001' }, patientDetails: { allergies: 'Penicillin, Aspirin' } },
      script: { medicalAid: { name: 'PRIVATE' } },
      rfmDelivery: { paymentMethod: 'card' },
    },
  },
  {
    name: 'for a child, claimed on the family’s medical aid under the child’s own code, and collected',
    recipient: 'Sipho Nkosi',
    allergy: '',
    finish: async (page: Page) => {
      await page.getByRole('button', { name: 'Yes, claim from medical aid' }).click();
      await expect(page.getByLabel('Membership number')).toHaveValue('901234567');
      await page.getByRole('button', { name: 'Continue' }).last().click();
      await page.getByText('Collection', { exact: true }).click();
    },
    order: {
      isForSelf: false,
      patient: { patientIdentifier: { ostrandId: 'OST-1002' }, patientDetails: { allergies: null } },
      script: { medicalAid: { code: 'SHP01', number: '901234567', dependantCode: '2' }, pharmacy: { storeId: '410' } },
      rfmDelivery: null,
    },
  },
];

for (const { name, recipient, allergy, finish, order } of cases) {
  test(`a new script ${name}`, async ({ page, signIn, requests }) => {
    await signIn('thandi');
    await openPage(page, 'PharmacyNavigator', 'MedicationTypePage');
    await page.getByRole('button', { name: 'Close' }).click(); // the rules
    await addScript(page);
    await page.getByRole('button', { name: recipient }).click();
    await page.getByRole('radio', { name: 'Yes' }).first().click();
    await page.getByRole('radio', { name: 'No' }).last().click();
    await page.getByLabel('Add allergies').first().fill(allergy);
    await page.getByRole('checkbox').click();
    await page.getByRole('button', { name: 'Continue' }).click();
    await finish(page);
    // Where the customer is, a computer that others use may keep; what is ordered, it may not.
    expect(page.url()).toMatch(/:\d+\/$/);
    expect(await page.evaluate(() => Object.keys(history.state))).toEqual(['place']);

    await page.getByRole('button', { name: 'Continue' }).last().click();
    await expect(page.getByText('Medication order submitted!')).toBeVisible();

    const sent = await requests('/onlinescripts/rfm');
    expect(sent).toHaveLength(1);
    expect(sent[0].body).toMatchObject(order);
    const { script } = sent[0].body as { script: { scriptImage: string[] } };
    expect(await sizeOf(page, script.scriptImage[0])).toEqual({ width: 850, height: 1133 });
  });
}
