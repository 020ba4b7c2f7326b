import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { Utility } from '../../../core/Utility';
import { AlgoliaSearchPage } from './AlgoliaSearchPage';

const queries = '/1/indexes/*/queries';
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
let backEnd: ReturnType<typeof localBackEnd>;

beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] }); // the loader goes by the clock
  backEnd = localBackEnd();
  await signIn('thandi');
  await renderPage('AlgoliaSearchPage', AlgoliaSearchPage);
});
afterEach(() => jest.useRealTimers());

const field = () => screen.getByLabelText('Products, Brands & Categories');
const type = (text: string) => user.type(field(), text);
const products = () => screen.queryAllByRole('link', { name: /, R ?\d/ }).map((link) => link.props.accessibilityLabel);
const asked = async () =>
  (await backEnd.requests(queries)).map(({ body }: { body: { requests: object[] } }) => body.requests);
const press = (name: string | RegExp, role: 'button' | 'radio' | 'checkbox' = 'button') =>
  user.press(screen.getByRole(role, { name }));
const loaderGoes = () => act(() => jest.advanceTimersByTimeAsync(2000));

test('brands and departments show until something is typed, and again when the field is cleared', async () => {
  expect(await screen.findByText('Popular brands')).toBeOnTheScreen();
  await type('velvet');
  expect(await screen.findByRole('link', { name: /Velvet Eau de Parfum 50ml/ })).toBeOnTheScreen();
  expect(screen.queryByText('Popular brands')).toBeNull();
  await press('List', 'radio');

  await press('Clear');
  expect(await screen.findByText('Popular brands')).toBeOnTheScreen();
  await type('velvet');
  expect(await screen.findByRole('radio', { name: 'Grid' })).toBeChecked();
});

test('analytics hear of each letter, and of the empty field', async () => {
  await type('a');
  await user.clear(field());
  const told = async () =>
    (await backEnd.events('analytics'))
      .filter(({ name }: { name: string }) => /search/.test(name))
      .map(({ name, data }: { name: string; data: { search_term: string } }) => `${name}: ${data.search_term}`);
  await waitFor(async () =>
    expect(await told()).toEqual([
      'search: a',
      'view_search_results: a',
      'search: search product',
      'view_search_results: search product',
    ]),
  );
});

test('an earlier answer never takes the place of a later one', async () => {
  await backEnd.control({ answer: { path: queries, hold: 'first' } });
  await type('s');
  await waitFor(async () => expect(await asked()).toHaveLength(1));
  await user.clear(field());
  await type('velvet');
  await screen.findByRole('link', { name: /Velvet Eau de Parfum 50ml/ });
  const before = products();

  await backEnd.control({ release: { name: 'first' } });
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(products()).toEqual(before);
});

test.each([
  ['without a connection', { cut: 'before' }],
  ['when a question was left open', { json: { results: [null] } }],
  ['when an answer holds no list', { json: { results: [{ hits: null }] } }],
])('%s the page says so, and a press finds the products after all', async (_case, answer) => {
  await backEnd.control({ answer: { path: queries, ...answer, times: 0 } });
  await type('velvet');
  expect(await screen.findByText('Something went wrong!')).toBeOnTheScreen();
  expect(screen.queryByText(/no results/)).toBeNull();

  await backEnd.control({ reset: true });
  await press('Retry');
  expect(await screen.findByRole('link', { name: /Velvet Eau de Parfum 50ml/ })).toBeOnTheScreen();
});

test('without its brands and departments the page says so, and finds products all the same', async () => {
  screen.unmount();
  await Utility.clearSingleValue('SearchLandingUrl');
  await backEnd.control({ answer: { path: '/shop/search', cut: 'before', times: 0 } });
  await renderPage('AlgoliaSearchPage', AlgoliaSearchPage);
  expect(await screen.findByText('Something went wrong!')).toBeOnTheScreen();
  await type('velvet');
  expect(await screen.findByRole('link', { name: /Velvet Eau de Parfum 50ml/ })).toBeOnTheScreen();
  await press('Clear');
  expect(await screen.findByText('Something went wrong!')).toBeOnTheScreen();

  await backEnd.control({ reset: true });
  await press('Retry');
  expect(await screen.findByText('Popular brands')).toBeOnTheScreen();
});

test('after five seconds the page says that nothing was found', async () => {
  const start = Date.now();
  await type('zxqv');
  const told = await screen.findByText('Sorry, we found no results for zxqv', {}, { timeout: 10_000 });
  expect(told).toBeOnTheScreen();
  expect(Date.now() - start).toBeGreaterThanOrEqual(5000);
});

test('a filter that leaves nothing is named as the cause, and can go', async () => {
  await type('soap');
  await screen.findAllByRole('link', { name: /Soap/ });
  await press('Filters');
  await press('Duinsand', 'checkbox');
  await loaderGoes();
  await press('Close');
  fireEvent.changeText(field(), 'velvet');
  expect(await screen.findByText(/^Your filters are still on/, {}, { timeout: 10_000 })).toBeOnTheScreen();
  await press('Clear all');
  expect(await screen.findByRole('link', { name: /Velvet Eau de Parfum 50ml/ })).toBeOnTheScreen();
});

test('filters narrow the search at once, and all go together', async () => {
  await type('soap');
  await screen.findAllByRole('link', { name: /Soap/ });
  await press('Filters');
  expect(screen.getAllByRole('checkbox', { name: /./ }).slice(0, 5)).toHaveLength(5);
  await press('Duinsand', 'checkbox');
  await loaderGoes();
  expect(new Set(products().map((name) => name.split(',')[0]))).toEqual(new Set(['Duinsand']));
  expect(screen.getByRole('checkbox', { name: 'Duinsand' })).toBeChecked();
  expect(screen.getByRole('checkbox', { name: 'Brillo' })).not.toBeChecked(); // the others stay on offer
  expect((await asked()).at(-1)).toMatchObject([
    { query: 'soap', facetFilters: [['brandName:Duinsand']] },
    { query: 'soap', facetFilters: [], facets: ['brandName'] },
  ]);

  await press('Clear all');
  await loaderGoes();
  expect(screen.getByRole('checkbox', { name: 'Duinsand' })).not.toBeChecked();
  await press('Show products');
  expect(new Set(products().map((name) => name.split(',')[0])).size).toBeGreaterThan(1);
});

test('a row says what the tile says, and the cart counts in both', async () => {
  await backEnd.control({ customer: { 'thandi@example.com': { cart: [['100003', 2]] } } });
  await type('karoo');
  await screen.findByRole('link', { name: /Rooibos Hand Cream/ });
  await press('List', 'radio');
  expect(products().slice(0, 2)).toEqual([
    'Maison Karoo, Velvet Eau de Parfum 50ml, On Promotion, R350.00',
    'Karoo Care, Rooibos Hand Cream, R89.90',
  ]);
  expect(await screen.findByLabelText('In your cart, Karoo Care Rooibos Hand Cream')).toHaveTextContent('2');
  expect(screen.getByRole('link', { name: 'Karoo Care, Rose Toner, Sold out , R120.00' })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'More options, Karoo Care, Rose Toner' })).toBeOnTheScreen();

  await user.press(screen.getByRole('link', { name: /Rooibos Hand Cream/ }));
  expect(openRoute()).toEqual({ name: 'ProductDetailsPage', params: { productCode: '100003' } });
});
