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

test('a repeat uses up one refill each time that it is ordered', async () => {
  const { post, record } = await thandi();
  const before = await record();
  const first = await post('/onlinescripts/rfm', repeat('OST-1002', '880021', 5004, 'a'));
  expect(first).toEqual({ code: 'Success', RFM: expect.stringMatching(/^\d+$/) });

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

const fromCart = (sku: string, orderNo: string, storeId: string, ostrandId = 'OST-1002') => ({
  cartDetails: { cartID: 'a', modifiedProducts: [{ sku, quantity: 2 }] },
  rfmDetails: {
    isForSelf: ostrandId === 'ME',
    patient: { patientIdentifier: { ostrandId } },
    script: { orderNo, pharmacy: { storeId } },
  },
});

test('medicine from the cart is ordered, and the cart is gone', async () => {
  const { post, record } = await thandi();
  const add = () => post('/pwaCart/otcCart', { products: [{ sku: '300004', quantity: 2 }] });
  const { cartID } = await add();
  const answer = await post('/pwaCart/otcCartCheckOut', fromCart('300004', 'a', '401'));
  expect(answer).toMatchObject({
    result: { code: '0' },
    totalFare: 'R 2,500.00',
    storeDetails: { storeId: '401' },
    productDetials: [{ sku: '300004', quantity: 2, totalPrice: 'R 2,500.00' }],
  });
  expect((await add()).cartID).not.toBe(cartID);

  const { medicationCart, medicationOrders, orders } = await record();
  expect(medicationCart).toEqual([['300004', 2]]);
  expect(medicationOrders).toHaveLength(1);
  expect(orders[0]).toMatchObject({ orderNumber: answer.orderNumber, category: 'Over-the-Counter orders' });
  expect(orders[1].orderNumber).toBe('OH100001');
});

test.each([
  ['of a planned refusal', fromCart('950007', 'a', '401'), '7'],
  ['to no store', fromCart('300004', 'a', ''), '1'],
  ['to a store without a pharmacy', fromCart('300004', 'a', '404'), '1'],
  ['of a shampoo', fromCart('100001', 'a', '401'), '1'],
  ['for a stranger’s child', fromCart('300004', 'a', '401', 'OST-1004'), '1'],
])('an order from the cart %s is refused', async (_case, order, code) => {
  const { post, record } = await thandi();
  expect(await post('/pwaCart/otcCartCheckOut', order)).toEqual({ result: { code } });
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
