import { report } from './outside';

test('reports leave in order, and one that is lost or stuck stops none of the others', async () => {
  jest.useFakeTimers();
  const arrived: string[] = [];
  globalThis.fetch = (_address, init) => {
    const { name } = JSON.parse(String(init?.body));
    if (name === 'lost') return Promise.reject(new TypeError('no network'));
    if (name === 'stuck') return new Promise((_resolve, reject) => init?.signal?.addEventListener('abort', reject));
    arrived.push(name);
    return Promise.resolve(new Response('{}'));
  };
  const circular: { self?: object } = {};
  circular.self = circular;
  const reports = [
    report('analytics', 'first'),
    report('analytics', 'lost'),
    report('analytics', 'no JSON', circular),
    report('analytics', 'stuck'),
    report('analytics', 'last'),
  ];
  await jest.runAllTimersAsync();
  expect(await Promise.all(reports)).toEqual([true, false, false, false, true]);
  expect(arrived).toEqual(['first', 'last']);
  jest.useRealTimers();
});
