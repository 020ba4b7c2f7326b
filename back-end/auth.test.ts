import settings from '../settings/development.json';
import { startBackEnd } from './testClient';

const app = '/rest/v2/halwen/halwenapp';
const profile = `${app}/users/current/new`;

test.each([
  ['no token', {}, 401, 'InvalidTokenError'],
  ['an unknown token', { token: 'null' }, 401, 'InvalidTokenError'],
  ['no source', { headers: { source: undefined } }, 400, 'RequestHeaderError'],
  ['no version', { headers: { appversion: '' } }, 400, 'RequestHeaderError'],
])('refused: %s', async (_case, options, status, type) => {
  const answer = await startBackEnd().send('GET', profile, undefined, options);
  expect(answer).toMatchObject({ status, body: { errors: [{ type }] } });
});

test('an unsigned request needs the mark of the app, every body its own form', async () => {
  const { send, deviceToken } = startBackEnd();
  const device = { mobileDeviceID: 'a', secret: 'b' };
  const unmarked = await send('POST', '/rest/v2/halwen/customerids/oauthclient', device, { headers: { apptype: 'x' } });
  expect(unmarked.body.errors[0].message).toContain('apptype');

  const token = await deviceToken();
  const form = await send('POST', `${app}/findprofile`, new URLSearchParams({ id: 'a@b.cd' }), { token });
  expect(form.body.errors[0].message).toContain('Content-Type');
  expect((await send('POST', `${app}/findprofile`, '{"id":', { token })).status).toBe(400);
});

test("a device token opens no customer's data, a customer token only the own", async () => {
  const { send, deviceToken, signIn } = startBackEnd();
  const withDevice = await send('GET', profile, undefined, { token: await deviceToken() });
  expect(withDevice).toMatchObject({ status: 403, body: { errors: [{ type: 'ForbiddenError' }] } });

  const token = await signIn('pieter@example.com');
  expect((await send('GET', profile, undefined, { token })).body).toMatchObject({
    result: { code: '0' },
    firstName: 'Pieter',
    loyaltyDetails: { perklineNumber: '0212222222222' },
  });
});

test.each([
  ['a wrong password', { username: 'thandi@example.com', password: 'Rooibos&1' }, 'Bad credentials'],
  ['an unknown customer', { username: 'nobody@example.com', password: '' }, 'Bad credentials'],
  ['a disabled account', { username: 'locked@halwen.test', password: 'Perkline#1' }, 'User is disabled'],
  ['a foreign Google account', { social_auth_provider: 'GOOGLE', social_token: 'x' }, 'Bad credentials'],
  ['a PIN without the proof of the app', { id: '0821234567', token: 't', otp: '123456', otpSecret: '' }, '01'],
  ['a PIN that was never sent', { id: '0821234567', token: 't', otp: '123456', otpSecret: settings.otpSecret }, '02'],
])('no sign-in with %s', async (_case, form, error_description) => {
  const { grant } = startBackEnd();
  expect(await grant(form)).toEqual({ error: 'invalid_grant', error_description });
});

test('every character of a password counts', async () => {
  expect(await startBackEnd().signIn('Thandi@example.com', 'Rooibos&1=+a')).toBeTruthy();
});

test('a one-time PIN signs in the customer it was sent to, once', async () => {
  const { send, grant, deviceToken } = startBackEnd();
  const token = await deviceToken();
  const sent = await send(
    'POST',
    '/rest/v2/halwen/forgottenotptokens/sendOTP',
    { id: '0821234567', token: 't' },
    { token },
  );
  expect(sent.body).toEqual({ code: '0', data: { id: 'th****@example.com' }, mobileNo: '4567' });

  const form = { id: '0821234567', token: 't', otp: '123456', otpSecret: settings.otpSecret };
  expect((await grant({ ...form, otp: '111111' })).error_description).toBe('03');
  expect((await grant({ ...form, otp: '000004' })).error_description).toBe('04');
  expect((await grant({ ...form, id: '0832345678' })).error_description).toBe('02');
  expect((await grant(form)).access_token).toBeTruthy();
  expect((await grant(form)).error_description).toBe('02');
});

test('a forgotten password is replaced with a PIN that works once', async () => {
  const { send, signIn, deviceToken } = startBackEnd();
  const token = await deviceToken();
  const ask = async (step: string, body: object) =>
    (await send('POST', `/rest/v2/halwen/forgottenotptokens/${step}`, body, { token })).body.code;
  const pin = { id: '7907045123089', token: 't', otp: '123456' };

  expect(await ask('sendOTP', pin)).toBe('0');
  expect(await ask('validateOTP', pin)).toBe('0');
  expect(await ask('resetPassword', { ...pin, pwd: 'Changed#1' })).toBe('0');
  expect(await ask('resetPassword', { ...pin, pwd: 'Changed#2' })).toBe('02');
  expect(await signIn('7907045123089', 'Changed#1')).toBeTruthy();
  expect(await signIn('pieter@example.com')).toBeUndefined();
});
