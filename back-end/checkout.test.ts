/*
 * Checks out filled carts as a customer and looks at the summary, the delivery choices and the
 * refusals. Each test starts a shopper of its own and fills the cart before it checks out.
 */
import { startShopper } from './testShopper';

test('each vendor sends its own part, and the fee counts for the courier only', async () => {
  const { fill, checkOut } = await startShopper();
  await fill(['100002', 1], ['100006', 1], ['100003', 1]);
  const { cart, customer } = await checkOut();
  expect(cart.sourcingEntries).toEqual([
    expect.objectContaining({ minimumETA: 2, maximumETA: 4, vendorName: '' }),
    expect.objectContaining({ minimumETA: 5, maximumETA: 7, vendorName: 'Kaapse Hare' }),
  ]);
  expect(cart.sourcingEntries[0].products.map(({ sku }: { sku: string }) => sku)).toEqual(['100002', '100003']);
  // The fee of 60.00 raises total and tax for the courier only. The points follow from 434.90
  // without the fee: a fifth of it, rounded down, is 86.
  expect(cart).toMatchObject({
    deliveryModes: [
      { deliveryMode: 'standard-gross', deliveryFee: '60.00', totalPriceWithDeliveryFee: '494.90', totalTax: '64.55' },
      { deliveryMode: 'clickCollect', deliveryFee: '0.00', totalPriceWithDeliveryFee: '434.90', totalTax: '56.73' },
    ],
    totalPromotionalDiscount: '105.00',
    perklinePoints: 86,
    totalUnit: 3,
  });
  expect(customer).toEqual({
    perkline: '0211111111111',
    ebucks: { EBucksAmt: '0.00' },
    cashBack: { cashBackBalance: '112.50' },
  });
});

// Each row changes one thing and expects a bare status, without cart or customer.
test.each([
  ['stock that cannot be found', '920025', {}, '25'],
  ['no postal code', '100001', { delivery: { deliveryModeforCheckout: 'standard-gross' } }, '7'],
  ['an unknown store', '100001', { delivery: { deliveryModeforCheckout: 'clickCollect' } }, '1'],
])('refused: %s', async (_case, code, more, status) => {
  const { fill, checkOut } = await startShopper();
  await fill([code, 1]);
  expect(await checkOut(undefined, more)).toEqual({ status: { code: status } });
});

test('a cart that holds something else by now is not checked out', async () => {
  const { fill, checkOut, cartRequest } = await startShopper();
  await fill(['100001', 1]);
  // The request is taken while the cart holds one piece, so after the second fill it names a
  // quantity that is out of date.
  const cart = await cartRequest();
  await fill(['100001', 2]);
  expect(await checkOut(undefined, { cart })).toEqual({ status: { code: '2' } });
});
