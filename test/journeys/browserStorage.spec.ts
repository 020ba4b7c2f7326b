import { expect, test } from './app';

test('a browser that stores nothing still lets its user in', async ({ page, signIn }) => {
  await page.addInitScript(() => {
    const { setItem } = Storage.prototype;
    Storage.prototype.setItem = function (name, text) {
      if (name !== 'ExistingUser') throw new DOMException('The quota has been exceeded', 'QuotaExceededError');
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
