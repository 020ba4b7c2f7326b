import type { Page } from '@playwright/test';
import { expect, test } from './app';

const lists = [
  { id: 'F', name: 'Favourites', type: 'wish', products: ['100001', '100003'] },
  { id: 'G', name: 'Gifts', type: 'own', products: [] },
  { id: 'H', name: 'Holiday in Knysna', type: 'own', products: [] },
];

/** Pulls a row to the left by its text, with the mouse or a finger. */
async function pull(page: Page, text: string, by: 'mouse' | 'finger') {
  const { x = 0, y = 0 } = (await page.getByText(text, { exact: true }).boundingBox()) ?? {};
  const places = [200, 180, 150, 120, 90, 60, 30].map((way) => ({ x: x + way, y: y + 8 }));
  if (by === 'mouse') {
    await page.mouse.move(places[0].x, places[0].y);
    await page.mouse.down();
    for (const place of places) await page.mouse.move(place.x, place.y);
    return page.mouse.up();
  }
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: typeof places) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', [places[0]]);
  for (const place of places) await touch('touchMove', [place]);
  await touch('touchEnd', []);
}

test('rows slide open by keyboard, mouse and finger; what they offer is done', async ({ page, signIn, control }) => {
  await page.setViewportSize({ width: 360, height: 560 });
  await signIn('thandi');
  await control({ customer: { 'thandi@example.com': { lists } } });
  await page.getByRole('link', { name: 'My Lists' }).click();

  const edit = page.getByRole('button', { name: 'Edit list name, Gifts' });
  await expect(edit).not.toBeInViewport();
  await page.getByRole('link', { name: /^Gifts/ }).focus();
  await page.keyboard.press('Tab');
  await expect(edit).toBeInViewport({ ratio: 1 });
  await page.keyboard.press('Enter');
  await page.getByRole('textbox', { name: 'List name' }).fill('Presents');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('alert')).toContainText('List successfully renamed.');
  await expect(page.getByText('Edit list name', { exact: true })).toHaveCount(0); // the sheet goes slowly
  await expect(page.getByRole('button', { name: 'Edit list name, Presents' })).toBeFocused();

  const remove = page.getByRole('button', { name: 'Delete List, Holiday in Knysna' });
  await expect(remove).not.toBeInViewport();
  await pull(page, 'Holiday in Knysna', 'mouse');
  await expect(remove).toBeInViewport({ ratio: 1 });
  await remove.click();
  await page.getByRole('button', { name: 'Delete List', exact: true }).click();
  await expect(page.getByText('Holiday in Knysna')).toHaveCount(0);

  await page.getByRole('link', { name: /My Favourites/ }).click();
  await expect(page.getByText('Create a new list')).toBeHidden(); // the page has come in
  const move = page.getByRole('button', { name: /^Move to another list, Novara/ });
  await expect(move).not.toBeInViewport();
  await pull(page, 'Silk Shampoo 400ml', 'finger');
  await expect(move).toBeInViewport({ ratio: 1 });
  await move.click();
  await page.getByRole('radio', { name: /Presents/ }).click();
  await expect(page.getByRole('alert')).toContainText('Added to Presents');
  await expect(page.getByText('Silk Shampoo 400ml')).toHaveCount(0);
});
