import type { Locator, Page, Route } from '@playwright/test';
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

// On the gateway's page
const toPay = 'To pay';
const cancelled = 'The payment was cancelled.';
const serverError = 'Server error';
const pay = 'Pay';
const payAndLose = 'Pay, then sign-in page';
const onGateway = [toPay, cancelled, serverError, pay, payAndLose, 'Decline', 'Cancel', 'Broken page'];

// A browser may send a request again by itself when its connection breaks.
const cutAfter = { cut: 'after', times: 3 };
const errorPage = { status: 500, text: '<h1>Server error</h1>' };

const starting = { path: '/pwaPayment' };
const opening = { path: '/gateway/*', method: 'GET' };
const paying = { path: '/gateway/*', method: 'POST' };
/** The browser loses a request of the gateway's page, or another one; `isHeard`: only its answer. */
type Loss = { lost: 'GET' | 'POST'; path?: RegExp; isHeard?: boolean };
const asking = { path: '/pwaOrderDetails/order' };

/** What the customer presses, and then reads. */
type Step = [press: string, reads: string];
/** One request goes wrong, or none. */
type Failure = [what: string, answer: { path: string } | Loss | undefined, ...steps: Step[]];

const open: Step = [start, toPay];

/** Each failure meets the same cart, one after the other: only the last of a road leaves an order. */
const roads: Record<string, Failure[]> = {
  'whatever goes wrong before': [
    ['the start gets an error page', { ...starting, ...errorPage }, [start, again]],
    ["the gateway's page is cut", { lost: 'GET' }, [start, broken], [back, choice]],
    ["the gateway's page is an error", { ...opening, ...errorPage }, [start, serverError], [close, choice]],
    ['paying is cut before it arrives', { lost: 'POST' }, open, [pay, broken], [back, choice]],
    ['declined', undefined, open, ['Decline', declined]],
    ['cancelled', undefined, open, ['Cancel', cancelled], [close, choice]],
    ['the page breaks', undefined, open, ['Broken page', broken], [back, choice]],
    ['paying is cut after it arrives', { ...paying, ...cutAfter }, open, [pay, broken], [back, paid]],
  ],
  'when the app could not see its end': [
    ['nobody says what became of it', { ...asking, ...errorPage }, open, [payAndLose, unclear], [start, paid]],
  ],
};

/** A bill's start, and the question what became of it. */
const startingBill = { path: '/initiatePayment' };
const lostStart: Loss = { lost: 'POST', path: /initiatePayment/ };
const askingForBill = { path: '/utilityOrderConfirmation' };
const billNotStarted = 'Something went wrong, try again';
const token = '1234 5678 9012 3456 7890';
/** A bill of which the back end has not heard is asked for again before the page is left. */
const leave: Step = [back, unclear];

/** The same for electricity: its gateway's page is opened again, never another one. */
const billRoads: Record<string, Failure[]> = {
  'whatever goes wrong before': [
    ['the start gets an error page', { ...startingBill, ...errorPage }, [start, billNotStarted]],
    ['the start is cut before it arrives', lostStart, [start, billNotStarted]],
    ['the start is cut after it arrives', { ...lostStart, isHeard: true }, [start, billNotStarted]],
    ["the gateway's page is cut", { lost: 'GET' }, [start, broken], leave],
    ['paying is cut before it arrives', { lost: 'POST' }, open, [pay, broken], leave],
    ['declined', undefined, open, ['Decline', declined]],
    ['cancelled', undefined, open, ['Cancel', choice]],
    ['paying is cut after it arrives', { ...paying, ...cutAfter }, open, [pay, broken], [back, token]],
  ],
  'when the app could not see its end': [
    ['nobody says what became of it', { ...askingForBill, ...errorPage }, open, [payAndLose, unclear], [start, token]],
  ],
  'when its result is late': [
    [
      'the first ask is lost',
      { ...askingForBill, ...errorPage },
      open,
      [pay, 'Please look at your transactions before you pay again.'],
      ['Retry', token],
    ],
  ],
};

const address = { line1: '12 Main Road', suburb: 'Claremont', town: 'Cape Town', province: 'Western Cape' };
const shoppingMode = { code: '0', pk: '1', type: 'Home', data: { ...address, pinCode: '7708', newAddress: '0' } };

