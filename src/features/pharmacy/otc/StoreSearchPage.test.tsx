import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { saveShoppingMode } from '../../location/shoppingMode';
import { storeService, storesIn } from '../../location/stores';
import { StoreSearchPage } from './StoreSearchPage';

const request = { cartID: 'cart-1', modifiedProducts: [{ sku: '300001', quantity: 1 }], totalPrice: 'R 72.99' };
const press = async (name: string | RegExp) =>
  userEvent.press((await screen.findAllByRole('button', { name })).at(-1) as never);

async function show() {
  const backEnd = localBackEnd();
  await signIn('pieter');
  const near = storesIn(await storeService.near({ latitude: -33.9812, longitude: 18.4649 }));
  return { backEnd, near, open: () => renderPage('StoreSearchPage', StoreSearchPage, { request }) };
}

test.each([
  ['a pharmacy is chosen from the start', '402', 'ClaimFromMedicalAid'],
  ['a store without a pharmacy is not even offered', '404', 'StoreSearchPage'],
])('of the place where all orders go: %s', async (_case, code, page) => {
  const { near, open } = await show();
  const [data] = near.filter(({ name }) => name === code);
  await saveShoppingMode({ code: '1', data, storeResults: near });
  await open();
  await screen.findByRole('radio', { name: /Halwen Newlands/ });
  expect(screen.queryByRole('radio', { name: /Halwen Rondebosch/ })).toBeNull();
  await press('Continue');
  expect(openRoute()?.name).toBe(page);
  if (page === 'StoreSearchPage') expect(screen.getByText('Please select a store')).toBeOnTheScreen();
  else
    expect(openRoute()?.params).toMatchObject({
      request: { cartID: 'cart-1', storeId: '402', line2: '2 Dean Street' },
    });
});

test('only the last place that was sought fills the list; a failure is no empty town', async () => {
  const { backEnd, open } = await show();
  await saveShoppingMode({ code: '0', data: {} });
  await open();
  const seek = async (text: string, button: string) => {
    await press(button);
    await userEvent.type(screen.getAllByLabelText('Store name, suburb or postcode').at(-1) as never, text);
    await press(new RegExp(text));
  };
  await backEnd.control({ answer: { path: '/stores', hold: 'first' } });
  await seek('Claremont', 'Store name, suburb or postcode');
  await seek('Kloof', 'Change');
  await screen.findByRole('radio', { name: /Halwen Gardens/ });
  const shown = screen.getAllByRole('radio').map((row) => row.props.accessibilityLabel);
  await act(() => backEnd.control({ release: { name: 'first' } }));
  expect(screen.getAllByRole('radio').map((row) => row.props.accessibilityLabel)).toEqual(shown);

  for (const path of ['/stores', '/geocode/json']) {
    await backEnd.control({ answer: { path, cut: 'before' } });
    await seek('Claremont', 'Change');
    await waitFor(() => expect(screen.getByText(/^Please try again/)).toBeOnTheScreen());
    expect(screen.queryByText('0 stores near you')).toBeNull();
  }
});
