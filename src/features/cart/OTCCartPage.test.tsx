import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { clearLogoutCache } from '../../core/cacheGroups';
import { dBConstants } from '../../core/dBConstants';
import { navigationRef } from '../../core/navigationRef';
import { Utility } from '../../core/Utility';
import { delay } from '../../platform/delay';
import { OTCCartPage } from './OTCCartPage';

const failure = { json: { errors: [{ type: 'ServerError' }] }, status: 500 };
const ready = () => waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
const press = async (name: string) => {
  await userEvent.press(await screen.findByRole('button', { name }));
  await ready();
};

async function show(who: 'thandi' | 'pieter', medicationCart: [string, number][], answer?: object) {
  const backEnd = localBackEnd();
  await clearLogoutCache();
  await signIn(who);
  await Utility.setValue(dBConstants.UserUpfrontInteraction, true); // has been asked where orders go
  await backEnd.control({ customer: { [`${who}@example.com`]: { medicationCart } }, ...(answer && { answer }) });
  await renderPage('OTCCartPage', OTCCartPage);
  await ready();
  return backEnd;
}

test('medicine is changed and removed; the last one closes the page', async () => {
  await show('pieter', [
    ['300004', 1],
    ['940002', 2],
  ]);
  expect(screen.getByText('R1250.00')).toBeOnTheScreen();
  expect(screen.getByText('R1,270.00')).toBeOnTheScreen();
  await press('One more, Halwen, Test item 940002');
  expect(await screen.findByText(/^Unfortunately the quantity you chose exceeded/)).toBeOnTheScreen();
  expect(screen.getByText('R1,270.00')).toBeOnTheScreen();

  await press('Remove, Halwen, Test item 940002');
  expect(await screen.findByText('Product has been removed from your cart.')).toBeOnTheScreen();
  await press('Remove, Somnil, Jointwell Capsules 120s');
  await waitFor(() => expect(openRoute()?.name).toBe('PreviousPage'));
});

test('of a long cart only the first lines are drawn, and all of it is ordered', async () => {
  const codes = [94, 95].flatMap((kind) => Array.from({ length: 20 }, (_, place) => `${kind}00${place + 20}`));
  await show(
    'pieter',
    codes.map((code) => [code, 1]),
  );
  expect(screen.getAllByRole('button', { name: /^Remove/ }).length).toBeLessThan(15);
  await press('Check out');
  expect(openRoute()?.params).toMatchObject({ request: { modifiedProducts: { length: codes.length } } });
});

test('a cart that was emptied elsewhere is said to be empty', async () => {
  await show('pieter', []);
  expect(await screen.findByText('Your cart is empty')).toBeOnTheScreen();
  expect(openRoute()?.name).toBe('PreviousPage');
});

test('a refused removal leaves the line', async () => {
  const backEnd = await show('pieter', [['300001', 1]]);
  await backEnd.control({ answer: { path: '/otcCart', json: { result: { code: '05' } } } });
  await press('Remove, Somnil, Painaway Tablets 24s');
  expect(await screen.findByText('Product cannot be removed.')).toBeOnTheScreen();
  expect(screen.getByRole('link', { name: 'Somnil, Painaway Tablets 24s' })).toBeOnTheScreen();
});

test('a cart that can’t be had offers another try, and nothing to order', async () => {
  await show('pieter', [['300001', 1]], { path: '/getOtcCart', ...failure });
  expect(screen.queryByRole('button', { name: 'Check out' })).toBeNull();
  await press('Retry');
  expect(screen.getByRole('button', { name: 'Check out' })).toBeOnTheScreen();
});

test.each([
  ['thandi', 'ReturningUserOTCPage', { total: 'R72.99', patientDetails: { result: { code: '0' } } }],
  ['pieter', 'WhoIsTheOrderForPage', { fromPage: 'OTC', newUser: true }],
] as const)('the order of %s begins at %s', async (who, page, params) => {
  await show(who, [['300001', 1]]);
  await press('Check out');
  expect(openRoute()).toMatchObject({
    name: page,
    params: {
      ...params,
      request: { modifiedProducts: [{ sku: '300001', quantity: 1, nappiCode: '712345001' }], totalPrice: 'R 72.99' },
    },
  });
});

test('an order does not begin over the page to which its customer has gone on meanwhile', async () => {
  const backEnd = await show('pieter', [['300001', 1]], { path: '/onlinescripts/patient', hold: 'late' });
  fireEvent.press(screen.getByRole('button', { name: 'Check out' }));
  await waitFor(async () => expect(await backEnd.requests('/onlinescripts/patient')).toHaveLength(1));
  await act(async () => navigationRef.goBack());
  await backEnd.control({ release: { name: 'late' } });
  await act(() => delay(50));
  expect(openRoute()?.name).toBe('PreviousPage');
});
