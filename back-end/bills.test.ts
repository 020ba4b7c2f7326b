/*
 * Runs the bill routes from end to end as a customer: verify a number, start a payment with the
 * reference that came back, press pay at the gateway, then ask for the outcome. `startPayer` wraps
 * these steps, and each test calls it for a payer of its own. Outcomes depend on how often they
 * were asked for since the payment, so the asks are awaited one after the other. The amount, in
 * rands, picks the ending.
 */
import { startShopper } from './testShopper';

type Kind = 'BILLPAYMENT' | 'TRAFFICFINES' | 'DSTV' | 'PREPAIDELECTRICITY';
/**
 * The member that carries the number for each kind. A payment request does not name its kind: the
 * back end takes that from the verified bill and looks for the number accordingly.
 */
const fields: Record<Kind, string> = {
  BILLPAYMENT: 'easypayNumber',
  TRAFFICFINES: 'noticeNumber',
  DSTV: 'customerNumber',
  PREPAIDELECTRICITY: 'meterNumber',
};

/** A customer who pays bills as the app does. */
async function startPayer(email?: string) {
  const shopper = await startShopper(email);
  const ask = (path: string, body: object) => shopper.ask('POST', `/utilityPayment/${path}`, body);
  const verify = (utilityType: Kind, number: string) =>
    ask('verifyUtilityDetails', { dataRequest: { utilityType, [fields[utilityType]]: number } });
  // `more` is spread last so that a test can replace a member, as with an `email` of null.
  const start = (kind: Kind, number: string, UIReferenceNumber: string, tenderAmount = '100.00', more = {}) =>
    ask('initiatePayment', {
      email: 'thandi@example.com',
      tenderAmount,
      dataRequest: { [fields[kind]]: number, billerName: 'Home', UIReferenceNumber },
      ...more,
    });
  /** Verifies and pays, and gives what leads to the outcome. */
  const payFor = async (kind: Kind, number: string, amount?: string) => {
    const { dataResponse } = await verify(kind, number);
    // Without an `amount` this passes undefined, and the default of `start`, 100.00, applies.
    const { guid, payuURL, payuReference } = await start(kind, number, dataResponse.UIReferenceNumber, amount);
    await shopper.press(payuURL + payuReference, 'pay');
    return guid as string;
  };
  const outcome = (guId: string) => ask('utilityOrderConfirmation', { userEmail: 'thandi@example.com', guId });
  const history = async () => (await ask('userUtilityOrderHistory', {})).orderDataList;
  return { ...shopper, ask, verify, start, payFor, outcome, history };
}

test('a meter is verified and paid once, and its tokens come at the second ask', async () => {
  const { verify, start, press, outcome, history, ask } = await startPayer();
  const { code, dataResponse } = await verify('PREPAIDELECTRICITY', 'W7070701');
  expect(code).toBe('Success');
  expect(dataResponse).toMatchObject({ utilityResponseMessage: 'Request successfully processed', minAmount: '0.0' });

  const { status, guid, payuURL, payuReference } = await start(
    'PREPAIDELECTRICITY',
    'W7070701',
    dataResponse.UIReferenceNumber,
  );
  expect(status).toBe('Success');
  // Asks before the payment are not counted. If these two were, the first ask after paying would
  // already be the third and bring the receipt.
  expect([await outcome(guid), await outcome(guid)]).toEqual([{}, {}]);
  // The order exists by now but is not charged, so the history still has just the 8 seeded ones.
  expect(await history()).toHaveLength(8);

  await press(payuURL + payuReference, 'pay');
  // A second press must not list the order again: the history below has one new entry before the 8
  // older ones.
  await press(payuURL + payuReference, 'pay');
  expect(await outcome(guid)).toEqual({});
  const paid = await outcome(guid);
  expect(paid).toMatchObject({
    code: 'Success',
    orderData: { totalAmount: '100.00', utilityBillerName: 'Home' },
    dataResponse: {
      prepaidElectricityData: { meter: 'W7070701', slipName: 'WATER SALE', saleToken: '1234 5678 9012 3456 7890' },
    },
  });
  expect(paid).not.toHaveProperty('refundStatus');
  const [newest, ...older] = await history();
  expect(newest).toMatchObject({ halwenOrderCode: guid, totalAmount: 'R 100.00', prepaidMeterType: 'WATER SALE' });
  expect(older).toHaveLength(8);
  // Both routes build the same receipt from the order, which holds for 100.00 because no special
  // ending belongs to that sum.
  expect(await ask('utilityOrderDetails', { halwenOrderCode: guid })).toEqual(paid);
});

test.each<[string, Kind, string, object]>([
  ['a minimum', 'BILLPAYMENT', '91100002', { utilityBillerPayable: true, minAmount: '1250.5' }],
  ['a fixed amount', 'BILLPAYMENT', '91100003', { correctAmount: '450.75' }],
  ['not payable', 'BILLPAYMENT', '91100004', { utilityBillerPayable: false }],
  ['another message', 'DSTV', '55667785', { utilityResponseMessage: 'Number not found' }],
  ['nothing owed', 'BILLPAYMENT', '91100007', { correctAmount: '0.0' }],
  [
    'a minimum for television',
    'DSTV',
    '10203042',
    { minAmount: '150', customerInitial: 'T', customerNumber: '10203042' },
  ],
])('verified: %s', async (_case, kind, number, dataResponse) => {
  const { verify } = await startPayer();
  // A bill that is not payable is still a "Success"; the refusal is inside `dataResponse`.
  expect(await verify(kind, number)).toMatchObject({ code: 'Success', dataResponse });
});

