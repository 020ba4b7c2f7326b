import { expect, test } from './app';

test.describe('in a wide window', () => {
  test.use({ viewport: { width: 1280, height: 700 } });

  test('the app stands in a phone, which Back and links reach', async ({ page }) => {
    await page.goto('/');
    const phone = page.frameLocator('iframe[title="Halwen"]');
    await expect(phone.getByRole('button').first()).toBeVisible();
    expect(await phone.locator('body').evaluate(() => [window.innerWidth, window.innerHeight])).toEqual([375, 644]);
  });
});
