import type { CustomerOrderDetails, ParcelProgress } from './orderRecords';
import { statusOf } from './orderStatus';

const order = (deliveryMethod: string | undefined, ...parcels: ParcelProgress[]): CustomerOrderDetails => ({
  deliveryMethod,
  parcels: parcels.map((deliveryHighLevelTracking) => ({ value: { deliveryHighLevelTracking } })),
  deliveryAddress: { customer: { email: 't@example.com' }, address: { line1: '12 Main Road', line2: 'Flat 3' } },
});
const courier = 'Standard Courier';
const [out, delivered, dispatched] = [{ isOutOnDelivery: true }, { isDelivered: true }, { isDispatched: true }];
const processing = 'Thank you for your order! We are busy processing it.';
const update =
  'We’ll update you when the status of your order changes. We sent an order confirmation to t@example.com.';

test.each<[string, CustomerOrderDetails, string, string]>([
  [
    'both parcels are on the way',
    order(courier, out, out),
    'Your order is on its way to you.',
    'Your order will be delivered to 12 Main Road Flat 3,  between 11am and 2pm today. Please provide proof of ID to the driver delivering your order.',
  ],
  ['half is delivered', order(courier, delivered, dispatched), processing, update],
  [
    'half is delivered, half is on the way',
    order(courier, { ...out, ...delivered }, out),
    'Your order is on its way to you.',
    '',
  ],
  ['all is dispatched', order(courier, dispatched), 'Your order is dispatched.', update],
  ['nothing is packed', order(courier), processing, update],
  ['parcels are missing', { deliveryMethod: 'Click and Collect' }, processing, ''],
  [
    'completed without parcels',
    { ...order(courier), statusDisplay: 'Completed' },
    'Your order has been delivered.',
    '',
  ],
  [
    'ready in the store',
    order('Click and Collect', out),
    'Your order is ready for collection.',
    'Your order is ready for collection at Halwen Claremont. Please bring proof of ID with you.',
  ],
  ['collected', order('collect in store', delivered), 'Your order has been collected.', ''],
  ['medicine to pay in the store', order('', delivered), processing, 'We’ll sent an order confirmation to your email.'],
  ['medicine that was collected', { ...order(''), statusDisplay: 'completed' }, 'Your order has been collected.', ''],
  ['gift vouchers', order('SMS'), 'Vouchers purchased!', ''],
  ['another way of delivery', order('Drone', delivered), processing, update],
])('%s', (_case, record, headline, sentence) => {
  const status = statusOf(record, { displayName: 'Halwen Claremont' });
  expect(status.headline).toBe(headline);
  if (sentence) expect(status.sentence?.join('')).toBe(sentence);
});
