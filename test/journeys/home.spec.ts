import { expect, test } from './app';

test('shortcuts and dismissed actions stay as they are when the app starts again', async ({ page, signIn }) => {
  await signIn('pieter');
  await page.getByRole('link', { name: 'Edit, My Shortcuts' }).click();
  await page.getByRole('checkbox', { name: 'My Lists' }).click();
  await page.getByText('Help & Support').click();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('link', { name: 'Help & Support' })).toBeVisible();

  // A mouse slides a row aside, the keyboard reaches what lies there without that.
  await page.getByRole('button', { name: /Recommended Actions/ }).click();
  const dismiss = (title: string) => page.getByRole('button', { name: `Dismiss, ${title}` });
  await expect(dismiss('Add your Profile Photo')).not.toBeInViewport();
  const row = page.getByRole('group', { name: 'Add your Profile Photo' });
  await row.hover();
  const { x = 0, y = 0 } = (await row.boundingBox()) ?? {};
  await page.mouse.down();
  await page.mouse.move(x + 20, y + 80, { steps: 5 });
  await page.mouse.up();
  await dismiss('Add your Profile Photo').click();
  await expect(row).toHaveCount(0);
  await dismiss('Save your Address').focus();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('button', { name: 'Recommended Actions 1' })).toBeVisible();

  await page.reload();
  await expect(page.getByRole('button', { name: 'Recommended Actions 1' })).toBeVisible();
  await expect(page.getByRole('link', { name: 'Help & Support' })).toBeVisible();
  await expect(page.getByRole('link', { name: 'My Lists' })).toHaveCount(0);
});

test('nothing that was chosen for one customer shows for the next', async ({ page, signIn }) => {
  const banner = page.getByRole('link', { name: 'Mom & Baby' }).locator('img');
  /** What the banner says: the address of a drawn picture holds its words. */
  const bannerWords = async (name: string) => {
    await expect(page.getByRole('heading', { name })).toBeVisible();
    await page.getByRole('button', { name: 'Shop gifts' }).hover(); // just above the banner
    await expect(banner).toHaveAttribute('src', /banner/);
    const { searchParams } = new URL((await banner.getAttribute('src')) ?? '');
    return Buffer.from(searchParams.get('context') ?? '', 'base64url').toString();
  };
  await signIn('thandi');
  await expect(async () => {
    const words = await bannerWords('Thandi');
    // What comes too late for one visit shows at the next.
    if (!words.includes('For you'))
      for (const name of ['Shop', 'MyHalwen']) await page.getByRole('tab', { name }).click();
    expect(words).toContain('For you, Thandi');
  }).toPass();
  await expect(page.getByRole('group', { name: 'Rooibos Hand Cream.' })).toBeAttached();

  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByRole('button', { name: "Yes, I'm sure" }).click();
  await expect(page.getByText('Signed out')).toBeVisible();

  await signIn('pieter');
  expect(await bannerWords('Pieter')).not.toContain('Thandi');
  await expect(page.getByRole('button', { name: 'Recommended Actions 3' })).toBeVisible();
  await expect(page.getByRole('group', { name: 'Rooibos Hand Cream.' })).toHaveCount(0);
});

test('Back lowers the raised actions before it leaves the page', async ({ page, signIn }) => {
  await signIn('pieter');
  const sheet = page.getByRole('button', { name: /Recommended Actions/ });
  await sheet.click();
  await page.getByRole('button', { name: 'Add Address' }).click(); // a page above the raised sheet
  await expect(page.getByText('You have no saved addresses')).toBeVisible(); // while it loads, Back does nothing
  await page.goBack();
  await expect(sheet).toHaveAttribute('aria-expanded', 'true');
  await page.goBack();
  await expect(sheet).toHaveAttribute('aria-expanded', 'false');
});

test('icons that a lost connection kept away show when it is back', async ({ page, context, signIn }) => {
  const shop = page.waitForResponse(/ShoppingLandingPage/); // loads ahead
  await signIn('thandi');
  await (await shop).finished();
  await expect(page.getByRole('heading', { name: 'Thandi' })).toBeVisible(); // the profile has come, too
  await context.setOffline(true);
  await page.getByRole('tab', { name: 'Shop' }).click();
  const icon = page.locator('img[src*="SearchInput"]');
  await expect(icon).toHaveCSS('visibility', 'hidden');
  await context.setOffline(false);
  await expect(icon).toBeVisible();
});
