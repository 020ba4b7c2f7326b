import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { navigationRef } from '../../core/navigationRef';
import { pageConstants } from '../../core/pageConstants';
import { CustomButton } from './CustomButton';
import { OverlaySheet } from './OverlaySheet';
import { openSheet, withLoader } from './openSheet';

const answers: unknown[] = [];

/** Opens a sheet that opens another one. */
const ask = async (heading: string, next?: string): Promise<void> => {
  const answer = await openSheet<string>((choose) => (
    <OverlaySheet modalVisible heading={heading} closeModal={() => choose()}>
      <CustomButton onPress={() => (next ? ask(next) : choose(heading))}>{`Choose in ${heading}`}</CustomButton>
    </OverlaySheet>
  ));
  answers.push([heading, answer]);
};

beforeEach(async () => {
  answers.length = 0;
  await renderPage('PasswordPage', () => <CustomButton onPress={() => ask('Ways', 'Stores')}>Add</CustomButton>);
  await userEvent.press(screen.getByRole('button', { name: 'Add' }));
  await userEvent.press(screen.getByRole('button', { name: 'Choose in Ways' }));
});

test('a sheet over another one hands its answer to whoever opened it, and the one beneath stays', async () => {
  await userEvent.press(screen.getByRole('button', { name: 'Choose in Stores' }));

  expect(answers).toEqual([['Stores', 'Stores']]);
  expect(screen.queryByText('Stores')).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(answers).toEqual([
    ['Stores', 'Stores'],
    ['Ways', undefined],
  ]);
});

test('when the app goes on to another page, such as by a link, nothing stays open above it', async () => {
  act(() => navigationRef.navigate(pageConstants.DrawerNavigator));

  expect(openRoute()?.name).toBe(pageConstants.DrawerNavigator);
  await waitFor(() => expect(answers).toHaveLength(2));
  expect(screen.queryByText('Ways')).toBeNull();
});

test('nor when the page itself goes on to something else, such as another product', async () => {
  act(() => navigationRef.navigate(pageConstants.PasswordPage, { parameter: { username: 'pieter@example.com' } }));

  await waitFor(() => expect(answers).toHaveLength(2));
  expect(screen.queryByText('Ways')).toBeNull();
});

test('the loader covers the app until the last of its works has ended, whichever way', async () => {
  const ends: (() => void)[] = [];
  const isShown = () => !!screen.queryByRole('progressbar');
  const work = () => withLoader(() => new Promise<void>((resolve) => ends.push(resolve)));
  act(() => {
    work();
    work();
    withLoader(() => Promise.reject(new Error('lost'))).catch(() => {});
  });
  await act(async () => ends[0]());
  expect(isShown()).toBe(true);
  await act(async () => ends[1]());
  expect(isShown()).toBe(false);
});

test('who is signed out while something runs can sign in again at once', async () => {
  localBackEnd();
  await signIn('thandi');
  act(() => void withLoader(() => new Promise(() => {})));
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();

  await signIn('pieter'); // another token, as after a sign-out
  act(() => navigationRef.navigate(pageConstants.DrawerNavigator));
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull(), { timeout: 10_000 }); // that page is large
});
