import { act, screen, userEvent, within } from '@testing-library/react-native';
import { focusedFields } from '../../../test/focusedFields';
import { localBackEnd } from '../../../test/backEnd';
import { renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import * as phone from '../../platform/position';
import { findInStore } from './findInStore';
import { clearShoppingMode, saveShoppingMode } from '../location/shoppingMode';

jest.mock('../../platform/position', () => ({ isPositionAllowed: jest.fn(), findPosition: jest.fn() }));

let backEnd: ReturnType<typeof localBackEnd>;

beforeEach(async () => {
  jest.mocked(phone.isPositionAllowed).mockResolvedValue(false);
  backEnd = localBackEnd();
  await signIn('thandi');
  await clearShoppingMode();
  await renderPage('MyListPage', () => null);
});

const open = () => act(async () => void findInStore({ sku: '100001', brand: 'Novara', name: 'Silk Shampoo 400ml' }));
const storeRow = (name: string) => within(screen.getByRole('button', { name: new RegExp(`^${name}`) }));

test('the stores near the delivery address, with what each has of the product', async () => {
  const address = { line1: '12 Main Road', line2: '', suburb: 'Claremont', town: 'Cape Town', pinCode: '7708' };
  await saveShoppingMode({ code: '0', data: address });
  await open();
  expect(await screen.findByText('Showing 5 stores near you')).toBeOnTheScreen();
  expect(screen.getByDisplayValue('12 Main Road, Claremont, Cape Town, 7708')).toBeOnTheScreen();
  const stock = ['Claremont', 'Newlands', 'Kenilworth', 'Rondebosch'].map(
    (suburb) => storeRow(`Halwen ${suburb}`).queryByText(/stock/)?.props.children,
  );
  expect(stock).toEqual(['In stock', 'Low stock', 'Out of stock', 'Out of stock']);

  await userEvent.press(screen.getByText('Halwen Newlands'));
  expect(await screen.findByRole('button', { name: 'Get directions' })).toBeOnTheScreen();
});

test('the customer names a place, or shows where they are', async () => {
  await open();
  expect(await screen.findByText('Use my current GPS location')).toBeOnTheScreen();
  expect(focusedFields()).toContain('Search by address or store');
  expect(await backEnd.requests('/stores')).toEqual([]);

  jest.mocked(phone.isPositionAllowed).mockResolvedValue(true);
  jest.mocked(phone.findPosition).mockResolvedValue('not found');
  await userEvent.press(screen.getByText('Use my current GPS location'));
  expect(await screen.findByText('Location not available')).toBeOnTheScreen();

  jest.mocked(phone.findPosition).mockResolvedValue({ latitude: -33.98, longitude: 18.465 });
  await userEvent.press(screen.getByText('Use my current GPS location'));
  expect(await screen.findByText('5 stores near you')).toBeOnTheScreen();
  expect(screen.queryByText('Use my current GPS location')).toBeNull();

  await userEvent.press(screen.getByText('Change'));
  await userEvent.type(screen.getByLabelText('Search by address or store'), 'Sea P');
  await userEvent.press(await screen.findByText(/7 Beach Road/));
  expect(await screen.findByText('Halwen Sea Point')).toBeOnTheScreen();
});

test('a failure is no empty shelf', async () => {
  await saveShoppingMode({ code: '0', data: { line1: '12 Main Road', suburb: 'Claremont', town: 'Cape Town' } });
  await backEnd.control({ answer: { path: '/stores', text: 'x', status: 500 } });
  await open();
  expect(await screen.findByText(/^Please try again/)).toBeOnTheScreen();
});