test('a refused fine has a code of its own, and a paid one cannot be paid again', async () => {
  const { verify, payFor } = await startPayer();
  expect(await verify('TRAFFICFINES', '02/4711/106')).toMatchObject({ code: 'Error' });
  await payFor('TRAFFICFINES', '02/4711/103', '1500');
  // No outcome has been asked for in between, so paying alone closes the fine.
  expect((await verify('TRAFFICFINES', '02/4711/103')).dataResponse.utilityBillerPayable).toBe(false);
});

test('only the number that was verified can be paid, by whom it was verified for', async () => {
  const { verify, start, send, signIn, record } = await startPayer();
  // This reference stays right throughout; each request below spoils one other thing: the number,
  // the amount, the e-mail address or the customer.
  const { UIReferenceNumber } = (await verify('PREPAIDELECTRICITY', '04123456781')).dataResponse;
  const refused = { status: 'Error' };
  expect(await start('PREPAIDELECTRICITY', '04123456780', UIReferenceNumber)).toEqual(refused);
  expect(await start('PREPAIDELECTRICITY', '', UIReferenceNumber)).toEqual(refused);
  expect(await start('PREPAIDELECTRICITY', '04123456781', UIReferenceNumber, '0.00')).toEqual(refused);
  expect(await start('PREPAIDELECTRICITY', '04123456781', UIReferenceNumber, '50', { email: null })).toEqual(refused);

  const token = await signIn('pieter@example.com');
  const dataRequest = { UIReferenceNumber, meterNumber: '04123456781' };
  const foreign = { email: 'pieter@example.com', tenderAmount: '50', dataRequest };
  const path = '/rest/v2/halwen/halwenapp/utilityPayment/initiatePayment';
  expect((await send('POST', path, foreign, { token })).body).toEqual(refused);
  // Read from the record, which lists unpaid orders as well: the refused requests have not left
  // even one of those.
  expect((await record()).billOrders).toHaveLength(8);
});

const tokens = { dataResponse: { prepaidElectricityData: expect.anything() } };
const noTokens = { dataResponse: expect.not.objectContaining(tokens.dataResponse) };
// The answers stand in the order of the asks. R65 is 6500 cents: its second ask succeeds without
// tokens, and its third has them.
test.each([
  ['61', [{}, {}, {}]],
  ['62', [{}, { refundStatus: 'Refunded', responseCode: 'A/12/3' }]],
  ['63', [{}, { code: 'Error', dataResponse: { utilityResponseMessage: 'Payment not Successful' } }]],
  ['65', [{}, { code: 'Success', ...noTokens }, { code: 'Success', ...tokens }]],
  ['66', [{}, { code: 'Success', refundStatus: null, responseCode: null, ...tokens }]],
])('a payment of R%s ends in its own way', async (amount, answers) => {
  const { payFor, outcome } = await startPayer();
  const guid = await payFor('PREPAIDELECTRICITY', '04123456781', amount);
  for (const answer of answers) expect(await outcome(guid)).toMatchObject(answer);
});

test('after a payment of R64 the first ask breaks off', async () => {
  const { payFor, outcome } = await startPayer();
  const guid = await payFor('PREPAIDELECTRICITY', '04123456781', '64');
  // The cut is thrown on instead of becoming an answer with `errors`, so the request itself
  // rejects. It has still been counted, which makes the next ask the second.
  await expect(outcome(guid)).rejects.toThrow('lost');
  expect(await outcome(guid)).toMatchObject({ code: 'Success' });
});

test('meters are saved once, renamed and removed', async () => {
  const { ask } = await startPayer('pieter@example.com');
  const saved = async () =>
    (await ask('fetchServiceByType', { serviceType: 'PREPAIDELECTRICITY' })).userSavedBillerDetailsList;
  const save = (meterNumber: string, billerName: string) =>
    ask('saveUserBillerDetails', { dataRequest: { utilityType: 'PREPAIDELECTRICITY', meterNumber, billerName } });
  // The new name of the meter travels as `customerFirstName` and comes back as `billerCustomName`.
  const edit = (action: string, pk: string, customerFirstName: string) =>
    ask('editOrDeleteMeterNumber', { action, pk, customerFirstName });

  // With no meter saved the list is missing, not empty; the same holds after the deletion at the
  // end.
  expect(await saved()).toBeUndefined();
  await save('07070707071', 'Home');
  expect(await save('07070707071', 'Beach house')).toEqual({ code: 'Success' });
  expect(await save('07070707078', 'Refused')).toEqual({ code: 'Error' });
  const [{ pk, ...meter }, ...others] = await saved();
  // Saving the same number again renamed the one entry, and the refused number was not added.
  expect([meter, others]).toEqual([{ billerDetails: '07070707071', billerCustomName: 'Beach house' }, []]);

  expect(await edit('update', pk, 'Granny')).toEqual({ code: '1' });
  expect(await edit('update', 'unknown', 'Granny')).toEqual({ code: '2' });
  expect((await saved())[0].billerCustomName).toBe('Granny');
  expect(await edit('delete', pk, 'Granny')).toEqual({ code: '0' });
  expect(await saved()).toBeUndefined();
});
