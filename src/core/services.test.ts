import NetInfo from '@react-native-community/netinfo';
import { backEndAnswers, localBackEnd } from '../../test/backEnd';
import { apiConstants } from './apiConstants';
import { deleteService, getService, loginService, postService, putService } from './services';
import { Utility } from './Utility';

const tryAgain = 'Please try again, come back later or call the Call Centre on 0860123456';
const connectionError = 'Currently, we are facing connectivity issue. Please try after some time.';

const faces = [
  ['GET', getService, connectionError, tryAgain],
  ['POST', postService, connectionError, tryAgain],
  ['PUT', putService, 'please check internet connection', 'The text is no JSON'],
  ['DELETE', deleteService, 'Please check internet connection', 'The text is no JSON'],
] as const;

const failed = (fetch_message: unknown) => ({ status: false, fetch_status: 'Fail', fetch_message });

afterEach(() => jest.useRealTimers());

describe.each(faces)('%s', (method, service, offline, noJson) => {
  const call = () => service.serviceCall<object>('/rest/doses', { id: 1 }, false);

  test('gives the answer whatever its status', async () => {
    const answer = { errors: [{ type: 'ServerError' }] };
    const sent = backEndAnswers({ [`${method} /rest/doses`]: Response.json(answer, { status: 500 }) });
    expect(await call()).toEqual(answer);
    expect(sent).toEqual([{ request: `${method} /rest/doses`, body: method === 'GET' ? undefined : { id: 1 } }]);
  });

  test('offline it says so and sends nothing', async () => {
    const sent = backEndAnswers({});
    jest.mocked(NetInfo.fetch).mockResolvedValueOnce({ isConnected: null } as never);
    expect(await call()).toEqual(failed(offline));
    expect(sent).toEqual([]);
  });

  test.each([
    ['an HTML page', () => new Response('<html>Down for maintenance</html>')],
    ['an empty body', () => new Response('')],
  ])('%s in place of an answer is a failure', async (_case, page) => {
    backEndAnswers({ [`${method} /rest/doses`]: page });
    expect(await call()).toEqual(failed(noJson));
  });

  test.each([
    '@evil.example/p',
    '//evil.example/p',
    '/rest/../users/current',
    '/rest/%2e%2E/users/current',
    '/rest/.\t./users/current',
    '/rest\\..\\users',
    '/rest#?a=1',
  ])('the token is not sent to %s', async (path) => {
    const sent = backEndAnswers({});
    expect((await service.serviceCall(path, {}, true)).fetch_status).toBe('Fail');
    expect(sent).toEqual([]);
  });

  test('an answer of null is a failure, since callers read its fields', async () => {
    backEndAnswers({ [`${method} /rest/doses`]: () => null });
    expect((await call()).fetch_status).toBe('Fail');
  });

  test.each<[string, object, number?]>([
    ['an empty record', {}],
    ['the status in words', { status: 500, error: 'Internal Server Error' }],
    ['the word of a proxy', { message: 'Service Unavailable' }],
    ['its code, which is the status', { code: 500, message: 'Internal Server Error' }],
    ['a code of its own', { code: '101500', message: 'Backend failure' }],
    ['a number as its code', { code: 14, message: 'upstream connect error' }],
    ['the status in words', { code: '400' }, 400],
    ['a word as its code', { code: 'TIMEOUT' }, 504],
    ['an empty list of errors', { errors: [] }],
    ['a code for too many requests', { code: '900800', message: 'Message throttled out' }, 429],
    ['an empty list', []],
  ])('of a failed request %s is no answer', async (_case, body, status = 500) => {
    const statuses = [status, 200];
    backEndAnswers({ [`${method} /rest/doses`]: () => Response.json(body, { status: statuses.shift() }) });
    expect((await call()).fetch_status).toBe('Fail');
    expect(await call()).toEqual(body);
  });

  test.each([
    ['the token service', { error: 'invalid_grant', error_description: 'User is disabled' }],
    ['the carts', { errors: [{ type: 'UnknownIdentifierError' }] }],
    ['the pharmacy', { result: { code: '3' } }],
    ['the medicine cart', { status: { code: '1', message: 'Out of stock' } }],
    ['the registration', { code: 54, message: 'The card is unknown' }],
    ['the dependants', { code: 'DependantOver18' }],
    ['the one-time PIN', { code: '04' }, 403],
    ['the forgotten password', { code: '999' }],
  ])('a refusal in the words of %s is an answer', async (_service, refusal, status = 400) => {
    backEndAnswers({ [`${method} /rest/doses`]: () => Response.json(refusal, { status }) });
    expect(await call()).toEqual(refusal);
  });

  test('that there were no errors needs no word: readers take any for a failure', async () => {
    const answers = [{ cart: {}, errors: null, error: [] }, { errors: null }, { errors: [] }];
    backEndAnswers({ [`${method} /rest/doses`]: () => answers.shift() });
    expect([await call(), await call(), await call()]).toEqual([{ cart: {} }, {}, { errors: [] }]);
  });

  test('a request is given up after three minutes', async () => {
    jest.useFakeTimers();
    backEndAnswers({ [`${method} /rest/doses`]: () => new Promise(() => {}) });
    const outcome = jest.fn();
    call().then(outcome);
    await jest.advanceTimersByTimeAsync(179_999);
    expect(outcome).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(outcome).toHaveBeenCalledWith(expect.objectContaining({ fetch_status: 'Fail' }));
  });
});

