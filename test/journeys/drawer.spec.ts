/*
 * Exercises the menu drawer: its count of orders, its hold on the keyboard, its loading on demand
 * and its part in signing out. Requests are intercepted before `signIn`, because the app may ask
 * for orders or code as soon as the customer is in. Where a test shows that something stays away,
 * it first brings about the moment at which it could have appeared. The last test does so with an
 * answer that is held back until the customer has left.
 */
import { expect, test } from './app';

const history = '/customerOrders/orderHistory';
/**
 * Empty objects are enough, as the menu shows only how many orders there are.
 */
const orders = (count: number) => ({ processingOrders: Array.from({ length: count }, () => ({})) });

test('"My orders" counts what the customer has not looked at', async ({ page, control, signIn }) => {
  await control({ answer: { path: history, json: orders(3) } });
  await signIn('thandi');
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('link', { name: 'My orders 3' }).click();
  await page.getByText('Digital Vouchers').click({ trial: true }); // while the loader covers it, Back does nothing
  await page.goBack();
  await expect(page.getByRole('link', { name: 'My orders', exact: true })).toBeVisible();
});

test('the keyboard stays in the open menu and goes back to where it was', async ({ page, signIn }) => {
  await signIn('thandi');
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'Close' }).press('Shift+Tab'); // before it comes the page
  // While the drawer is open the page behind it is hidden from assistive technology, and no focus
  // may be left in there.
  await expect(page.locator('[aria-hidden=true] :focus')).toHaveCount(0);
  await page.getByRole('link', { name: 'My account' }).press('Escape');
  await expect(page.getByRole('button', { name: 'Menu' })).toBeFocused();
});

test('a menu whose code cannot be had says so in its place, and comes on "Retry"', async ({ page, signIn }) => {
  // Fails each request for the menu's code until the route is removed, while the rest of the app
  // loads normally.
  await page.route(/BurgerMenuPage/, (route) => route.abort());
  await signIn('thandi');
  await page.getByRole('button', { name: 'Menu' }).click();
  await expect(page.getByRole('alert')).toContainText('Something went wrong');
  await expect(page.getByRole('button', { name: 'Close' })).toBeInViewport();

  await page.unroute(/BurgerMenuPage/);
  // The whole block repeats until it passes. A round presses "Retry" only when it is there, then
  // gives the menu three seconds to appear.
  await expect(async () => {
    // Opening the menu has tried again, too: that may fail after the press.
    const retry = page.getByRole('button', { name: 'Retry' });
    if (await retry.isVisible()) await retry.click();
    await expect(page.getByRole('link', { name: 'My account' })).toBeVisible({ timeout: 3000 });
  }).toPass();
});

test('a way into the shop closes the drawer', async ({ page, signIn }) => {
  await signIn('thandi');
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('link', { name: 'Shop by department' }).click();
  await expect(page.getByRole('tab', { name: 'Shop' })).toHaveAttribute('aria-selected', 'true');
  // The drawer's link may remain in the document after closing, so its place is checked and not
  // its existence.
  await expect(page.getByRole('link', { name: 'Shop by department' })).not.toBeInViewport();
});

test('after signing out nothing of the customer comes back', async ({ page, control, requests, signIn }) => {
  // Applies to this customer alone and stays unanswered until `release` names it, so the sign-out
  // overtakes the reply.
  await control({ answer: { path: history, customer: 'thandi@example.com', hold: 'late', json: orders(7) } });
  await signIn('thandi');
  // Signing out waits until the cart has been asked for, which shows that the app is already
  // loading this customer's data.
  await expect.poll(async () => (await requests('/pwaCart/getOtcCart')).length).toBeGreaterThan(0);

  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await expect(page.getByRole('dialog').getByRole('button', { name: 'Close' })).toBeFocused();
  await page.keyboard.press('Escape'); // closes the card alone
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByRole('button', { name: "Yes, I'm sure" }).click();
  await expect(page.getByText('Signed out')).toBeVisible();
  // Listening begins before the release, as the reply may arrive immediately. `finished` then
  // waits for its whole body and not just the headers.
  const late = page.waitForResponse(/orderHistory/);
  await control({ release: { name: 'late', json: orders(7) } });
  await (await late).finished();
  await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 100))); // time enough to store it

  // Going back may fail or lead nowhere, and either is fine; what counts is that no tab of the
  // signed-in app shows up.
  await page.goBack().catch(() => undefined);
  await expect(page.getByRole('tab')).toHaveCount(0);

  await signIn('pieter');
  await page.getByRole('button', { name: 'Menu' }).click();
  // The link must be there first, otherwise the absence of the count 7 would say nothing.
  await expect(page.getByRole('link', { name: /^My orders/ })).toBeVisible();
  await expect(page.getByRole('link', { name: 'My orders 7' })).toHaveCount(0);
});
