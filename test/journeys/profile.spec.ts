import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { openPage } from './openPage';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();
const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
const choose = async (page: Page, field: string, option: string) => {
  await page.getByLabel(field).last().click();
  await page.getByRole('option', { name: option, exact: true }).click();
};
/** The pharmacy's rules open by themselves, once more for each pharmacy that is chosen. */
const closeRules = async (page: Page) => {
  await page.getByRole('dialog', { name: 'Please note' }).getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
};
const recordOf = async (page: Page, name: string) =>
  (await page.request.get(`/control/customer/${name}@example.com`)).json();

async function addChild(page: Page, firstName: string) {
  await press(page, 'Add dependent');
  await choose(page, 'Title', 'Miss');
  await page.getByLabel('First name').last().fill(firstName);
  await page.getByLabel('Surname').last().fill('Botha');
  await page.getByLabel('South African ID number').fill('2002035009087');
  await choose(page, 'Gender', 'Female');
  await press(page, 'Add dependent');
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

test('a customer registers with the pharmacy, and their children with them, each once', async ({
  page,
  signIn,
  requests,
  control,
}) => {
  test.slow(); // a long road
  await signIn('pieter');
  await press(page, 'Recommended Actions');
  await page.getByRole('button', { name: 'Add Profile' }).first().click(); // the second is for a photo
  await openTab(page, 'Medical details');
  await closeRules(page);
  await press(page, 'SAVE');
  await expect(page.getByText('Please provide your Title')).toBeInViewport();

  await choose(page, 'Title', 'Mr');
  await choose(page, 'Gender', 'Male');
  await press(page, 'Add physical address');
  await page.getByLabel('Address line 1').fill('1 Kloof Street');
  await page.getByLabel('Suburb').fill('Gardens');
  await page.getByLabel('Postal code').fill('8001');
  await press(page, 'Add physical address');
  await addChild(page, 'Anna');
  await addChild(page, 'Once');
  await press(page, 'Add preferred pharmacy');
  await page.getByRole('application').getByRole('button', { name: 'Halwen Claremont' }).click();
  await page.getByRole('link', { name: 'Halwen Claremont' }).last().click();
  await press(page, 'Select pharmacy');
  await closeRules(page);

  await page.goBack(); // would lose it all
  await page.getByRole('dialog', { name: 'Save before exit?' }).getByRole('button', { name: 'Close' }).click();
  await control({ answer: { path: '/register/dependant', cut: 'after' } }); // Anna is there, though nobody says so
  await page.getByRole('button', { name: 'SAVE' }).dblclick();
  await expect(page.getByText('Thank you for registering for script management')).toBeVisible();
  await press(page, 'Close'); // what else there is to say waits for it
  await expect(page.getByText('Once: This name is refused')).toBeVisible();
  await press(page, 'SAVE');
  await expect(page.getByText('Dependent profile created successfully')).toBeVisible();

  const { patient } = await recordOf(page, 'pieter');
  expect(patient.patient.patientDetails).toMatchObject({ firstName: 'Pieter', preferredPharmacy: '401' });
  const names = patient.dependants.map((child: typeof patient.patient) => child.patientDetails.firstName);
  expect(names.sort()).toEqual(['Anna', 'Once']);
  expect(await requests('/onlinescripts/register')).toHaveLength(1);
});

test("the next customer sees nothing of the former one's family, however late it comes", async ({
  page,
  signIn,
  control,
}) => {
  await signIn('thandi');
  await control({ answer: { path: '/onlinescripts/patient', customer: 'thandi@example.com', hold: 'late', times: 0 } });
  await openPage(page, 'AccountNavigator', 'EditProfilePage');
  await expect(page.getByLabel('First name')).toHaveValue('Thandi');
  await openTab(page, 'Medical details');
  await closeRules(page);
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Personal details' })).toHaveAttribute('aria-selected', 'true');
  await page.goBack();
  await press(page, 'Menu');
  await press(page, 'Sign out');
  await press(page, "Yes, I'm sure");
  await page.getByLabel('Email/Perkline/Cell Phone').fill('pieter@example.com');
  await press(page, 'Continue');
  await page.getByLabel('Password').fill('Perkline#1');
  await press(page, 'Sign in');
  await page.getByRole('tab', { name: 'MyHalwen' }).waitFor();
  await openPage(page, 'AccountNavigator', 'EditProfilePage');
  await expect(page.getByLabel('First name')).toHaveValue('Pieter');
  await openTab(page, 'Medical details');
  await closeRules(page);
  await expect(page.getByLabel('ID number')).toHaveValue('7907045123089');
  const late = page.waitForResponse(/onlinescripts\/patient/);
  await control({ release: { name: 'late' } });
  await (await late).finished();
  await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 100))); // time enough to show it
  await expect(page.getByLabel('ID number')).toHaveValue('7907045123089');
  await expect(page.getByRole('button', { name: /Sipho/ })).toHaveCount(0);
});
