import { localBackEnd } from '../../../test/backEnd';
import { signIn } from '../../../test/signIn';
import { store } from '../../core/store';
import { changeAddress, changeRequest, pickedAddress, readCurrentMode, SaveAddress, withOwnName } from './addresses';
import type { AddressDetails } from './places';
import { describeShoppingMode, postalCodeOf, readShoppingMode, saveShoppingMode } from './shoppingMode';

const home = {
  ...{ pk: '8801', type: 'Home', line1: '12 Main Road', line2: 'Flat 3', suburb: 'Claremont' },
  ...{ town: 'Cape Town', province: 'Western Cape', pinCode: '7708' },
};
const found: AddressDetails = { ...home, pk: undefined, type: undefined, line1: ' 1 Kloof Street', line2: '' };

let backEnd: ReturnType<typeof localBackEnd>;
beforeEach(async () => {
  backEnd = localBackEnd();
  await signIn('thandi');
  await saveShoppingMode(pickedAddress(home));
});

const addresses = async (): Promise<AddressDetails[]> => (await backEnd.customer('thandi@example.com')).addresses;

test('a correction of the chosen address corrects the choice, and its deletion takes the choice away', async () => {
  const before = store.getState().upfrontData;
  await changeAddress(changeRequest('update', { ...home, line1: '14 Main Road', type: 'Mom', pinCode: '7700' }));
  const mode = await readShoppingMode();
  expect(mode).toMatchObject({ code: '0', pk: '8801', type: 'Mom', data: { line1: '14 Main Road', newAddress: '0' } });
  expect([postalCodeOf(mode), describeShoppingMode(mode)?.place]).toEqual(['7700', 'Mom 14 Main Road Flat 3']);
  expect(store.getState().upfrontData).not.toBe(before);

  await changeAddress({ action: 'delete', pk: '8802' });
  expect(await readShoppingMode()).toEqual(mode);
  await changeAddress({ action: 'delete', pk: '8801' });
  expect(await readShoppingMode()).toBeNull();
});

test.each<[string, object, object]>([
  ['corrected', { addresses: [{ ...home, line1: '14 Main Road' }] }, { pk: '8801', data: { line1: '14 Main Road' } }],
  ['deleted', { addresses: '03' }, { data: home }],
  ['saved without its suburb', { addresses: [{ ...home, suburb: '' }] }, { data: home }],
  ['left without its flat', { addresses: [{ ...home, line2: '', suburb: '' }] }, { data: { line2: '' } }],
  ['moved, without a suburb', { addresses: [{ ...home, pinCode: '4001', suburb: '' }] }, { data: { pinCode: '4001' } }],
  ['renamed', { addresses: [{ ...home, type: 'Mom' }] }, { type: 'Home', data: home }],
  ['left alone, as far as nobody can tell', { addresses: null }, { data: home }],
])('an order goes to the chosen address as it is now: on another phone it was %s', async (_case, record, mode) => {
  await backEnd.control({ customer: { 'thandi@example.com': record } });
  const current = await readCurrentMode();
  expect(await readShoppingMode()).toEqual(current);
  expect(current).toMatchObject(mode);
});

test('a refused correction leaves the choice alone', async () => {
  const answer = await changeAddress(changeRequest('update', { ...home, pinCode: '9906' }));
  expect(answer).toMatchObject({ code: '06' });
  expect(postalCodeOf(await readShoppingMode())).toBe('7708');
});

test('an address is saved under its street, and only once though the answer is lost', async () => {
  await backEnd.control({ answer: { path: '/halwenapp/address', cut: 'after' } });
  const saved = await SaveAddress(found);
  expect(saved).toMatchObject({ code: '0', type: '1 Kloof Street ' });
  expect(await addresses()).toHaveLength(4);
  expect((await addresses()).at(-1)).toMatchObject({ pk: saved.pk, line1: '1 Kloof Street' });
});

test.each([
  ['without a postal code', { pinCode: ' ' }, {}, { code: '', pk: '' }, 0],
  ['with a postal code that is refused', { pinCode: '9906' }, {}, { code: '06', pk: '' }, 1],
  ['while the connection breaks', {}, { cut: 'before' }, { code: '', pk: '' }, 1],
  ['refused for another reason', { pinCode: '9909' }, {}, { code: '', pk: '' }, 1],
])('an address %s is not saved', async (_case, fields, plan, result, requests) => {
  if ('cut' in plan) await backEnd.control({ answer: { path: '/halwenapp/address', ...plan } });
  expect(await SaveAddress({ ...found, ...fields })).toEqual(result);
  expect(await backEnd.requests('/halwenapp/address')).toHaveLength(requests);
  expect(await addresses()).toHaveLength(3);
});

test('the key of a new address may come as a number', async () => {
  await backEnd.control({ answer: { path: '/halwenapp/address', json: { code: '0', message: 8804 } } });
  expect(await SaveAddress(found)).toMatchObject({ pk: '8804' });
});

test('an address that the account holds is not saved once more', async () => {
  const first = await SaveAddress(found);
  const count = (await addresses()).length;
  expect(await SaveAddress(found)).toMatchObject({ code: '0', pk: first.pk });
  expect(await SaveAddress({ ...home, pk: undefined, type: undefined })).toMatchObject({ pk: '8801' });
  expect(await addresses()).toHaveLength(count);
});

test.each([
  ['12 Main Road Flat 3', '14 Main Road Flat 3'],
  ['12 main road', '14 Main Road Flat 3'],
  ['Home', 'Home'],
])('the nickname "%s" of a corrected address is then "%s"', (type, name) => {
  expect(withOwnName({ ...home, type, line1: '14 Main Road' }, home).type).toBe(name);
});
