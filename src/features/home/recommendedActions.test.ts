import { localBackEnd } from '../../../test/backEnd';
import { signIn } from '../../../test/signIn';
import { clearLogoutCache } from '../../core/cacheGroups';
import { getCustomerDetails } from '../../core/customerProfile';
import { dBConstants } from '../../core/dBConstants';
import { Utility } from '../../core/Utility';
import { dismissAction, findActions } from './recommendedActions';

const titles = async () => (await findActions()).map(({ title }) => title);
const newcomersTitles = ['Add Medical Profile', 'Add your Profile Photo', 'Save your Address'];

async function arrive(name: Parameters<typeof signIn>[0]) {
  const backEnd = localBackEnd();
  await clearLogoutCache();
  await signIn(name);
  await getCustomerDetails();
  return backEnd;
}

test('a newcomer is asked for everything, from then on without further requests', async () => {
  const backEnd = await arrive('pieter');
  expect(await titles()).toEqual(newcomersTitles);
  expect(await titles()).toEqual(newcomersTitles);
  expect(await backEnd.requests('/fetchAddress')).toHaveLength(1);
});

test.each([
  ['the addresses', '/fetchAddress', { cut: 'before' }, 'Save your Address'],
  ['the addresses', '/fetchAddress', { json: { errors: [{ type: 'ServerError' }] } }, 'Save your Address'],
  ['the pharmacy', '/onlinescripts/patient', { cut: 'before' }, 'Add Medical Profile'],
  ['the pharmacy', '/onlinescripts/patient', { json: { result: { code: '14' } } }, 'Add Medical Profile'],
])('what is only missing because %s could not be asked is not asked for again', async (_who, path, answer, title) => {
  const backEnd = await arrive('thandi');
  await backEnd.control({ answer: { path, ...answer } });
  expect(await titles()).toContain(title);
  expect(await titles()).toEqual(['Rooibos Hand Cream.']);
});

test.each([
  ['RecommendedActionsData', '{'],
  ['RecommendedActionsData', '{"actionData":[null]}'],
  ['RecommendedActionsData', '{"actionData":[{"type":"gone"}]}'],
  ['RecommendedDeleteData', '{"actionData":5}'],
] as const)('a damaged %s (%s) hides nothing', async (key, text) => {
  await arrive('pieter');
  await Utility.setValue(key, text);
  expect(await titles()).toEqual(newcomersTitles);
});

test('a dismissed kind stays away when the rows are found anew, until the customer signs out', async () => {
  await arrive('pieter');
  const [medical] = await findActions();
  await dismissAction(medical);
  await Utility.clearSingleValue(dBConstants.RecommendedActionsData);
  expect(await titles()).toEqual(newcomersTitles.slice(1));
  await arrive('pieter');
  expect(await titles()).toEqual(newcomersTitles);
});

test('only unread messages with a link to a product are rows, whatever phone their keys are for', async () => {
  const backEnd = await arrive('thandi');
  const product = { UrlType: '2', sku: '100003' };
  const listed = Object.entries(product).map(([key, value]) => ({ key, value }));
  const inbox = [
    { alert: 'Great news! Your product Silk Shampoo is back in stock.', keys: product },
    { alert: ' Soap ', keys: listed },
    { keys: product },
    { alert: 'Read', keys: product, read: true },
    { alert: 'Read', keys: product, read: 1 },
    { alert: 'An order', keys: { UrlType: '10' } },
    { alert: 'No link', keys: 'N' },
    { alert: 'No keys' },
  ].map((message, id) => ({ id: `m${id}`, read: false, ...message }));
  await backEnd.control({ answer: { path: '/outside/inbox', json: inbox } });
  expect((await findActions()).map(({ title, sku }) => [title, sku])).toEqual([
    ['Silk Shampoo.', '100003'],
    ['Soap.', '100003'],
    ['', '100003'],
  ]);
});

test('a dismissed product does not come back', async () => {
  await arrive('thandi');
  const [product] = await findActions();
  await dismissAction(product);
  expect(await findActions()).toEqual([]);
});
