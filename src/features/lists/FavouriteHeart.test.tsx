import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { localBackEnd } from '../../../test/backEnd';
import { renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { clearLogoutCache } from '../../core/cacheGroups';
import { delay } from '../../platform/delay';
import { WishListHeart } from './FavouriteHeart';

const Heart = ({ code }: { code: string }) => <WishListHeart productSku={code} name={code} />;

/** Thandi's page with some hearts, named like their products' codes. */
async function show(hearts: ReactNode) {
  const backEnd = localBackEnd();
  await clearLogoutCache();
  await signIn('thandi');
  await renderPage('ProductDetailsPage', () => hearts);
  return {
    ...backEnd,
    held: async () => {
      const { lists } = await backEnd.customer('thandi@example.com');
      return Object.fromEntries(
        lists.map(({ name, products }: { name: string; products: string[] }) => [name, products]),
      );
    },
  };
}

const empty = (code: string) => ({ name: `Add to wishlist, ${code}` });
const filled = (code: string) => ({ name: `Take out of your list, ${code}` });

test('all hearts know of a product after one question; a press is told to each of them', async () => {
  const { requests, held } = await show(
    <>
      <Heart code="100001" />
      <Heart code="300002" />
      <Heart code="300002" />
      <Heart code="10000" />
    </>,
  );
  expect(await screen.findByRole('button', filled('100001'))).toBeOnTheScreen();
  expect(screen.getByRole('button', empty('10000'))).toBeOnTheScreen();
  expect(await requests('/list/load')).toHaveLength(1);

  await userEvent.press(screen.getAllByRole('button', empty('300002'))[0]);
  expect(await screen.findByText('Added to My Favourites')).toBeOnTheScreen();
  expect(screen.getAllByRole('button', filled('300002'))).toHaveLength(2);

  await userEvent.press(screen.getByRole('button', { name: 'Change' }));
  expect(await screen.findByRole('radio', { name: /Favourites/ })).toBeChecked();
  expect(screen.getAllByRole('radio')).toHaveLength(3); // without the recommended products
  await userEvent.press(screen.getByRole('radio', { name: /Gifts/ }));
  expect(await screen.findByText('Added to Gifts')).toBeOnTheScreen();
  expect((await held()).Gifts).toContain('300002');
  expect((await requests('/list/*/300002')).map(({ method }: { method: string }) => method)).toEqual([
    'POST',
    'DELETE',
    'POST',
  ]);

  await userEvent.press(screen.getAllByRole('button', filled('300002'))[1]);
  expect(await screen.findByText('Successully deleted from Gifts')).toBeOnTheScreen();
  expect(screen.getAllByRole('button', empty('300002'))).toHaveLength(2);
});

test('a recommended product can become a favourite', async () => {
  const { held } = await show(<Heart code="100002" />);
  await userEvent.press(await screen.findByRole('button', filled('100002')));
  expect(await screen.findByText('Added to My Favourites')).toBeOnTheScreen();
  expect((await held()).Favourites).toContain('100002');
});

test('the next customer hears nothing of a change that ends after its own has left', async () => {
  const { control, requests } = await show(<Heart code="300002" />);
  await screen.findByRole('button', empty('300002'));
  await control({ answer: { path: '/list/load', hold: 'late' } });
  fireEvent.press(screen.getByRole('button', empty('300002')));
  await waitFor(async () => expect(await requests('/list/load')).toHaveLength(2));
  await clearLogoutCache();
  await signIn('pieter');
  await control({ release: { name: 'late' } });
  await act(() => delay(50));
  expect(screen.queryByText(/^Added to|^Please try again/)).toBeNull();
});

test('a press while the lists cannot be had changes nothing and says so', async () => {
  const { control, requests } = await show(<Heart code="300002" />);
  await screen.findByRole('button', empty('300002'));
  await control({ answer: { path: '/list/load', cut: 'before', times: 0 } });
  await clearLogoutCache();
  await userEvent.press(screen.getByRole('button', empty('300002')));
  expect(await screen.findByText(/^Please try again/)).toBeOnTheScreen();
  expect((await requests('/list/*')).filter(({ method }: { method: string }) => method !== 'GET')).toEqual([]);
});
