import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { clearLogoutCache } from '../../core/cacheGroups';
import { navigationRef } from '../../core/navigationRef';
import { Utility } from '../../core/Utility';
import type { AddressDetails } from '../location/places';
import { ConfirmNewDeliveryAddressPage } from './ConfirmNewDeliveryAddressPage';

const address = {
  ...{ line1: '9 Kloof Street', line2: 'Unit 2', suburb: 'Gardens', town: 'Cape Town' },
  ...{ province: 'Western Cape', pinCode: '8001' },
};
const handedOn = {
  userDetails: { firstName: 'Thandi', surname: 'Nkosi', emailAddress: 't@example.com', contactNumber: null },
  request: { cart: { cartID: 'c1', products: [] }, source: 'HalwenApp' },
  productItems: { value: 1, currency: 'ZAR' as const, items: [] },
  billingAddress: {},
};

async function arrive(addressDetails: AddressDetails) {
  const backEnd = localBackEnd();
  await clearLogoutCache();
  await signIn('thandi');
  const params = { ...handedOn, popCount: 2, code: '0', addressDetails };
  await renderPage('ConfirmNewDeliveryAddressDetailsPage', ConfirmNewDeliveryAddressPage, params);
  await ready();
  return { ...backEnd, saved: async () => (await backEnd.customer('thandi@example.com')).addresses };
}
const ready = () => waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
const press = async (name: string | RegExp, role = 'button') => {
  await userEvent.press(await screen.findByRole(role, { name }));
  await ready();
};

test('a new address is saved once, and is where orders go from then on', async () => {
  const backEnd = await arrive({});
  expect(screen.getByText('Add new delivery address')).toBeOnTheScreen();
  await press('Save address');
  for (const field of ['street address', 'suburb', 'city/town', 'province', 'postal code', 'address name']) {
    expect(screen.getByText(`Please provide a valid ${field}`)).toBeOnTheScreen();
  }

  fireEvent.changeText(screen.getByLabelText('Street address'), '1 Kloof');
  await userEvent.press(await screen.findByText('Gardens, Cape Town, South Africa'));
  await waitFor(() => expect(screen.getByLabelText('Suburb')).toHaveProp('value', 'Gardens'));
  await press('Home', 'radio');
  const save = screen.getByRole('button', { name: 'Save address' });
  await act(async () => {
    fireEvent.press(save);
    fireEvent.press(save);
  });
  await waitFor(() => expect(openRoute()?.name).toBe('ReturningUserShoppingPage'));
  const found = (await backEnd.saved()).filter(({ line1 }: AddressDetails) => line1 === '1 Kloof Street');
  expect(found).toMatchObject([{ type: 'Home', suburb: 'Gardens', pinCode: '8001' }]);
  const [{ pk }] = found;
  expect(openRoute()?.params).toMatchObject({ ...handedOn, popCount: 3, code: '0', addressDetails: { pk } });
  expect(await Utility.getJsonValue('UpfrontData')).toMatchObject({
    code: '0',
    pk,
    type: 'Home',
    data: { pk, newAddress: '0', suburb: 'Gardens' },
  });

  const count = (await backEnd.saved()).length;
  await act(async () => navigationRef.goBack());
  await press('Office', 'radio');
  await press('Save address');
  expect(await backEnd.saved()).toHaveLength(count);
  expect((await backEnd.saved()).find((entry: AddressDetails) => entry.pk === pk)).toMatchObject({ type: 'Office' });
});

test.each([
  ['never arrives', { cut: 'before' }],
  ['arrives, but its answer is lost', { cut: 'after' }],
  ['is refused', { json: { errors: [{ type: 'ServerError', message: 'x' }] }, status: 500 }],
])('an address whose request %s is saved once in the end', async (_case, failure) => {
  const backEnd = await arrive({ ...address, type: 'Home' });
  await backEnd.control({ answer: { path: '/halwenapp/address', method: 'POST', ...failure } });
  await press('Save address');
  if (openRoute()?.name !== 'ReturningUserShoppingPage') {
    expect(screen.getByText(/^Please try again, come back later/)).toBeOnTheScreen();
    await press('Save address');
  }
  expect(openRoute()?.name).toBe('ReturningUserShoppingPage');
  expect(await backEnd.saved()).toHaveLength(4);
});

test('a saved address takes the place of the one that was chosen before, and is corrected', async () => {
  const backEnd = await arrive(address);
  expect(screen.getByText('Confirm new delivery address')).toBeOnTheScreen();
  expect(screen.getByLabelText('Street address')).toHaveProp('value', '9 Kloof Street');

  await press('Use saved address instead');
  await press(/^Office/);
  expect(screen.getByLabelText('Street address')).toHaveProp('value', '5 Long Street');
  expect(screen.getByRole('radio', { name: 'Office' })).toBeChecked();
  fireEvent.changeText(screen.getByLabelText('Street address'), '7 Long Street');
  await press('Save address');
  expect(openRoute()?.params).toMatchObject({ addressDetails: { pk: '8802', line1: '7 Long Street' } });
  expect(await backEnd.saved()).toHaveLength(3);
});

test('saved addresses that cannot be had are no empty address book', async () => {
  const backEnd = await arrive(address);
  await backEnd.control({ answer: { path: '/fetchAddress', status: 500, json: {} } });
  await press('Use saved address instead');
  await press(/^Retry/);
  await press(/^Office/);
  expect(screen.getByLabelText('Street address')).toHaveProp('value', '5 Long Street');
});

test.each([
  ['a postal code that the server refuses', { ...address, pinCode: '9906' }, 'Please provide a valid postal code'],
  ['a refusal with a reason', { ...address, pinCode: '9905' }, 'This address was refused'],
])('%s: the form stays, and nothing is chosen', async (_case, given, message) => {
  await arrive({ ...given, type: 'Home' });
  await press('Save address');
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(openRoute()?.name).toBe('ConfirmNewDeliveryAddressDetailsPage');
  expect(await Utility.getJsonValue('UpfrontData')).toBeNull();
});
