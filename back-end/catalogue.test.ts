/*
 * Asks as a visitor with only a device token for several products at once, and checks their order
 * and delivery times.
 */
import { startBackEnd } from './testClient';

const shop = '/rest/v2/halwen';

async function visitor() {
  const { send, deviceToken } = startBackEnd();
  const token = await deviceToken();
  return async (path: string) => (await send('GET', `${shop}${path}`, undefined, { token })).body;
}

test('several products come in the order asked for, with their delivery to the postal code', async () => {
  const ask = await visitor();
  // The unknown code and the blank one vanish, while the repeated 100008 comes twice. The postal
  // code 4001 counts as far, which adds two days.
  const { multiSKUData } = await ask('/multiplesku/100008,100003,nothing,100008,?postalCode=4001');
  expect(multiSKUData).toMatchObject([
    {
      code: '100008-1',
      sku: '100008',
      price: { formattedValue: 'R\u00a099.99', grossPriceWithPromotionApplied: 89.99 },
    },
    { code: '100003', ETADetails: { minimumETA: 3, maximumETA: 3 } },
    { sku: '100008' },
  ]);
});

test('a list without products brings none', async () => {
  expect(await (await visitor())('/multiplesku/')).toEqual({ multiSKUData: [] });
});
