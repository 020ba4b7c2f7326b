import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { clearLogoutCache } from '../../core/cacheGroups';
import { Utility } from '../../core/Utility';
import { checkoutPage, type ReturningShopperParams } from '../cart/checkoutParams';
import { priceCart } from '../cart/priceCart';
import type { ShoppingMode } from '../location/shoppingMode';
import { ReturningUserShoppingPage } from './ReturningUserShoppingPage';

const home = {
  ...{ line1: '12 Main Road', line2: 'Flat 3', suburb: 'Claremont', town: 'Cape Town' },
  ...{ province: 'Western Cape', pinCode: '7708' },
};
const delivered: ShoppingMode = {
  code: '0',
  data: { ...home, type: 'home', newAddress: '0' },
  pk: '8801',
  type: 'home',
};
const collected: ShoppingMode = {
  code: '1',
  data: { name: '401', displayName: 'Halwen Claremont', address: { line1: 'Cavendish Corner', postalCode: '7700' } },
};
const thandi = {
  ...{ firstName: 'Thandi', surname: 'Nkosi' },
  ...{ emailAddress: 'thandi@example.com', contactNumber: '0821234567' },
};
const soap: [string, number] = ['100005', 2];

/** Opens the page as the cart does. */
async function arrive(
  mode: ShoppingMode,
  { cart = [soap], ...more }: { cart?: [string, number][]; [param: string]: unknown } = {},
) {
  const backEnd = localBackEnd();
  await clearLogoutCache();
  await signIn('thandi');
  await backEnd.control({ customer: { 'thandi@example.com': { cart } } });
  const { priced } = await priceCart({ postalCode: '' });
  if (!priced) throw new Error('The cart has no price');
  const [, { params }] = await checkoutPage(priced, mode);
  const route = { ...(params as ReturningShopperParams), userDetails: thandi, ...more };
  await renderPage('ReturningUserShoppingPage', ReturningUserShoppingPage, route);
  return { ...backEnd, request: params.request, checkouts: () => backEnd.requests('/pwaCheckout') };
}

const ready = () => waitFor(() => expect(screen.queryByRole('progressbar', { name: 'Loading...' })).toBeNull());
const press = async (name: string | RegExp) => {
  await userEvent.press(await screen.findByRole('button', { name }));
  await ready();
};
const fill = async (fields: Record<string, string>) => {
  for (const [label, text] of Object.entries(fields)) {
    const [field] = (await screen.findAllByLabelText(label)).slice(-1); // its sheet may bear the same name
    fireEvent.changeText(field, text);
  }
};

test('an order is delivered to the saved address, with a note, and billed there', async () => {
  const backEnd = await arrive(delivered);
  await Utility.setSecureValue('CashBackAmount', '25.00');
  expect(screen.getByText('Home 12 Main Road Flat 3, Claremont')).toBeOnTheScreen();

  await press(/Add special instructions/);
  await press('Save instructions');
  expect(screen.getByText('Please enter special instructions')).toBeOnTheScreen();
  await fill({ 'Special instructions': ' Ring twice ' });
  await press('Save instructions');
  await press('Continue');

  expect((await backEnd.checkouts())[0].body).toEqual({
    ...backEnd.request,
    delivery: {
      deliveryModeforCheckout: 'standard-gross',
      clickAndCollectStoreID: 'NA',
      addresses: [{ pinCode: '7708' }],
    },
  });
  expect(openRoute()).toMatchObject({
    name: 'CheckOutOrderDetailsPage',
    params: {
      code: '0',
      data: { total: '250.00', fee: '60.00', cashback: '112.50', storeID: '', eBucks: '0.00' },
      request: {
        customer: { uid: 'thandi@example.com', firstName: 'Thandi', lastName: 'Nkosi', mobile: '0821234567' },
        delivery: {
          addresses: [
            { ...home, type: 'delivery', deliveryInstruction: 'Ring twice' },
            { ...home, type: 'billing', deliveryInstruction: '' },
          ],
        },
      },
    },
  });
  expect(await Utility.getSecureValue('CashBackAmount')).toBe('0.00');
  expect(await Utility.getJsonValue('CheckoutCache')).toHaveProperty('cart.sourcingEntries');
});

test('an order that is collected needs an address for its bill', async () => {
  const backEnd = await arrive(collected);
  await press('Continue');
  expect(await screen.findByText('Please provide a valid billing address.')).toBeOnTheScreen();
  expect(await backEnd.checkouts()).toEqual([]);

  await press(/Add a separate billing address/);
  await fill({ 'Street address': '5 Long Street', Suburb: "D'Urban", 'City/town': 'Cape Town', 'Postal code': '0000' });
  await press('Confirm');
  for (const field of ['suburb', 'province', 'postal code']) {
    expect(screen.getByText(`Please provide a valid ${field}`)).toBeOnTheScreen();
  }
  await fill({ Suburb: 'Gardens', 'Postal code': '8001' });
  await userEvent.press(screen.getByRole('button', { name: 'Province' }));
  await userEvent.press(await screen.findByText('Western Cape'));
  await press('Confirm');
  expect(await screen.findByText('5 Long Street, Gardens')).toBeOnTheScreen();

  await press('Continue');
  expect((await backEnd.checkouts())[0].body.delivery).toEqual({
    deliveryModeforCheckout: 'clickCollect',
    clickAndCollectStoreID: '401',
    addresses: [{ pinCode: '7700' }],
  });
  expect(openRoute()?.params).toMatchObject({
    code: '1',
    data: { storeID: '401', total: '190.00', fee: '0.00' },
    request: { delivery: { addresses: [{ line1: '5 Long Street', pinCode: '8001', type: 'billing' }] } },
  });
});

