import AsyncStorage from '@react-native-async-storage/async-storage';
import { Utility } from './Utility';

const hour = 60 * 60 * 1000;

beforeEach(() => AsyncStorage.clear());
afterEach(() => jest.useRealTimers());

const stores = [
  ['plain', Utility.setValue, Utility.getValue],
  ['secure', Utility.setSecureValue, Utility.getSecureValue],
] as const;

describe.each(stores)('the %s store', (_name, write, read) => {
  test.each([
    ['at its last millisecond', 2, 2 * hour, 'kept'],
    ['a millisecond later', 2, 2 * hour + 1, null],
    ['half an hour', 0.5, 0.5 * hour + 1, null],
    ['0 hours: never', 0, 1000 * hour, 'kept'],
    ['no lifetime: never', undefined, 1000 * hour, 'kept'],
    ['a lifetime in the past', -1, 0, null],
  ])('a value lapses: %s', async (_case, hours, later, expected) => {
    jest.useFakeTimers({ now: 0, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
    await write('UserEmail', 'kept', hours);
    jest.setSystemTime(later);
    expect(await read('UserEmail')).toBe(expected);
    expect(await AsyncStorage.getAllKeys()).toHaveLength(expected ? 1 : 0);
  });

  test('calls take effect in their order, waited for or not', async () => {
    write('UserEmail', 'x'.repeat(50_000));
    write('UserEmail', 'last');
    expect(await read('UserEmail')).toBe('last');

    write('UserEmail', 'lapsed', -1);
    read('UserEmail'); // removes it
    write('UserEmail', 'new');
    await read('UserEmail');
    expect(await read('UserEmail')).toBe('new');
  });

  test('a damaged entry reads as nothing', async () => {
    await write('UserEmail', 'fine');
    const [place] = await AsyncStorage.getAllKeys();
    await AsyncStorage.setItem(place, 'damaged');
    expect(await read('UserEmail')).toBeNull();
  });
});

test('the secure store writes nothing readable, and takes a whole patient record', async () => {
  const record = { patient: { firstName: 'Zoë', notes: 'Penicillin 💊 '.repeat(5000) } };
  await Utility.setSecureJson('GetPharmacyProfileUrl', record);
  await Utility.setSecureValue('UserEmail', 'thandi@example.com');

  const written = JSON.stringify(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()));
  expect(written).not.toMatch(/thandi|patient|Penicillin/);
  expect(written).not.toContain(btoa('thandi@example.com').slice(0, 12));
  expect(await Utility.getSecureJson('GetPharmacyProfileUrl')).toEqual(record);
});

test('JSON reads take flags as they are and fail on a text that is no JSON, without quoting it', async () => {
  await Utility.setValue('IsLoggedIn', true);
  expect(await Utility.getJsonValue('IsLoggedIn')).toBe(true);

  await Utility.setJsonValue('OrderHistoryData', null);
  expect(await Utility.getJsonValue('OrderHistoryData')).toBeNull();
  expect(await Utility.getValue('OrderHistoryData')).toBe('null');

  await Utility.setSecureValue('FirstName', 'Thandi');
  await expect(Utility.getSecureJson('FirstName')).rejects.toThrow(/^The text is no JSON$/);
});

test('a list of secure keys is gone when its removal is over; false stays', async () => {
  await Utility.setSecureValue('UserEmail', 'thandi@example.com');
  await Utility.setSecureValue('ChatEnabled', false);
  await Utility.clearSecureValues(['UserEmail', 'ChatEnabled', 'DOB']);
  expect(await Utility.getSecureValue('UserEmail')).toBeNull();
  expect(await Utility.getSecureValue('ChatEnabled')).toBe(false);
});

test('a first drawing sees what was last read or written, and nothing that was removed', async () => {
  await Utility.setJsonValue('ShopLandingUrl', { name: 'Shop' });
  expect(Utility.knownText('ShopLandingUrl')).toBe('{"name":"Shop"}');

  const read = Utility.getValue('ShopLandingUrl'); // still under way when the removal begins
  const removed = Utility.clearMultipleValues(['ShopLandingUrl']);
  expect(Utility.knownText('ShopLandingUrl')).toBeNull();
  await Promise.all([read, removed]);
  expect(Utility.knownText('ShopLandingUrl')).toBeNull();
});
