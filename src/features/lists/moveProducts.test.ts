import { localBackEnd } from '../../../test/backEnd';
import { signIn } from '../../../test/signIn';
import { clearLogoutCache } from '../../core/cacheGroups';
import { refreshLists } from './lists';
import { type ListChoice, moveProducts } from './moveProducts';

const list = (name: string, products: string[], type = 'own') => ({ id: name, name, type, products });

/** Pieter's lists, and what they hold after the move. */
async function arrive(answer?: object) {
  const { control, customer, requests } = localBackEnd();
  await clearLogoutCache();
  await signIn('pieter');
  const lists = [list('Favourites', ['1', '100001', '100003'], 'wish'), list('Gifts', ['100005']), list('Broken', [])];
  await control({ customer: { 'pieter@example.com': { lists } }, ...(answer && { answer }) });
  const held = async () => {
    const { lists: now } = await customer('pieter@example.com');
    return Object.fromEntries(now.map(({ name, products }: (typeof lists)[0]) => [name, products.join()]));
  };
  return { held, requests, control };
}

const favourites = (lists: { listId: string; listName: string; listType: string; skuList: string }[]) => lists[0];
const gifts: ListChoice = { listId: 'Gifts', listName: 'Gifts' };
const broken: ListChoice = { listId: 'Broken', listName: 'Broken' };
const before = { Favourites: '1,100001,100003', Gifts: '100005', Broken: '' };
const after = { ...before, Favourites: '1', Gifts: '100005,100001,100003' };
const tryAgain = expect.stringContaining('Please try again');

const removal = { method: 'DELETE', path: '/list/*' };
const addition = { method: 'POST', path: '/list/Gifts/*' };

test.each<[string, object | undefined, ListChoice, string, object]>([
  ['as wished', undefined, gifts, 'Added to Gifts', after],
  ['into a list that takes nothing', undefined, broken, tryAgain, before],
  ['without reaching the first list', { ...removal, cut: 'before' }, gifts, tryAgain, before],
  ['without hearing that the products left', { ...removal, cut: 'after' }, gifts, 'Added to Gifts', after],
  ['without reaching the second list', { ...addition, cut: 'before' }, gifts, tryAgain, before],
  ['without hearing that they arrived', { ...addition, cut: 'after' }, gifts, 'Added to Gifts', after],
  [
    'into a new list whose name the server trims',
    undefined,
    { listName: ' 1/2 & more ' },
    'Added to  1/2 & more ',
    { ...before, Favourites: '1', '1/2 & more': '100001,100003' },
  ],
  [
    'into a new list that can’t be found',
    [
      { path: '/list/load', delay: 1 },
      { path: '/list/load', json: { errors: [{ type: 'ServerError' }] } },
    ],
    { listName: 'New' },
    tryAgain,
    { ...before, New: '' },
  ],
])('products move %s', async (_case, answer, target, message, lists) => {
  const { held } = await arrive(answer);
  expect((await moveProducts('100001,100003,', favourites, target)).message).toEqual(message);
  const now = await held();
  const sorted = (holder: object) =>
    Object.fromEntries(Object.entries(holder).map(([name, codes]) => [name, codes.split(',').sort().join()]));
  expect(sorted(now)).toEqual(sorted(lists));
});

test('products that a move has left nowhere go back once their customer is here again', async () => {
  const { control, held } = await arrive();
  await control({ answer: { method: 'POST', path: '/list/*', cut: 'before', times: 5 } });
  expect(await moveProducts('100001,', favourites, gifts)).toMatchObject({ isDone: false });
  expect(await held()).toEqual({ ...before, Favourites: '1,100003' });

  await clearLogoutCache();
  await signIn('thandi');
  await refreshLists();
  await clearLogoutCache();
  await signIn('pieter');
  await refreshLists();
  expect(await held()).toEqual({ ...before, Favourites: '1,100003,100001' });
});

test('a new list gets the products, not an older one of its name', async () => {
  const { held, control } = await arrive();
  const lists = [list('Favourites', ['100001'], 'wish'), { ...list('Gifts', []), id: 'old' }];
  await control({ customer: { 'pieter@example.com': { lists } } });
  expect(await moveProducts('100001,', favourites, { listName: 'Gifts' })).toMatchObject({ isDone: true });
  expect(await held()).toEqual({ Favourites: '', Gifts: '100001' }); // the later one of that name
});

test('products that were to go into a new list don’t reach one of that name in the next customer’s account', async () => {
  const { control, requests, held } = await arrive();
  await signIn('thandi');
  await control({ answer: { method: 'POST', path: '/list/Gifts', hold: 'late' } });
  const moved = moveProducts('100001,', (lists) => lists[0], { listName: 'Gifts' });
  while (!(await requests('/list/Gifts')).length) await new Promise((resolve) => setTimeout(resolve, 5));

  await clearLogoutCache();
  await signIn('pieter');
  await control({ release: { name: 'late' } });

  expect(await moved).toMatchObject({ isDone: false });
  expect(await held()).toEqual(before);
});
