/*
 * Plays journeys through the account in a real browser: changing the cell number and the email
 * address, setting a photo, deleting the account, and visiting it signed out. The fixtures sign a
 * seeded customer in and make chosen answers of the back end fail, while the checks read the
 * screen, the requests that arrived, the customer's record and the browser's own storage. In each
 * journey the steps build on one another, and an answer that is to fail must be arranged before
 * the press that asks for it.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { openPage } from './openPage';

/**
 * Pages left behind can still be in the document with buttons of the same name. Playwright refuses
 * to click a locator with several matches, so the last in document order is taken.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();
const follow = (page: Page, name: string | RegExp) => page.getByRole('link', { name }).last().click();
const openAccount = async (page: Page) => {
  await press(page, /^My account/);
  await expect(page.getByRole('heading', { name: 'My Account' })).toBeVisible();
};
/**
 * Asks the back end rather than the screen, so a change is proved to have been stored.
 */
const recordOf = async (page: Page, email: string) => (await page.request.get(`/control/customer/${email}`)).json();

test('a new number is given up, refused, and then changed where it was asked for', async ({
  page,
  signIn,
  control,
}) => {
  // A small screen leaves little room for a message and a button together. Playwright clicks only
  // where the button itself would receive the click, so an alert lying over it would fail the
  // test.
  await page.setViewportSize({ width: 360, height: 560 });
  await signIn('thandi');
  await openAccount(page);
  await follow(page, 'Personal and medical details');
  await press(page, /Cell number/);
  await page.getByLabel('Cell number').fill('082 555 0111');
  await press(page, 'Send OTP');
  // A locator looks its element up anew on each use, so this one serves for the first OTP page,
  // for its absence and for the second page.
  const pin = page.getByLabel('Enter OTP');
  await pin.waitFor();
  await page.goBack();
  await expect(page.getByLabel('Cell number')).toHaveValue('082 555 0111');
  await expect(pin).toHaveCount(0); // its page slides out

  // Has to come before the press. It spoils one answer only: the first press below raises the
  // alert, and the next one reaches the OTP page.
  await control({ answer: { path: '/halwenapp/sendOTP', cut: 'before' } });
  await press(page, 'Send OTP');
  await expect(page.getByRole('alert')).toBeVisible();
  await press(page, 'Send OTP'); // the message doesn't cover it
  // No button follows either code: filling in the last digit is enough to send it.
  await pin.fill('000003');
  await expect(page.getByRole('alert')).toContainText(/invalid/i);
  await pin.fill('123456');
  await expect(page.getByText('Cell number changed').last()).toBeVisible();
  // Typed as 082 555 0111, the number is shown without its spaces.
  await expect(page.getByRole('button', { name: /Cell number.*0825550111/ })).toBeVisible();
  // A single step back must reach the account, so the pages for the number and the OTP may not be
  // left in the history.
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'My Account' })).toBeVisible();
});

test('a new address signs in from then on', async ({ page, signIn }) => {
  await signIn('pieter');
  await openAccount(page);
  await follow(page, 'Personal and medical details');
  await press(page, /Email address/);
  await page.getByLabel('Email address').fill('Piet@Example.com');
  await press(page, 'Send OTP');
  await press(page, "Yes, I'm sure");
  await page.getByLabel('Enter OTP').fill('123456');
  // The change ends at the sign-in screen, with the new address filled in and in lower case
  // although it was typed with capitals.
  await expect(page.getByLabel('Email/Perkline/Cell Phone')).toHaveValue('piet@example.com');
  expect((await recordOf(page, 'piet@example.com')).profile.firstName).toBe('Pieter');
});

test('a photo is cut to a square of 330', async ({ page, signIn, requests }) => {
  await signIn('pieter');
  await openAccount(page);
  await press(page, 'Edit photo');
  await press(page, 'Add a photo');
  // The wait starts before the press; started afterwards, it could miss the event.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Choose photo');
  await (await chooser).setFiles('src/assets/images/AddedScript.png');
  await expect(page.getByRole('alert')).toContainText('Profile photo updated.');
  const [{ body }] = await requests('/updateUserProfile');
  const { profilePic } = body as { profilePic: string };
  // The photo is measured in the page, since Image exists only there. Its size is known once
  // decode has finished.
  const size = await page.evaluate(async (photo) => {
    const picture = new Image();
    picture.src = `data:image/jpeg;base64,${photo}`;
    await picture.decode();
    return [picture.width, picture.height];
  }, profilePic);
  expect(size).toEqual([330, 330]);
});

