import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { clearLogoutCache } from '../../core/cacheGroups';
import { dBConstants } from '../../core/dBConstants';
import { Utility } from '../../core/Utility';
import { ReviewPage } from './ReviewPage';

/** Pieter's review of a product. */
async function open(answer?: object) {
  const backEnd = localBackEnd();
  await clearLogoutCache();
  await signIn('pieter');
  if (answer) await backEnd.control({ answer });
  await renderPage('ReviewPage', ReviewPage, { sku: '100003' });
  await screen.findByLabelText('Review Title');
  return { ...backEnd, sent: () => backEnd.requests('/products/100003/reviews') };
}

async function write() {
  fireEvent.changeText(screen.getByLabelText('Review Title'), ' Lovely ');
  fireEvent.changeText(screen.getByLabelText('Review Description'), 'Soft hands');
  await userEvent.press(screen.getByRole('radio', { name: '4' }));
}
const submit = () => userEvent.press(screen.getByRole('button', { name: 'Submit review' }));

test('a review goes out once it is whole, and again after a failure', async () => {
  const { control, sent } = await open();
  await submit();
  expect(screen.getByText('Please choose a rating')).toBeOnTheScreen();
  expect(await sent()).toEqual([]);

  await write();
  await control({ answer: { path: '/reviews', json: { code: '0' } } });
  await submit();
  expect(await screen.findByText(/^Please try again, come back later/)).toBeOnTheScreen();
  expect(await Utility.getValue(dBConstants.ReviewToast)).not.toBe(true);

  await userEvent.press(screen.getByRole('radio', { name: 'Avatar 3' }));
  await submit();
  await waitFor(() => expect(openRoute()?.name).toBe('PreviousPage'));
  expect(await Utility.getValue(dBConstants.ReviewToast)).toBe(true);
  const [first, second] = await sent();
  expect(first.body).toEqual({
    headline: 'Lovely',
    comment: 'Soft hands',
    rating: '4',
    alias: 'Pieter Botha',
    avatar: 'emoji-2.svg',
    principal: { displayUid: 'pieter@example.com', customerId: '' },
  });
  expect(second.body.avatar).toBe('emoji-3.svg');
});

test('a name that reviews can’t carry is said, not only refused', async () => {
  const { sent } = await open({
    path: '/users/current/new',
    json: { result: { code: '0' }, firstName: 'Pieter', lastName: "O'Neill", emailAddress: 'pieter@example.com' },
  });
  await write();
  await submit();
  expect(screen.getByText('Reviews can only carry names of letters and spaces')).toBeOnTheScreen();
  expect(await sent()).toEqual([]);
});

test('without the profile nobody is told to complete it: the page offers to try again', async () => {
  const { control } = localBackEnd();
  await clearLogoutCache();
  await signIn('pieter');
  await control({ answer: { path: '/users/current/new', cut: 'before' } });
  await renderPage('ReviewPage', ReviewPage, { sku: '100003' });
  await userEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  expect(await screen.findByDisplayValue('Pieter Botha')).toBeOnTheScreen();
});

test('a review can be written without the faces', async () => {
  await open({ path: '/products/avatars', cut: 'before', times: 0 });
  expect(screen.getAllByRole('radio', { name: /^Avatar/ })).toHaveLength(7);
  await write();
  await submit();
  await waitFor(() => expect(openRoute()?.name).toBe('PreviousPage'));
});
