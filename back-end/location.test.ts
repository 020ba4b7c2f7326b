import { startBackEnd } from './testClient';

const shop = '/rest/v2/halwen';
const app = `${shop}/halwenapp`;

async function customer(name: string) {
  const { send, signIn } = startBackEnd();
  const token = await signIn(`${name}@example.com`);
  return {
    saved: async () => (await send('GET', `${app}/fetchAddress`, undefined, { token })).body,
    change: async (body: object) => (await send('POST', `${app}/address`, body, { token })).body,
    stores: async (query: string) => (await send('GET', `${shop}/stores${query}`, undefined, { token })).body,
  };
}

const address = {
  ...{ action: 'add', line1: ' 1 Kloof Street ', line2: '', suburb: 'Gardens', town: 'Cape Town' },
  ...{ province: 'Western Cape', pinCode: '8001', type: 'Mom', pk: null },
};

test('an address is added, changed and deleted by its key', async () => {
  const { saved, change } = await customer('pieter');
  expect(await saved()).toEqual({});

  const { code, message: pk } = await change(address);
  expect(code).toBe('0');
  expect(await saved()).toMatchObject({ result: { code: '0' }, addresses: [{ pk, line1: '1 Kloof Street' }] });

  expect(await change({ ...address, action: 'update', pk, line1: '2 Kloof Street' })).toEqual({
    code: '01',
    message: pk,
  });
  expect((await saved()).addresses).toEqual([expect.objectContaining({ pk, line1: '2 Kloof Street' })]);

  expect(await change({ action: 'delete', pk })).toEqual({ code: '02', message: pk });
  expect(await saved()).toEqual({ result: { code: '03' } });
});

test.each([
  ['an invalid postal code', { pinCode: '800' }, '06'],
  ['a postal code that is refused', { pinCode: '9906' }, '06'],
  ['an address without a suburb', { suburb: ' ' }, '03'],
  ["somebody else's address", { action: 'update', pk: '8801' }, '04'],
  ['the deletion of an unknown address', { action: 'delete', pk: '1' }, '04'],
])('%s changes nothing', async (_case, fields, code) => {
  const { saved, change } = await customer('maria');
  expect(await change({ ...address, ...fields })).toMatchObject({ code });
  expect(await saved()).toEqual({ result: { code: '03' } });
});

type Found = { stores?: { name: string }[] };
const codes = ({ stores }: Found) => stores?.map(({ name }) => name);

test('stores come nearest first, by page, by name or one alone', async () => {
  const { stores } = await customer('pieter');
  const near = '?latitude=-33.9806&longitude=18.4655';
  expect(codes(await stores(near))).toEqual(['401', '402', '403', '404', '405', '406', '407', '408', '409', '410']);
  expect(codes(await stores(`${near}&currentPage=1&pageSize=4`))).toEqual(['405', '406', '407', '408']);
  expect(await stores('?latitude=0&longitude=0')).toEqual({});
  expect(codes(await stores('?query=sea%20point&currentPage=0&pageSize=5'))).toEqual(['410']);
  expect(await stores('?query=atlantis&currentPage=0&pageSize=5')).toEqual({});
  expect(await stores('/999')).toMatchObject({ errors: [{ type: 'UnknownIdentifierError' }] });

  const [claremont, newlands] = (await stores(`${near}&sku=100001`)).stores;
  expect(claremont).toMatchObject({ formattedDistance: '0.1 Km', stock: 'In stock' });
  expect(newlands.openingHoursList[0].weekDayOpeningList[1].closingTime).toEqual({ hour: 17, minute: 5 });
  expect((await stores('/401')).stock).toBeUndefined();
});
