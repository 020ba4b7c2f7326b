import { screen, userEvent } from '@testing-library/react-native';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { CategoryPicker } from './CategoryPicker';

const press = async (role: 'button' | 'link', name: string) => userEvent.press(await screen.findByRole(role, { name }));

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
  const reports: string[][] = [];
  await renderPage('PartnersLandingPage', () => (
    <CategoryPicker title="Category" data={departments} handleSelect={(...choice) => reports.push(choice)} />
  ));
  await press('button', 'Category');
  await press('button', 'Toiletries');
  expect(screen.queryByText(/Promotions/)).toBeNull();
  await press('link', link);
  expect(reports).toEqual(report ? [report] : []);
  expect(openRoute()?.name).toBe(page);
});
