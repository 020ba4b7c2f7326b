import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { delay } from '../../platform/delay';
import { CategoryListingPage } from './CategoryListingPage';
import type { CategoryListingParams } from './routes';

const listing = '*/getPLPData/*';
const soaps = { title: 'Toiletries', linkURL: 'OH10010?q=%3Arelevance&count=12&source=halwenApp' };

/** Opens the 48 soaps of the seeds. `next` plans the answer to the next listing request. */
async function open(first?: object, params: CategoryListingParams = soaps) {
  const backEnd = localBackEnd();
  await signIn('thandi');
  const next = (answer: object) => backEnd.control({ answer: { path: listing, ...answer } });
  if (first) await next(first);
  await renderPage('CategoryListingPage', CategoryListingPage, params);
  return { ...backEnd, next, asked: async () => (await backEnd.requests(listing)).length };
}

const press = async (role: 'button' | 'radio' | 'switch' | 'link', name: string | RegExp) =>
  userEvent.press(await screen.findByRole(role, { name }));
const soap = (number: string) => screen.findByRole('link', { name: new RegExp(`Everyday Soap ${number},`) });
const products = () => screen.queryAllByRole('link', { name: /, R \d/ }).length;

const scrollToEnd = () =>
  fireEvent.scroll(screen.getByRole('link', { name: /Soap 01,/ }), {
    nativeEvent: {
      contentOffset: { x: 0, y: 1200 },
      contentSize: { width: 375, height: 2000 },
      layoutMeasurement: { width: 375, height: 600 },
    },
  });

test('the next products come near the end, once; those that come after another order was chosen are dropped', async () => {
  const { next, control, asked } = await open();
  await soap('01');
  scrollToEnd();
  scrollToEnd();
  expect(await soap('13')).toBeOnTheScreen();
  expect(await asked()).toBe(2);

  await next({ hold: 'third page' });
  scrollToEnd();
  await waitFor(async () => expect(await asked()).toBe(3));
  await press('button', 'Sort by');
  await press('radio', 'Brand Z-A');
  await waitFor(() => expect(screen.queryByRole('link', { name: /Soap 01,/ })).toBeNull());
  await control({ release: { name: 'third page' } });
  await act(() => delay(50));
  expect(screen.queryByRole('link', { name: /Soap 01,/ })).toBeNull();
});

test('a filter without an answer is not chosen, and leaves filters and products as they were', async () => {
  const { next, asked } = await open();
  await press('button', 'Filter');
  await next({ cut: 'before' });
  await press('switch', 'Only at Halwen');
  expect(await screen.findByText('Please try again')).toBeOnTheScreen();
  expect(screen.getByRole('switch', { name: 'Only at Halwen' })).not.toBeChecked();
  await press('button', /^Show/);
  expect(await soap('01')).toBeOnTheScreen();

  await press('button', 'Filter');
  await press('switch', 'Only at Halwen');
  await waitFor(() => expect(screen.getByRole('switch', { name: 'Only at Halwen' })).toBeChecked());
  await press('button', /^Show/);
  await waitFor(() => expect(screen.queryByRole('link', { name: /Soap 01,/ })).toBeNull());
  expect(products()).toBeGreaterThan(0);
  expect(await asked()).toBe(3);
});

test('"Clear all" returns to the category that was chosen last', async () => {
  const { requests } = await open();
  await press('button', 'Category');
  await press('button', 'Toiletries');
  await press('button', 'Foot Care');
  await press('link', 'Heel Balm');
  expect(await screen.findByRole('heading', { name: 'Heel Balm' })).toBeOnTheScreen();
  await press('button', 'Filter');
  await press('button', 'Clear all');
  await waitFor(async () => expect(await requests(listing)).toHaveLength(3));
  expect((await requests('*/getPLPData/OH300278')).length).toBe(2);
});

test('without an answer the page offers to try again, and keeps what shows already', async () => {
  const { next } = await open({ json: { errors: [{ type: 'ServerError' }] } });
  await press('button', 'Retry');
  await soap('01');

  await next({ cut: 'before' });
  await press('button', 'Sort by');
  await press('radio', 'New');
  expect(await screen.findByText('Please try again')).toBeOnTheScreen();
  expect(await soap('01')).toBeOnTheScreen();
});

test('an empty category leads back, from a landing listing to the home tab', async () => {
  await open(undefined, { linkURL: 'OH10099', type: 'landing' });
  expect(await screen.findByText("We don't have any products to show here.")).toBeOnTheScreen();
  await press('button', 'Go back');
  expect(openRoute()?.name).toBe('DrawerNavigator');
});
