/*
 * Drives the cart from the product buttons and compares three views of it: the stepper beside a
 * product, the number on the cart tab, and the cart that the back end holds. The `control` fixture
 * sets a customer's cart and makes chosen requests fail, stall or break off; it has to be called
 * before the press it is meant for. Tests that are not about the question where orders go store
 * its answer through `openShop`, since the question would otherwise stand between press and cart.
 * The later tests follow two tabs at work on one cart, and the place of the keyboard when a
 * pressed button disappears.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app';

/**
 * Asks the back end and not the page, so it shows what was really stored: pairs of product code
 * and quantity, for this one customer only.
 */
const cartOf = async (page: Page) =>
  (await (await page.request.get('/control/customer/pieter@example.com')).json()).cart;

/**
 * Needs a page that is already in the app, because localStorage belongs to the page's origin.
 */
const openShop = async (page: Page) => {
  // The question where orders go has been answered before.
  await page.evaluate(() => localStorage.setItem('UserUpfrontInteraction', '{"expireDate":null,"value":true}'));
  await page.getByRole('tab', { name: 'Shop' }).click();
};
/**
 * A product can be listed more than once on the page; without `first()` Playwright refuses a
 * locator that matches several buttons.
 */
const button = (page: Page, action: string, product: string) =>
  page.getByRole('button', { name: `${action}, ${product}` }).first();

const perfume = 'Maison Karoo Velvet Eau de Parfum 50ml';
const shampoo = 'Novara Silk Shampoo 400ml';
const failure = { json: { errors: [{ type: 'ServerError' }] }, status: 500 };
const wrong = 'Sorry, it looks like something went wrong.';

test('lost, late and refused changes leave the cart that the customer sees', async ({ page, signIn, control }) => {
  await signIn('pieter');
  await control({ customer: { 'pieter@example.com': { cart: [['100005', 3]] } } });
  await openShop(page);

  // Each row holds the press, the product, the answer put in its way, the message expected and the
  // quantity shown afterwards. Rows build on one another, so their order matters: the perfume goes
  // 1, 1, 2, 2, 2, 2, 3, 2. A request cut "before" changes nothing, while one cut "after" has been
  // carried out, and its count must move although the reply was lost.
  const steps: [string, string, object | undefined, string, count: number][] = [
    ['Add to cart', perfume, undefined, 'Added to cart (1)', 1],
    ['One more', perfume, { path: '/pwaCart', cut: 'before' }, wrong, 1],
    ['One more', perfume, { path: '/pwaCart', cut: 'after' }, 'Added to cart (2)', 2],
    ['One more', perfume, { path: '/pwaCart', ...failure }, wrong, 2],
    ['One more', perfume, { path: '/pwaExistingCart', ...failure }, wrong, 2],
    ['One more', perfume, { path: '/pwaCart', json: { status: { code: '5' } } }, 'Payment is in progress', 2],
    ['One more', perfume, { path: '/pwaCart', delay: 1500 }, 'Added to cart (3)', 3],
    ['One less', perfume, { path: '/pwaCart', cut: 'after' }, 'Product quantity has been updated.', 2],
    ['Add to cart', shampoo, undefined, 'Added to cart (1)', 1],
    ['One less', shampoo, { path: '/pwaCart', cut: 'before' }, wrong, 1],
    ['One less', shampoo, undefined, 'Product has been removed from your cart.', 0],
  ];
  for (const [action, product, answer, message, count] of steps) {
    if (answer) await control({ answer });
    await button(page, action, product).click();
    await expect(page.getByRole('alert').filter({ hasText: message })).toBeVisible();
    const shown = page.getByRole('group', { name: `In your cart, ${product}` }).first();
    // At zero the stepper has gone altogether, so its absence is checked and not a text "0".
    if (count > 0) await expect(shown).toHaveText(`${count}`);
    else await expect(shown).toHaveCount(0);
    // Rows in succession can expect the same message; left open, the old one would satisfy the
    // next check.
    await page.getByRole('alert').getByRole('button', { name: 'Close' }).click();
  }

  // The 3 pieces set at the start are untouched, the perfume ends at 2, and the shampoo is gone
  // without leaving a line of quantity 0.
  expect(await cartOf(page)).toEqual([
    ['100005', 3],
    ['100002', 2],
  ]);
  // Counts pieces and not lines: 3 + 2.
  await expect(page.getByRole('tab', { name: 'Cart, 5' })).toBeVisible();
});