test.each([
  ['no store', collected, { storeDetails: undefined }, 'Please select a valid store.'],
  ['a store without a code', collected, { storeDetails: { name: 'X', code: ' ' } }, 'Please select a valid store.'],
  ['a blank street', delivered, { addressDetails: { ...home, line1: ' ' } }, /valid delivery address\.$/],
])('%s: nothing is sent', async (_case, mode, more, message) => {
  const backEnd = await arrive(mode, more);
  await press('Continue');
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(await backEnd.checkouts()).toEqual([]);
});

test('both ways keep their place while the customer looks at the other', async () => {
  await arrive(delivered);
  await userEvent.press(screen.getByText('Store pick up'));
  expect(screen.getByText('Add store details')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('Delivery'));
  expect(screen.getByText('Home 12 Main Road Flat 3, Claremont')).toBeOnTheScreen();
});

test('nobody’s order is not sent: who it is for has to be told first', async () => {
  const nobody = { firstName: null, surname: null, emailAddress: null, contactNumber: null };
  const backEnd = await arrive(delivered, { userDetails: nobody });
  await press('Continue');
  for (const field of ['firstname', 'surname', 'email address', 'contact number']) {
    expect(await screen.findByText(`Please provide a valid ${field}`)).toBeOnTheScreen();
  }
  expect(await backEnd.checkouts()).toEqual([]);

  await fill({ 'First name': 'Sipho', Surname: 'Dube', 'Email address': 'sipho@example.com ' });
  await fill({ 'Contact number': '083 555 0100' });
  await press('Confirm');
  await press('Continue');
  expect(openRoute()?.params).toMatchObject({
    request: { customer: { email: 'sipho@example.com', firstName: 'Sipho', mobile: '0835550100' } },
  });
});

test('two taps are one checkout', async () => {
  const backEnd = await arrive(delivered);
  const button = screen.getByRole('button', { name: 'Continue' });
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await waitFor(() => expect(openRoute()?.name).toBe('CheckOutOrderDetailsPage'));
  expect(await backEnd.checkouts()).toHaveLength(1);
});

const sorry = /^Sorry, it looks like something went wrong/;
test.each([
  ['5', '920005', /^Payment is in progress for this basket/],
  ['6', '920006', 'Please provide a valid billing postal code'],
  ['10', '920010', /^Perkline locked/],
  ['a code that nobody knows', '920077', sorry],
  ['no price for the delivery', '920000', sorry],
])('refused with %s: the customer reads why, and stays', async (_case, product, message) => {
  await arrive(delivered, { cart: [[product, 1]] });
  await press('Continue');
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(openRoute()?.name).toBe('ReturningUserShoppingPage');
});

test.each([
  ['never arrives', { cut: 'before' }],
  ['arrives, but its answer is lost', { cut: 'after' }],
  ['is answered with an error page', { status: 500, text: '<h1>Server error</h1>' }],
])('a checkout that %s can be placed again', async (_case, failure) => {
  const backEnd = await arrive(delivered);
  await backEnd.control({ answer: { path: '/pwaCheckout', ...failure } });
  await press('Continue');
  expect(await screen.findByText(sorry)).toBeOnTheScreen();
  await press('Continue');
  expect(openRoute()?.name).toBe('CheckOutOrderDetailsPage');
});

test.each(['2', '25', '26'])('code %s: the cart looks at its stock again', async (code) => {
  const backEnd = await arrive(delivered);
  await backEnd.control({ answer: { path: '/pwaCheckout', json: { status: { code } } } });
  await press('Continue');
  expect(openRoute()?.name).toBe('PreviousPage');
  expect(await Utility.getJsonValue('ExistingCart')).toEqual(backEnd.request);
  expect(await Utility.getValue('SourcingErrorMessage')).toBe(true);
});

test('what was taken out of the cart on another phone stays out', async () => {
  const backEnd = await arrive(delivered, { cart: [soap, ['100035', 1]] });
  await backEnd.control({ customer: { 'thandi@example.com': { cart: [soap] } } });
  await press('Continue');
  expect(openRoute()?.name).toBe('PreviousPage');
  expect((await priceCart()).priced?.cart.products).toEqual([expect.objectContaining({ sku: soap[0] })]);
});

const tooMuch = {
  cart: {
    sourcingEntries: [{}],
    deliveryModes: [{ deliveryMode: 'standard-gross', totalPriceWithDeliveryFee: '120.00' }],
  },
  customer: { ebucks: { EBucksAmt: '150' } },
};
test('more eBucks than the order costs can be taken off again', async () => {
  const backEnd = await arrive(delivered);
  const answers = ['Request unsuccessful', 'Successful'].map((responseMessage) => ({
    path: '/canceleBucksPayment',
    json: JSON.stringify({ eBucksData: { responseMessage } }),
  }));
  await backEnd.control({ answer: [{ path: '/pwaCheckout', json: tooMuch, times: 2 }, ...answers] });
  await press('Continue');
  expect(await screen.findByText(/made an eBucks payment of eB1500\.00\(R150\.00\) that exceeds/)).toBeOnTheScreen();
  await press('Remove eBucks');
  expect(await screen.findByText(/^Please try again, come back later/)).toBeOnTheScreen();
  expect(await Utility.getSecureValue('EBucksAmount')).toBe('150');

  await press('Continue');
  await press('Remove eBucks');
  expect(await screen.findByText('eBucks Removed.')).toBeOnTheScreen();
  expect(await Utility.getSecureValue('EBucksAmount')).toBe('0');
  await press('Continue');
  expect(openRoute()?.name).toBe('CheckOutOrderDetailsPage');
});
