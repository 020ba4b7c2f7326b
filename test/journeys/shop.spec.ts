import { expect, test } from './app';

test.beforeEach(async ({ page, signIn }) => {
  await signIn('thandi');
  await page.getByRole('tab', { name: 'Shop' }).click();
});

test('the shop leads through a department to its products, and back again', async ({ page }) => {
  const services = page.getByRole('link', { name: 'View all, Pharmacy services' });
  await page.mouse.move(200, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 1500); // the page grows as its end comes near
    await expect(services).toBeVisible({ timeout: 300 });
  }).toPass();
  await services.click();
  await expect(page.getByRole('heading', { name: 'Health & Pharmacy', exact: true })).toBeVisible();

  await page.getByRole('link', { name: 'Vitamins' }).first().click();
  await expect(page.getByRole('heading', { name: 'Health & Pharmacy', exact: true })).toBeHidden();

  await page.goBack();
  await expect(page.getByRole('link', { name: 'Vitamins' }).first()).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Top sellers' })).toBeVisible();
});

test('a mouse drags a strip without opening what it holds, and Enter opens it', async ({ page }) => {
  const banner = page.getByRole('link', { name: 'Sun care' });
  const next = page.getByRole('link', { name: 'Hair', exact: true });
  await expect(next).not.toBeInViewport({ ratio: 0.5 });
  const place = await banner.boundingBox();
  await page.mouse.move(300, (place?.y ?? 0) + 100);
  await page.mouse.down();
  await page.mouse.move(20, (place?.y ?? 0) + 100, { steps: 5 });
  await page.mouse.up();
  await expect(next).toBeInViewport({ ratio: 0.5 });

  await next.press('Enter');
  await expect(next).toBeHidden();
});
