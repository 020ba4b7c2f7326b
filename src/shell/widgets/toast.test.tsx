import { act, screen, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { leaveAccount } from '../../core/leaveAccount';
import { showToast } from './toast';

test('a message goes with its customer; what they are told as they leave stays', async () => {
  localBackEnd();
  await signIn('thandi');
  await renderPage('MyListPage', () => null);
  act(() => showToast({ message: 'Deleted from HIV medicine', hideTime: 60_000 }));
  await act(leaveAccount);
  await waitFor(() => expect(screen.queryByText('Deleted from HIV medicine')).toBeNull());

  act(() => showToast({ message: 'Your order was taken' }));
  await act(leaveAccount);
  expect(screen.getByText('Your order was taken')).toBeOnTheScreen();
});
