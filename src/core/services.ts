import { getVersion } from '../platform/device';
import { isConnected } from '../platform/network';
import { startHttpMetric } from '../platform/performance';
import { settings } from '../platform/settings';
import { TrackError } from '../platform/trackError';
import { withTimeout } from '../platform/withTimeout';
import { apiConstants, BASE_URL, HTTP_METHOD } from './apiConstants';
import { appConstants } from './appConstants';
import { dBConstants } from './dBConstants';
import { errorConstants } from './errorConstants';
import { forceLogout } from './leaveAccount';
import { isOwnPath } from './ownPath';
import { parseJson } from './parseJson';
import {
  type Answered,
  fetchFail,
  isFromService,
  knowsNoToken,
  noteServerError,
  refusesToken,
  type ServiceAnswer,
  withoutEmptyErrors,
} from './serviceAnswer';
import { isSignedIn } from './signIn';
import { Utility } from './Utility';

const patience = 180_000;

/** The token that a request carries, and whether it is the one that the customer signed in with. */
type Bearer = { token: string | null; isCustomers: boolean };

type Face = {
  method: keyof typeof HTTP_METHOD;
  offline: string;
  /** What the caller shows after a failure. */
  failure: (error: unknown) => string;
  /** Measured requests also name their address when they fail. */
  isMeasured: boolean;
};

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

const customerInPath = new RegExp(`(${apiConstants.CustomerUrl}/)(?!current(?:/|$))[^/]+`);
const listInPath = new RegExp(`(${apiConstants.ListModifyUrl}).+`);

/**
 * An address as outside services may see it. Queries carry card numbers, PINs and secrets, and a path may name a customer
 * by e-mail, or a list as its owner calls it: "HIV medicine".
 */