async function take(page: Page, [press, reads]: Step, isHurried = false) {
  const [pressed, read] = [press, reads].map((text) =>
    onGateway.includes(text) ? page.locator('iframe').last().contentFrame() : page,
  );
  await pressed.getByRole('button', { name: press, exact: true }).click({ clickCount: press === start ? 2 : 1 });
  const expected = read.getByText(reads).or(read.getByLabel(reads)).first();
  if (isHurried) await hurry(page, expected);
  await expect(expected).toBeVisible();
  if (read !== page) await page.locator('iframe').last().hover(); // a press would miss a page that still slides in
}

/** Lets the app's clock run ten times as fast until something shows, for what it waits for by itself. */
async function hurry(page: Page, expected: Locator) {
  for (let second = 0; second < 120 && !(await expected.isVisible()); second++) {
    await page.clock.fastForward(900);
    await page.waitForTimeout(100);
  }
}

async function loseOnce(page: Page, { lost, path = /\/gateway\//, isHeard }: Loss) {
  const handler = async (route: Route) => {
    if (route.request().method() !== lost) return route.fallback();
    if (isHeard) await route.fetch();
    await route.abort();
    await page.unroute(path, handler);
  };
  await page.route(path, handler);
}

const recordOf = async (page: Page) => (await page.request.get('/control/customer/thandi@example.com')).json();
const ordersOf = async (page: Page): Promise<number> => (await recordOf(page)).orders.length;
/** How often a bill or a prepaid purchase was charged. */
const chargesOf = async (page: Page): Promise<number> =>
  (await recordOf(page)).billOrders.reduce((sum: number, { charged }: { charged: number }) => sum + charged, 0);

/** Takes a road through its failures; only the last of them leaves something that is paid for. */
async function walk(
  page: Page,
  control: (body: object) => Promise<void>,
  failures: Failure[],
  paidOf: typeof ordersOf,
  isHurried = false,
) {
  const before = await paidOf(page);
  for (const [what, answer, ...steps] of failures) {
    await test.step(what, async () => {
      expect(await paidOf(page)).toBe(before);
      if (answer && 'lost' in answer) await loseOnce(page, answer);
      else if (answer) await control({ answer });
      for (const step of steps) await take(page, step, isHurried);
    });
  }
  expect(await paidOf(page)).toBe(before + 1);
}

async function expectNoWayBack(page: Page, moves = ['back', 'back', 'forward', 'link']) {
  for (const move of moves) {
    await page.evaluate((way) => {
      if (way === 'link') window.location.assign('#/Cart');
      else window.history[way as 'back']();
    }, move);
    await page.waitForTimeout(300); // whatever it opens would show by now
    await expect(page.getByText(choice)).toHaveCount(0);
    await expect(page.getByText('Own amount')).toHaveCount(0);
  }
}

test.describe('a cart', () => {
  test.beforeEach(async ({ page, control, signIn }) => {
    await control({ customer: { 'thandi@example.com': { cart: [['100035', 1]] } } });
    await page.addInitScript((mode) => {
      localStorage.setItem('UpfrontData', JSON.stringify({ expireDate: null, value: JSON.stringify(mode) }));
    }, shoppingMode);
    await signIn('thandi');
    await page.getByRole('tab', { name: 'Cart, 1' }).click();
    for (const name of ['Checkout', 'Continue', 'Continue to payment']) {
      await page.getByRole('button', { name, exact: true }).dblclick();
    }
    await page.getByRole('radio', { name: 'Credit card' }).click();
  });

  for (const [name, failures] of Object.entries(roads)) {
    test(`is paid for once, ${name}`, ({ page, control }) => walk(page, control, failures, ordersOf));
  }

  test('a payment that goes through after its customer has left the page is found', async ({ page, control }) => {
    const before = await ordersOf(page);
    await take(page, open);
    await control({ answer: { ...paying, hold: 'payment' } });
    await page.locator('iframe').last().contentFrame().getByRole('button', { name: pay, exact: true }).click();
    await take(page, [close, choice]);
    await control({ release: { name: 'payment' } });
    await expect.poll(() => ordersOf(page)).toBe(before + 1);
    await take(page, [start, paid]);
  });

  test('a payment that was left is found again from wherever it holds the cart back', async ({ page }) => {
    await take(page, open);
    await take(page, [close, choice]);
    await page.getByRole('radio', { name: 'Visa Checkout' }).click();
    await take(page, ['Continue with visa checkout', inProgress]);
    await take(page, ['Open payment', toPay]);
    await take(page, [close, choice]);

    await page.reload(); // the app ends, and begins anew
    await page.getByRole('tab', { name: 'Cart, 1' }).click();
    await expect(page.getByText(inProgress)).toBeVisible();
    await take(page, ['Open payment', toPay]);
    await page.locator('iframe').last().contentFrame().getByRole('button', { name: pay, exact: true }).click();
    await expect(page.getByText(paid)).toBeVisible();
  });

  test('a start that takes longer than the app waits can’t be made twice', async ({ page, control }) => {
    const before = await ordersOf(page);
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

  test('a gateway’s page that never comes is told of', async ({ page, control }) => {
    await control({ answer: { ...opening, hold: 'for ever' } });
    await page.clock.install();
    await page.getByRole('button', { name: start }).click();
    await expect(page.locator('iframe')).toBeVisible();
    await page.clock.fastForward(60_000);
    await take(page, [back, choice]);
  });

  test('cashback covers an order, no second press slips through its sheet, and nothing leads back to the payment', async ({
    page,
  }) => {
    const before = await ordersOf(page);
    await page.getByRole('button', { name: 'Use CashBack' }).dblclick();
    await page.getByLabel('Amount').first().fill('R82.99');
    await page.getByRole('button', { name: 'Use CashBack' }).last().dblclick();
    await expect(page.getByText('R0.00', { exact: true })).toBeVisible();
    expect(await ordersOf(page)).toBe(before);
    await take(page, ['Continue', paid]);

    await expectNoWayBack(page);
    expect(await ordersOf(page)).toBe(before + 1);
  });

  test.describe('a small phone', () => {
    test.use({ viewport: { width: 360, height: 560 } });

    test('a message covers nothing that the customer can choose', async ({ page, control }) => {
      await control({ answer: { ...starting, ...errorPage } });
      await page.getByRole('button', { name: start }).click();
      const message = page.getByRole('alert').filter({ hasText: again });
      await expect(message).toBeVisible();
      const lastRow = page.getByText('Delivery fee').last();
      await lastRow.hover();
      await page.mouse.wheel(0, 1000);
      const top = async (part: Locator) => (await part.boundingBox())?.y ?? 0;
      await expect.poll(async () => (await top(message)) - (await top(lastRow))).toBeGreaterThan(10);
    });
  });
});

test.describe('electricity', () => {
  test.beforeEach(async ({ page, signIn }) => {
    await page.clock.install();
    await signIn('thandi');
    await buyElectricity(page);
  });

  for (const [name, failures] of Object.entries(billRoads)) {
    test(`is paid for once, and its token comes, ${name}`, async ({ page, control }) => {
      test.slow(); // eight payments one after the other
      await walk(page, control, failures, chargesOf, true);
      await expectNoWayBack(page, ['back', 'link']);
    });
  }

  for (const [when, said] of [
    ['before it heard of the payment', undefined],
    ['before it showed the token', 'Payment successful'],
  ]) {
    test(`isn’t paid for twice when the app ended ${when}`, async ({ page }) => {
      test.slow(); // three purchases
      const before = await chargesOf(page);
      await take(page, open);
      await page.locator('iframe').last().contentFrame().getByRole('button', { name: pay, exact: true }).click();
      await expect.poll(() => chargesOf(page)).toBe(before + 1);
      if (said) await expect(page.getByText(said)).toBeVisible();
      await page.reload();
      await buyElectricity(page);
      await take(page, [start, token], true);
      expect(await chargesOf(page)).toBe(before + 1);

      await page.getByRole('button', { name: close }).click();
      await page.getByRole('link', { name: 'Buy prepaid' }).click();
      await chooseElectricity(page);
      await take(page, open, true); // whoever has seen the token may buy more
    });
  }
});

async function buyElectricity(page: Page) {
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByText('Pay bills & buy prepaid').filter({ visible: true }).last().click();
  await page.getByRole('link', { name: 'Buy prepaid' }).click();
  await chooseElectricity(page);
}

async function chooseElectricity(page: Page) {
  await page.getByRole('link', { name: /^Home/ }).click();
  await page.getByRole('radio', { name: 'R 100' }).click();
  await page.getByRole('radio', { name: 'Credit card' }).click();
}
