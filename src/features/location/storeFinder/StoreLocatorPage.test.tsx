import { act, fireEvent, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import * as phone from '../../../platform/position';
import type { StoreDetailsParams, StoreLocatorParams } from './pharmacyChoice';
import { StoreDetailsPage } from './StoreDetailsPage';
import { StoreLocatorPage } from './StoreLocatorPage';

jest.mock('../../../platform/position', () => ({
  isPositionAllowed: jest.fn(),
  findPosition: jest.fn(),
  offerExactPositions: async () => {},
}));

const claremont = { latitude: -33.9806, longitude: 18.4655 };
const span = { latitudeDelta: 0.0522, longitudeDelta: 0.0521 };
let backEnd: ReturnType<typeof localBackEnd>;

beforeEach(async () => {
  jest.mocked(phone.isPositionAllowed).mockResolvedValue(true);
  jest.mocked(phone.findPosition).mockResolvedValue(claremont);
  backEnd = localBackEnd();
  await signIn('thandi');
});

const moveMap = (place: phone.Position) =>
  fireEvent(screen.getByLabelText('Map'), 'regionChangeComplete', { ...place, ...span });
const pins = () =>
  within(screen.getByLabelText('Map'))
    .getAllByRole('button')
    .map((pin) => pin.props.accessibilityLabel ?? pin.props['aria-label']);
const asked = async () => (await backEnd.requests('/stores')).map(({ query }: { query: object }) => query);

test('with "Pharmacy" chosen no answer brings a store without one back', async () => {
  await renderPage('StoreLocatorPage', StoreLocatorPage);
  await screen.findByText('Show 10 stores');
  expect(pins()).toContain('Halwen Rondebosch');
  await userEvent.press(screen.getAllByRole('tab', { name: 'Pharmacy' })[0]);
  expect(pins()).not.toContain('Halwen Rondebosch');

  moveMap(claremont); // a phone's map says so of itself when it appears
  moveMap({ latitude: -33.963, longitude: 18.476 });
  await waitFor(async () => expect(await asked()).toHaveLength(2));
  await screen.findByText('Show 10 stores');
  expect(pins()).not.toContain('Halwen Rondebosch');

  await userEvent.press(screen.getByRole('button', { name: 'Search for a store' }));
  await userEvent.type(screen.getByLabelText('Search for a store'), 'Rondebosch', { submitEditing: true });
  expect(await screen.findByText('No results were found for your search criteria')).toBeOnTheScreen();
  expect(await asked()).toEqual([
    { longitude: '18.4655', latitude: '-33.9806', currentPage: '0', pageSize: '10' },
    { longitude: '18.476', latitude: '-33.963', currentPage: '0', pageSize: '10' },
    { query: 'Rondebosch', currentPage: '0', pageSize: '5' },
  ]);
});

test('without a position the stores are near Cape Town, and nobody says how far away', async () => {
  jest.mocked(phone.findPosition).mockResolvedValue('not found');
  await renderPage('StoreLocatorPage', StoreLocatorPage);
  await screen.findByText('Show 10 stores');
  expect(screen.getByText('Location not available')).toBeOnTheScreen();
  expect(screen.queryByText(/km$/)).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'Search for a store' }));
  expect(screen.getByText('Stores near Cape Town CBD')).toBeOnTheScreen();

  await userEvent.type(screen.getByLabelText('Search for a store'), 'Se', { submitEditing: true });
  expect(await screen.findByText('Please enter 3 or more characters')).toBeOnTheScreen();
});