const reportable = (address: string) =>
  address.split(/[?#]/)[0].replace(customerInPath, '$1***').replace(listInPath, '$1***');

let renewDeviceToken: () => Promise<unknown> = async () => {};

/** The app says at its start how the phone gets a token of its own: that takes services itself. */
export function renewDeviceTokenBy(renew: typeof renewDeviceToken) {
  renewDeviceToken = renew;
}

async function storedBearer(): Promise<Bearer> {
  const own = await Utility.getSecureValue<string>(dBConstants.AccessToken);
  if (own) return { token: own, isCustomers: true };
  const device = await Utility.getSecureValue<string>(dBConstants.TempAccessToken);
  if (device) return { token: device, isCustomers: false };
  // Signed in without a token: the sign-in has run out. The back end refuses the request, and that ends it.
  return { token: null, isCustomers: await isSignedIn() };
}

async function chooseBearer(body: object, bodyToken: boolean): Promise<Bearer> {
  if (bodyToken && 'token' in body) return { token: String(body.token), isCustomers: false };
  const stored = await storedBearer();
  if (stored.token || stored.isCustomers) return stored;
  await renewDeviceToken(); // a visitor's first request, or the last token's time is over
  return storedBearer();
}

const headersFor = async (accept: string, contentType: string, bearer?: Bearer) => ({
  ...(bearer && { Authorization: `bearer ${bearer.token}` }), // "null" without a token: the back end refuses that
  Accept: accept,
  'Content-Type': `${contentType};charset=UTF-8`,
  'Cache-Control': 'no-store', // the phones' `fetch` drops the option of that name, and would keep answers in a file
  appversion: await getVersion(),
  source: appConstants.Source,
});

/**
 * A refusal ends the sign-in only while the refused token is still the customer's: a late answer may be a former one's.
 * The phone's own token only goes when nobody knows it any more: what belongs to customers is always refused to it.
 */
async function dropRefusedToken(answer: unknown, { token, isCustomers }: Bearer) {
  if (!refusesToken(answer)) return;
  if (isCustomers) {
    if ((await isSignedIn()) && (await Utility.getSecureValue(dBConstants.AccessToken)) === token) forceLogout();
  } else if (knowsNoToken(answer) && (await Utility.getSecureValue(dBConstants.TempAccessToken)) === token) {
    await Utility.clearSecureValue(dBConstants.TempAccessToken);
  }
}

function service(face: Face) {
  const method = HTTP_METHOD[face.method];

  async function serviceCall<T>(
    path: string,
    body: object,
    credentials: boolean,
    bodyToken = false,
  ): Promise<ServiceAnswer<T>> {
    let answeredBy = '';
    let failedWith = 0;
    try {
      if (!isOwnPath(path)) throw new TypeError('The path leads out of the back end');
      if (!(await isConnected())) return fetchFail(face.offline);
      const bearer = credentials ? await chooseBearer(body, bodyToken) : undefined;
      const accept = credentials && method !== 'GET' ? 'application/json, text/plain, */*' : 'application/json';
      const headers = {
        ...(await headersFor(accept, 'application/json', bearer)),
        ...(!credentials && method === 'POST' && { apptype: settings.apptype }),
      };
      const answer = await withTimeout(patience, async (signal) => {
        const metric = face.isMeasured ? startHttpMetric(reportable(BASE_URL + path), method) : undefined;
        const response = await fetch(BASE_URL + path, {
          method,
          headers,
          credentials: 'include',
          cache: 'no-store', // a browser knows answers by their address alone, which is the same for every customer
          signal,
          ...(method !== 'GET' && { body: JSON.stringify(body) }),
        });
        metric?.stop(response.status, response.headers.get('Content-Type'));
        if (face.isMeasured) answeredBy = reportable(response.url || BASE_URL + path);
        if (!response.ok) failedWith = response.status;
        return parseJson<Answered<T> | null>(await response.text());
      });
      if (bearer) await dropRefusedToken(answer, bearer);
      const said = withoutEmptyErrors(answer);
      // Callers read its fields at once, and take a list that is missing for an empty one.
      if (said === null || (failedWith && !isFromService(said, failedWith))) throw new TypeError('The answer is empty');
      if (failedWith >= 500) noteServerError(said);
      return said;
    } catch (error) {
      TrackError(error, answeredBy);
      return fetchFail(face.failure(error));
    }
  }

  return { serviceCall };
}

const tryAgain = () => errorConstants.TryAgain;

/**
 * The back end's services. Each takes a path of the endpoint table, the body, whether the request carries the sign-in,
 * and whether that is the body's own `token`. None ever fails: it gives the answer, whatever its status, or the failure
 * record when there is none.
 */
export const getService = service({
  method: 'GET',
  offline: errorConstants.ConnectionError,
  failure: tryAgain,
  isMeasured: true,
});

export const postService = service({
  method: 'POST',
  offline: errorConstants.ConnectionError,
  failure: tryAgain,
  isMeasured: true,
});

export const putService = service({
  method: 'PUT',
  offline: 'please check internet connection',
  failure: messageOf,
  isMeasured: false,
});

export const deleteService = service({
  method: 'DELETE',
  offline: 'Please check internet connection',
  failure: messageOf,
  isMeasured: false,
});

/** The token endpoint. Offline it gives the text to show in place of an answer; any other failure is the caller's. */
export const loginService = {
  async serviceCall<T>(
    path: string,
    form: Record<string, string | number | boolean>,
    credentials: boolean,
  ): Promise<T | string> {
    try {
      if (!(await isConnected())) return errorConstants.ConnectionError;
      const bearer = credentials ? await storedBearer() : undefined;
      const headers = await headersFor('application/json', 'application/x-www-form-urlencoded', bearer);
      const fields = Object.entries(form).map((field) => field.map(encodeURIComponent).join('='));
      return await withTimeout(patience, async (signal) => {
        const request = { method: 'POST', headers, body: fields.join('&'), signal } as const;
        const response = await fetch(BASE_URL + path, { ...request, credentials: 'include' });
        return parseJson<T>(await response.text());
      });
    } catch (error) {
      TrackError(error);
      throw error;
    }
  },
};
