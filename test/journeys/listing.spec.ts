import type { Page } from '@playwright/test';
import { expect, test } from './app';

const tiles = (page: Page) => page.getByRole('link', { name: /, R \d/ });

test('a thousand products scroll like ten, and Back returns to the same row', async ({ page, signIn, requests }) => {
  await signIn('thandi');
  await page.goto('/linkURL/OH10001');
  await tiles(page).first().waitFor();
  const asked = async () => (await requests('*/getPLPData/*')).length;

  await page.mouse.move(180, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    expect(await asked()).toBeGreaterThan(5);
  }).toPass({ intervals: [100] });
  expect(await tiles(page).count()).toBeLessThan(20);

  await page.waitForLoadState('networkidle');
  const name = await tiles(page).evaluateAll((all) => {
    const inSight = all.find((tile) => tile.getBoundingClientRect().top > 150);
    return inSight?.getAttribute('aria-label') ?? '';
  });
  const seen = page.getByRole('link', { name, exact: true });
  const place = await seen.boundingBox();
  const before = await asked();
  await seen.click();
  await expect(page.getByRole('button', { name: 'Filter' })).toBeHidden();
  await page.goBack();
  await expect(seen).toBeInViewport();
  await expect.poll(() => seen.boundingBox()).toEqual(place);
  expect(await asked()).toBe(before);
});
