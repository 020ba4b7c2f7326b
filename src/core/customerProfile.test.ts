import { backEndAnswers, localBackEnd } from '../../test/backEnd';
import { signIn } from '../../test/signIn';
import { checkTempData, getAppVersion, updateDataItems } from '../app/backgroundRefresh';
import { clearAccountCache, clearLogoutCache } from './cacheGroups';
import { getCustomerDetails, setUserData } from './customerProfile';
import type { StorageKey } from './dBConstants';
import { Utility } from './Utility';

const found = { result: { code: '0' } };

test('a profile is fetched once and kept, and the outside services hear whose it is', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  expect(await getCustomerDetails()).toBe(true);
  expect(await getCustomerDetails()).toBe(true);

  expect(await backEnd.requests('/users/current/new')).toHaveLength(1);
  expect(await Utility.getSecureValue('FirstName')).toBe('Thandi');
  expect(await Utility.getSecureValue('MobileNumber')).toBe('0821234567');
  expect(await Utility.getSecureValue('BabyClub')).toBe(true);
  expect(await Utility.getSecureJson('LoyaltyDetails')).toHaveProperty('pointsStatement');
  expect((await backEnd.events('marketing'))[0]).toMatchObject({
    name: 'setContactKey',
    data: { contactKey: 'P1001' },
  });
});

test.each([
  [100019, []],
  [100020, ['BabyClub']],
  [100025, ['BabyClub']],
  [100026, []],
  [100007, ['SeniorsClub']],
  [100042, ['BodyShop']],
  [100012, ['BlueCard']],
  [100004, ['NewEnrollment']],
  [100011, ['PerklineGold']],
  [100013, ['PerklineStaff']],
])('segment %i', async (segmentID, expected) => {
  await clearAccountCache();
  await setUserData({ ...found, segmentDetails: [{ segmentID }] });
  const flags: StorageKey[] = [
    'BabyClub',
    'SeniorsClub',
    'BodyShop',
    'BlueCard',
    'NewEnrollment',
    'PerklineGold',
    'PerklineStaff',
  ];
  const values = await Promise.all(flags.map((key) => Utility.getSecureValue(key)));
  expect(flags.filter((_flag, index) => values[index] === true)).toEqual(expected);
});

test('what the new profile lacks is gone, but for the telephone number', async () => {
  const contactDetails = [
    { typeID: '2', number: '082' },
    { typeID: '4', number: '083' },
    { typeID: '4', number: '084' },
    { typeID: '9', number: '085' },
  ];
  await setUserData({
    ...found,
    emailAddress: 'a@example.com',
    loyaltyDetails: { perklineNumber: '1' },
    contactDetails,
  });
  await setUserData({ ...found, firstName: 'Ayesha' });
  expect(await Utility.getSecureValue('UserEmail')).toBeNull();
  expect(await Utility.getSecureValue('PerklineNumber')).toBeNull();
  expect(await Utility.getSecureJson('LoyaltyDetails')).toBeNull();
  expect(await Utility.getSecureValue('CurrentData')).toBe('Ayesha');
  expect(await Utility.getSecureValue('MobileNumber')).toBe('082');
  expect(await Utility.getSecureValue('AlternativeMobileNumber')).toBe('084');
});

test('whoever stores a profile first, its refresh begins', async () => {
  await Utility.clearMultipleValues(['GetTempData', 'CanShowLoad']);
  await setUserData({ ...found, firstName: 'Ayesha' });
  expect(await Utility.getJsonValue('GetTempData')).toBe(true);
  expect(await Utility.getJsonValue('CanShowLoad')).toBe(false);
});

test('a telephone number may come as a number', async () => {
  const backEnd = localBackEnd();
  await signIn('pieter');
  const json = { ...found, contactDetails: [{ typeID: 2, number: 27832345678 }] };
  await backEnd.control({ answer: { path: '/current/new', json } });
  await getCustomerDetails();
  expect(await Utility.getSecureValue('MobileNumber')).toBe('27832345678');
});

test('values of wrong kinds are left out, and the rest of the profile serves', async () => {
  const backEnd = localBackEnd();
  await signIn('pieter');
  const json = {
    ...found,
    firstName: 'Pieter',
    lastName: { name: 'Botha' },
    emailAddress: 'pieter@example.com',
    contactDetails: { typeID: '2' },
    segmentDetails: [null, { segmentID: 100013 }],
    loyaltyDetails: { perklineNumber: 212222222222 },
  };
  await backEnd.control({ answer: { path: '/current/new', json } });
  expect(await getCustomerDetails()).toBe(true);
  expect(await Utility.getSecureValue('FirstName')).toBe('Pieter');
  expect(await Utility.getSecureValue('LastName')).toBeNull();
  expect(await Utility.getSecureValue('PerklineNumber')).toBeNull();
  expect(await Utility.getSecureValue('PerklineStaff')).toBe(true);
});

