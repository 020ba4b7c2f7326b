import type { Page } from '@playwright/test';
import { expect, test } from './app';

const tiles = (page: Page) => page.getByRole('link', { name: /, R \d/ });

test('a thousand products scroll like ten, and Back returns to the same row', async ({ page, signIn, requests }) => {
  await signIn('thandi');
  await page.getByRole('tab', { name: 'Shop' }).click();
  await page.getByRole('link', { name: 'Hair', exact: true }).first().click();
  await tiles(page).first().waitFor();
  const asked = async () => (await requests('*/getPLPData/*')).length;

  await page.mouse.move(180, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    expect(await asked()).toBeGreaterThan(5);
  }).toPass({ intervals: [100] });
  expect(await tiles(page).count()).toBeLessThan(20);

  const seen = tiles(page).filter({ visible: true }).nth(6);
  await seen.scrollIntoViewIfNeeded();
  const name = (await seen.getAttribute('aria-label')) ?? '';
  const place = await seen.boundingBox();
  const before = await asked();
  await seen.click();
  await expect(page.getByRole('button', { name: 'Filter' })).toBeHidden();
  await page.goBack();
  await expect(page.getByRole('link', { name })).toBeInViewport();
  expect((await page.getByRole('link', { name }).boundingBox())?.y).toBeCloseTo(place?.y ?? 0, 0);
  expect(await asked()).toBe(before);
});
