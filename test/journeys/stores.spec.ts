import type { Page } from '@playwright/test';
import { expect, test } from './app';

test.beforeEach(async ({ page, signIn }) => {
  await signIn('thandi');
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByText('Find a store').click();
  await page.getByRole('button', { name: 'Show 10 stores' }).click({ trial: true }); // the page has slid in
});

const pin = (page: Page, store: string) => page.getByRole('application').getByRole('button', { name: store });

async function middleOf(page: Page, store: string) {
  const box = await pin(page, store).boundingBox();
  if (!box) throw new Error(`${store} is not on the map`);
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

test('the map is moved by mouse, keys and its button, and asks for stores where it rests', async ({
  page,
  requests,
}) => {
  const latitudes = async () => (await requests('/stores')).map(({ query }) => Number(query.latitude));
  const start = await middleOf(page, 'Halwen Kenilworth');
  await page.mouse.move(start.x, start.y);
  await page.mouse.down();
  await page.mouse.move(start.x, start.y - 150, { steps: 5 });
  await page.waitForTimeout(100); // it doesn't glide on
  await page.mouse.up();
  await expect.poll(latitudes).toHaveLength(2);
  expect((await middleOf(page, 'Halwen Kenilworth')).y).toBeCloseTo(start.y - 150, 0);
  await expect(page.getByRole('button', { name: 'Call store' })).toBeHidden(); // no pin was pressed

  await page.getByRole('application').press('ArrowUp');
  await expect.poll(latitudes).toHaveLength(3);
  const [own, south, north] = await latitudes();
  expect(south).toBeLessThan(north);
  expect(north).toBeLessThan(own);

  await page.getByRole('button', { name: 'My location' }).click();
  await expect.poll(async () => (await latitudes()).at(-1)).toBeCloseTo(own, 5);
});

test('two fingers bring the stores apart', async ({ page }) => {
  const apart = async () => (await middleOf(page, 'Halwen Wynberg')).y - (await middleOf(page, 'Halwen Kenilworth')).y;
  const before = await apart();
  const touch = await page.context().newCDPSession(page);
  const fingers = (way: number) => [
    { x: 180, y: 450 - way, id: 1 },
    { x: 180, y: 450 + way, id: 2 },
  ];
  await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: fingers(40) });
  for (const way of [50, 60, 70, 80]) {
    await touch.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: fingers(way) });
  }
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expect.poll(apart).toBeCloseTo(before * 2, 0);
});

test('a store is called from its card, and read about from the list', async ({ page }) => {
  await pin(page, 'Halwen Newlands').click();
  await expect(page.getByRole('link', { name: /Halwen Newlands/ })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Call store' })).toBeHidden();

  await page.getByRole('button', { name: 'Show 10 stores' }).click();
  await page.getByRole('link', { name: /Halwen Newlands/ }).click();
  await expect(page.getByRole('heading', { name: 'Opening hours' })).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('link', { name: /Halwen Newlands/ })).toBeInViewport();
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Show 10 stores' })).toBeInViewport();
});

test('the keyboard begins at the map, and finds the pins that show', async ({ page }) => {
  await expect(page.getByRole('application')).toBeFocused();
  await expect(pin(page, 'Halwen Wynberg')).toBeVisible();
  await expect(pin(page, 'Halwen V&A Waterfront')).toHaveCount(0);
});
