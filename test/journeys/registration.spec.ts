import type { Page } from '@playwright/test';
import { expect, test } from './app';

const password = 'Rooibos&=+%1';

async function startRegistration(page: Page) {
  // Whoever has used the app on this phone before begins at the sign-in page.
  await page.addInitScript(() => localStorage.setItem('ExistingUser', '{"expireDate":null,"value":true}'));
  await page.goto('/');
  await page.getByRole('link', { name: 'Create a new account' }).click();
  await expect(page.getByText('Do you have a Halwen Perkline?')).toBeVisible();
}

async function startWithoutCard(page: Page) {
  await startRegistration(page);
  await page.getByText("I don't have a Halwen Perkline").click();
}

const goOn = (page: Page) => page.getByRole('button', { name: 'Continue', exact: true }).click();

async function choosePassword(page: Page) {
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByLabel('Confirm Password').fill(password);
  await page.getByRole('checkbox', { name: 'I hereby accept the terms and conditions' }).click();
}

async function expectWelcome(page: Page) {
  await expect(page.getByText('Registration successful')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Stay in the loop.' })).toBeVisible();
  await page.getByText('Skip for now').click();
  await expect(page.getByRole('tab', { name: 'MyHalwen' })).toBeVisible();
}

test('a card holder from abroad registers by the PIN, and the date they pick counts', async ({ page, requests }) => {
  await startRegistration(page);
  await page.getByLabel('Enter Halwen Perkline number').fill(' 0213333333333 ');
  await goOn(page);
  await page.getByRole('textbox', { name: 'Enter your OTP' }).fill('123456');

  await expect(page.getByLabel('Surname')).toHaveValue('Khan');
  await page.getByRole('radio', { name: 'No' }).click();
  await expect(page.getByLabel('Date of Birth').first()).toHaveValue('5 March 1990');
  await page.getByLabel('Date of Birth').click();
  const picker = page.getByRole('dialog').getByLabel('Date of Birth');
  await expect(picker).toHaveValue('1990-03-05');
  await picker.fill('1991-04-06');
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByLabel('Date of Birth').first()).toHaveValue('6 April 1991');
  await goOn(page);

  await expect(page.getByLabel('Email address')).toHaveValue('ahmed@example.com');
  await choosePassword(page);
  await goOn(page);
  await expectWelcome(page);

  const [{ body }] = await requests('/halwenapp/users');
  expect(body).toMatchObject({
    memberID: '0213333333333',
    perkline: true,
    SAResident: false,
    idNumber: '',
    gender: '0',
    cellNumber: '0843456789',
    dateOfBirthString: '19910406',
    SA_DOB_day: '6',
    SA_DOB_month: '4',
    SA_DOB_year: '1991',
    password,
  });
});

test('a citizen registers by e-mail; two quick presses make one account', async ({ page, requests }) => {
  await startWithoutCard(page);
  await page.getByLabel('Email address').fill(' Lerato@Example.com ');
  await goOn(page);

  await page.getByLabel('South African ID number').fill('80');
  await goOn(page); // leads back to what is missing
  await expect(page.getByLabel('Name', { exact: true })).toBeFocused();
  await page.keyboard.type('Lerato');
  await page.keyboard.press('Enter');
  await page.keyboard.type('Dlamini');
  await page.getByLabel('Cell Number').pressSequentially('0825550177');
  await expect(page.getByLabel('Cell Number')).toHaveValue('082 555 0177');
  await page.getByLabel('South African ID number').fill('8001015009087');
  await goOn(page);

  await choosePassword(page);
  await page.getByRole('button', { name: 'Continue' }).dblclick();
  await expectWelcome(page);
  const created = await requests('/halwenapp/users');
  expect(created).toHaveLength(1);
  expect(created[0].body).toMatchObject({
    emailAddress: 'lerato@example.com',
    gender: '1',
    dateOfBirthString: '19800101',
  });
});

test('a Google account brings its names along', async ({ page, control, requests }) => {
  await startWithoutCard(page);
  await control({ answer: { path: '/findprofile', json: { code: '05' } } });
  await page.getByRole('button', { name: 'Continue with Google' }).click();
  await page.getByRole('button', { name: 'Pieter Botha' }).click();

  await expect(page.getByLabel('Name', { exact: true })).toHaveValue('Pieter');
  await expect(page.getByLabel('Surname')).toHaveValue('Botha');
  const [{ body }] = await requests('/findprofile');
  expect(body).toMatchObject({ id: 'pieter@example.com' });
});

test('whoever has an account already signs in to it', async ({ page }) => {
  await startWithoutCard(page);
  await page.getByLabel('Email address').fill('thandi@example.com');
  await goOn(page);
  await expect(page.getByRole('heading', { name: 'Welcome back, Thandi' })).toBeVisible();
  await page.getByLabel('Password').fill('Rooibos&1=+a');
  await page.getByRole('button', { name: 'Sign in' }).click();
  await expect(page.getByRole('tab', { name: 'MyHalwen' })).toBeVisible();
});
