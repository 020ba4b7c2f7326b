import settings from '../settings/development.json';
import { decryptAes } from '../src/platform/hashing';
import { startBackEnd } from './testClient';

const app = '/rest/v2/halwen/halwenapp';

test.each([
  ['THANDI@example.com', { code: '01', firstName: 'Thandi' }],
  ['0212222222222', { code: '01', firstName: 'Pieter' }],
  ['0821234567', { code: '05', result: { code: '05' } }],
  ['ahmed@example.com', { code: '0', data: { id: 'ah****@example.com', mobile: '6789' } }],
  ['0200000000010', { code: '10', data: { id: 'fi****@halwen.test', mobile: '0010' } }],
  ['find04@halwen.test', { code: '04', result: { code: '04' } }],
  ['0200000000021', { code: '21' }],
])('looking up %s', async (id, answer) => {
  const { send, deviceToken } = startBackEnd();
  const token = await deviceToken();
  expect((await send('POST', `${app}/findprofile`, { id, token: 't' }, { token })).body).toEqual(answer);
});

test('a card holder without an account is found encrypted, proves the number and creates one', async () => {
  const { send, deviceToken, signIn } = startBackEnd();
  const token = await deviceToken();
  const post = async (path: string, body: object) => (await send('POST', app + path, body, { token })).body;

  const found = await post('/findprofile', { id: 'refilwe@example.com', token: 'a' });
  const record = JSON.parse(await decryptAes(found.message, settings.cipherKey, settings.cipherVector));
  expect(record).toMatchObject({ phone: '+27 (0)82 555 0101', perkline: '0214444444444' });

  const mobileNo = '0825550101';
  expect(await post('/sendOTP', { emailId: record.email, mobileNo, token: 'b' })).toMatchObject({ code: '0' });
  const pin = { id: record.perkline, token: 'b', otp: '123456' };
  expect(await post('/validateOTP', { ...pin, id: 'ahmed@example.com' })).toEqual({ code: '06' });
  const { userDetails } = await post('/validateOTP', pin);
  expect(userDetails).toMatchObject({ phoneNo: mobileNo, emailAddress: record.email, dateOfBirth: '1992-08-11' });

  const account = {
    ...userDetails,
    memberID: record.perkline,
    perkline: true,
    cellNumber: mobileNo,
    dateOfBirthString: '19920811',
    password: 'Refilwe#1',
    confirmPassword: 'Refilwe#1',
  };
  expect(await post('/users', account)).toEqual({ code: 0 });
  expect(await post('/users', account)).toEqual({ code: 2, message: expect.any(String) });
  const customer = await signIn('refilwe@example.com', 'Refilwe#1');
  expect((await send('GET', `${app}/users/current/new`, undefined, { token: customer })).body).toMatchObject({
    firstName: 'Refilwe',
    dateOfBirth: '1992-08-11T00:00:00+0200',
    loyaltyDetails: { perklineNumber: '0214444444444' },
  });
});

test('a contact changes only with the PIN that was sent to the new one', async () => {
  const { send, deviceToken, signIn } = startBackEnd();
  const device = await deviceToken();
  const token = await signIn('pieter@example.com');
  const askPin = (contact: object) =>
    send('POST', `${app}/sendOTP`, { event: 'UpdateDetails', token: device, ...contact }, { token: device });
  const update = async (change: object) =>
    (await send('POST', `${app}/updateUserProfile`, { token: device, otp: '123456', ...change }, { token })).body.code;

  await askPin({ mobileNo: '0831112223' });
  expect(await update({ cellNumber: '0839999999', emailId: null })).toBe('06');
  expect(await update({ cellNumber: '0831112223', emailId: null, otp: '999999' })).toBe('03');
  expect(await update({ cellNumber: '0831112223', emailId: null })).toBe('07');

  await askPin({ emailId: 'thandi@example.com' });
  expect(await update({ emailId: 'thandi@example.com' })).toBe('11');
  await askPin({ emailId: 'botha@example.com' });
  expect(await update({ emailId: 'botha@example.com' })).toBe('07');
  expect(await signIn('pieter@example.com')).toBeUndefined();
  expect(await signIn('botha@example.com')).toBeTruthy();
  expect((await send('GET', '/control/customer/botha@example.com')).body.profile).toMatchObject({
    emailAddress: 'botha@example.com',
    contactDetails: [{ typeID: '2', number: '0831112223' }],
  });
});

test('details change together or not at all', async () => {
  const { send, signIn } = startBackEnd();
  const token = await signIn('pieter@example.com');
  const update = async (change: object) =>
    (await send('POST', `${app}/updateUserProfile`, change, { token })).body.code;
  expect(await update({ firstName: 'Piet', dob_dd: 31, dob_mm: 2, dob_yyyy: 1980 })).toBe('01');
  expect(await update({ firstName: 'Piet', lastName: 'Callcentre' })).toBe('03');
  expect(await update({ currentPassword: 'x', newPassword: 'New#12345', confirmNewPassword: 'New#12345' })).toBe('12');
  const profile = async () => (await send('GET', '/control/customer/pieter@example.com')).body.profile;
  expect(await profile()).toMatchObject({ firstName: 'Pieter', lastName: 'Botha' });
  expect(await update({ firstName: 'Piet', dob_dd: 1, dob_mm: 3, dob_yyyy: 1980 })).toBe('07');
  expect(await profile()).toMatchObject({ firstName: 'Piet', dateOfBirth: '1980-03-01T00:00:00+0200' });
});

test('deleting an account ends every sign-in with it', async () => {
  const { send, signIn } = startBackEnd();
  const [token, other] = [await signIn('pieter@example.com'), await signIn('maria@example.com')];
  const path = `${app}/users/pieter%40example.com`;
  expect((await send('DELETE', path, {}, { token })).body).toEqual({ code: '1' });
  expect((await send('GET', `${app}/users/current/new`, undefined, { token })).status).toBe(401);
  expect((await send('GET', `${app}/users/current/new`, undefined, { token: other })).status).toBe(200);
  expect(await signIn('pieter@example.com')).toBeUndefined();
});