test.each([
  ['/medias/thandi.png?context=1', '/medias/thandi.png?context=1'],
  ['@evil.example/thandi.png', null],
  ['.evil.example/thandi.png', null],
])('the photo at %s is kept as %s: it never comes from another host', async (url, kept) => {
  await setUserData({ ...found, barCodeImage: { url } });
  expect(await Utility.getValue('ProfilePicture')).toBe(kept);
});

test('a profile that cannot be had stores nothing', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await backEnd.control({ answer: { path: '/current/new', json: { result: { code: '1' }, firstName: 'Nobody' } } });
  expect(await getCustomerDetails()).toBe(false);
  expect(await Utility.getSecureValue('FirstName')).toBeNull();
  await Utility.setValue('IsLoggedIn', false);
  expect(await getCustomerDetails()).toBe(false);
  expect(await backEnd.requests('/users/current/new')).toHaveLength(1);
});

test('an answer that comes after its customer has left is not stored for the next one', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await backEnd.control({
    answer: ['/current/new', '/patient', '/scripts'].map((path) => ({
      path,
      hold: 'late',
      customer: 'thandi@example.com',
    })),
  });
  const late = getCustomerDetails();
  updateDataItems();
  while ((await backEnd.requests('/scripts')).length === 0) await new Promise((resolve) => setTimeout(resolve, 5));

  await clearLogoutCache();
  await signIn('maria');
  await backEnd.control({ release: { name: 'late' } });

  expect(await late).toBe(false);
  await new Promise((resolve) => setTimeout(resolve, 20));
  for (const key of ['FirstName', 'CurrentData', 'GetPharmacyProfileUrl', 'GetScriptsUrl', 'OstrandId'] as const) {
    expect([key, await Utility.getSecureValue(key)]).toEqual([key, null]);
  }
  await getCustomerDetails();
  expect(await Utility.getSecureValue('UserEmail')).toBe('maria@example.com');
});

test('a profile grown old is fetched again, a fresh one is not', async () => {
  const backEnd = localBackEnd();
  await signIn('pieter');
  await getCustomerDetails();
  expect(await checkTempData()).toEqual({});
  await Utility.clearSecureValue('TempData');
  expect(await checkTempData()).toHaveProperty('firstName', 'Pieter');
  expect(await backEnd.requests('/users/current/new')).toHaveLength(2);
});

describe('the version report', () => {
  const path = 'POST /rest/v2/halwen/halwenapp/users/o%2Fneil@example.com/login/version';

  beforeEach(async () => {
    await Utility.setValue('IsLoggedIn', true);
    await Utility.setSecureValue('UserEmail', 'o/neil@example.com');
    await Utility.clearSingleValue('AppVersion');
  });

  test('is sent once for a version, whatever its code', async () => {
    const sent = backEndAnswers({ [path]: { result: { code: '7' } } });
    await getAppVersion();
    await getAppVersion();
    expect(sent).toHaveLength(1);
    expect(sent[0].body).toMatchObject({
      uid: 'o/neil@example.com',
      osVersion: expect.stringMatching(/^osPlatform: /),
    });
  });

  test('is left out for good without an e-mail address', async () => {
    await Utility.clearSecureValue('UserEmail');
    await Utility.setSecureValue('CurrentData', 'Ayesha');
    backEndAnswers({});
    await getAppVersion();
    expect(await Utility.getJsonValue('AppVersion')).toBe('mock');
  });

  test('that is answered after a sign-out says nothing of the next customer', async () => {
    const sent = backEndAnswers({
      [path]: async () => {
        await clearLogoutCache();
        await Utility.setSecureValue('AccessToken', 'the next one’s');
        return { result: { code: '0' } };
      },
    });
    await Utility.setSecureValue('AccessToken', 'the first one’s');
    await getAppVersion();
    expect(sent).toHaveLength(1);
    expect(await Utility.getJsonValue('AppVersion')).toBeNull();
  });

  test('is sent again after a failure', async () => {
    const sent = backEndAnswers({ [path]: () => new Response('<html></html>') });
    await getAppVersion();
    await getAppVersion();
    expect(sent).toHaveLength(2);
  });
});
