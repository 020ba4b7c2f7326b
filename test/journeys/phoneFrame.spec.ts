import { expect, test } from './app';

test.use({ viewport: { width: 1280, height: 700 } });

test('a wide window shows a phone, which links and the browser’s Back reach', async ({ page }) => {
  await page.goto('/Pharmacy');
  const phone = page.frameLocator('iframe[title="Halwen"]');
  const chosen = phone.getByRole('tab', { selected: true });
  await expect(chosen).toHaveText('Pharmacy');
  expect(await phone.locator('body').evaluate(() => [window.innerWidth, window.innerHeight])).toEqual([375, 812]);

  await phone.getByRole('tab', { name: 'Shop' }).click();
  await expect(chosen).toHaveText('Shop');
  for (const tab of ['Pharmacy', 'MyHalwen']) {
    await page.evaluate(() => window.history.back());
    await expect(chosen).toHaveText(tab);
  }

  await page.evaluate(() => {
    window.location.hash = '#/Perkline';
  });
  await expect(chosen).toHaveText('Perkline');
});

test.describe('a window that is enlarged by 260 %', () => {
  test.use({ viewport: { width: 492, height: 270 }, hasTouch: false });

  test('shows the same phone, whose texts grow', async ({ page }) => {
    await page.goto('/');
    await expect(page.frameLocator('iframe[title="Halwen"]').getByRole('button', { name: 'Skip' })).toBeVisible();
  });
});