describe('the headers', () => {
  test.each([
    ['the customer’s token goes before the phone’s', { AccessToken: 'mine', TempAccessToken: 'phone' }, 'bearer mine'],
    ['the phone’s token', { TempAccessToken: 'phone' }, 'bearer phone'],
    ['no token at all', {}, 'bearer null'],
  ])('%s', async (_case, tokens, authorization) => {
    for (const key of ['AccessToken', 'TempAccessToken'] as const) {
      await Utility.setSecureValue(key, (tokens as Record<string, string>)[key]);
    }
    const backEnd = localBackEnd();
    // The back end refuses a request that lacks a header.
    expect(await getService.serviceCall(apiConstants.TitlesUrl, {}, true)).toHaveProperty('titles');
    expect((await backEnd.requests('/titles'))[0].headers.authorization).toBe(authorization);
  });

  test('the body’s own token, when asked for', async () => {
    await Utility.setSecureValue('AccessToken', 'mine');
    const backEnd = localBackEnd();
    await postService.serviceCall(apiConstants.SendMdmOTPUrl, { token: 'of the phone' }, true, true);
    expect((await backEnd.requests('/sendOTP'))[0].headers.authorization).toBe('bearer of the phone');
  });
});

test('outside services learn no card number, PIN, secret, e-mail address or list name', async () => {
  const backEnd = localBackEnd();
  const page = { text: '<html></html>', times: 0 }; // each request fails and is reported
  await backEnd.control({ answer: ['/rest/*', '/auth*', '/eBucks*'].map((path) => ({ path, ...page })) });
  const { ApiToken, CustomerUrl, CurrentCustomerUrl, ListModifyUrl } = apiConstants;
  await postService.serviceCall('/eBucksService/generateOTP?card=4000100&pin=1234', {}, false);
  await postService.serviceCall(`${ApiToken}?client_id=phone&client_secret=topsecret`, {}, false);
  await postService.serviceCall(`${CustomerUrl}/thandi@example.com/login/version`, {}, false);
  await getService.serviceCall(`${CurrentCustomerUrl}`, {}, false);
  await postService.serviceCall(`${ListModifyUrl}HIV%20medicine`, {}, false);
  await deleteService.serviceCall(`${CustomerUrl}/thandi%40example.com`, {}, false);
  await loginService.serviceCall(apiConstants.Auth_URL, { password: 'Rooibos&1=+a' }, false).catch(() => {});

  await new Promise((resolve) => setTimeout(resolve, 200)); // reports leave at a quiet moment
  const events = await backEnd.events();
  const addresses = events.map(({ data }: { data: { address?: string } }) => data.address).filter(Boolean);
  // What the tests before have asked for is reported late, too.
  expect(addresses.slice(-5)).toEqual([
    expect.stringMatching(/\/eBucksService\/generateOTP$/),
    expect.stringMatching(/\/authorizationserver\/oauth\/token$/),
    expect.stringMatching(/\/users\/\*\*\*\/login\/version$/),
    expect.stringMatching(/\/users\/current\/new$/),
    expect.stringMatching(/\/list\/\*\*\*$/),
  ]);
  expect(events.filter(({ service }: { service: string }) => service === 'crash')).toHaveLength(7);
  expect(JSON.stringify(events)).not.toMatch(/4000100|1234|topsecret|protea|thandi|Rooibos|HIV/);
});

describe('the token service', () => {
  const signIn = () => loginService.serviceCall<{ access_token: string }>('/token', { password: 'a&b=c+d é' }, true);

  test('every sign of a password arrives', async () => {
    const sent = backEndAnswers({ 'POST /token': { access_token: 'new' } });
    expect(await signIn()).toEqual({ access_token: 'new' });
    expect(sent[0].body).toEqual({ password: 'a&b=c+d é' });
  });

  test('offline it gives the text to show, any other failure is the caller’s', async () => {
    jest.mocked(NetInfo.fetch).mockResolvedValueOnce({ isConnected: false } as never);
    expect(await signIn()).toBe(connectionError);
    backEndAnswers({ 'POST /token': () => new Response('<html></html>') });
    await expect(signIn()).rejects.toThrow('The text is no JSON');
  });
});
