import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { clearLogoutCache } from '../../core/cacheGroups';
import { dBConstants } from '../../core/dBConstants';
import { Utility } from '../../core/Utility';
import { deliverTo } from './deliverTo';
import { readShoppingMode, type ShoppingMode, saveShoppingMode } from './shoppingMode';

const found = { line1: '1 Kloof Street', suburb: 'Gardens', town: 'Cape Town', province: 'Western Cape' };
const collected: ShoppingMode = { code: '1', data: { name: '401', displayName: 'Halwen Claremont' } };
const unsaved = { code: '0', data: { ...found, pinCode: '9906' } };

let backEnd: ReturnType<typeof localBackEnd>;
beforeEach(async () => {
  backEnd = localBackEnd();
  await signIn('thandi');
  await saveShoppingMode(collected);
  await renderPage('MyListPage', () => null);
});

test('an address that can be saved becomes the choice, under its key', async () => {
  const saved = await deliverTo({ ...found, pinCode: '8001' }, true);
  const pk = (await backEnd.customer('thandi@example.com')).addresses.at(-1).pk;
  expect(saved).toMatchObject({ ...found, pk });
  expect(await readShoppingMode()).toEqual({ code: '0', data: saved, type: saved?.type, pk });
});

test('a visitor’s address needs no account', async () => {
  await clearLogoutCache();
  await Utility.setValue(dBConstants.IsLoggedIn, false);
  const address = { ...found, pinCode: '8001' };
  expect(await deliverTo(address, true)).toEqual(address);
  expect(await readShoppingMode()).toEqual({ code: '0', data: address });
  expect(await backEnd.requests('/halwenapp/address')).toHaveLength(0);
});

test.each([
  ['Search new address', undefined, collected],
  ['Continue shopping', null, unsaved],
])('a refused address and "%s"', async (answer, result, mode) => {
  const delivered = deliverTo(unsaved.data, true);
  const button = await screen.findByText(answer);
  expect(await readShoppingMode()).toEqual(collected); // also when the app ends meanwhile
  await userEvent.press(button);
  expect(await delivered).toBe(result);
  expect(await readShoppingMode()).toEqual(mode);
});

test('whoever signs out meanwhile leaves no address for the next customer', async () => {
  await backEnd.control({ answer: { path: '/halwenapp/address', hold: 'saving' } });
  const saving = deliverTo({ ...found, pinCode: '8001' }, true);
  await waitFor(async () => expect(await backEnd.requests('/halwenapp/address')).toHaveLength(1));
  await clearLogoutCache();
  await backEnd.control({ release: { name: 'saving' } });
  expect(await saving).toBeUndefined();
  expect(await readShoppingMode()).toBeNull();

  await signIn('thandi');
  await saveShoppingMode(collected);
  const asking = deliverTo({ ...found, pinCode: '' }, true);
  const button = await screen.findByText('Search new address');
  await clearLogoutCache();
  await userEvent.press(button);
  await asking;
  expect(await readShoppingMode()).toBeNull();
});

test('where nobody shops, there is no shopping on', async () => {
  const delivered = deliverTo({ ...found, pinCode: '' }, false);
  await userEvent.press(await screen.findByText('Search new address'));
  expect(screen.queryByText('Continue shopping')).toBeNull();
  expect(await delivered).toBeUndefined();
  expect(await readShoppingMode()).toEqual(collected);
});
