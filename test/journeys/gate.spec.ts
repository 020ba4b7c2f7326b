import { expect, test } from './app';

const update = /^A fresh Halwen is ready/;

test('a forced update stays until the customer updates', async ({ page, control, requests }) => {
  await control({ config: { forceUpdate: true } });
  await page.goto('/');
  const sheet = page.getByRole('button', { name: update });
  await expect(sheet).toBeFocused();
  await page.keyboard.press('Escape');

  const [store] = await Promise.all([page.waitForEvent('popup'), sheet.click()]);
  expect(store.url()).toContain('/pages/store');
  await expect(sheet).toBeVisible();
  const reports = async () => (await requests('/outside/events')).map(({ body }) => (body as { name: string }).name);
  await expect.poll(reports).toContain('checkUpdate');
});

test('a soft update can be put off, also over a reload', async ({ page, control }) => {
  await control({ config: { softUpdate: true } });
  await page.goto('/');
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.reload();
  await expect(page.getByRole('img', { name: 'Halwen' }).first()).toBeVisible();
  await page.waitForLoadState('networkidle');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('maintenance closes the app', async ({ page, control }) => {
  await control({ config: { maintenance: true, versionNumber: 'none' } });
  await page.goto('/');
  await page.getByRole('button', { name: /Close the app$/ }).click();
  await expect(page).toHaveURL('about:blank');
});

test('a forced logout signs the customer out at the next start', async ({ page, control, signIn }) => {
  await signIn('thandi');
  await control({ config: { forceLogout: true } });
  await page.reload();
  await expect(page.getByText('Signed out')).toBeVisible();
  await expect(page.getByRole('tab')).toHaveCount(0);
});
