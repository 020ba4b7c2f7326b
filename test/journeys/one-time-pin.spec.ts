import { expect, test } from './app';

test.beforeEach(async ({ page }) => {
  await page.addInitScript(() => localStorage.setItem('ExistingUser', '{"expireDate":null,"value":true}'));
  await page.goto('/');
});

test('a cell number signs in with the PIN that was sent again', async ({ page, control, requests }) => {
  await page.getByLabel('Email/Perkline/Cell Phone').fill('0821234567');
  await page.getByRole('button', { name: 'Continue' }).click();
  const pin = page.getByLabel('Enter your OTP');

  await pin.click();
  await page.keyboard.type('000004');
  await expect(page.getByText('OTP Validity Expired')).toBeVisible();
  await expect(pin).toHaveValue('000004');
  await expect(pin).toBeFocused(); // to be corrected

  await page.getByText("Didn't get an OTP?").click();
  await page.getByRole('button', { name: 'Resend OTP' }).dblclick();
  await expect(page.getByText('We have resent your OTP successfully')).toBeVisible();

  // The phone fills in the PIN in one go.
  await pin.click({ position: { x: 20, y: 20 } });
  await control({ answer: { path: '/oauth/token', delay: 300 } });
  await page.keyboard.insertText('123456');
  await expect(page.getByRole('tab', { name: 'MyHalwen' })).toBeVisible();

  const sent = await requests('/forgottenotptokens/sendOTP');
  expect(sent).toHaveLength(2);
  const grants = (await requests('/oauth/token')).filter(({ query }) => query.grant_type === 'password');
  const { token } = sent[0].body as { token: string };
  expect([sent[1].body, ...grants.map(({ body }) => body)]).toMatchObject([
    { token },
    { token, otp: '000004' },
    { token, otp: '123456' },
  ]);
});

test('a card holder proves who they are and goes on to register', async ({ page }) => {
  await page.getByLabel('Email/Perkline/Cell Phone').fill('0200000000002');
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByText("Didn't get an OTP?").click();
  await page.getByRole('button', { name: 'Resend OTP' }).click();
  await expect(page.getByText('We have resent your OTP successfully')).toBeVisible();
  await page.getByLabel('Enter your OTP').click();
  await page.keyboard.type('123456');

  await expect(page.getByLabel('Name', { exact: true })).toHaveValue('Lindiwe');
});