/** All texts that the browser keeps for the app, the sealed ones opened. */
const keptTexts = (page: Page) =>
  page.evaluate(async () => {
    // IndexedDB reports by events; this turns one request into a promise that can be awaited.
    const done = <T>(request: IDBRequest<T>) =>
      new Promise<T>((resolve) => {
        request.onsuccess = () => resolve(request.result);
      });
    const database = await done(indexedDB.open('secure-store'));
    const key: CryptoKey = await done(database.transaction('keys').objectStore('keys').get('main'));
    const texts = Object.entries(localStorage).map(async ([name, text]) => {
      if (!name.startsWith('secure:')) return text;
      const bytes = Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));
      // A sealed text is base64 of the 12 bytes of the IV followed by the ciphertext, so the two
      // are cut apart at byte 12.
      const cipher = { name: 'AES-GCM', iv: bytes.subarray(0, 12) };
      return new TextDecoder().decode(await crypto.subtle.decrypt(cipher, key, bytes.subarray(12)));
    });
    // Everything is put in lower case, so the facts looked for must be written in lower case too.
    return (await Promise.all(texts)).join('\n').toLowerCase();
  });

test('a deleted account leaves nothing on the phone, and nothing to go back to', async ({ page, signIn, control }) => {
  await signIn('thandi');
  await openPage(page, 'AccountNavigator', 'MedicalDetailsPage');
  await expect(page.getByText('Lerato')).toBeVisible();
  const facts = ['thandi@example.com', 'nkosi', 'lerato', '0211111111111', '1985-03-12', '7 beach road'];
  const known = async () => {
    const kept = await keptTexts(page);
    return facts.filter((fact) => kept.includes(fact));
  };
  // All six facts must be found before the deletion. Otherwise the empty list at the end would
  // prove nothing, for instance if the texts could no longer be opened.
  expect(await known()).toEqual(facts);

  await openPage(page, 'AccountNavigator', 'AppSettingsPage');
  await press(page, 'Delete account');
  await control({ answer: { path: '/halwenapp/users/*', method: 'DELETE', cut: 'before' } });
  await press(page, 'Yes, delete my account');
  await expect(page.getByRole('alert')).toContainText('Please check your internet connectivity');
  await press(page, 'Yes, delete my account');
  const name = page.getByLabel('Email/Perkline/Cell Phone');
  await expect(name).toHaveValue('');
  await expect(page.getByText('Signed out')).toHaveCount(0);
  expect(await known()).toEqual([]);

  // There may be no page to go back to, and that failure is welcome; what counts is that the name
  // is nowhere to be seen afterwards.
  await page.goBack().catch(() => undefined);
  await expect(page.getByText(/Thandi/i)).toHaveCount(0);
});

test('a visitor finds nobody in the account, and signs in from there', async ({ page, signIn }) => {
  await signIn('thandi');
  await press(page, 'Menu');
  await press(page, 'Sign out');
  await press(page, "Yes, I'm sure");
  await expect(page.getByText('Signed out')).toBeVisible();
  // Loads the app afresh, so it knows only what it has kept and nothing from the memory of the
  // earlier session.
  await page.goto('/Pharmacy');
  await press(page, 'Menu');
  await follow(page, 'My account');
  await expect(page.getByText('Guest User')).toBeVisible();
  await expect(page.getByText(/Thandi/i)).toHaveCount(0);
  // A page that needs a customer leads a visitor to sign in first. Another customer than before is
  // used, so the heading at the end cannot come from what Thandi left behind.
  await follow(page, 'Change password');
  await page.getByLabel('Email/Perkline/Cell Phone').fill('pieter@example.com');
  await press(page, 'Continue');
  await page.getByLabel('Password').fill('Perkline#1');
  await press(page, 'Sign in');
  await expect(page.getByRole('heading', { name: 'Pieter Botha' })).toBeVisible();
});
