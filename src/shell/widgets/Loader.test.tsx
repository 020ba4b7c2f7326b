import { ThemeProvider } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { renderPage } from '../../../test/renderPage';
import { navigationRef } from '../../core/navigationRef';
import { colorThemes } from '../colorThemes';
import { Loader } from './Loader';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const loader = (showLoader: boolean) => (
  <ThemeProvider value={colorThemes.lightModeColor}>
    <Loader showLoader={showLoader} />
  </ThemeProvider>
);

/** The caption after each of the seconds. */
const captions = (seconds: number[]) => {
  let now = 0;
  return seconds.map((second) => {
    act(() => jest.advanceTimersByTime((second - now) * 1000));
    now = second;
    return screen.queryByText(/\.\.\./)?.props.children ?? '';
  });
};

const expected = ['', 'Loading...', 'Loading...', 'Getting content...', 'Getting content...', 'Loading...'];

test('its caption changes with the waiting time, and begins anew at each showing', () => {
  render(loader(true));
  expect(captions([2, 3, 9, 10, 14, 15])).toEqual(expected);

  screen.rerender(loader(false));
  expect(screen.queryByRole('progressbar')).toBeNull();
  screen.rerender(loader(true));
  expect(captions([3, 4, 10, 11, 15, 16])).toEqual(expected);
});

test('a page that still waits doesn’t cover the one that was opened over it', async () => {
  await renderPage('PrescriptionPage', () => <Loader showLoader />);
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  await act(async () => navigationRef.navigate('BookingTypePage'));
  expect(screen.queryByRole('progressbar')).toBeNull();
  await act(async () => navigationRef.goBack());
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
});
