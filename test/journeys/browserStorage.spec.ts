/*
 * Checks what the app keeps in the browser between users, tabs and pages, and that it can do
 * without. Each test signs in through the `signIn` fixture and then looks only at what the user
 * would see. Two pages of one context share cookies and localStorage, which the test with two tabs
 * relies on. The last two tests put a page of their own into the app's iframe, let it leave a
 * mark, and look for that mark after the next sign-in.
 */
import { expect, test } from './app';

test('a browser that stores nothing still lets its user in', async ({ page, signIn }) => {
  // Has to be registered before `signIn` opens the app: an init script runs ahead of the page's
  // own scripts, on each navigation anew.
  await page.addInitScript(() => {
    const { setItem } = Storage.prototype;
    Storage.prototype.setItem = function (name, text) {
      if (name !== 'ExistingUser') throw new DOMException('The quota has been exceeded', 'QuotaExceededError');
      // localStorage and sessionStorage share this prototype, so `this` is what sends the text to
      // the right one.
      setItem.call(this, name, text);
    };
    indexedDB.open = () => {
      throw new DOMException('Storage is not allowed', 'SecurityError');
    };
  });
  await signIn('thandi');
  await expect(page.getByText('Welcome back,')).toBeVisible();
});

test('a customer who signs out in one tab is gone from the others', async ({ page, context, signIn }) => {
  await signIn('thandi');
  const other = await context.newPage();
  await other.goto('/');
  await other.getByRole('button', { name: 'Menu' }).click();
  await other.getByRole('button', { name: 'Sign out' }).click();
  await other.getByRole('button', { name: "Yes, I'm sure" }).click();
  await expect(page.getByLabel('Email/Perkline/Cell Phone')).toBeVisible();
});

for (const next of ['waits', 'types at once']) {
  test(`a page inside the app knows nothing of who has signed out, and the next one ${next}`, async ({
    page,
    signIn,
  }) => {
    // Reports the mark first and leaves one afterwards. An empty cookie string counts as none
    // because of `||`, so "nobody" needs both places empty.
    const body = `<script>
      document.write('Last here: ' + (localStorage.name ?? (document.cookie || 'nobody')));
      localStorage.name = document.cookie = 'Thandi';
    </script>`;
    await page.route('**/pages/booking', (route) => route.fulfill({ contentType: 'text/html', body }));
    const openBookings = () => page.getByRole('link', { name: 'My Bookings' }).click();
    const bookings = page.frameLocator('iframe');

    await signIn('thandi');
    await openBookings();
    await expect(bookings.getByText('Last here: nobody')).toBeVisible();
    await page.goBack();
    await page.getByRole('button', { name: 'Menu' }).click();
    await page.getByRole('button', { name: 'Sign out' }).click();
    await page.getByRole('button', { name: "Yes, I'm sure" }).click();
    await expect(page.getByText('Signed out')).toBeVisible();
    // Listening starts before the press on "Close", so a load that comes during it is not missed.
    // The second variant types without waiting, and the load may come in between.
    const isNew = page.waitForEvent('load');
    await (next === 'waits' ? isNew : page.getByRole('button', { name: 'Close' }).click());

    const name = page.getByLabel('Email/Perkline/Cell Phone');
    await expect(name).toHaveValue('thandi@example.com');
    await name.fill('');
    await name.pressSequentially('pieter@example.com', { delay: 80 }); // as people type
    await page.getByRole('button', { name: 'Continue' }).click();
    await page.getByLabel('Password').fill('Perkline#1');
    await page.getByRole('button', { name: 'Sign in', exact: true }).click();
    // Settled long ago in the variant that waits, where this passes at once.
    await isNew;
    await openBookings();
    await expect(bookings.getByText('Last here: nobody')).toBeVisible();
  });
}
