import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { clearLogoutCache } from '../../core/cacheGroups';
import { Utility } from '../../core/Utility';
import { SelectDeliveryMethodPage } from './SelectDeliveryMethodPage';

const params = {
  popCount: 1,
  userDetails: { firstName: 'Thandi', surname: null, emailAddress: null, contactNumber: null },
  request: { cart: { cartID: 'c1', products: [] }, source: 'HalwenApp' },
  productItems: { value: 1, currency: 'ZAR' as const, items: [] },
  billingAddress: {},
};

async function arrive(answer?: object) {
  const backEnd = localBackEnd();
  await clearLogoutCache();
  await Utility.clearSingleValue('ShopSelectUrl');
  await signIn('thandi');
  if (answer) await backEnd.control({ answer });
  await renderPage('SelectDeliveryMethodPage', SelectDeliveryMethodPage, params);
}

test('who wants a delivery is asked for an address', async () => {
  await arrive();
  await userEvent.press(await screen.findByText('Standard delivery'));
  expect(screen.queryByText('Parcel locker')).toBeNull();
  expect(openRoute()).toEqual({
    name: 'ConfirmNewDeliveryAddressDetailsPage',
    params: { ...params, popCount: 2, addressDetails: {}, code: '0' },
  });
});

test('who collects chooses a store first', async () => {
  await arrive();
  await userEvent.press(await screen.findByText('Store pick up'));
  await userEvent.press(await screen.findByText('Halwen V&A Waterfront'));
  await waitFor(() => expect(openRoute()?.name).toBe('ReturningUserShoppingPage'));
  expect(openRoute()?.params).toMatchObject({
    ...params,
    popCount: 2,
    code: '1',
    storeDetails: { name: 'Halwen V&A Waterfront', code: expect.stringMatching(/^\d+$/) },
  });
  expect(await Utility.getJsonValue('UpfrontData')).toMatchObject({ code: '1' });
});

test('a page that can’t be had is asked for again', async () => {
  await arrive({ path: '/shopselect', cut: 'before' });
  await userEvent.press(await screen.findByText('Retry'));
  expect(await screen.findByText('Standard delivery')).toBeOnTheScreen();
});
