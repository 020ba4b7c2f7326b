/*
 * Steers a fresh back end through its control route and checks the effects from outside, by the
 * answers the app would get and by the log and event list. The tests cover reset, rejected
 * controls, the choice between planned answers, cut connections and held requests. Each one starts
 * its own back end, so plans and events do not leak from one test to the next.
 */
import { startBackEnd } from './testClient';

const titles = '/rest/v2/halwen/titles';
const profile = '/rest/v2/halwen/halwenapp/users/current/new';

test('a reset brings back the seeds and keeps the tokens', async () => {
  const { send, control, signIn } = startBackEnd();
  const token = await signIn('ayesha@example.com');
  const cart = async () => (await send('GET', '/control/customer/ayesha@example.com')).body.cart;

  await control({ customer: { 'ayesha@example.com': { cart: [['100009', 4]] } }, config: { maintenance: true } });
  expect(await cart()).toEqual([['100009', 4]]);
  // Settings are kept as text, so the posted `true` comes back as 'true'.
  expect((await send('GET', '/outside/config')).body).toEqual({ maintenance: 'true' });

  await control({ reset: true });
  expect(await cart()).toEqual([
    ['100001', 1],
    ['100002', 2],
  ]);
  expect((await send('GET', '/outside/config')).body).toEqual({});
  // The token from before the reset still works; only `withdraw` below ends it.
  expect((await send('GET', profile, undefined, { token })).status).toBe(200);

  await control({ withdraw: 'ayesha@example.com' });
  expect((await send('GET', profile, undefined, { token })).status).toBe(401);
});

test.each([
  ['an unknown member', { colour: 'red' }],
  ['an unknown customer', { customer: { 'nobody@example.com': { cart: [] } } }],
  ['an unknown member of a record', { customer: { 'thandi@example.com': { basket: [] } } }],
  ['a wrong value', { customer: { 'thandi@example.com': { cart: ['100001'] } } }],
  [
    'an order of an unknown kind',
    { customer: { 'thandi@example.com': { orders: [{ orderNumber: 'A', category: 'x' }] } } },
  ],
  [
    'a bill without its date',
    { customer: { 'thandi@example.com': { billOrders: [{ guid: 'A', total: 1, charged: 1 }] } } },
  ],
  ['a planned answer that does nothing', { answer: { path: '/titles' } }],
  ['a release of nothing', { release: { name: 'A' } }],
])('%s changes nothing', async (_case, wrong) => {
  const { send } = startBackEnd();
  // A valid setting goes along with every wrong member. Were it applied before the wrong one is
  // found, the config at the end would not be empty.
  const answer = await send('POST', '/control', { config: { maintenance: true }, ...wrong });
  expect(answer).toEqual({ status: 400, body: { message: expect.any(String) } });
  expect((await send('GET', '/outside/config')).body).toEqual({});
});

test('planned answers are used up oldest first, by the requests they are meant for', async () => {
  const { send, control, signIn } = startBackEnd();
  const token = await signIn('pieter@example.com');
  // The plans overlap on purpose: the first waits for a POST that never comes, and the second also
  // fits the path of the titles but only for Pieter.
  await control({
    answer: [
      { path: '/titles', method: 'POST', json: 'never' },
      { path: '/halwen/*', customer: 'pieter@example.com', json: { errors: [] }, status: 500 },
      { path: '/titles', json: 1 },
      { path: '/titles', json: null, times: 0 },
    ],
  });
  // Sent without a token, so the plan for Pieter is passed over and the third plan answers.
  expect((await send('GET', titles)).body).toBe(1);
  expect(await send('GET', profile, undefined, { token })).toEqual({ status: 500, body: { errors: [] } });
  // The third plan is used up by now. `times: 0` means without limit, so the last plan answers
  // this request and the next.
  expect((await send('GET', titles)).body).toBeNull();
  expect((await send('GET', titles)).body).toBeNull();
  expect((await send('GET', '/control/requests?path=/titles')).body).toHaveLength(3);
});

test('a cut connection fails the request, before or after it was carried out', async () => {
  const { send, control } = startBackEnd();
  const report = (name: string) => send('POST', '/outside/events', { service: 'app', name });
  // Each plan serves one request, so 'first' is cut before its route runs and 'second' after it.
  await control({ answer: ['before', 'after'].map((cut) => ({ path: '/events', cut })) });

  await expect(report('first')).rejects.toThrow('cut');
  await expect(report('second')).rejects.toThrow('cut');
  // Both callers saw a failure, but only the second event was stored.
  expect((await send('GET', '/control/events')).body).toEqual([{ service: 'app', name: 'second' }]);
});

test('a held request is carried out on release, gets what the release brings, or fails at a reset', async () => {
  const { send, control } = startBackEnd();
  const report = (name: string) => send('POST', '/outside/events', { service: 'app', name });
  const events = async () => (await send('GET', '/control/events')).body;

  await control({ answer: { path: '/events', hold: 'A' } });
  // Not awaited here, because the answer comes only after the release below.
  const carriedOut = report('one');
  expect(await events()).toEqual([]);
  await control({ release: { name: 'A' } });
  expect((await carriedOut).body).toEqual({ ok: true });

  await control({ answer: { path: '/events', hold: 'A' } });
  const replaced = report('two');
  // This release brings an answer of its own, so the route is skipped and 'two' never becomes an
  // event.
  await control({ release: { name: 'A', json: { late: true }, status: 503 } });
  expect(await replaced).toEqual({ status: 503, body: { late: true } });
  expect(await events()).toHaveLength(1);

  await control({ answer: { path: '/events', hold: 'A' } });
  const forgotten = report('three');
  // The reset lets the waiting request go, but it must fail instead of adding an event to the new
  // state.
  await control({ reset: true });
  await expect(forgotten).rejects.toThrow('cut');
  expect(await events()).toEqual([]);
});
