import { expect, test } from './app';

test('a forgotten password is replaced, though an answer is lost on the way', async ({ page, control, requests }) => {
  await page.addInitScript(() => localStorage.setItem('ExistingUser', '{"expireDate":null,"value":true}'));
  await page.goto('/');
  await page.getByText('Forgot your sign in details?').click();
  const identifier = page.getByLabel('Enter Details');
  await identifier.fill('reset555@halwen.test');
  await identifier.press('Enter');
  await expect(page.getByText(/^Multiple customer profiles/)).toBeVisible();
  await identifier.fill('Thandi@Example.com');
  await identifier.press('Enter');

  // Going back leads to the sign-in page; the PIN page has taken the place of the reset.
  await page.getByLabel('Enter your OTP').waitFor();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByText('Forgot your sign in details?').click();
  await identifier.fill('thandi@example.com');
  await page.getByRole('button', { name: 'Continue' }).dblclick();
  await page.getByLabel('Enter your OTP').click();
  await page.keyboard.type('123456');

  const password = 'Fynbos&=+%1';
  await page.getByLabel('New password', { exact: true }).click();
  await page.keyboard.type(password.slice(0, 6));
  await expect(page.getByRole('checkbox', { name: 'Uppercase letter' })).toBeChecked();
  await expect(page.getByRole('checkbox', { name: 'Number' })).not.toBeChecked();
  await page.keyboard.type(password.slice(6));
  await page.keyboard.press('Enter');
  await page.keyboard.type(password);
  await control({ answer: { path: '/resetPassword', cut: 'after' } });
  await page.keyboard.press('Enter');
  await expect(page.getByText(/^Please try again/)).toBeVisible();
  await page.getByRole('button', { name: 'Sign in' }).click();

  await expect(page.getByRole('tab', { name: 'MyHalwen' })).toBeVisible();
  expect(await requests('/forgottenotptokens/sendOTP')).toHaveLength(3);
});
