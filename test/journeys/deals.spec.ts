/*
 * Plays through the deals that stay locked until the customer slides them open. `openPerkline`
 * gets the greeting out of the way, and `drag` imitates the gesture that both the slider and the
 * deck of deals understand. The first test counts the requests for registration around the
 * gesture, then turns the deck by mouse and by arrow keys. The second unlocks by keyboard and
 * leaves at once, to show that nothing pulls the customer back.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './app';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const enjoy = 'Here are specially selected Perkline Deals. Enjoy!';

async function openPerkline(page: Page) {
  await page.getByRole('tab', { name: 'Perkline' }).click();
  await button(page, 'Personalise my Perkline').waitFor();
  await button(page, 'Close').click();
  await expect(button(page, 'Personalise my Perkline')).toHaveCount(0);
}

/**
 * Presses in the middle of the element and moves sideways in six steps, so that the page sees a
 * movement and not a jump: 60 pixels become six moves of 10. A negative distance goes to the left.
 */
async function drag(page: Page, what: Locator, distance: number) {
  await what.scrollIntoViewIfNeeded();
  // An element without a box is dragged from the window's corner, which moves nothing and makes
  // the caller's next check fail.
  const { x, y, width, height } = (await what.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width / 2 + distance, y + height / 2, { steps: 6 });
  await page.mouse.up();
}

test('deals are unlocked by a drag, turned like a deck, and shopped', async ({ page, signIn, requests }) => {
  await signIn('thandi');
  await openPerkline(page);
  await page.getByRole('link', { name: /3 Perkline Deals waiting/ }).click();
  const slider = button(page, 'SWIPE TO UNLOCK');
  // A mere click must not unlock anything, so no registration may have been sent by now.
  await slider.click();
  expect(await requests('/registerAllPromotions')).toHaveLength(0);
  await drag(page, slider, 60);
  await expect(page.getByText(enjoy)).toBeVisible();

  const deck = page.getByRole('img', { name: '1 / 3' });
  await deck.waitFor();
  const shop = (deal: string) => page.getByRole('link', { name: `Shop the deals, ${deal}` });
  await drag(page, shop('Save 30% on Novara'), -150); // it turns the deck, and opens nothing
  await expect(page.getByRole('img', { name: '2 / 3' })).toBeVisible();
  await shop('Three for the price of two').focus();
  await page.keyboard.press('ArrowRight');
  await expect(page.getByRole('img', { name: '3 / 3' })).toBeVisible();
  // Twice back from the third card leads to the first, whose deal Enter then opens.
  await page.keyboard.press('ArrowLeft');
  await page.keyboard.press('ArrowLeft');
  await expect(page.getByRole('img', { name: '1 / 3' })).toBeVisible();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('link', { name: /Silk Shampoo/ })).toBeVisible();

  await button(page, 'Back').click();
  await button(page, 'Back').click();
  await button(page, 'Close').click(); // the greeting, which stays away only once it is answered
  await expect(page.getByText('View deals')).toBeVisible();
  // Still the one request from the drag: turning the deck, shopping and coming back register
  // nothing again.
  expect(await requests('/registerAllPromotions')).toHaveLength(1);
});

test('whoever goes elsewhere right after the drag stays there', async ({ page, signIn }) => {
  await signIn('thandi');
  await openPerkline(page);
  await page.getByRole('link', { name: /3 Perkline Deals waiting/ }).click();
  await button(page, 'SWIPE TO UNLOCK').focus();
  // Space on the focused slider does the same as the drag.
  await page.keyboard.press('Space');
  await expect(page.getByText(enjoy)).toBeVisible();
  await page.getByRole('tab', { name: 'Cart' }).click();
  // A fixed wait, because the test proves that something does not happen. A late move to the deals
  // would have to show within these 4.5 seconds, so shortening the wait weakens the check.
  await page.waitForTimeout(4500);
  await expect(page.getByRole('tab', { name: 'Cart' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText(enjoy)).toHaveCount(0);
});
