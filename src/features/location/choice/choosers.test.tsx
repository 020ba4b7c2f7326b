/*
 * Tests the choosers as a customer meets them: each is opened over a page, worked through its
 * labels and buttons, and judged by its answer and the saved shopping mode. `ask` does the common
 * start, against a local back end whose answers a test can plan. The phone's position is mocked,
 * so tests decide whether it is allowed and when it comes. The first test needs no screen and
 * calls recentStores directly.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import * as phone from 'expo-location';
import { backEndAnswers, localBackEnd } from '../../../../test/backEnd';
import { renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { readShoppingMode } from '../shoppingMode';
import { findAddress, pickAddress, pickStore } from './choosers';
import { pickDeliveryPlace } from './DeliveryLocation';
import { recentStores } from './nearbyStores';

// Jest lifts this above the imports, so the choosers get the mocked module too.
jest.mock('expo-location', () => ({
  Accuracy: { High: 4 },
  getForegroundPermissionsAsync: jest.fn(),
  getCurrentPositionAsync: jest.fn(),
}));

const isAllowed = (granted: boolean) =>
  jest.mocked(phone.getForegroundPermissionsAsync).mockResolvedValue({ granted } as phone.LocationPermissionResponse);

// Set anew before each test, because some refuse the permission or hold the position back.
beforeEach(() => {
  isAllowed(true);
  const claremont = { coords: { latitude: -33.9806, longitude: 18.4655 } } as phone.LocationObject;
  jest.mocked(phone.getCurrentPositionAsync).mockResolvedValue(claremont);
});

test('recent stores are those where shopping was collected, each once, the orders under way first', async () => {
  // Valid as it stands; `more` spoils one field, so each order below is refused for a single
  // reason.
  const order = (storeCode: string, more = {}) => ({
    category: 'Shopping Orders',
    deliveryMode: 'Store pick up',
    storeCode,
    storeName: `Halwen ${storeCode}`,
    storeAddressLine1: 'Shop 1',
    storeAddressLine2: '',
    storePostalCode: '8001',
    ...more,
  });
  // From the orders under way only 2 remains: 1 is delivered, 3 is from the pharmacy, 4 has a
  // blank postal code, and null is skipped. The completed ones add 5 and 6. The second 2 is a
  // duplicate, and 7, though valid, comes after three stores are found.
  backEndAnswers({
    'GET /rest/v2/halwen/halwenapp/customerOrders/orderHistory': {
      status: { code: '0' },
      completedOrders: [order('5'), order('2'), order('6'), order('7')],
      processingOrders: [
        order('1', { deliveryMode: 'Delivery' }),
        order('2'),
        null,
        order('3', { category: 'Pharmacy Orders' }),
        order('4', { storePostalCode: ' ' }),
      ],
    },
  });
  const stores = await recentStores();
  expect(stores.map(({ name }) => name)).toEqual(['2', '5', '6']);
  expect(stores[0]).toEqual({
    name: '2',
    displayName: 'Halwen 2',
    address: { line1: 'Shop 1', line2: '', postalCode: '8001' },
  });
});

/** Opens a chooser over a page; `answer` is what it gives in the end. */
async function ask<Answer>(chooser: () => Promise<Answer>, plan = {}) {
  const backEnd = localBackEnd();
  // Signing in comes before the plan, so a planned failure can't hit the sign-in, and the plan
  // comes before the chooser, whose requests it is meant for.
  await signIn('thandi');
  await backEnd.control(plan);
  await renderPage('MyListPage', () => null);
  // The promise travels inside an object. Returned bare from an async function it would be
  // awaited, and `ask` would hang until the customer had answered.
  const open = { backEnd, answer: undefined as Promise<Answer> | undefined };
  await act(async () => {
    open.answer = chooser();
  });
  return open;
}

/**
 * Waits for the suggestion to appear before pressing it, since it comes from the back end.
 */
const searchFor = async (text: string, suggestion: RegExp) => {
  await act(async () => fireEvent.changeText(screen.getByLabelText('Search by address or store'), text));
  await userEvent.press(await screen.findByRole('button', { name: suggestion }));
};

