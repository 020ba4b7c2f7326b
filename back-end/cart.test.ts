/*
 * Drives both carts through their routes as a signed-in customer. Each test calls shopper for a
 * back end and token of its own, then changes a cart and reads it back, so that both the answer
 * and what was stored are checked.
 */
import { startBackEnd } from './testClient';

const app = '/rest/v2/halwen/halwenapp';

async function shopper() {
  const { send, signIn } = startBackEnd();
  const token = await signIn('pieter@example.com');
  const ask = async (method: string, path: string, body?: object) =>
    (await send(method, `${app}${path}`, body, { token })).body;
  return {
    read: () => ask('POST', '/pwaExistingCart?source=HalwenApp', {}),
    // The extra fields are spread last into the cart, which is how a test adds vouchers.
    change: (lines: [string, number | string][], more = {}) =>
      ask('POST', '/pwaCart', {
        cart: { cartID: 'a', products: lines.map(([sku, quantity]) => ({ sku, quantity })), ...more },
        source: 'HalwenApp',
      }),
    readMedicine: () => ask('GET', '/pwaCart/getOtcCart'),
    // Sends a single line, as this route leaves the lines that aren't named alone.
    changeMedicine: (sku: string, quantity: number) =>
      ask('POST', '/pwaCart/otcCart', { cartID: 'a', action: '', products: [{ sku, quantity, entryNumber: '' }] }),
  };
}

test('a change states the whole shopping cart, the placeholder empties it', async () => {
  const { read, change } = await shopper();
  expect(await read()).toEqual({});

  await change([['100001', 1]]);
  // The quantity goes out as a text and comes back as the number 2. The first product is gone,
  // because the second change didn't name it.
  expect((await change([['100002', '2']])).status).toEqual({ code: '0' });
  expect((await read()).cart).toMatchObject({
    products: [{ sku: '100002', quantity: 2, totalPrice: '490.00', promotionalDiscount: '210.00' }],
    totalPrice: '490.00',
    totalTax: '63.91',
    voucherTotal: '0.0',
    perklinePoints: 98,
  });

  // The cart now exists but is empty, so its identifier comes back, unlike the bare object before
  // the first change.
  await change([['NAN', '1']]);
  expect((await read()).cart).toEqual({ cartID: expect.any(String) });
});

// Each row gives a product code, a quantity, the expected status and the expected
// modifiedProducts. Code 2 still takes in what there is, so those rows list the quantity added;
// the other codes refuse the whole change and list nothing.
test.each([
  ['refused by the code in the product', '910005', 1, { code: '5' }, undefined],
  ['more than there is', '910002', 3, { code: '2' }, [{ sku: '910002', quantityAdded: 2 }]],
  ['sold out', '200001', 1, { code: '2' }, [{ sku: '200001', quantityAdded: 0 }]],
  ['a medicine in the wrong cart', '300001', 1, { code: '1' }, undefined],
  ['unknown', '1', 1, { code: '1' }, undefined],
  ['known by this code in look-ups only', '100008-1', 1, { code: '1' }, undefined],
])('added to the shopping cart: %s', async (_case, sku, quantity, status, modifiedProducts) => {
  const { read, change } = await shopper();
  await change([['100001', 1]]);
  const answer = await change([
    ['100001', 1],
    [sku, quantity],
  ]);
  expect(answer.status).toEqual(status);
  expect(answer.cart?.modifiedProducts).toEqual(modifiedProducts);
  // Holds in every case: a refusal leaves the earlier cart as it was, and a shortened change names
  // this product again.
  expect((await read()).cart.products[0]).toMatchObject({ sku: '100001', quantity: 1 });
});

test('a voucher holds as long as the changes name it', async () => {
  const { read, change } = await shopper();
  const lines: [string, number][] = [['100005', 1]];
  expect((await change(lines, { vouchers: ['SAVE10'] })).cart).toMatchObject({
    voucherMsg: 'Voucher applied',
    voucherTotal: '10.00',
    totalPrice: '85.00',
  });
  expect((await read()).cart.voucherMsg).toBe('Voucher applied');
  // The same line without a voucher goes from 85.00 back to 95.00, and the message becomes an
  // empty text.
  expect((await change(lines)).cart).toMatchObject({ voucherMsg: '', voucherTotal: '0.0', totalPrice: '95.00' });
});

test('a change of the medication cart touches only the lines that it names', async () => {
  const { readMedicine, changeMedicine } = await shopper();
  expect(await readMedicine()).toEqual({ result: { code: '02' } });

  await changeMedicine('300004', 1);
  // Five are asked for and two are kept, which code 02 reports. They make up the R 20.00 between R
  // 1,250.00 and the total.
  expect((await changeMedicine('940002', 5)).result).toEqual({ code: '02' });
  expect(await readMedicine()).toMatchObject({
    result: { code: '0' },
    totalPrice: 'R 1,270.00',
    products: [
      { sku: '300004', quantity: 1, entryNumber: 0, totalPrice: 'R 1,250.00' },
      { sku: '940002', quantity: 2 },
    ],
  });

  // A quantity of 0 takes the line out and leaves the other one.
  await changeMedicine('300004', 0);
  expect((await readMedicine()).products).toHaveLength(1);
});
