import { startBackEnd } from './testClient';

const app = '/rest/v2/halwen/halwenapp';

type Lines = [code: string, quantity: number][];
type Payment = { payType?: string; cashback?: string };

const address = { line1: '12 Main Road', suburb: 'Claremont', town: 'Cape Town', pinCode: '7708' };

/** A customer who shops as the app does: fills the cart, checks out, starts a payment and presses buttons there. */
export async function startShopper(email = 'thandi@example.com', password?: string) {
  const backEnd = startBackEnd();
  const token = await backEnd.signIn(email, password ?? (email.startsWith('thandi') ? 'Rooibos&1=+a' : undefined));
  const ask = async (method: string, path: string, body?: object) =>
    (
      await backEnd.send(method, path.startsWith('/eBucks') || path.startsWith('/payment') ? path : app + path, body, {
        token,
      })
    ).body;

  const cartRequest = async () => {
    const { cartID, products = [] } = (await ask('POST', '/pwaExistingCart', {})).cart;
    return { cartID, products: products.map(({ sku, quantity }: Record<string, unknown>) => ({ sku, quantity })) };
  };
  const fill = (...lines: Lines) =>
    ask('POST', '/pwaCart', { cart: { products: lines.map(([sku, quantity]) => ({ sku, quantity })) } });
  const delivery = (storeCode?: string) => ({
    deliveryModeforCheckout: storeCode ? 'clickCollect' : 'standard-gross',
    clickAndCollectStoreID: storeCode ?? 'NA',
    addresses: storeCode
      ? [{ ...address, type: 'billing' }]
      : [
          { ...address, type: 'delivery' },
          { ...address, type: 'billing' },
        ],
  });
  const checkOut = async (storeCode?: string, more = {}) =>
    ask('POST', '/pwaCheckout', { cart: await cartRequest(), delivery: delivery(storeCode), ...more });
  const pay = async ({ payType = 'CREDITCARD', cashback = '0.00' }: Payment = {}, storeCode?: string, more = {}) =>
    ask('POST', '/pwaPayment', {
      cart: await cartRequest(),
      delivery: delivery(storeCode),
      payment: { payType, isCashbackUsed: Number(cashback) !== 0, cashbackUsedAmount: cashback },
      ...more,
    });
  /** Presses a button on the gateway's page and gives the path that comes next. */
  const press = async (address: string, button: string) => {
    const answer = await backEnd.app.request(address, {
      method: 'POST',
      headers: { 'content-type': 'application/x-www-form-urlencoded' },
      body: `press=${button}`,
    });
    return answer.headers.get('location');
  };
  const record = async () => (await backEnd.send('GET', `/control/customer/${email}`)).body;
  return { ...backEnd, ask, cartRequest, fill, checkOut, pay, press, record };
}
