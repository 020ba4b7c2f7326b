import { expect, test } from './app';

const slides = [
  'Everything for health and beauty, at your door',
  'Your medicine, refilled in a few taps',
  'Your Perkline is always with you',
];

test('a new phone shows what the app can do, slide by slide', async ({ page, requests }) => {
  await page.goto('/');
  await expect(page.getByRole('tab')).toHaveCount(slides.length);
  await expect(page.getByRole('tab', { name: slides[0] })).toHaveAttribute('aria-selected', 'true');

  await page.mouse.move(300, 300);
  await page.mouse.down();
  await page.mouse.move(100, 310, { steps: 5 });
  await page.mouse.up();
  await expect(page.getByRole('tab', { name: slides[1] })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText(slides[1])).toBeInViewport({ ratio: 1 });
  await expect(page.getByText(slides[0])).not.toBeInViewport();

  await page.getByRole('tab', { name: slides[2] }).click();
  await expect(page.getByText(slides[2])).toBeInViewport({ ratio: 1 });

  const [walkthrough] = await requests('/onboarding/feature-walkthrough');
  expect(walkthrough.headers.authorization).toMatch(/^bearer .{10}/i); // the phone's own token
});

test('every way on works, also when the slides cannot be had', async ({ page, control }) => {
  await control({ answer: { path: '/authorizationserver/oauth/token', times: 0, status: 500, json: {} } });
  await page.goto('/');
  const signInField = page.getByLabel('Email/Perkline/Cell Phone');

  for (const way of ['Sign in', 'Skip']) {
    await page.getByText(way, { exact: true }).click();
    await expect(signInField).toBeVisible();
    await page.goBack();
    await expect(signInField).toBeHidden();
  }
  await expect(page.getByRole('tab')).toHaveCount(0);

  await page.getByRole('button', { name: 'Create Account' }).click();
  await expect(page.getByRole('button', { name: 'Create Account' })).toBeHidden();
});
