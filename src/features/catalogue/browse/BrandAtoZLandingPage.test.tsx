import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { Utility } from '../../../core/Utility';
import { BrandAtoZLandingPage } from './BrandAtoZLandingPage';

const brandLists = '*/all-brands';

beforeEach(() => Utility.clearSingleValue('/rest/v2/halwen/all-brands?category='));

async function open(code?: string, answer?: object) {
  const backEnd = localBackEnd();
  await signIn('thandi');
  if (answer) await backEnd.control({ answer: { path: brandLists, ...answer } });
  await renderPage('BrandAtoZLandingPage', BrandAtoZLandingPage, { code });
  return { asked: async () => (await backEnd.requests(brandLists)).map(({ query }: { query: object }) => query) };
}

const press = async (role: 'button' | 'radio' | 'link', name: string) =>
  userEvent.press(await screen.findByRole(role, { name }));
const initials = () =>
  screen
    .queryAllByRole('heading')
    .map(({ props }) => props.children)
    .filter((text) => text?.length === 1);

test('makers are narrowed down by department and initial, and each opens its products', async () => {
  const { asked } = await open('OH10008');
  await waitFor(() => expect(initials()).toEqual(['7', 'H', 'L']));

  await press('button', 'Departments');
  expect(screen.getByRole('radio', { name: 'Mom & Baby' })).toBeChecked();
  await press('radio', 'Mom & Baby'); // takes the choice back
  await waitFor(() => expect(initials()).toContain('A'));
  await press('button', 'Number/letter');
  await press('radio', 'A');
  expect(initials()).toEqual(['A']);

  await press('button', 'Departments');
  await press('radio', 'Mom & Baby');
  await waitFor(() => expect(screen.queryByRole('link', { name: 'AXE' })).toBeNull());
  expect(initials()).toEqual(['A']);
  expect(await asked()).toEqual([{ category: 'OH10008' }, { category: '' }]);

  await press('button', 'Number/letter');
  await press('radio', 'L');
  await press('link', 'Little Heron');
  expect(openRoute()).toMatchObject({
    name: 'CategoryListingPage',
    params: { title: 'Little Heron', trackTitle: 'Little Heron' },
  });
});

test.each([
  ['an error in place of the list', { json: { errors: [{ type: 'ServerError' }] } }],
  ['no answer', { cut: 'before' }],
])('%s is not kept', async (_case, answer) => {
  await open(undefined, answer);
  expect(await screen.findByText(/^Please try again/)).toBeOnTheScreen();
  await press('button', 'Retry');
  expect(await screen.findByRole('link', { name: 'AXE' })).toBeOnTheScreen();
});

test('a link that brings a whole query still shows its category', async () => {
  const { asked } = await open('all-brands?cat=OH10005?q=&count=12&source=halwenApp');
  await waitFor(async () => expect(await asked()).toEqual([{ category: 'OH10005' }]));
});

test('a maker whose name is a number is found under it', async () => {
  await open(undefined, { json: { brandInitials: [4], brandList: [{ brandName: 4711, brandCode: 'b1' }] } });
  expect(await screen.findByRole('link', { name: '4711' })).toBeOnTheScreen();
});
