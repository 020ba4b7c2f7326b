import { startShopper } from './testShopper';

const recipients = [{ recipientname: 'Lerato', recipientphone: '831112223', voucherAmount: 250 }];
const init = '/payment/halwenapp/payu/voucher/init';

test('gift vouchers are an order once they are paid for, and none after a refusal', async () => {
  const { ask, press, record } = await startShopper('pieter@example.com');
  const start = () => ask('POST', init, { totalVoucherAmount: 250, payType: 'CREDITCARD', recipients });
  expect(await press(await start(), 'decline')).toBe('/halwen/en/giftVoucherCheckoutPage');
  expect((await record()).vouchers).toEqual([]);

  const next = await press(await start(), 'pay');
  expect(next).toBe('/halwen/en/giftVoucherCheckoutPage/orderConfirmation/OH100010');
  expect((await record()).vouchers).toEqual([expect.objectContaining({ total: 25000, charged: 1 })]);
  expect(await ask('GET', '/customerOrders/orderDetails/OH100010')).toMatchObject({
    deliveryMethod: 'Digital',
    total: 'R 250.00',
    digitalVoucher: { recipients: [{ recipientNumber: '831112223', recipientVoucherAmount: '250.00' }] },
  });
});

test.each([
  ['a phone number that is not nine digits', { recipients: [{ ...recipients[0], recipientphone: '27831112' }] }],
  ['a total that is not the sum', { totalVoucherAmount: 25 }],
])('refused: %s', async (_case, wrong) => {
  const { ask } = await startShopper();
  expect(await ask('POST', init, { totalVoucherAmount: 250, recipients, ...wrong })).toHaveProperty('errors');
});
