import { startBackEnd } from './testClient';

const app = '/rest/v2/halwen/halwenapp';

test('an order of which only the number and the products are set stands in the history', async () => {
  const { send, control, signIn } = startBackEnd();
  const order = { orderNumber: 'OH1', products: [['100001', 2]] };
  await control({ customer: { 'pieter@example.com': { orders: [order] } } });

  const token = await signIn('pieter@example.com');
  const { body } = await send('GET', `${app}/customerOrders/orderHistory`, undefined, { token });
  expect(body.processingOrders).toEqual([
    expect.objectContaining({ orderNumber: 'OH1', category: 'Shopping Orders', total: 'R 165.98' }),
  ]);
});
