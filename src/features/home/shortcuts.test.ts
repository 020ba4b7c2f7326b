import { dBConstants } from '../../core/dBConstants';
import { imageConstants } from '../../core/imageConstants';
import { Utility } from '../../core/Utility';
import { editShortCut, loadShortcuts, shortcutTable } from './shortcuts';

const labels = (entries: { text1: string; selected: boolean }[]) =>
  entries.map(({ text1, selected }) => (selected ? text1 : `(${text1})`));

beforeEach(() => Utility.clearSingleValue(dBConstants.ShortcutData));

test('a phone without a choice gets the first four, and keeps them', async () => {
  const four = ['My Bookings', 'My Scripts', 'My Lists', 'My Orders'];
  expect(labels(await loadShortcuts()).slice(0, 5)).toEqual([...four, '(Bills & Prepaid)']);
  expect(await Utility.getJsonValue(dBConstants.ShortcutData)).toMatchObject(four.map((text1) => ({ text1 })));
});

test('the chosen ones come first in the order of the choice, with the pictures of this version', async () => {
  const [bookings, , lists] = shortcutTable;
  const help = { ...shortcutTable[8], selected: true, options: { uri: 'gone.svg' } };
  await editShortCut([lists, { ...bookings, selected: false }, help]);
  const loaded = await loadShortcuts();
  expect(labels(loaded).slice(0, 4)).toEqual(['My Lists', 'Help & Support', '(My Bookings)', '(My Scripts)']);
  expect(loaded).toHaveLength(9);
  expect(loaded[1].options).toBe(imageConstants.Help);
});

test('whoever wants none finds none the next time', async () => {
  await editShortCut([]);
  expect((await loadShortcuts()).some(({ selected }) => selected)).toBe(false);
});
