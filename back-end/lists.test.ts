/*
 * Changes customers' lists by address and checks the answer's code as well as what loading them
 * again returns. One test takes a list from its creation to its end; the others make sure that a
 * refused change leaves everything as it was.
 */
import { startBackEnd } from './testClient';

async function customer(name: string, password?: string) {
  const { send, signIn } = startBackEnd();
  const token = await signIn(`${name}@example.com`, password);
  const ask = async (method: string, path: string) =>
    (await send(method, `/rest/v2/halwen/list/${path}`, method === 'GET' ? undefined : {}, { token })).body;
  return {
    load: async () => (await ask('GET', 'load')).wishList,
    change: async (method: string, path: string): Promise<string> => (await ask(method, path)).code,
  };
}

test('a list is created, renamed, filled, emptied and deleted', async () => {
  const { load, change } = await customer('pieter');
  // The blanks at both ends must go, while the encoded slash must stay a part of the name.
  expect(await change('POST', '%20Braai%20%26%20beach%2Fpool%20')).toBe('00');
  const [favourites, { listId, listName }] = await load();
  expect([favourites.listType, listName]).toEqual(['wish', 'Braai & beach/pool']);

  // The id stays the same under the new name, and the later steps rely on that.
  expect(await change('PUT', `${listId}/1%2F2%25`)).toBe('00');
  // The comma at the end must not add an empty code, and adding 100001 again below must not double
  // it.
  expect(await change('POST', `${listId}/100001,100003,`)).toBe('00');
  expect(await change('POST', `${listId}/100001`)).toBe('00');
  expect((await load())[1]).toEqual({ listId, listName: '1/2%', listType: 'own', skuList: '100001,100003,' });

  expect(await change('DELETE', `${listId}/100001`)).toBe('00');
  expect((await load())[1].skuList).toBe('100003,');
  expect(await change('DELETE', listId)).toBe('00');
  expect(await load()).toEqual([favourites]);
});

// Each row meets one rule: unknown products, lists closed to changes, lists that are not the
// customer's own, and blank names.
test.each([
  ['a product that does not exist', 'POST', 'P1001-2/1'],
  ['a list that takes nothing', 'POST', 'P1001-3/100001'],
  ['the recommended products', 'DELETE', 'P1001-4/100002'],
  ['the end of the favourites', 'DELETE', 'P1001-1'],
  ["somebody else's list", 'DELETE', 'P1002-1/100001'],
  ['a name of blanks', 'POST', '%20'],
])('refused: %s', async (_case, method, path) => {
  const { load, change } = await customer('thandi', 'Rooibos&1=+a');
  const before = await load();
  expect(await change(method, path)).toBe('99');
  expect(await load()).toEqual(before);
});
