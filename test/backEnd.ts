import { createBackEnd } from '../back-end/app';

/** A request as the app sent it. `body` is the JSON, or the fields of a form. */
export type SentRequest = { request: string; body?: unknown };

const unplanned: string[] = [];

afterEach(() => {
  const requests = unplanned.splice(0);
  // The services turn every failure into a polite record, so that a forgotten answer would go unnoticed.
  if (requests.length) throw new Error(`No answer was planned for ${requests.join(', ')}`);
});

/** From now on `answer` takes the place of the network, for this test file's app code. */
function answerFetch(answer: (address: string, init?: RequestInit) => Promise<Response>) {
  globalThis.fetch = (address, init) => {
    const given = new Promise<never>((_resolve, reject) => {
      init?.signal?.addEventListener('abort', () => reject(init.signal?.reason));
    });
    return Promise.race([answer(String(address), init), given]);
  };
}

function readBody(init: RequestInit | undefined) {
  if (init?.body === undefined || init.body === null) return undefined;
  const text = String(init.body);
  try {
    return JSON.parse(text);
  } catch {
    return Object.fromEntries(new URLSearchParams(text));
  }
}

/**
 * Answers the app's requests, named by method and path ("GET /rest/doses", with or without the query), and gives the
 * growing list of what was sent. An answer is JSON, or a function that makes JSON or a whole `Response`. A request
 * that nobody planned fails the test; reports to outside services pass unseen.
 */
export function backEndAnswers(answers: Record<string, unknown>): SentRequest[] {
  const sent: SentRequest[] = [];
  answerFetch(async (address, init) => {
    const { pathname, search } = new URL(address);
    if (pathname === '/outside/events') return Response.json({ ok: true });
    const path = `${init?.method ?? 'GET'} ${pathname}`;
    const request = [path + search, path].find((name) => name in answers);
    if (!request) {
      unplanned.push(path + search);
      throw new TypeError(`No answer was planned for ${path}${search}`);
    }
    sent.push({ request, body: readBody(init) });
    const planned = answers[request];
    const answer = await (typeof planned === 'function' ? planned(sent.at(-1)) : planned);
    return answer instanceof Response ? answer : Response.json(answer);
  });
  return sent;
}

/** Sends the app's requests into a fresh local back end, without a port, and gives the back end's own controls. */
export function localBackEnd() {
  const backEnd = createBackEnd();
  answerFetch(async (address, init) => backEnd.request(address, init));
  const ask = async (path: string, init?: RequestInit) => {
    const answer = await backEnd.request(path, init);
    if (!answer.ok) throw new Error(`${path}: ${answer.status} ${await answer.text()}`);
    return answer.json();
  };
  return {
    /** Sets the back end up, or makes its next answers fail, be late or differ (back-end/README.md). */
    control: (body: object) => ask('/control', { method: 'POST', body: JSON.stringify(body) }),
    /** What arrived, in order; `path` is the end of a request's path, with "*" for any characters. */
    requests: (path = '*') => ask(`/control/requests?path=${encodeURIComponent(path)}`),
    /** The customer's record as it stands. */
    customer: (email: string) => ask(`/control/customer/${email}`),
    /** The reports to outside services, of one service or all. */
    events: (service?: string) => ask(`/control/events${service ? `?service=${service}` : ''}`),
  };
}
