import { screen, userEvent } from '@testing-library/react-native';
import { openRoute, renderPage } from '../../../test/renderPage';
import { SortAndFilterModal, type SortAndFilterModalProps } from './Picker';

/** Draws a picker that reports what it is told to choose, and gives the growing list of reports. */
async function show(picker: SortAndFilterModalProps) {
  const reports: unknown[][] = [];
  const handleSelect = (...choice: unknown[]) => reports.push(choice);
  await renderPage('PartnersLandingPage', () => (
    <SortAndFilterModal {...({ ...picker, handleSelect } as typeof picker)} />
  ));
  return reports;
}
const press = async (role: 'button' | 'radio' | 'link', name: string | RegExp) =>
  userEvent.press(await screen.findByRole(role, { name }));
const ignore = () => {};

test('the same brand twice takes the choice back', async () => {
  const reports = await show({
    type: 'brandsFilter',
    title: 'Select department',
    heading: 'Departments',
    data: [{ title: 'Beauty' }, 'Home'],
    handleSelect: ignore,
  });
  for (const name of ['Beauty', 'Home', 'Home']) {
    await press('button', 'Departments');
    await press('radio', name);
  }
  expect(reports).toEqual([['Beauty'], ['Home'], ['']]);
});

test.each([
  [{ name: 'A', linkUrl: '/a', code: 'a' }, '/a'],
  [{ name: 'A', code: 'a' }, 'a'],
  [{ name: 'A' }, ''],
])('an order %j reports "%s"', async (option, choice) => {
  const reports = await show({ type: 'Sort by', title: 'Sort by', data: [option], handleSelect: ignore });
  await press('button', 'Sort by');
  await press('radio', 'A');
  expect(reports).toEqual([[choice]]);
});

test('payments are chosen by kind, which the chip then names, until the choice is taken back', async () => {
  const reports = await show({
    type: 'billsFilter',
    title: 'All transactions',
    data: [{ Bills: 3 }, { 'Traffic fines': 0 }],
    types: ['All transactions', 'Bills'],
    handleSelect: ignore,
  });
  await press('button', 'All transactions');
  expect(screen.getByText('3')).toBeOnTheScreen();
  await press('radio', 'Bills');
  await press('button', 'Bills');
  await press('button', 'Cancel');
  expect(await screen.findByRole('button', { name: 'All transactions' })).toBeOnTheScreen();
  expect(reports).toEqual([['Bills'], ['cancel']]);
});

const departments = [
  {
    title: 'Toiletries',
    children: [{ title: 'Soap' }],
    links: [
      { linkName: 'All Toiletries', linkURL: '/toiletries/c/OH10010' },
      { linkName: 'Heel Balm', linkURL: '/toiletries/c/OH300278' },
      { linkName: 'Toiletries Promotions', linkURL: '/toiletries/c/OH10010?q=%3Apromo' },
      { linkName: 'Medicine', linkURL: '/health/c/OH20223?clppage=sc' },
    ],
  },
];

test.each([
  ['a category', 'Heel Balm', ['OH300278?q=&count=12&source=halwenApp', 'Heel Balm'], 'PartnersLandingPage'],
  [
    'all of a department',
    'View all Toiletries',
    ['OH10010?q=&count=12&source=halwenApp', 'All Toiletries'],
    'PartnersLandingPage',
  ],
  ['a department with a page of its own', 'Medicine', undefined, 'CategoryLandingPage'],
])('the menu leads to %s', async (_case, link, report, page) => {
  const reports = await show({ type: 'Category', title: 'Category', data: departments, handleSelect: ignore });
  await press('button', 'Category');
  await press('button', 'Toiletries');
  expect(screen.queryByText(/Promotions/)).toBeNull();
  await press('link', link);
  expect(reports).toEqual(report ? [report] : []);
  expect(openRoute()?.name).toBe(page);
});

test('without a kind the chip only tells', async () => {
  await show({ title: 'Latest' });
  expect(screen.getByText('Latest')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});