test('the first product waits for the question where orders go, which is asked once', async ({ page, signIn }) => {
  await signIn('pieter');
  await page.getByRole('tab', { name: 'Shop' }).click();
  // The second press comes while the question is still unanswered, and must not add a second
  // piece.
  await button(page, 'Add to cart', perfume).dblclick();
  await page.getByText('Just browsing').click();
  await expect(page.getByText('Added to cart (1)')).toBeVisible();
  // Nothing answers a question between this press and the new number on the tab, which shows that
  // none was asked.
  await button(page, 'Add to cart', shampoo).click();
  await expect(page.getByRole('tab', { name: 'Cart, 2' })).toBeVisible();
  expect(await cartOf(page)).toEqual([
    ['100002', 1],
    ['100001', 1],
  ]);
});

test('two tabs of the browser change one cart', async ({ page, context, signIn }) => {
  await signIn('pieter');
  await openShop(page);
  const other = await context.newPage();
  await other.goto('/');
  await other.getByRole('tab', { name: 'Shop' }).click();

  await button(page, 'Add to cart', perfume).click();
  // The second tab is neither touched nor reloaded here; it has to learn of the change by itself.
  await expect(other.getByRole('tab', { name: 'Cart, 1' })).toBeVisible();

  // Different products at the same moment: 1 + 1 + 1 makes 3. The next pair presses the same
  // product in both tabs, taking the perfume from 2 to 4 and the total to 5; if one change
  // overwrote the other, the tabs would stop at 4.
  await Promise.all([button(page, 'One more', perfume).click(), button(other, 'Add to cart', shampoo).click()]);
  for (const tab of [page, other]) await expect(tab.getByRole('tab', { name: 'Cart, 3' })).toBeVisible();
  await Promise.all([button(page, 'One more', perfume).click(), button(other, 'One more', perfume).click()]);
  for (const tab of [page, other]) await expect(tab.getByRole('tab', { name: 'Cart, 5' })).toBeVisible();
  // Comparing maps leaves the order of the lines open, which simultaneous presses do not settle.
  expect(new Map(await cartOf(page))).toEqual(
    new Map([
      ['100002', 4],
      ['100001', 1],
    ]),
  );
});

test('the keyboard stays with a product whose button becomes a stepper, and the other way round', async ({
  page,
  signIn,
}) => {
  await signIn('pieter');
  await openShop(page);
  await button(page, 'Add to cart', perfume).press('Enter');
  await expect(button(page, 'One more', perfume)).toBeFocused();
  // One step back from "One more" lies the stepper's other button. Enter there takes the only
  // piece away, so the stepper turns into "Add to cart" again.
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Enter');
  await expect(button(page, 'Add to cart', perfume)).toBeFocused();
});

test('the keyboard has a place also when what it pressed has gone', async ({ page, signIn, control }) => {
  const customer = { 'pieter@example.com': { cart: ['100001', '100002', '100003'].map((code) => [code, 1]) } };
  await control({ customer });
  await signIn('pieter');
  await expect(page.getByRole('heading', { name: 'Pieter' })).toBeFocused();
  await control({ answer: { path: '/pwa*', ...failure, times: 0 } });
  await page.getByRole('tab', { name: 'Cart, 3' }).press('Enter');
  const retry = page.getByRole('button', { name: 'Retry' });
  await retry.waitFor();
  // Clears the failures before the retry and hands over the same three products again in the same
  // call.
  await control({ reset: true, customer });
  await retry.press('Enter');
  await expect(page.getByRole('heading', { name: 'Shopping Cart' })).toBeFocused();

  await page.getByRole('button', { name: /^Remove, Maison Karoo/ }).press('Enter');
  await expect(page.getByRole('link', { name: /^Karoo Care/ })).toBeFocused(); // the next line
});
