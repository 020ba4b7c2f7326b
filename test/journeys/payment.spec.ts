import type { Page } from '@playwright/test';
import { expect, test } from './app';

const start = 'Continue with credit card';
const close = 'Close';
const back = 'Go back';

// What the customer reads
const choice = 'How would you like to pay?';
const paid = 'Payment successful!';
const again = 'Please try again';
const declined = 'Sorry, there was an issue completing your request.';
const inProgress = 'Payment is in progress for this basket.';
const unclear = 'We could not find out how your payment ended.';
const broken = 'Something went wrong!';
const signedOut = 'Email/Perkline/Cell Phone';

// On the gateway's page
const toPay = 'To pay';
const cancelled = 'The payment was cancelled.';
const serverError = 'Server error';
const pay = 'Pay';
const payAndLose = 'Pay, then sign-in page';
const onGateway = [toPay, cancelled, serverError, pay, payAndLose, 'Decline', 'Cancel', 'Broken page'];

// A browser may send a request again by itself when its connection breaks.
const cutBefore = { cut: 'before', times: 3 };
const cutAfter = { cut: 'after', times: 3 };
const errorPage = { status: 500, text: '<h1>Server error</h1>' };
const noToken = { status: 401, json: { errors: [{ type: 'InvalidTokenError' }] } };

const starting = { path: '/pwaPayment' };
const opening = { path: '/gateway/*', method: 'GET' };
const paying = { path: '/gateway/*', method: 'POST' };
const asking = { path: '/pwaOrderDetails/order' };

/** What the customer presses, and then reads. */
type Step = [press: string, reads: string];
/** One request goes wrong, or none; in the end there are so many orders. */
type Road = [what: string, answer: object | undefined, orders: 0 | 1, ...steps: Step[]];

const open: Step = [start, toPay];
const roads: Record<string, Road[]> = {
  'The start': [
    ['cut before', { ...starting, ...cutBefore }, 0, [start, again]],
    ['cut after', { ...starting, ...cutAfter }, 0, [start, again]],
    ['an error page', { ...starting, ...errorPage }, 1, [start, again], open, [pay, paid]],
    ['a refused token', { ...starting, ...noToken }, 0, [start, signedOut]],
  ],
  "The gateway's page": [
    ['cut', { ...opening, ...cutBefore }, 0, [start, broken], [back, choice]],
    ['an error page', { ...opening, ...errorPage }, 1, [start, serverError], [close, choice], open, [pay, paid]],
    ['paying, cut before', { ...paying, ...cutBefore }, 0, open, [pay, broken], [back, choice]],
    ['paying, cut after', { ...paying, ...cutAfter }, 1, open, [pay, broken], [back, paid]],
  ],
  'The question what became of an order': [
    ['cut', { ...asking, ...cutBefore }, 1, open, [payAndLose, unclear]],
    ['an error page', { ...asking, ...errorPage }, 1, open, [payAndLose, unclear], [start, paid]],
    ['a refused token', { ...asking, ...noToken }, 1, open, [payAndLose, signedOut]],
  ],
  'A button of the gateway': [
    ['declined, then paid', undefined, 1, open, ['Decline', declined], open, [pay, paid]],
    ['cancelled, then paid', undefined, 1, open, ['Cancel', cancelled], [close, choice], open, [pay, paid]],
    ['paid, then lost', undefined, 1, open, [payAndLose, paid]],
    ['broken, then paid', undefined, 1, open, ['Broken page', broken], [back, choice], open, [pay, paid]],
  ],
};

const address = { line1: '12 Main Road', suburb: 'Claremont', town: 'Cape Town', province: 'Western Cape' };
const shoppingMode = { code: '0', pk: '1', type: 'Home', data: { ...address, pinCode: '7708', newAddress: '0' } };

