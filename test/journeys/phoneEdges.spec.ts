import type { Locator } from '@playwright/test';
import { expect, test } from './app';

const notch = 47;
const homeLine = 34;

test('nothing lies under the notch or the home line of a phone', async ({ page, signIn }) => {
  const browser = await page.context().newCDPSession(page);
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: notch, bottom: homeLine } });
  const top = async (control: Locator) => (await control.boundingBox())?.y;

  await page.goto('/');
  const skip = page.getByRole('button', { name: 'Skip' });
  await expect.poll(() => top(skip)).toBeGreaterThanOrEqual(notch);
  await expect.poll(() => top(skip)).toBeLessThan(notch + 20); // the room is left once, not twice

  await signIn('thandi');
  await expect.poll(() => top(page.getByRole('button', { name: 'Menu' }))).toBeGreaterThanOrEqual(notch);
  await page.getByRole('link', { name: 'Edit, My Shortcuts' }).click();
  const last = page.getByRole('dialog').getByRole('checkbox').last();
  const end = async () => {
    const box = await last.boundingBox();
    return box && box.y + box.height;
  };
  await expect.poll(end).toBeLessThanOrEqual(812 - homeLine);
});