test('stores that cannot be had can be asked for again', async () => {
  await backEnd.control({ answer: { path: '/stores', status: 500, json: {} } });
  await renderPage('StoreLocatorPage', StoreLocatorPage);
  await userEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  expect(await screen.findByText('Show 10 stores')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull();
});

test('a search that breaks off doesn’t say that there is no such store', async () => {
  await renderPage('StoreLocatorPage', StoreLocatorPage);
  await screen.findByText('Show 10 stores');
  await userEvent.press(screen.getByRole('button', { name: 'Search for a store' }));
  await backEnd.control({ answer: { path: '/stores', cut: 'before' } });
  await userEvent.type(screen.getByLabelText('Search for a store'), 'Umhlanga', { submitEditing: true });
  await userEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  expect(screen.queryByText(/^No results/)).toBeNull();
  expect(await screen.findByText('Halwen Umhlanga')).toBeOnTheScreen();
});

test('only the latest place counts, however late its answer comes', async () => {
  await renderPage('StoreLocatorPage', StoreLocatorPage);
  await screen.findByText('Show 10 stores');
  await backEnd.control({ answer: { path: '/stores', hold: 'Durban' } });
  moveMap({ latitude: -29.85, longitude: 31 });
  await waitFor(async () => expect(await asked()).toHaveLength(2));
  moveMap({ latitude: -33.918, longitude: 18.387 });
  await waitFor(async () => expect(await asked()).toHaveLength(3));
  await backEnd.control({ release: { name: 'Durban' } });
  await act(() => new Promise((done) => setTimeout(done, 50)));
  expect(pins()).toContain('Halwen Sea Point');
  expect(pins()).not.toContain('Halwen Musgrave');
});

test('after a search for a name the map shows the stores around it again', async () => {
  await renderPage('StoreLocatorPage', StoreLocatorPage);
  await screen.findByText('Show 10 stores');
  await userEvent.press(screen.getByRole('button', { name: 'Search for a store' }));
  await userEvent.type(screen.getByLabelText('Search for a store'), 'Umhlanga', { submitEditing: true });
  await screen.findByText('Halwen Umhlanga');
  await userEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  expect(await screen.findByText('Show 10 stores')).toBeOnTheScreen();
  expect(pins()).toContain('Halwen Rondebosch');
});

const request = {
  patient: { firstName: 'Sipho' },
  scriptImage: 'photo',
  medicalAid: { code: 'SHP01' },
  isForSelf: false,
  repeatData: ['5004'],
  scriptHistory: true,
  allergies: 'Penicillin',
  acceptGeneric: true,
  includeRepeats: false,
  specialInstuction: 'Ring twice',
  isRepeatScript: true,
};

test.each<[string, StoreLocatorParams, string, object]>([
  ['the new patient', { ...request, fromPage: 'pharmacy' }, 'CompleteYourMedicalProfilePage', { scriptImage: 'photo' }],
  ['the profile', { ...request, fromPage: 'pharmacy-account' }, 'EditProfilePage', {}],
  [
    'the medicine request',
    { ...request, fromPage: 'pharmacy-delivery' },
    'HowWouldYouLikeToGetYourMedicationPage',
    { ...request, fromPage: 'pharmacy-delivery' },
  ],
])('%s gets the chosen pharmacy, and what it had sent along', async (_case, params, page, sentAlong) => {
  const locator = await renderPage('StoreLocatorPage', StoreLocatorPage, params);
  await screen.findByText('Show 10 stores');
  await userEvent.press(screen.getByRole('button', { name: 'Halwen Newlands' }));
  await userEvent.press(screen.getAllByText('Dean Street Arcade 2 Dean Street')[0]);
  const details = openRoute();
  expect(details?.name).toBe('StoreDetailsPage');
  locator.unmount();

  await renderPage('StoreDetailsPage', StoreDetailsPage, details?.params as StoreDetailsParams);
  expect(screen.queryByText('Call store')).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'Select pharmacy' }));
  expect(openRoute()).toEqual({
    name: page,
    params: { ...sentAlong, store: expect.objectContaining({ name: '402', displayName: 'Halwen Newlands' }) },
  });
});

test('medicine goes to no store without a pharmacy', async () => {
  const rondebosch = { name: '404', featureAttrList: [], features: [{ value: 'click & collect' }] };
  const params: StoreDetailsParams = { storeDetails: rondebosch, fromPage: 'pharmacy-delivery', showButton: true };
  await renderPage('StoreDetailsPage', StoreDetailsPage, params);
  await userEvent.press(screen.getByRole('button', { name: 'Select pharmacy' }));
  expect(openRoute()?.name).toBe('StoreDetailsPage');
  expect(screen.getByText('This store has no pharmacy. Please choose another one.')).toBeOnTheScreen();
});
