/*
 * Checks that going back brings a reader to the very spot that was left. Both tests scroll a list
 * with scrolledTo, remember a product and its box on the screen, open something above the list,
 * return and compare the boxes. The first also counts the requests for lists and navigation, to
 * show that the way back needs none.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app';

/** Scrolls on, and gives a product in the middle of the screen with its place there. */
async function scrolledTo(page: Page) {
  // The wheel acts on what lies under the mouse, so the mouse is put over the list first.
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 700);
  await page.waitForLoadState('networkidle');
  // Tiles are known by a label that ends in a price. The first whose top lies more than 250 pixels
  // down is taken, and an empty text says that there is none yet.
  const inSight = () =>
    page
      .getByRole('link', { name: /, R \d/ })
      .evaluateAll(
        (tiles) => tiles.find((tile) => tile.getBoundingClientRect().top > 250)?.getAttribute('aria-label') ?? '',
      );
  await expect.poll(inSight).not.toBe(''); // tiles come one by one
  const name = await inSight();
  // Looked up by its exact name and not by its position, so the same product is found again even
  // if the list was drawn anew.
  const product = page.getByRole('link', { name, exact: true });
  return { product, place: await product.boundingBox() };
}

test('from the departments to a product and back: same products, same place, nothing asked twice', async ({
  page,
  signIn,
  requests,
}) => {
  const asked = async () => {
    const paths = (await requests()).map(({ path }) => path);
    return paths.filter((path) => /getPLPData|fetchNavigation|cms\/page\/shop\/departments/.test(path)).length;
  };
  await signIn('thandi');
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('link', { name: 'Shop by department' }).click();
  await page.getByRole('link', { name: 'Toiletries' }).click();
  await page.getByRole('link', { name: 'Toiletries Promotions' }).click();
  await page.getByRole('button', { name: 'Sort by' }).click();
  await page.getByRole('radio', { name: 'Brand Z-A' }).click();
  await page.getByRole('button', { name: 'Filter' }).click();
  await page.getByRole('switch', { name: 'Only at Halwen' }).click();
  await expect(page.getByRole('switch', { name: 'Only at Halwen' })).toBeChecked();
  await page.getByRole('button', { name: /^Show/ }).click();

  const { product, place } = await scrolledTo(page);
  // Counted after the scrolling, so that parts of the list loaded by it are not taken for requests
  // of the way back.
  const before = await asked();
  await product.click();
  await expect(page.getByRole('button', { name: 'Filter' })).toBeHidden();
  await page.goBack();
  // Compares position and size, and polls because the page may still be moving when it returns.
  await expect.poll(() => product.boundingBox()).toEqual(place);

  await page.goBack();
  await expect(page.getByRole('link', { name: 'Foot Care' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Departments' })).toBeVisible();
  expect(await asked()).toBe(before);
});

test('a promotion opens above the list in which it was seen', async ({ page, signIn }) => {
  await signIn('thandi');
  await page.getByRole('tab', { name: 'Shop' }).click();
  await page.getByRole('link', { name: 'Beauty', exact: true }).click();
  const { product, place } = await scrolledTo(page);
  await page
    .getByRole('link', { name: 'See Promotion' })
    .and(page.locator(':visible'))
    .evaluateAll((links) => {
      // A click from within the page does not scroll, whereas Playwright's own click may bring the
      // link into view first and so shift the place that is compared below.
      const inSight = links.find((link) => link.getBoundingClientRect().top > 150) as HTMLElement;
      inSight.click();
    });
  await expect(page.getByRole('heading', { name: 'Promotion', exact: true })).toBeVisible();
  await page.goBack();
  await expect.poll(() => product.boundingBox()).toEqual(place);
});
