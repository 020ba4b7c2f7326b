import { screen, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { renderPage } from '../../../test/renderPage';
import { BillsPicker } from './BillsPicker';
import { ListPicker } from './ListPicker';

/** Draws a picker, and gives the growing list of what it reports. */
async function show(picker: (handleSelect: (choice: string) => void) => ReactElement) {
  const reports: string[] = [];
  await renderPage('PartnersLandingPage', () => picker((choice) => reports.push(choice)));
  return reports;
}
const press = async (role: 'button' | 'radio', name: string) =>
  userEvent.press(await screen.findByRole(role, { name }));

test('the same brand twice takes the choice back', async () => {
  const reports = await show((handleSelect) => (
    <ListPicker
      title="Select department"
      heading="Departments"
      data={[{ title: 'Beauty' }, 'Home']}
      handleSelect={handleSelect}
    />
  ));
  for (const name of ['Beauty', 'Home', 'Home']) {
    await press('button', 'Departments');
    await press('radio', name);
  }
  expect(reports).toEqual(['Beauty', 'Home', '']);
});

test.each([
  [{ name: 'A', linkUrl: '/a', code: 'a' }, '/a'],
  [{ name: 'A', code: 'a' }, 'a'],
  [{ name: 'A' }, ''],
])('an order %j reports "%s"', async (option, choice) => {
  const reports = await show((handleSelect) => (
    <ListPicker isOrder title="Sort by" data={[option]} handleSelect={handleSelect} />
  ));
  await press('button', 'Sort by');
  await press('radio', 'A');
  expect(reports).toEqual([choice]);
});

test('payments are chosen by kind, which the chip then names, until the choice is taken back', async () => {
  const reports = await show((handleSelect) => (
    <BillsPicker
      title="All transactions"
      data={[{ Bills: 3 }, { 'Traffic fines': 0 }]}
      everything="All transactions"
      handleSelect={handleSelect}
    />
  ));
  await press('button', 'All transactions');
  expect(screen.getByText('3')).toBeOnTheScreen();
  await press('radio', 'Bills');
  await press('button', 'Bills');
  await press('button', 'Cancel');
  expect(await screen.findByRole('button', { name: 'All transactions' })).toBeOnTheScreen();
  expect(reports).toEqual(['Bills', 'cancel']);
});
