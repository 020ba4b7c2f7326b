import settings from '../settings/development.json';
import { createBackEnd } from './app';
import { usualPassword } from './seeds/customers';

type Options = { token?: string; headers?: Record<string, string | undefined> };

/** A back end of a test's own, and requests to it with the headers that the app sends. */
export function startBackEnd() {
  const app = createBackEnd();

  const send = async (method: string, path: string, body?: object | string, { token, headers }: Options = {}) => {
    const isForm = body instanceof URLSearchParams;
    const all = {
      source: 'HalwenApp',
      appversion: '1.0.0',
      'content-type': isForm ? 'application/x-www-form-urlencoded;charset=UTF-8' : 'application/json;charset=UTF-8',
      authorization: token && `bearer ${token}`,
      apptype: token ? undefined : settings.apptype,
      ...headers,
    };
    const given = Object.entries(all).filter((entry): entry is [string, string] => entry[1] !== undefined);
    const text = typeof body === 'object' && !isForm ? JSON.stringify(body) : body?.toString();
    const response = await app.request(path, { method, headers: Object.fromEntries(given), body: text });
    return { status: response.status, body: await response.json() };
  };

  const control = async (body: object) => (await send('POST', '/control', body)).body;

  const deviceToken = async (): Promise<string> => {
    await send('POST', '/rest/v2/halwen/customerids/oauthclient', { mobileDeviceID: 'phone', secret: 'of the phone' });
    const query = 'client_id=phone&client_secret=of the phone&grant_type=client_credentials';
    return (await send('POST', `/authorizationserver/oauth/token?${encodeURI(query)}`, {})).body.access_token;
  };

  const grant = async (form: Record<string, string>) => {
    const query = `client_id=trusted_client&client_secret=${settings.oauthClientSecret}&grant_type=password`;
    return (await send('POST', `/authorizationserver/oauth/token?${query}`, new URLSearchParams(form))).body;
  };

  const signIn = async (username: string, password = usualPassword): Promise<string> =>
    (await grant({ username, password })).access_token;

  return { app, send, control, deviceToken, grant, signIn };
}
