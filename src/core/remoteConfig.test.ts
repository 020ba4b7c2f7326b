import { backEndAnswers, localBackEnd } from '../../test/backEnd';
import { cacheExpire, getConfigValue, setDefaultsConfig, setRemoteSettings } from './remoteConfig';

afterEach(() => jest.useRealTimers());

test('remote values go before the defaults', async () => {
  const backEnd = localBackEnd();
  await backEnd.control({ config: { maintenance: true, accountTime: 0, pharmacyTime: 0.5, softUpdateTime: 24 } });
  await Promise.all([setDefaultsConfig(), setRemoteSettings()]);
  expect(getConfigValue('maintenance')?.asBoolean()).toBe(true);
  expect(getConfigValue('forceUpdate')?.asBoolean()).toBe(false);
  expect(getConfigValue('versionNumber')?.asString()).toBe('mock'); // the installed version
  expect([cacheExpire('accountTime'), cacheExpire('pharmacyTime'), cacheExpire('softUpdateTime')]).toEqual([
    8, 0.5, 24,
  ]);
});

test('the app does not wait long for a slow service, and takes its values when they come', async () => {
  jest.useFakeTimers();
  let answer = (_values: object) => {};
  backEndAnswers({ 'GET /outside/config': () => new Promise((resolve) => (answer = resolve)) });
  const isReady = jest.fn();
  setRemoteSettings().then(isReady);
  await jest.advanceTimersByTimeAsync(4000);
  expect(isReady).toHaveBeenCalled();
  answer({ forceUpdate: 'true' });
  await jest.advanceTimersByTimeAsync(0);
  expect(getConfigValue('forceUpdate')?.asBoolean()).toBe(true);
});
