/*
 * Tries the widgets by themselves, in a gallery page built into `dist-gallery` and served to the
 * browser through routes. Much of it is about layers: which sheet, loader, toast or list lies on
 * top, what Escape, Back or a tap closes, and where the focus goes afterwards. Mouse drags and raw
 * touch events are sent at fixed window coordinates, so many numbers here depend on the window and
 * on where a sheet rests. Helpers therefore wait until a sheet has come to rest before the next
 * gesture starts.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './app';

/** Files of the gallery's build; everything else comes from the back end. */
const galleryFile = (url: URL) => join('dist-gallery', url.pathname === '/' ? 'index.html' : url.pathname);

test.beforeEach(async ({ page }) => {
  // Only paths that exist on disk are answered from the build: "/" becomes
  // `dist-gallery/index.html`, and a path without a file goes on to the server. The folder is
  // relative, so the tests must start from the directory that holds it. The route has to stand
  // before the page is opened.
  await page.route(
    (url) => existsSync(galleryFile(url)),
    (route) => route.fulfill({ path: galleryFile(new URL(route.request().url())) }),
  );
  await page.goto('/');
});

const open = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/** Keeps a picture of the window with the test's results. */
async function photograph(page: Page, name: string) {
  await test.info().attach(name, { body: await page.screenshot(), contentType: 'image/png' });
}

for (const size of [
  { width: 375, height: 812 },
  { width: 360, height: 640 },
]) {
  test.describe(`${size.width} × ${size.height}`, () => {
    test.use({ viewport: size });

    test('every widget keeps within the window', async ({ page }) => {
      for (const sample of await page.getByRole('region').all()) {
        const name = `${await sample.getAttribute('aria-label')}`;
        await sample.scrollIntoViewIfNeeded();
        await photograph(page, name);
        for (const control of await sample.getByRole('button').all()) {
          const box = await control.boundingBox();
          // Both edges count: in a window 375 wide, a button at 300 with a width of 80 ends at 380
          // and fails. A button without a box fails as well, because null is not true; `name`
          // tells which widget it was.
          expect(box && box.x >= 0 && box.x + box.width <= size.width, name).toBe(true);
        }
      }
    });
  });
}

test('a picture that fails is replaced, and one that is loaded shows', async ({ page }) => {
  const pictures = page.getByRole('region', { name: 'HalwenImageUri' }).locator('img');
  await expect(pictures.last()).toHaveAttribute('src', /no_image/); // an SVG too
  // An image has a natural width of 0 until it is loaded, and keeps it when loading fails, hence
  // the polling.
  const isDrawn = (picture: Locator) => picture.evaluate((image: HTMLImageElement) => image.naturalWidth > 0);
  await expect.poll(() => isDrawn(pictures.first())).toBe(true);
});

test("a screen's loader and toast lie above its open sheet", async ({ page }) => {
  await open(page, 'Sheet with loader and toast');
  const sheet = page.getByRole('dialog', { name: 'Add billing address' });
  await sheet.getByLabel('Street').fill('12 Protea Road');
  await open(page, 'Save');
  await expect(page.getByRole('progressbar', { name: 'Loading...' })).toBeVisible();
  await page.keyboard.press('Escape'); // the loader stays, and the sheet beneath it too
  await expect(page.getByRole('progressbar', { name: 'Loading...' })).toBeVisible();

  const toast = page.getByRole('alert').filter({ hasText: 'Address saved.' });
  await photograph(page, 'Toast above a sheet');
  await toast.getByRole('button', { name: 'Close' }).click(); // fails when anything covers it
  await expect(toast).toHaveCount(0);
  // The sheet has survived loader, Escape and toast with its input intact.
  await expect(sheet.getByLabel('Street')).toHaveValue('12 Protea Road');
  await sheet.getByRole('button', { name: 'Close' }).press('Shift+Tab'); // before it comes the page
  await expect(page.locator('#root :focus')).toHaveCount(0);
  await page.keyboard.press('Escape');
  await expect(sheet).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Sheet with loader and toast' })).toBeFocused();
});

