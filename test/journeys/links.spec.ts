import { expect, test } from './app';
import { seenScreens } from './screens';

// A stack that is still to come names no screen of its own yet.
const links = [
  ['linkURL/OH10001%3Fq%3D%253Arelevance', 'CategoryListingPage', 'Shop'],
  ['code/OH10001', 'CategoryLandingPage', 'Shop'],
  ['code/OH300040', 'CategoryListingPage', 'Shop'], // a category without a page of its own
  ['Perkline', null, 'Perkline'],
  ['Pharmacy', 'Pharmacy', 'Pharmacy'],
  ['Cart', 'CartLandingPage', 'Cart'],
  ['skin-care/acme/p/100003?promotionText=Free', 'ProductDetailsPage', null],
  ['my/order/OH100001', 'OrderDetailsPage', null],
  ['NotificationPage', null, null],
] as const;

for (const [link, screen, tab] of links) {
  test(`the link ${link} opens ${screen ?? 'its page'}, whether the app runs or not`, async ({ page, requests }) => {
    const chosen = page.getByRole('tab', { selected: true });
    const opened = async () => {
      if (screen) await expect.poll(async () => (await seenScreens(requests)).at(-1)).toBe(screen);
      // A list of products that a link names has no title, but the logo.
      const title = page.getByRole('heading').or(page.getByRole('img', { name: 'Halwen' }));
      await expect(title.filter({ visible: true }).first()).toBeVisible();
      if (tab) await expect(chosen).toHaveText(tab);
      else await expect(page.getByRole('tab')).toHaveCount(0);
      await expect(page).toHaveURL(/:\d+\/$/);
    };
    await page.goto(`/${link}`);
    await opened();

    await expect.poll(() => page.evaluate(() => history.state?.place)).toBeTruthy(); // the browser knows the way back
    await page.goBack(); // a link from outside has the home tab beneath it
    await expect(chosen).toHaveText('MyHalwen');
    await page.evaluate((address) => window.location.assign(`#/${address}`), link);
    await opened();
  });
}

test('a second product takes the place of the first and of what lay above it', async ({ page, requests }) => {
  const follow = async (address: string, screen: string) => {
    const before = (await seenScreens(requests)).length;
    await page.evaluate((link) => window.location.assign(`#/${link}`), address);
    await expect.poll(async () => (await seenScreens(requests)).slice(before)).toEqual([screen]);
  };
  await page.goto('/x/p/100001');
  await expect.poll(() => seenScreens(requests)).toEqual(['ProductDetailsPage']);
  await follow('x/order/OH100001', 'OrderDetailsPage');
  await follow('x/p/100002', 'ProductDetailsPage');
  await page.goBack();
  await expect(page.getByRole('tab', { selected: true })).toHaveText('MyHalwen');
});

test('a link that names nothing doesn’t lead out of the app', async ({ page }) => {
  await page.goto('/');
  const skip = page.getByRole('button', { name: 'Skip' });
  await expect(skip).toBeVisible();
  await page.evaluate(() => window.location.assign('#/'));
  await expect.poll(() => page.evaluate(() => history.state?.place)).toBe(0); // the link's own step has been taken back
  await expect(skip).toBeVisible();
});

test('a phone without a customer asks for a token of its own before it shows what a link names', async ({
  page,
  requests,
}) => {
  await page.goto('/Cart');
  const firstRequest = async () => (await requests('/pwaExistingCart'))[0];
  await expect.poll(async () => (await firstRequest())?.status).toBe(200);
  expect((await firstRequest()).headers.authorization).toMatch(/^bearer (?!null)\S+/i);
});

test('a link is followed although the back end gives the phone no token', async ({ page, control }) => {
  await control({ answer: { path: '*/oauth/token', times: 0, hold: 'for ever' } });
  await page.goto('/Pharmacy');
  await expect(page.getByRole('tab', { selected: true })).toHaveText('Pharmacy', { timeout: 8000 });
});

for (const isOpen of [true, false]) {
  const when = isOpen ? 'while the app is open' : 'before the app starts';
  test(`a sign-in that runs out ${when} takes no link away`, async ({ page, signIn }) => {
    await page.clock.install();
    await signIn('pieter');
    await page.clock.setSystemTime(Date.now() + 12 * 3_600_000);
    if (isOpen) await page.evaluate(() => window.location.assign('#/my/order/OH100001'));
    else await page.goto('/my/order/OH100001');
    await page.getByRole('button', { name: 'Sign in' }).click();

    await page.getByRole('textbox', { name: 'Email/Perkline/Cell Phone' }).fill('thandi@example.com');
    await page.getByRole('button', { name: 'Continue' }).click();
    await page.getByLabel('Password').fill('Rooibos&1=+a');
    await page.getByRole('button', { name: 'Sign in', exact: true }).click();
    await expect(page.getByText('Your order details')).toBeVisible();
    await page.goBack();
    await expect(page.getByRole('tab', { selected: true })).toHaveText('MyHalwen');
  });
}

test('a link that leads out of the listing service opens the app as usual', async ({ page, requests }) => {
  await page.goto('/linkURL/..%2F..%2Fusers%2Fcurrent');
  await expect.poll(() => seenScreens(requests)).toEqual(['OnboardingPage']);
});
