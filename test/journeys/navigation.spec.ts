import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { openPage } from './openPage';
import { seenScreens } from './screens';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const chosen = (page: Page) => page.getByRole('tab', { selected: true });

test('Back and Forward walk through the app while the address stays', async ({ page, signIn }) => {
  await signIn('thandi');
  await tab(page, 'Shop').click();
  await page.getByRole('button', { name: 'My account' }).click();
  await expect(page.getByRole('tab')).toHaveCount(0);

  await page.goBack();
  await expect(chosen(page)).toHaveText('Shop');
  await page.goForward();
  await expect(page.getByRole('tab')).toHaveCount(0);
  await page.goBack();
  await page.goBack();
  await expect(chosen(page)).toHaveText('MyHalwen');
  await expect(page).toHaveURL(/:\d+\/$/);
});

test('Back closes the drawer before it leaves the tab', async ({ page, signIn }) => {
  await signIn('thandi');
  await tab(page, 'Pharmacy').click();
  await page.getByRole('button', { name: 'Menu' }).click();
  await expect(page.getByText('Find a store')).toBeInViewport();
  await page.goBack();
  await expect(page.getByText('Find a store')).toBeHidden();
  await expect(chosen(page)).toHaveText('Pharmacy');
});

test('a tab that was left starts afresh, one that was only covered does not', async ({ page, requests, signIn }) => {
  await signIn('thandi');
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('link', { name: 'My shopping lists' }).click();
  await page.getByRole('button', { name: 'Menu' }).waitFor({ state: 'detached' });
  await expect.poll(async () => (await seenScreens(requests)).at(-1)).toBe('MyListPage');

  // Covered by a product from outside and uncovered again.
  await page.evaluate(() => window.location.assign('#/hand-care/karoo/p/100003'));
  await expect.poll(async () => (await seenScreens(requests)).at(-1)).toBe('ProductDetailsPage');
  await page.goBack();
  await expect.poll(async () => (await seenScreens(requests)).at(-1)).toBe('MyListPage');

  await tab(page, 'MyHalwen').click();
  await tab(page, 'Shop').click();
  await expect.poll(async () => (await seenScreens(requests)).at(-1)).toBe('ShoppingLandingPage');
});

for (const [carts, customer, badge, screen] of [
  ['no cart', { cart: [], medicationCart: [] }, 'Cart', 'CartLandingPage'],
  [
    'a shopping cart',
    {
      cart: [
        ['100001', 1],
        ['100002', 3],
      ],
      medicationCart: [],
    },
    'Cart, 4',
    'ShoppingCartPage',
  ],
  ['a medication cart', { cart: [], medicationCart: [['300001', 2]] }, 'Cart, 2', 'OTCCartPage'],
  ['both carts', { cart: [['100001', 118]], medicationCart: [['300001', 2]] }, 'Cart, 120', 'CartLandingPage'],
] as const) {
  test(`with ${carts} the tab "Cart" opens ${screen}`, async ({ page, control, requests, signIn }) => {
    await control({ customer: { 'thandi@example.com': customer } });
    await signIn('thandi');
    await page.getByRole('tab', { name: badge, exact: true }).click();
    await expect.poll(async () => (await seenScreens(requests)).at(-1)).toBe(screen);
    await expect(page.getByRole('tab')).toHaveCount(screen === 'CartLandingPage' ? 5 : 0);
  });
}

test('Back closes an open window before it leaves the screen', async ({ page, signIn }) => {
  await signIn('thandi');
  await page.getByRole('link', { name: 'Edit, My Shortcuts' }).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(chosen(page)).toHaveText('MyHalwen');
});

test('a shortcut pressed twice opens one page, which does not wait beneath the next one', async ({ page, signIn }) => {
  await signIn('thandi');
  for (const [shortcut, content] of [
    ['My Lists', 'Create a new list'],
    ['My Orders', 'Digital Vouchers'],
  ]) {
    await page.getByRole('link', { name: shortcut }).click();
    await page.getByText(content, { exact: true }).click({ trial: true }); // while the loader covers it, Back does nothing
    await page.goBack();
    await expect(chosen(page)).toHaveText('MyHalwen');
  }
  await page.getByRole('button', { name: 'My account' }).dblclick();
  await expect(page.getByRole('tab')).toHaveCount(0);
  await page.goBack();
  await expect(chosen(page)).toHaveText('MyHalwen');
});

test('a page’s heading takes the keyboard, also after a wait, and Back returns it', async ({
  page,
  control,
  signIn,
}) => {
  await signIn('thandi');
  await control({ answer: { path: '/perkline/clubs', delay: 1000 } });
  await openPage(page, 'PerklineNavigator', 'ClubLandingPage');
  await expect(page.getByRole('heading', { name: 'Halwen clubs' })).toBeFocused();

  const club = page.getByRole('link', { name: /For parents/ });
  await club.press('Enter');
  await expect(page.getByRole('heading', { name: 'Baby Club' })).toBeFocused();
  await page.goBack();
  await expect(club).toBeFocused();
});

test('a web page without a heading of ours takes the keyboard itself', async ({ page, signIn }) => {
  await signIn('thandi');
  await expect(page.getByRole('heading', { name: 'Thandi' })).toBeFocused();
  const shortcut = page.getByRole('link', { name: 'My Bookings' });
  await shortcut.press('Enter');
  await expect(page.locator('iframe')).toBeFocused();
  await expect(page).toHaveTitle('Web page – Halwen');
  await page.goBack();
  await expect(shortcut).toBeFocused();
});