/** Moves a pressed mouse, slowly enough not to count as a flick. */
async function drag(page: Page, from: number, to: number) {
  await page.mouse.move(180, from);
  await page.mouse.down();
  // A first short move in the direction of the pull lets the sheet recognise a drag. From 160 to
  // 220 the mouse goes to 170, then on in ten steps of 5.
  await page.mouse.move(180, from + Math.sign(to - from) * 10);
  await page.mouse.move(180, to, { steps: 10 });
  // Resting before the release brings the speed down, so that the distance alone decides.
  await page.waitForTimeout(100);
  await page.mouse.up();
}

test('an overlay sheet closes by its mask and by a pull, not by a small one', async ({ page }) => {
  const sheet = page.getByRole('dialog', { name: 'Delivery Times' });
  await open(page, 'Tall sheet');
  // The sheet rises with an animation. Its title must be above 200 before a drag that starts at
  // 160 can take hold of it.
  await expect.poll(async () => (await sheet.getByText('Delivery Times').boundingBox())?.y).toBeLessThan(200);
  await drag(page, 160, 220);
  await expect.poll(async () => (await sheet.getByText('Delivery Times').boundingBox())?.y).toBeLessThan(200);
  // 340 pixels are enough to close it, where the 60 before were not.
  await drag(page, 160, 500);
  await expect(sheet).toHaveCount(0);
  await open(page, 'Tall sheet');
  await page.waitForTimeout(350); // sooner, it is a double tap's second half
  // So near the upper edge the mask is not covered by the sheet.
  await page.mouse.click(180, 40);
  await expect(sheet).toHaveCount(0);
});

/** What a finger does, with the click that a browser lets follow a tap. */
async function touch(page: Page, from: number, to = from) {
  // Raw touch input goes through the DevTools protocol, which ties these tests to Chromium.
  const browser = await page.context().newCDPSession(page);
  // Without `y` the list of touch points is empty, which is what the end of a touch requires.
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 180, y }] });
  await send('touchStart', from);
  // Ten even moves: from 300 to 200 the finger passes 290, 280 and so on. With equal ends there is
  // no move at all, and the touch is a tap.
  for (let step = 1; from !== to && step <= 10; step++) await send('touchMove', from + ((to - from) * step) / 10);
  await send('touchEnd');
}

test('a tap beside a sheet ends there, and its content pulls it down', async ({ page }) => {
  const header = page.getByRole('button', { name: 'More details' });
  const top = async () => Math.round((await header.boundingBox())?.y ?? 0);
  // Uses `low`, which is declared further down; that works only because the first call comes after
  // it has been measured. Raised means more than 200 pixels above the resting place.
  const isRaised = async () => {
    await expect.poll(top).toBeLessThan(low - 200);
    await page.waitForTimeout(800); // until it rests
  };
  await open(page, 'DraggableSheet: perkline');
  await page.waitForTimeout(1500); // until it has risen to its place
  // Measured once at rest, and the reference for all later comparisons, so taking it during the
  // rise would spoil them.
  const low = await top();

  await header.click();
  await isRaised();
  await touch(page, 22); // on the link "Back to the gallery", which the backdrop covers
  await expect.poll(top).toBe(low);

  await header.click();
  await isRaised();
  // The finger goes up 100 pixels and then down 40, so the content is still scrolled. Pulling down
  // moves only the content then, and the sheet has to stay raised.
  await touch(page, 300, 200); // scrolls
  await touch(page, 300, 340); // back, but not to the top
  await isRaised();
  await page.mouse.move(180, 400);
  // Brings the content back to its top; from there the same downward pull takes the sheet along.
  await page.mouse.wheel(0, -500);
  await page.waitForTimeout(200);
  await touch(page, 300, 700);
  await expect.poll(top).toBe(low);
});

test('an open list lies above the fields that follow', async ({ page }) => {
  const province = page.getByRole('combobox', { name: 'Province' });
  await province.click();
  await photograph(page, 'Open list');
  await page.getByRole('option', { name: 'Western Cape' }).click(); // fails when anything covers it
  await expect(province).toHaveValue('Western Cape');
});

