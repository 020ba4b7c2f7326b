import { screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { Utility } from '../../../core/Utility';
import { DepartmentNavigationPage } from './DepartmentNavigationPage';
import { DepartmentsPage } from './DepartmentsPage';

const menu = '*/ShopMainMenuNavNode';
const press = async (name: string) => userEvent.press(await screen.findByRole('link', { name }));

beforeEach(() => Utility.clearSingleValue('CategoryNavigationUrl'));

async function open(answer?: object) {
  const backEnd = localBackEnd();
  await signIn('thandi');
  if (answer) await backEnd.control({ answer: { path: menu, times: 2, ...answer } });
  await renderPage('DepartmentsPage', DepartmentsPage);
  return backEnd;
}

test('a department leads into its part of the menu, and its name is kept for the filters', async () => {
  const { events } = await open();
  await press('Home');
  expect(openRoute()).toMatchObject({
    name: 'DepartmentNavigationPage',
    params: { title: 'Home', breadCrumb: ['home'] },
  });
  expect(await Utility.getJsonValue('BreadCrumb')).toContain('mom & baby');
  expect(await events('personalisation')).toContainEqual(
    expect.objectContaining({ name: 'viewCategory', data: { category: 'Home' } }),
  );
});

test.each([
  ['refused', { json: { errors: [{ type: 'ServerError' }] } }],
  ['cut off', { cut: 'before' }],
])(
  'a menu whose request was %s is not kept: the page says so, and the next press asks again',
  async (_case, answer) => {
    const { requests } = await open(answer);
    await press('Home');
    expect(await screen.findByText(/^Please try again/)).toBeOnTheScreen();
    expect(openRoute()?.name).toBe('DepartmentsPage');
    await press('Home');
    await waitFor(() => expect(openRoute()?.name).toBe('DepartmentNavigationPage'));
    expect(await requests(menu)).toHaveLength(3);
  },
);

const link = (linkName: string, linkURL = '/x/c/OH42') => ({ linkName, linkURL });
const query = 'OH42?q=&count=12&source=halwenApp';
const level = {
  title: 'Skincare',
  data: [{ title: 'Cleansers', links: [link('Toners')] }],
  links: [link('Visit all Skincare'), link('Serums', '/y/c/OH43'), link('Masks', ''), link('Skincare Promotions')],
  breadCrumb: ['beauty', 'skincare'],
  trackTitle: 'Beauty|Skincare',
};

test('a level shows promotions, categories, single links and then everything; links without an address are left out', async () => {
  await renderPage('DepartmentNavigationPage', DepartmentNavigationPage, level);
  const rows = screen.getAllByRole('link').map((row) => within(row).getByText(/./).props.children);
  expect(rows).toEqual(['Skincare Promotions', 'Cleansers', 'Serums', 'Visit all Skincare']);
});

test.each([
  [
    'Skincare Promotions',
    { title: 'Skincare Promotions', linkURL: query, trackTitle: 'Beauty|Skincare|Skincare Promotions' },
  ],
  [
    'Visit all Skincare',
    {
      title: 'Visit all Skincare',
      linkURL: query,
      breadCrumb: ['beauty', 'skincare'],
      trackTitle: 'Beauty|Skincare|Visit all Skincare',
    },
  ],
])('"%s" tells its list the way', async (name, params) => {
  await renderPage('DepartmentNavigationPage', DepartmentNavigationPage, level);
  await press(name);
  expect(openRoute()).toEqual({ name: 'CategoryListingPage', params });
});

test('a category opens the level below', async () => {
  await renderPage('DepartmentNavigationPage', DepartmentNavigationPage, { ...level, trackTitle: undefined });
  await press('Cleansers');
  await press('Toners');
  expect(openRoute()?.params).toMatchObject({
    breadCrumb: ['beauty', 'skincare', 'cleansers'],
    trackTitle: 'Skincare|Cleansers|Toners',
  });
});
