import type { CDPSession, Page } from '@playwright/test';
import { expect, test } from './app';

type Place = { x: number; y: number };

/** Fingers touch the screen, move from place to place and let go. */
async function touch(page: Page, fingers: CDPSession, moves: Place[][]) {
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', places: Place[]) =>
    fingers.send('Input.dispatchTouchEvent', { type, touchPoints: places.map((place, id) => ({ ...place, id })) });
  await send('touchStart', moves[0]);
  for (const places of moves) {
    await send('touchMove', places);
    await page.waitForTimeout(30); // a page that draws slowly misses faster fingers
  }
  await send('touchEnd', []);
  await page.waitForTimeout(300); // what was let go glides on
}

test('pictures are swiped, enlarged by two fingers and put away by one', async ({ page, signIn }) => {
  await signIn('thandi');
  await page.getByRole('tab', { name: 'Shop' }).click();
  await page
    .getByRole('link', { name: /^Maison Karoo, Velvet Eau de Parfum 50ml/ })
    .first()
    .click();
  const fingers = await page.context().newCDPSession(page);

  const first = page.getByRole('button', { name: 'Enlarge picture 1 / 4' });
  await first.click({ trial: true }); // the page has slid in, and nothing covers it
  const { x = 0, y = 0, height = 0 } = (await first.boundingBox()) ?? {};
  await touch(
    page,
    fingers,
    [250, 210, 160, 110, 60, 10].map((way) => [{ x: x + way, y: y + height / 2 }]),
  );
  await expect(page.getByRole('img', { name: '2 / 4' })).toBeVisible();
  await page.getByRole('button', { name: 'Enlarge picture 2 / 4' }).click();

  const picture = page.getByRole('dialog').getByRole('img', { name: /Velvet/ });
  await expect(picture).toBeInViewport({ ratio: 1 });
  const width = async () => (await picture.boundingBox())?.width ?? 0;
  const before = await width();
  const middle = { x: 187, y: 406 };
  const apart = (way: number) => [
    { x: middle.x - way, y: middle.y },
    { x: middle.x + way, y: middle.y },
  ];
  await touch(page, fingers, [40, 50, 60, 70, 80].map(apart));
  expect((await width()) / before).toBeCloseTo(2, 0);
  await touch(page, fingers, [80, 60, 40, 20].map(apart));
  expect(await width()).toBeCloseTo(before, 0);

  await touch(
    page,
    fingers,
    [0, 40, 90, 150, 220].map((way) => [{ x: middle.x, y: middle.y + way }]),
  );
  await expect(picture).toBeHidden();
  await expect(page.getByRole('img', { name: '2 / 4' })).toBeVisible();
});

test('a review is thanked for once, where it was begun', async ({ page, signIn }) => {
  await page.setViewportSize({ width: 360, height: 560 });
  await signIn('thandi');
  await page.evaluate(() => window.location.assign('#/x/p/100003'));
  const write = page.getByRole('button', { name: 'Write a review' });
  await write.click();
  await page.getByLabel('Review Title').fill('Lovely');
  await page.getByLabel('Review Description').fill('Soft hands');
  await page.getByRole('radio', { name: '5', exact: true }).click();
  await page.getByRole('button', { name: 'Submit review' }).click();

  const thanks = page.getByRole('alert').filter({ hasText: 'Review Added.' });
  await expect(thanks).toBeVisible();
  await expect(write).toBeInViewport(); // the page is as it was left
  await thanks.getByRole('button', { name: 'Close' }).click();
  await write.click();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(write).toBeVisible();
  await expect(thanks).toBeHidden();
});
