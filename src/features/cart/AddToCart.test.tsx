import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { leaveAccount } from '../../core/leaveAccount';
import { delay } from '../../platform/delay';
import { CartButton } from './AddToCart';

test('who is signed out while the address book is on its way shows it to nobody, and fills no other cart', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await backEnd.control({ answer: { path: '/fetchAddress', hold: 'addresses' } });
  await renderPage('ProductDetailsPage', () => <CartButton sku="100001" count={0} stock />, { productCode: '100001' });
  await userEvent.press(screen.getByRole('button', { name: 'Add to cart' }));
  await waitFor(async () => expect(await backEnd.requests('/fetchAddress')).toHaveLength(1));

  await act(leaveAccount);
  await act(() => signIn('pieter'));
  await backEnd.control({ release: { name: 'addresses' } });
  await act(() => delay(300));

  expect(screen.queryByText(/12 Main Road/)).toBeNull();
  expect(await backEnd.requests('/pwaCart')).toEqual([]);
});
