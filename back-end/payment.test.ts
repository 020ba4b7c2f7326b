/*
 * Takes a customer through checkout and on to the payment, then checks what the cart, the orders
 * and the cashback balance look like afterwards. The payer helper does the common part, pay starts
 * a payment and press chooses a button on the gateway's page. A seeded order, OH100001, serves as
 * the marker: while it is still the first in the record, no new order has been placed.
 */
import { startShopper } from './testShopper';

/** A customer who has been through checkout, with the request for the cart and the gateway's address. */
async function payer(...lines: [string, number][]) {
  const shopper = await startShopper();
  await shopper.fill(...(lines.length ? lines : [['100001', 2] as [string, number]]));
  // Taken before checkout and kept, so that tests can go on naming this cart after it has been
  // paid for and replaced.
  const cart = await shopper.cartRequest();
  await shopper.checkOut();
  return { ...shopper, cart };
}

test('while a payment is under way the cart can be neither changed, checked out nor paid again', async () => {
  const { pay, press, fill, checkOut, record } = await payer();
  const { payment } = await pay();
  expect((await pay()).status).toEqual({ code: '5' });
  expect((await checkOut()).status).toEqual({ code: '5' });
  const refused = await fill(['100003', 1]);
  // A refused change still answers with the cart, which has to be as it was.
  expect(refused).toMatchObject({ status: { code: '5' }, cart: { products: [{ sku: '100001', quantity: 2 }] } });

  expect(await press(payment.redirectUrl, 'decline')).toMatch(/^\/gateway\/secure3DFailure\.do\?payUReference=/);
  // Declining lifts the hold on the cart at once, without an order.
  expect((await fill(['100003', 1])).status).toEqual({ code: '0' });
  expect((await record()).orders[0].orderNumber).toBe('OH100001');
});

test('a paid cart becomes one order, however often it is paid for', async () => {
  const { pay, press, ask, cart, cartRequest, checkOut, record } = await payer();
  const { redirectUrl } = (await pay()).payment;
  const first = await press(redirectUrl, 'pay');
  expect(first).toMatch(/^\/gateway\/secure3DSuccess\.do\?payUReference=/);
  // Pressing again, even cancel, leads to the first outcome, and charged stays at 1 below.
  expect(await press(redirectUrl, 'pay')).toBe(first);
  expect(await press(redirectUrl, 'cancel')).toBe(first);

  const [order, older] = (await record()).orders;
  // The seeds end at OH100009, so the next number is OH100010. Amounts in the record are cents:
  // 16598 is R 165.98.
  expect(order).toMatchObject({ orderNumber: 'OH100010', cartID: cart.cartID, total: 16598, charged: 1 });
  expect(older.orderNumber).toBe('OH100001');
  // The customer now has a new, empty cart, so the two requests below that name the old one get
  // code 1.
  expect(await cartRequest()).toEqual({ cartID: expect.not.stringMatching(cart.cartID), products: [] });
  expect((await checkOut(undefined, { cart })).status).toEqual({ code: '1' });
  expect((await pay({}, undefined, { cart })).status).toEqual({ code: '1' });
  // The tax is contained in the total: 165.98 × 15 / 115 = 21.65.
  expect((await ask('POST', '/pwaOrderDetails/order', { cartID: cart.cartID })).cart).toMatchObject({
    halwenOrderCode: 'OH100010',
    totalPrice: '165.98',
    deliveryModes: [{ deliveryMode: 'Standard Courier', deliveryFee: '60.00', totalTax: '21.65' }],
  });
});

test('an order whose outcome was lost is found by its cart, by its customer alone, as soon as it is there', async () => {
  const { pay, press, ask, cart, send, signIn } = await payer(['960001', 1]);
  // The customer lands on the sign-in page and learns nothing of the order, although it has been
  // placed.
  expect(await press((await pay()).payment.redirectUrl, 'lose')).toBe('/halwen/en/login');

  const orderCode = async () => (await ask('POST', '/pwaOrderDetails/order', cart)).cart.halwenOrderCode;
  // Product 960001 holds the order back for one ask, so the second one finds it.
  expect([await orderCode(), await orderCode()]).toEqual(['', 'OH100010']);

  const token = await signIn('pieter@example.com');
  const app = '/rest/v2/halwen/halwenapp';
  const foreign = await send('POST', `${app}/pwaOrderDetails/order`, cart, { token });
  // A stranger gets the same answer as for an order that isn't there yet, so nothing shows that it
  // exists.
  expect(foreign.body).toEqual({ cart: { cartID: cart.cartID, halwenOrderCode: '' } });
  const details = await send('GET', `${app}/customerOrders/orderDetails/OH100010`, undefined, { token });
  expect(details.body).toEqual({ errors: [expect.objectContaining({ type: 'UnknownIdentifierError' })] });
});

test('a payment page that broke or was closed holds the cart for a quarter of an hour, then it is void', async () => {
  const { pay, press, record } = await payer();
  const { redirectUrl } = (await pay()).payment;
  await expect(press(redirectUrl, 'break')).rejects.toThrow('broke');
  expect((await pay()).status).toEqual({ code: '5' });

  // Sixteen minutes are just past the quarter of an hour. The argument is worked out while the spy
  // still passes calls through, so it starts from the real time.
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 16 * 60 * 1000);
  const second = await pay();
  // The first payment has run out by now: paying it places nothing, and the second one alone
  // becomes the order.
  await press(redirectUrl, 'pay');
  expect((await record()).orders[0].orderNumber).toBe('OH100001');
  await press(second.payment.redirectUrl, 'pay');
  later.mockRestore();
  expect((await record()).orders[0].total).toBe(16598);
});

test('cashback that covers everything places the order at once and comes off the balance', async () => {
  const { pay, record, fill, checkOut } = await payer();
  await fill(['100009', 1]);
  // The changed cart needs a new checkout, and the payment has to name the same store, 401.
  await checkOut('401');
  const answer = await pay({ payType: 'Cashback', cashback: '60.30' }, '401');
  expect(answer.payment.redirectUrl).toMatch(/\/halwen\/en\/checkout\/orderConfirmation\/OH\d+$/);
  const { orders, loyalty, cart } = await record();
  expect(orders[0]).toMatchObject({ storeCode: '401', total: 6030, cashback: 6030, charged: 1 });
  // The balance was 112.50, and 112.50 - 60.30 leaves 52.20.
  expect(loyalty.cbrStatement.africaCBRAccount.cbrBalance).toBe('52.20');
  expect(cart).toEqual([]);
});

test.each([
  ['more cashback than there is', { cashback: '112.51' }, '1'],
  ['less than nothing', { cashback: '-5' }, '1'],
  ['no money where some is due', { payType: 'Cashback', cashback: '100.00' }, '1'],
])('refused: %s', async (_case, payment, code) => {
  const { pay, record } = await payer();
  expect(await pay(payment)).toEqual({ status: { code } });
  expect((await record()).cart).toEqual([['100001', 2]]);
});

test('a cart that has changed since checkout has to go there again', async () => {
  const { pay, fill } = await payer();
  await fill(['100001', 3]);
  expect((await pay()).status).toEqual({ code: '2' });
});

// The last two digits are the code that comes back, without leading zeros. Even code 0 brings no
// payment address, and the second try shows that the first left no hold on the cart.
test.each([
  ['930010', { status: { code: '10' } }],
  ['930000', { status: { code: '0' } }],
])('%s at a payment start', async (code, answer) => {
  const { pay } = await payer([code, 1]);
  expect(await pay()).toEqual(answer);
  expect(await pay()).toEqual(answer);
});
