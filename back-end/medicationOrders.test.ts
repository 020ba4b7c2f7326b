import { startBackEnd } from './testClient';

const app = '/rest/v2/halwen/halwenapp';

async function thandi() {
  const { send, signIn } = startBackEnd();
  const token = await signIn('thandi@example.com', 'Rooibos&1=+a');
  return {
    post: async (path: string, body: object) => (await send('POST', app + path, body, { token })).body,
    record: async () => (await send('GET', '/control/customer/thandi@example.com')).body,
  };
}

const repeat = (ostrandId: string, ostrandScriptNo: string, itemId: number, orderNo: string) => ({
  isForSelf: ostrandId === 'OST-1001',
  patient: { patientIdentifier: { ostrandId }, patientDetails: { firstName: 'Somebody', allergies: null } },
  script: { orderNo, pharmacy: { storeId: '410' }, scriptLines: [{ itemId, ostrandScriptNo }] },
});

test('a repeat is booked once for each order number and uses up one refill', async () => {
  const { post, record } = await thandi();
  const before = await record();
  const first = await post('/onlinescripts/rfm', repeat('OST-1002', '880021', 5004, 'a'));
  expect(first).toEqual({ code: 'Success', RFM: expect.stringMatching(/^\d+$/) });
  expect(await post('/onlinescripts/rfm', repeat('OST-1002', '880021', 5004, 'a'))).toEqual(first);

  const { scripts, patient, medicationOrders } = await record();
  expect(medicationOrders).toMatchObject([{ orderNo: 'a', number: first.RFM }]);
  expect(scripts.dependants[1].scriptCurrent[0].scriptLines[0]).toMatchObject({
    repeatNumber: 1,
    blockRepeatScript: true,
  });
  expect(scripts.patient).toEqual(before.scripts.patient);
  expect(patient).toEqual(before.patient);

  expect((await post('/onlinescripts/rfm', repeat('OST-1002', '880021', 5004, 'b'))).RFM).not.toBe(first.RFM);
});

test.each([
  ['for a stranger', { patient: { patientIdentifier: { ostrandId: 'OST-1004' } } }, '04'],
  ['for a child, called the customer’s own', { isForSelf: true }, '04'],
  ['for nobody', { patient: {}, isForSelf: false }, '04'],
  ['of somebody else’s medicine', repeat('OST-1001', '880021', 5004, 'a'), '04'],
  ['without a store', { script: { orderNo: 'a', pharmacy: {} } }, '01'],
  ['without medicine or photo', { script: { orderNo: 'a', pharmacy: { storeId: '410' }, scriptImage: [''] } }, '04'],
  ['of a planned refusal', { script: { orderNo: 'a', additionalComments: 'code01' } }, '01'],
])('an order %s is refused', async (_case, change, code) => {
  const { post, record } = await thandi();
  const order = { ...repeat('OST-1002', '880021', 5004, 'a'), ...change };
  expect(await post('/onlinescripts/rfm', order)).toEqual({ code, message: [expect.any(String)] });
  expect((await record()).medicationOrders).toEqual([]);
});

test.each([
  ['7 Beach Road Sea Point 8005', { isDeliveryPossible: true, storeID: '410', storeName: 'Halwen Sea Point' }],
  ['3 Marine Parade, Durban', { isDeliveryPossible: false }],
  ['5 Long Street Gardens 8001', { errors: [{ message: expect.any(String) }] }],
])('medicine to %s', async (address, answer) => {
  const { post } = await thandi();
  expect(await post('/onlinescripts/deliveryAddressValidation', { address })).toMatchObject(answer);
});
