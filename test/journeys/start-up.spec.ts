import { expect, test } from './app';
import { seenScreens } from './screens';

const config = '/outside/config';

test('a new phone begins with the walkthrough, a known one with the sign-in page', async ({ page, requests }) => {
  await page.goto('/');
  await expect.poll(() => seenScreens(requests)).toEqual(['OnboardingPage']);

  await page.evaluate(() => localStorage.setItem('ExistingUser', '{"expireDate":null,"value":true}'));
  await page.reload();
  await expect(page.getByLabel('Email/Perkline/Cell Phone')).toBeVisible();
  await expect.poll(() => seenScreens(requests)).toEqual(['OnboardingPage', 'LoginPage']);
});

test('a signed-in customer begins at the home tab', async ({ page, requests, signIn }) => {
  await signIn('thandi');
  const screens = ['LoginPage', 'PasswordPage', 'MyHalwen'];
  await expect.poll(() => seenScreens(requests)).toEqual(screens);
  await page.reload();
  await expect(page.getByRole('tab', { name: 'MyHalwen' })).toHaveAttribute('aria-selected', 'true');
  await expect.poll(() => seenScreens(requests)).toEqual([...screens, 'MyHalwen']);
  await expect(page.getByRole('button', { name: 'My account, unread messages' })).toBeVisible();
});

for (const [service, answer] of [
  ['does not answer', { hold: 'for ever' }],
  ['breaks off', { cut: 'before' }],
  ['talks nonsense', { text: '<html>' }],
] as const) {
  test(`the app starts although the configuration service ${service}`, async ({ page, control }) => {
    await control({ answer: { path: config, times: 0, ...answer } });
    await page.goto('/');
    await expect(page.getByRole('img', { name: 'Halwen' })).toBeVisible({ timeout: 6000 });
  });
}

test('a part that fails to open leaves a way on', async ({ page, signIn }) => {
  await page.route(/stackOf/, (route) => route.abort());
  await signIn('thandi');
  await page.getByRole('tab', { name: 'Shop' }).click();
  await expect(page.getByRole('alert')).toContainText('Something went wrong');

  await page.unroute(/stackOf/);
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByRole('link', { name: /^Search Products/ })).toBeVisible();
});
