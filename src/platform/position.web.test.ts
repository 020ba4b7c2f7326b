import { askForPosition, findPosition } from './position.web';

const claremont = { latitude: -33.98, longitude: 18.46 };

/** A browser whose user has yet to be asked, and what comes of it. */
function browser(outcome: { code: number } | { coords: typeof claremont }) {
  const permission = { state: 'prompt', onchange: () => {} };
  const ask = jest.fn((found: (position: object) => void, failed: (error: object) => void) =>
    'coords' in outcome ? found(outcome) : failed(outcome),
  );
  const navigator = { permissions: { query: async () => permission }, geolocation: { getCurrentPosition: ask } };
  Object.assign(globalThis, { navigator });
  return { permission, ask };
}

test.each([
  ['found', { coords: claremont }, claremont, true],
  ['refused', { code: 1 }, 'refused', false],
  ['switched off', { code: 2 }, 'switched off', true],
  ['too late', { code: 3 }, 'not found', true],
])('a position that is %s', async (_case, outcome, result, isAllowed) => {
  const { ask } = browser(outcome);
  expect(await findPosition(15_000)).toEqual(result);
  expect(ask).toHaveBeenCalledWith(expect.anything(), expect.anything(), expect.objectContaining({ timeout: 15_000 }));
  expect(await askForPosition()).toBe(isAllowed);
});

test('nobody waits for the position itself once the user has agreed', async () => {
  const { permission, ask } = browser({ coords: claremont });
  ask.mockImplementation(() => {
    permission.state = 'granted';
    setTimeout(() => permission.onchange());
  });
  expect(await askForPosition()).toBe(true);
});
