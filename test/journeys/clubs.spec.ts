/*
 * Takes parents through the Baby Club: joining, adding a child, changing and removing one, and
 * finding the way back. The helpers carry the steps that several tests share, and `openPage` goes
 * to a screen by navigator and name where the way there is not the point. Thandi already has a
 * child called Amahle in the club, whereas Pieter starts without one. Tests that slow down or
 * refuse an answer arrange it just before the press concerned, so that the steps leading there run
 * undisturbed.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { openPage } from './openPage';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function declineGreeting(page: Page) {
  // The greeting comes up after the tab has opened. Waiting for its own button first makes sure
  // that "Close" is the one that belongs to it.
  await button(page, 'Personalise my Perkline').waitFor();
  await button(page, 'Close').click();
}

async function openClubs(page: Page) {
  await page.getByRole('tab', { name: 'Perkline' }).click();
  await declineGreeting(page);
  await page.getByRole('link', { name: 'View all, My Halwen clubs' }).click();
  await expect(page.getByRole('heading', { name: 'Halwen clubs' })).toBeVisible();
}

async function tellOf(page: Page, firstName: string) {
  // Where several forms with the same labels are in the page, `last()` takes the one that comes
  // last in the document.
  await page.getByLabel('First name').last().fill(firstName);
  await page.getByLabel('Surname').last().fill('Botha');
  const birth = page.getByLabel('Date of Birth').last();
  // Enter opens the date picker, and "Done" accepts the date it proposes; the tests do not care
  // which date that is.
  await birth.press('Enter');
  await button(page, 'Done').click();
  await expect(birth).toBeFocused(); // whoever has only a keyboard goes on from there
}

test('a parent joins the baby club in a minute and finds its deals; the next customer sees nothing of the child', async ({
  page,
  signIn,
}) => {
  await signIn('pieter');
  await openClubs(page);
  await page.getByText('Discover Baby Club').click();
  await button(page, 'Join Baby Club for free').click();
  await tellOf(page, 'Lwazi');
  await button(page, 'Join Baby Club').click();
  await expect(page.getByRole('heading', { name: 'Welcome to Baby Club' })).toBeVisible();
  await button(page, 'Done').click();
  await expect(button(page, 'Lwazi')).toBeVisible();
  await expect(page.getByRole('link', { name: 'Nappies & wipes' })).toBeVisible();

  await button(page, 'Back').click();
  // The greeting was closed and not answered, so it appears again on the return to this tab.
  await declineGreeting(page);
  await expect(page.getByRole('link', { name: 'Baby Club, Active' })).toBeVisible();
  await button(page, 'Menu').click();
  await button(page, 'Sign out').click();
  await button(page, "Yes, I'm sure").click();
  await signIn('thandi');
  await openPage(page, 'PerklineNavigator', 'BabyClubHomePage');
  // Amahle has to be visible first: on a page that is still loading, the check that Lwazi is
  // absent would pass without proving anything.
  await expect(button(page, 'Amahle')).toBeVisible();
  await expect(button(page, 'Lwazi')).toHaveCount(0);
});

test('two presses while the answers are slow add one child', async ({ page, control, requests, signIn }) => {
  await signIn('thandi');
  await openPage(page, 'PerklineNavigator', 'BabyClubHomePage');
  await button(page, 'Add a child').click();
  await tellOf(page, 'Bandile');
  // Set only once the form is filled. With half a second per answer, the second press of the
  // double click falls while the first is still being dealt with.
  await control({ answer: { path: '/babyclub/*', delay: 500, times: 0 } });
  await button(page, 'Add a child').last().dblclick();
  await expect(button(page, 'Bandile')).toBeVisible();
  // Counted after the child has appeared, when the first submission has been answered. The list
  // alone might hide a duplicate, the requests do not.
  expect(await requests('/babyclub/submit')).toHaveLength(1);
});

test('the keyboard takes the place of the joining form’s button', async ({ page, signIn }) => {
  await signIn('thandi');
  await openPage(page, 'PerklineNavigator', 'AddEditChildPage');
  const join = button(page, 'Join Baby Club');
  await expect(join).toBeVisible();
  await page.getByLabel('First name').focus();
  // Imitates an on-screen keyboard, which takes height from the window: 812 shrinks to 480 while a
  // field has the focus.
  await page.setViewportSize({ width: 375, height: 480 });
  await expect(join).toHaveCount(0);
  await expect(page.getByLabel('First name')).toBeInViewport({ ratio: 1 });
  await page.setViewportSize({ width: 375, height: 812 });
  await expect(join).toBeVisible();
});

test('a refusal covers neither way to try again', async ({ page, control, signIn }) => {
  await signIn('thandi');
  await openPage(page, 'PerklineNavigator', 'BabyClubHomePage');
  await button(page, 'Amahle').click();
  // Refuses the first removal; the second press further down goes through and the child
  // disappears.
  await control({ answer: { path: '/babyclub/submit', json: { errors: [{ message: 'Not now' }] } } });
  const remove = button(page, 'Remove from Baby Club now');
  await remove.click();
  await expect(page.getByText(/^Please try again, come back later/)).toBeVisible();
  // A trial press checks that the button can be reached and is not covered, without changing the
  // child. Anything that blocks it for longer than 4 seconds fails the test, as with the real
  // press that follows.
  await button(page, 'Update Baby Club').click({ trial: true, timeout: 4000 });
  await remove.click({ timeout: 4000 });
  await expect(button(page, 'Amahle')).toHaveCount(0);
  await expect(button(page, 'Add a child')).toBeFocused(); // not the page's start
});

test('who comes to the Baby Club from the home tab finds the way back there', async ({ page, signIn }) => {
  await signIn('thandi');
  await page.getByRole('link', { name: 'Baby Club' }).click();
  await expect(button(page, 'Join Baby Club for free')).toBeVisible();
  // The club was reached by a link on the home tab, so Back has to select that tab again and not
  // the one called Perkline.
  await button(page, 'Back').click();
  await expect(page.getByRole('tab', { selected: true })).toHaveText('MyHalwen');
});
