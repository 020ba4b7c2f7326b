/*
 * Reads order history and order details as a signed-in customer and compares the answers. The
 * first test puts a nearly empty order into a customer's record through control before it signs
 * in, the second reads the seeded orders and changes nothing. The expected values follow the
 * seeds, so both have to change together.
 */
import { startBackEnd } from './testClient';
import { startShopper } from './testShopper';

const app = '/rest/v2/halwen/halwenapp';

test('an order of which only the number and the products are set stands in the history', async () => {
  const { send, control, signIn } = startBackEnd();
  const order = { orderNumber: 'OH1', products: [['100001', 2]] };
  await control({ customer: { 'pieter@example.com': { orders: [order] } } });

  const token = await signIn('pieter@example.com');
  const { body } = await send('GET', `${app}/customerOrders/orderHistory`, undefined, { token });
  // The order that was set names no status, category or total, yet it comes back among the
  // processing ones with a total for two of product 100001.
  expect(body.processingOrders).toEqual([
    expect.objectContaining({ orderNumber: 'OH1', category: 'Shopping Orders', total: 'R 165.98' }),
  ]);
});

test("Thandi's orders have come to different stages", async () => {
  const { ask } = await startShopper();
  const details = (number: string) => ask('GET', `/customerOrders/orderDetails/${number}?source=halwenApp`);
  const history = await ask('GET', '/customerOrders/orderHistory');
  const numbers = (orders: { orderNumber: string }[]) =>
    orders.map(({ orderNumber }) => orderNumber.slice(-1)).join('');
  // The last digits show the split and the sequence at once: OH100001 becomes 1, and both lists
  // have to come newest first.
  expect([numbers(history.processingOrders), numbers(history.completedOrders)]).toEqual(['1234', '56789']);

  expect(await details('OH100001')).toMatchObject({ deliveryMethod: 'Standard Courier', parcels: [] });
  expect(await details('OH100002')).toMatchObject({
    deliveryMethod: '',
    total: 'R 1,250.00',
    deliveryAddress: { address: { companyName: '401' } },
    parcels: [{ value: { parcel: [{ sku: '300004', total: 'R1,250.00' }] } }],
  });
  const onTheWay = { isDispatched: true, isOutOnDelivery: true, isDelivered: false, deliveredDate: '' };
  expect((await details('OH100003')).parcels).toMatchObject([
    { value: { trackingID: 'HW1000031', deliveryHighLevelTracking: onTheWay } },
    { value: { trackingID: 'HW1000032', deliveryHighLevelTracking: onTheWay } },
  ]);
  expect(await details('OH100004')).toMatchObject({
    deliveryMethod: 'Click and Collect',
    delivery: 'FREE',
    payment: { payType: 'eBucks:R 100.00::|payu:R 145.00' },
  });
  const [delivered] = (await details('OH100005')).parcels;
  expect(delivered.value.parcel).toHaveLength(7);
  // Date and time are held to their form alone, but the delivery has to be the last step in the
  // list.
  expect(delivered.value.deliverylowLevelTracking.at(-1)).toEqual({
    statusDate: expect.stringMatching(/^\d\d \w{3} \d{4}$/),
    statusTime: expect.stringMatching(/^\d\d:\d\d:\d\d [AP]M$/),
    statusText: 'Delivered to customer',
  });
  expect((await details('OH100009')).unDeliveredProducts.products).toMatchObject([{ sku: '200001' }]);
});
