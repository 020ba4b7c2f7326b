import { backEndAnswers } from '../../../test/backEnd';
import { dBConstants } from '../../core/dBConstants';
import { Utility } from '../../core/Utility';
import * as device from '../../platform/device';
import { deviceSecret, renewDeviceToken } from './deviceToken';

const registration = 'POST /rest/v2/halwen/customerids/oauthclient';
const grant = 'POST /authorizationserver/oauth/token';

const keptToken = () => Utility.getSecureValue(dBConstants.TempAccessToken);

test.each(['02', '03'])('a registration answered with "%s" brings a token, which is kept', async (code) => {
  backEndAnswers({ [registration]: { code }, [grant]: { access_token: `token${code}`, expires_in: 7199 } });

  expect(await renewDeviceToken()).toEqual({ accessToken: `token${code}`, message: '' });

  expect(await keptToken()).toBe(`token${code}`);
});

test('a token lasts its whole hours, and one under an hour has no end', async () => {
  jest.useFakeTimers({ now: 0, doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'setTimeout'] });
  const keptAfter = async (expires_in: number, minutes: number) => {
    jest.setSystemTime(0);
    backEndAnswers({ [registration]: { code: '03' }, [grant]: { access_token: 't', expires_in } });
    await renewDeviceToken();
    jest.setSystemTime(minutes * 60_000);
    return keptToken();
  };
  expect([await keptAfter(7199, 59), await keptAfter(7199, 61), await keptAfter(3599, 999)]).toEqual(['t', null, 't']);
  jest.useRealTimers();
});

test.each([
  [{ code: '01' }, expect.stringContaining('Please try again')],
  [{ errors: [{ message: 'Closed for today' }] }, 'Closed for today'],
])('a refused registration asks for no token and leaves the kept one: %j', async (answer, message) => {
  await Utility.setSecureValue(dBConstants.TempAccessToken, 'earlier');
  backEndAnswers({ [registration]: answer });

  expect(await renewDeviceToken()).toEqual({ accessToken: undefined, message });

  expect(await keptToken()).toBe('earlier');
});

test('a phone that cannot say which it is gets a secret of its own, always the same', async () => {
  const usual = await deviceSecret();
  jest.spyOn(device, 'getUniqueId').mockRejectedValue(new Error('No store'));

  const own = await deviceSecret();

  expect(own).toMatch(/^[a-z]{12}$/);
  expect(await deviceSecret()).toBe(own);
  expect(usual).toMatch(/^[0-9a-f]{64}$/);
});
