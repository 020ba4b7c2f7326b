import { expect, test } from './app';

test.use({ viewport: { width: 1280, height: 700 } });

test('a wide window shows a phone, which links and the browser’s Back reach', async ({ page }) => {
  const phone = page.frameLocator('iframe[title="Halwen"]');
  await page.goto('/Pharmacy');
  await expect(phone.getByRole('tab', { name: 'Pharmacy' })).toHaveAttribute('aria-selected', 'true');
  expect(await phone.locator('body').evaluate(() => [window.innerWidth, window.innerHeight])).toEqual([375, 644]);

  await phone.getByRole('tab', { name: 'Shop' }).click();
  await expect(phone.getByRole('tab', { name: 'Shop' })).toHaveAttribute('aria-selected', 'true');
  await page.evaluate(() => window.history.back());
  await expect(phone.getByRole('tab', { name: 'MyHalwen' })).toHaveAttribute('aria-selected', 'true');
});