/** Leads a customer whose cart holds one product to the choice of payment methods. */
async function checkOut(page: Page) {
  await page.evaluate((mode) => {
    localStorage.setItem('UpfrontData', JSON.stringify({ expireDate: null, value: JSON.stringify(mode) }));
    localStorage.removeItem('ExistingCartUrl'); // as it was before
  }, shoppingMode);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Cart, 1' }).click();
  for (const name of ['Checkout', 'Continue', 'Continue to payment']) {
    await page.getByRole('button', { name, exact: true }).click();
  }
  await page.getByRole('radio', { name: 'Credit card' }).click();
}

async function take(page: Page, [press, reads]: Step) {
  const [pressed, read] = [press, reads].map((text) => (onGateway.includes(text) ? page.frameLocator('iframe') : page));
  await pressed.getByRole('button', { name: press, exact: true }).click();
  await expect(read.getByText(reads).or(read.getByLabel(reads)).first()).toBeVisible();
}

const ordersOf = async (page: Page) =>
  (await (await page.request.get('/control/customer/thandi@example.com')).json()).orders.length;

/** A fresh back end, where nothing waits to be paid. */
const fillCart = { reset: true, customer: { 'thandi@example.com': { cart: [['100035', 1]] } } };

for (const [request, ways] of Object.entries(roads)) {
  test(`${request}: whatever happens, one order at most`, async ({ page, signIn, control }) => {
    test.slow(); // several roads
    await signIn('thandi');
    for (const [what, answer, orders, ...steps] of ways) {
      await test.step(what, async () => {
        await control(fillCart);
        await checkOut(page);
        const before = await ordersOf(page);
        if (answer) await control({ answer });
        for (const step of steps) await take(page, step);
        expect((await ordersOf(page)) - before).toBe(orders);
      });
    }
  });
}

test('answers that come too late place no second order', async ({ page, signIn, control }) => {
  await signIn('thandi');
  await control(fillCart);
  await checkOut(page);
  const before = await ordersOf(page);

  // The customer leaves while the gateway still thinks; then the payment goes through.
  await take(page, [start, toPay]);
  await control({ answer: { ...paying, hold: 'payment' } });
  await page.frameLocator('iframe').getByRole('button', { name: pay, exact: true }).click();
  await take(page, [close, choice]);
  await control({ release: { name: 'payment' } });
  await expect.poll(() => ordersOf(page)).toBe(before + 1);
  await take(page, [start, paid]);

  // The start itself takes longer than the app waits.
  await control(fillCart);
  await checkOut(page);
  await control({ answer: { ...starting, hold: 'start' } });
  await page.clock.install();
  await page.getByRole('button', { name: start }).click();
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  await page.clock.fastForward(180_000);
  await expect(page.getByText(again)).toBeVisible();
  await control({ release: { name: 'start' } });
  await take(page, [start, inProgress]);
  expect(await ordersOf(page)).toBe(before);
});

test('an order that cashback covers is found when its answer is lost, and nothing leads back to its payment', async ({
  page,
  signIn,
  control,
}) => {
  await signIn('thandi');
  await control(fillCart);
  await checkOut(page);
  const before = await ordersOf(page);
  await page.getByRole('button', { name: 'Use CashBack' }).click();
  await page.getByLabel('Amount').first().fill('R82.99');
  await page.getByRole('button', { name: 'Use CashBack' }).last().click();
  await expect(page.getByText('R0.00', { exact: true })).toBeVisible();
  await control({ answer: { ...starting, ...cutAfter } });
  await take(page, ['Continue', paid]);

  for (const move of ['back', 'back', 'forward', 'link']) {
    await page.evaluate((way) => {
      if (way === 'link') window.location.assign('#/Cart');
      else window.history[way as 'back']();
    }, move);
    await page.waitForTimeout(300); // whatever it opens would show by now
    await expect(page.getByText(choice)).toHaveCount(0);
  }
  expect(await ordersOf(page)).toBe(before + 1);
});
