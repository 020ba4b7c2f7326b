import { backEndAnswers, localBackEnd } from '../../../../test/backEnd';
import { signIn } from '../../../../test/signIn';
import { voucherOutcome } from './voucherOrders';

const sam = { name: 'Sam', mobile: '831234567', amount: 25_000 };
const lerato = { name: 'Lerato', mobile: '831112223', amount: 25_000 };

/** What the customer has bought on another phone, or a little earlier, while R250 for Sam and Lerato each are open. */
test.each([
  ['the same vouchers', [sam, lerato], 'paid'],
  ['vouchers of another sum', [sam, { ...lerato, amount: 5000 }], 'open'],
  ['one voucher of the same sum', [{ ...sam, amount: 50_000 }], 'open'],
  ['vouchers of the same sum for others', [sam, { ...lerato, mobile: '824445556' }], 'open'],
  ['two for one of them', [sam, sam], 'open'],
])('%s', async (_case, recipients, outcome) => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  const total = recipients.reduce((sum, { amount }) => sum + amount, 0);
  const order = { orderNumber: 'OH7', category: 'Gift Voucher Orders', status: 'completed', products: [], charged: 1 };
  const vouchers = [{ ...order, placed: '2027-01-02T10:00:00+0200', recipients, total }];
  await backEnd.control({ customer: { 'thandi@example.com': { vouchers } } });

  const open = [sam, lerato].map(({ name, mobile }) => ({
    recipientname: name,
    recipientphone: mobile,
    voucherAmount: 250,
  }));
  const page = { fromPage: 'vouchers', url: '', recipients: open } as const;
  expect(await voucherOutcome({ ...page, earlier: [] })).toBe(outcome);
  expect(await voucherOutcome({ ...page, earlier: ['OH7'] })).toBe('open');
  expect(await voucherOutcome(page)).toBe(outcome === 'paid' ? undefined : outcome); // it may be an earlier purchase
});

test.each([
  ['Completed', 'paid'],
  ['Cancelled', 'open'],
  ['delivered', undefined],
])('an order like this one that is %s', async (statusDisplay, outcome) => {
  const order = { orderNumber: 'OH7', category: 'Gift Voucher Orders', total: 'R 250.00', statusDisplay };
  backEndAnswers({
    'GET /rest/v2/halwen/halwenapp/customerOrders/orderHistory': { completedOrders: [order] },
    'GET /rest/v2/halwen/halwenapp/customerOrders/orderDetails/OH7': {},
  });
  const recipients = [{ recipientname: 'Sam', recipientphone: '831234567', voucherAmount: 250 }];
  expect(await voucherOutcome({ fromPage: 'vouchers', url: '', recipients, earlier: [] })).toBe(outcome);
});

test('an answer without a history is no news of a payment', async () => {
  await localBackEnd().control({ answer: { path: '/orderHistory', json: {} } });
  await signIn('thandi');
  expect(await voucherOutcome({ fromPage: 'vouchers', url: '', recipients: [], earlier: [] })).toBeUndefined();
});
