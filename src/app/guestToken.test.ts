import { localBackEnd } from '../../test/backEnd';
import { apiConstants } from '../core/apiConstants';
import { getService, renewDeviceTokenBy } from '../core/services';
import { Utility } from '../core/Utility';
import { getGuestToken } from './guestToken';

test('a visitor goes on when the token of the phone has lapsed, or nobody knows it any more', async () => {
  const backEnd = localBackEnd();
  renewDeviceTokenBy(getGuestToken);
  const askForShop = () => getService.serviceCall(apiConstants.ShopLandingUrl, {}, true);

  await Promise.all([askForShop(), askForShop()]);
  expect(await backEnd.requests('/oauth/token')).toHaveLength(1);

  await Utility.setSecureValue('TempAccessToken', 'of yesterday');
  expect(await askForShop()).toHaveProperty('errors');
  expect(await askForShop()).toHaveProperty('components');
});