test('a typed place outdoes the search around the customer, however late that ends; an unknown place finds no stores', async () => {
  const claremont = jest.mocked(phone.getCurrentPositionAsync);
  // Takes the position out of the mock before the next lines replace it with a promise that stays
  // open.
  const found = await claremont({});
  let tellPosition = (_position: phone.LocationObject) => {};
  claremont.mockReturnValue(new Promise((resolve) => (tellPosition = resolve)));
  const { backEnd, answer } = await ask(pickStore);
  await searchFor('Durban', /Marine Parade/);
  expect(await screen.findByText('Showing 2 stores')).toBeOnTheScreen();
  // The position comes only now, after the typed place has its stores. The two for Durban must
  // remain.
  await act(async () => tellPosition(found));
  expect(await screen.findByText('Showing 2 stores')).toBeOnTheScreen();

  await backEnd.control({ answer: { path: '/geocode/json', json: { status: 'ZERO_RESULTS', results: [] } } });
  await searchFor('Kloof', /1 Kloof Street/);
  expect(await screen.findByText(/We can't find a store/)).toBeOnTheScreen();
  expect(await backEnd.requests('/stores')).toHaveLength(2);

  // A failure doesn't mean that there are none.
  for (const path of ['/geocode/json', '/stores']) {
    // Breaks the two steps of a search in turn: first finding the place, then fetching its stores.
    // Both must ask to try again.
    await backEnd.control({ answer: { path, cut: 'before' } });
    await searchFor('Sea P', /7 Beach Road/);
    expect(await screen.findByText(/^Please try again/)).toBeOnTheScreen();
  }

  // After the failures, the same open sheet must still be able to search and choose.
  await searchFor('Durban', /Marine Parade/);
  await userEvent.press(await screen.findByText('Halwen Umhlanga'));
  const mode = await answer;
  // The answer holds the whole list beside the chosen store, and the next check wants the very
  // same thing saved.
  expect(mode).toMatchObject({ code: '1', data: { name: '452' }, storeResults: [{ name: '451' }, { name: '452' }] });
  expect(await readShoppingMode()).toEqual(mode);
});

test.each([
  [true, 'Showing 1 stores', 'Halwen Sea Point'],
  [false, 'Recommended stores', 'Halwen V&A Waterfront'],
])('to change a store, those offered before come again (position allowed: %s)', async (granted, heading, store) => {
  // Must come before the chooser opens, which then finds the permission as this case wants it.
  isAllowed(granted);
  const storeResults = [{ name: '410', displayName: 'Halwen Sea Point' }];
  // Read before opening, to prove that closing the sheet leaves the saved choice alone.
  const before = await readShoppingMode();
  const { answer } = await ask(() => pickStore({ storeResults, storeCode: '410' }));
  expect(await screen.findByText(heading)).toBeOnTheScreen();
  expect(screen.getByText(store)).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(await answer).toBeUndefined();
  expect(await readShoppingMode()).toEqual(before);
});

test('an address book that fails looks empty to a form, but says so', async () => {
  await ask(pickAddress, { answer: { path: '/fetchAddress', cut: 'before' } });
  expect(await screen.findByText('Please try again')).toBeOnTheScreen();
});

test("a form's question for an address offers the saved ones alone, and hands the chosen one over", async () => {
  const { answer } = await ask(pickAddress);
  await userEvent.press(await screen.findByText('5 Long Street, Gardens'));
  const address = await answer;
  // Uses queryByText, which gives null for a missing text where getByText would throw.
  expect(screen.queryByText('Use current GPS location')).toBeNull();
  expect(address).toMatchObject({ pk: '8802', selectedAddress: '5 Long Street ', newAddress: '0' });
  // The form's address is also saved as the shopping mode, with its pk and type repeated beside
  // the data.
  expect(await readShoppingMode()).toEqual({ code: '0', data: address, pk: '8802', type: 'office' });
});

test('an address that is being typed is never taken for the one found before', async () => {
  await ask(findAddress);
  const type = (text: string) =>
    act(async () => fireEvent.changeText(screen.getByLabelText('Enter street address'), text));
  await type('Kloof');
  await userEvent.press(await screen.findByRole('button', { name: /1 Kloof Street/ }));
  expect(await screen.findByText('Use this location')).toBeOnTheScreen();
  // The box is changed without picking a suggestion, so the address found before must go by the
  // typing alone.
  await type('15 Nowhere Street');
  expect(screen.queryByText('Use this location')).toBeNull();
});

test('a place whose address can’t be told is looked up again, and never replaces the choice', async () => {
  const before = await readShoppingMode();
  // Cuts the lookup that runs when the sheet opens; the tap then starts a new one, which succeeds.
  await ask(() => pickDeliveryPlace(true), { answer: { path: '/geocode/json', cut: 'before' } });
  await userEvent.press(await screen.findByText('No address found. Tap to look again'));
  expect(await screen.findByText(/Claremont|Main Road/)).toBeOnTheScreen();
  // Looking again merely shows the address. Nothing is saved until the customer takes it.
  expect(await readShoppingMode()).toEqual(before);
});
