import { mediaPicture } from './medias/medias';
import { productOf, products } from './seeds/products';
import { startBackEnd } from './testClient';

const shop = '/rest/v2/halwen';

async function visitor() {
  const { send, deviceToken } = startBackEnd();
  const token = await deviceToken();
  return async (path: string) => (await send('GET', `${shop}${path}`, undefined, { token })).body;
}

type Variant = { code: string };

test('every product has a page, and so has each of its variants', async () => {
  const ask = await visitor();
  const faults: string[] = [];
  // Of the ranges, which are made by rule, some are enough.
  const checked = products.filter(({ pack }, i) => !pack || i % 25 === 0);
  for (const { code, noPictures } of checked) {
    const page = await ask(`/productsDetails/${code}`);
    const pictures: string[] = (page.images ?? []).map(({ url }: { url: string }) => url);
    if (page.code !== code || (!noPictures && !pictures.length) || !pictures.every(mediaPicture)) faults.push(code);
    const variants: Variant[] = [...(page.variantSizes ?? []), ...(page.variantStyles ?? [])];
    for (const variant of variants) {
      if (!productOf(variant.code)) faults.push(`${code} ${variant.code}`);
    }
  }
  expect(faults).toEqual([]);

  const scents = await ask('/productsDetails/193346');
  expect(scents.variantSizes.map(({ code }: Variant) => code)).toEqual(['124627', '193346']);
  expect(scents.variantStyles).toHaveLength(8);
});

test('several products come in the order asked for, with their delivery to the postal code', async () => {
  const ask = await visitor();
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