test('a draggable sheet moves by mouse, wheel, keyboard and a press, and never closes', async ({ page }) => {
  await open(page, 'DraggableSheet: landing');
  const header = page.getByRole('button', { name: 'Recommended Actions' });
  // The header's upper edge in pixels at the two resting places. The numbers hold for one window
  // size and layout, and the gestures below are fitted to them.
  const isAt = (place: 'low' | 'high') =>
    expect.poll(async () => Math.round((await header.boundingBox())?.y ?? 0)).toBe(place === 'low' ? 723 : 81);
  await isAt('low');

  // Starts on the header, 27 pixels below its edge at 723. The way back starts at 110 for the same
  // reason, with the edge at 81.
  await drag(page, 750, 200);
  await isAt('high');
  await photograph(page, 'DraggableSheet');
  await drag(page, 110, 790);
  await isAt('low');
  await page.mouse.move(180, 800);
  await page.mouse.wheel(0, 100);
  await isAt('high');
  // 60 lies above the raised header at 81, so the click meets the backdrop and not the sheet.
  await page.mouse.click(180, 60); // the backdrop
  await isAt('low');
  await header.click();
  await isAt('high');
  await page.keyboard.press('Escape');
  await isAt('low');
  await page.keyboard.press('Tab'); // into the content that lies below the window
  await isAt('high');
});

test('the scanner hands on what the device reads, and without a camera leads to typing', async ({ page, control }) => {
  // What the device will read is set before the scanner opens. With null there is nothing to read
  // from, and the scanner offers typing.
  await control({ device: { scan: '6001234567899' } });
  await open(page, 'Scan a card');
  await expect(page.getByText('Scan Perkline')).toHaveCount(0); // the gallery closes it at the first code
  await control({ device: { scan: null } });
  await open(page, 'Scan a card');
  await expect(page.getByText('Allow Halwen to use the camera, or enter the number manually.')).toBeVisible();
  await photograph(page, 'ScannerModal');
  await open(page, 'Enter Manually');
  await expect(page.getByText('Scan Perkline')).toHaveCount(0);
});

test('sheets lie over one another: Back and Escape close the top one, and the answer comes back', async ({ page }) => {
  const opener = page.getByRole('button', { name: 'Choose how to shop' });
  const ways = page.getByRole('dialog', { name: 'How would you like to shop?' });
  const stores = page.getByRole('dialog', { name: 'Stores' });
  const chooseStore = ways.getByRole('button', { name: 'Choose a store' });

  await opener.click();
  await chooseStore.click();
  await photograph(page, 'Sheet over sheet');
  for (let step = 0; step < 6; step++) {
    await page.keyboard.press('Tab');
    // Names the dialog that holds the focus. Focus outside any dialog is accepted, so what fails
    // is a Tab that reaches the sheet beneath.
    expect(await page.evaluate(() => document.activeElement?.closest('[role=dialog]')?.ariaLabel ?? 'Stores')).toBe(
      'Stores',
    );
  }
  await page.keyboard.press('Escape');
  await expect(stores).toHaveCount(0);
  // Closing the upper sheet gives the focus back to the button that opened it, inside the lower
  // one.
  await expect(chooseStore).toBeFocused();
  await chooseStore.click();
  await expect(stores).toBeVisible();
  // Back must take away the upper sheet alone and leave both the lower sheet and the page in
  // place.
  await page.goBack();
  await expect(stores).toHaveCount(0);
  await expect(ways).toBeVisible();

  await chooseStore.click();
  await stores.getByRole('button', { name: 'Wynberg' }).click();
  await ways.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByRole('progressbar', { name: 'Loading...' })).toBeVisible();
  await expect(page.getByRole('alert').filter({ hasText: 'Your choice: Wynberg' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Wynberg' })).toBeFocused();
});

test('a message stands above buttons at the bottom and goes when a sheet opens', async ({ page }) => {
  await open(page, 'Page with a message');
  await open(page, 'Say it');
  const message = page.getByRole('alert').filter({ hasText: 'Saved.' });
  await expect(message).toBeVisible();
  await open(page, 'Pay'); // fails when the message covers it
  await expect(page.getByRole('dialog', { name: 'Pay' })).toBeVisible();
  // The press on "Pay" shows that the message left the button free; opening the sheet must then
  // remove the message without anyone closing it.
  await expect(message).toHaveCount(0);
});
