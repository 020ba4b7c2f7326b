/*
 * Checks that deals can be fetched and unlocked by the member whose card is named, and that the
 * products of a deal can be listed. Each test starts a back end of its own, so the unlocking in
 * the first can't reach the second.
 */
import { startBackEnd } from './testClient';

const promotions = '/rest/v2/halwen/promotions';
const card = { perklineID: '0211111111111', emailID: 'thandi@example.com' };

test('registering a card’s deals unlocks them, for that card alone', async () => {
  const { send, signIn } = startBackEnd();
  const token = await signIn('thandi@example.com', 'Rooibos&1=+a');
  const ask = async (path: string, body: object) => (await send('POST', `${promotions}/${path}`, body, { token })).body;

  const { promotionsList, ...offer } = await ask('fetchAppPromotions', card);
  expect(offer).toMatchObject({ code: 'SUCCESS', dealsLocked: true, promotionsToBeRegistered: true });
  // The list calls the identifier promotionID, but registering expects it as promoCode.
  const named = promotionsList.map((deal: Record<string, string>) => ({ promoCode: deal.promotionID }));
  expect(named).toHaveLength(3);

  const other = { perklineID: '0212222222222', emailID: 'pieter@example.com' };
  // Thandi is signed in but names Pieter's card, which is refused and leaves her deals locked.
  expect(await ask('registerAllPromotions', { ...other, promotionsList: named })).toHaveProperty('errors');
  expect(await ask('fetchAppPromotions', card)).toHaveProperty('dealsLocked', true);
  const { registerPromoList } = await ask('registerAllPromotions', { ...card, promotionsList: named });
  // Registering changes the lock alone; the deals come back just as they were fetched.
  expect(registerPromoList[0].promotionsList).toEqual(promotionsList);
  expect(await ask('fetchAppPromotions', card)).toHaveProperty('dealsLocked', false);
});

test('a deal lists its products, one that has none leaves the list out', async () => {
  const { send, signIn } = startBackEnd();
  const token = await signIn('pieter@example.com');
  const productsOf = async (promotionId: string) =>
    (await send('POST', `${promotions}/getProductsForAppPromo`, { promotionId }, { token })).body;
  const { code, productList } = await productsOf('PD2001');
  expect(code).toBe('PD2001');
  expect(productList).toEqual([
    expect.objectContaining({ code: '200001', stockStatus: 'outofstock', otcFlag: false }),
    expect.objectContaining({ code: '300001', otcFlag: true, pricevalue: 'R72.99' }),
    expect.objectContaining({ code: '100005' }),
  ]);
  // This deal is Pieter's but has no products, whereas PD1001 below isn't among his deals and
  // brings an error.
  expect(await productsOf('PD2002')).toEqual({ code: 'PD2002' });
  expect(await productsOf('PD1001')).toHaveProperty('errors');
});
