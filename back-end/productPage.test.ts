/*
 * Checks product pages, reviews and interests as a signed-in customer. Each test calls customer,
 * which starts a back end, signs in and returns ask and post; both put the shop's path before
 * their own and send the token along.
 */
import { mediaPicture } from './medias/medias';
import { productOf, products } from './seeds/products';
import { startBackEnd } from './testClient';

const shop = '/rest/v2/halwen';

async function customer() {
  const { send, signIn } = startBackEnd();
  const token = await signIn('pieter@example.com');
  return {
    ask: async (path: string) => (await send('GET', shop + path, undefined, { token })).body,
    post: async (path: string, body = {}) => (await send('POST', shop + path, body, { token })).body,
  };
}

type Variant = { code: string };

test('every product has a page, and so has each of its variants', async () => {
  const { ask } = await customer();
  // Faulty codes are gathered and compared at the end, so that one run names all the products that
  // fail instead of stopping at the first.
  const faults: string[] = [];
  // Of the ranges, which are made by rule, some are enough.
  const checked = products.filter(({ pack }, i) => !pack || i % 25 === 0);
  for (const { code, noPictures } of checked) {
    const page = await ask(`/productsDetails/${code}`);
    const pictures: string[] = (page.images ?? []).map(({ url }: { url: string }) => url);
    // The test with every is true for an empty list, so a product that ought to have pictures
    // needs the check of the length as well.
    if (page.code !== code || (!noPictures && !pictures.length) || !pictures.every(mediaPicture)) faults.push(code);
    const variants: Variant[] = [...(page.variantSizes ?? []), ...(page.variantStyles ?? [])];
    for (const variant of variants) {
      // A variant must lead to a product of its own; the page's code is noted beside it to show
      // where the broken one was offered.
      if (!productOf(variant.code)) faults.push(`${code} ${variant.code}`);
    }
  }
  expect(faults).toEqual([]);

  const scents = await ask('/productsDetails/193346');
  // The sizes of a page include the product that was asked for, and come cheapest first.
  expect(scents.variantSizes.map(({ code }: Variant) => code)).toEqual(['124627', '193346']);
  expect(scents.variantStyles).toHaveLength(8);
});

test('a review needs its texts and a rating, and reviewers choose among five pictures', async () => {
  const { ask, post } = await customer();
  const review = {
    headline: 'Lovely',
    comment: 'Soft hands',
    rating: '5',
    alias: 'Pieter Botha',
    avatar: 'emoji-2.svg',
  };
  expect(await post('/products/100003/reviews', review)).toEqual({ code: '00' });
  expect((await post('/products/100003/reviews', { ...review, rating: '6' })).code).toBe('01');
  // A comment of one space is empty once trimmed, so it counts as missing.
  expect((await post('/products/100003/reviews', { ...review, comment: ' ' })).code).toBe('01');
  // An unknown product is answered with errors, not with a review code, although the review itself
  // is whole.
  expect((await post('/products/1/reviews', review)).errors).toHaveLength(1);

  const { avatarList } = await ask('/products/avatars');
  expect(avatarList).toHaveLength(5);
  expect(avatarList.every(({ downloadUrl }: { downloadUrl: string }) => mediaPicture(downloadUrl))).toBe(true);
});

test('an interest in a product is kept once', async () => {
  const { ask, post } = await customer();
  const interest = { product: { code: '200001' } };
  // The second round repeats the first and must get the same answer; the list read afterwards
  // shows that it added nothing.
  for (const _time of [1, 2]) {
    const path = '/users/current/productinterests?productCode=200001&notificationType=BACK_IN_STOCK';
    expect(await post(path)).toEqual({ productInterestEntry: [interest] });
  }
  expect(await ask('/users/current/productinterests')).toEqual({ results: [interest] });
  expect((await post('/users/current/productinterests?productCode=1')).errors).toHaveLength(1);
});
