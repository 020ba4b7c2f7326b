import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { seedPatients } from '../../../../back-end/seeds/patients';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import type { PatientProfile, PatientScripts } from '../../../core/patientRecords';
import * as phone from '../../../platform/position';
import { refillRows } from '../../pharmacy/refillRows';
import type { ScriptOrderParams, ScriptRequest } from '../../pharmacy/scriptOrder';
import { HowWouldYouLikeToGetYourMedicationPage } from './HowWouldYouLikeToGetYourMedicationPage';

jest.mock('../../../platform/position', () => ({
  isPositionAllowed: jest.fn(),
  findPosition: jest.fn(),
  offerExactPositions: async () => {},
}));

const { patient, scripts } = seedPatients()['thandi@example.com'];
const { patient: thandi, dependants = [] } = patient as PatientProfile;
const scriptHistory = scripts as PatientScripts;
const newScript: ScriptOrderParams = { patient: thandi, isForSelf: true, scriptImage: 'photo', acceptGeneric: true };
const [kardolin, , lungella, syrup] = refillRows(scriptHistory);
const repeats = { isRepeatScript: true, repeatData: [kardolin, syrup], scriptHistory, payfromMedicalAid: false };
let backEnd: ReturnType<typeof localBackEnd>;

beforeEach(async () => {
  jest.mocked(phone.isPositionAllowed).mockResolvedValue(true);
  jest.mocked(phone.findPosition).mockResolvedValue({ latitude: -33.9806, longitude: 18.4655 });
  backEnd = localBackEnd();
  await signIn('thandi');
});

const open = (params: ScriptOrderParams) =>
  renderPage('HowWouldYouLikeToGetYourMedicationPage', HowWouldYouLikeToGetYourMedicationPage, params);
const press = (name: string | RegExp) => userEvent.press(screen.getByRole('button', { name }));
const collect = () => userEvent.press(screen.getByRole('radio', { name: 'Collection' }));
const ordered = async () => (await backEnd.customer('thandi@example.com')).medicationOrders;
const sentNumbers = async () =>
  (await backEnd.requests('/onlinescripts/rfm')).map(
    ({ body }: { body: { script: { orderNo: string } } }) => body.script.orderNo,
  );

test('medicine is brought only to the address that was found good', async () => {
  await open(newScript);
  expect(await screen.findByText(/^Good News!/)).toBeOnTheScreen();
  await press('Change');
  await userEvent.type(screen.getByLabelText('Search'), 'Kloof');
  await press('Continue'); // while another address is sought
  await userEvent.press(await screen.findByText('1 Kloof Street'));
  expect(await screen.findByText(/^Please try again/)).toBeOnTheScreen();
  expect(screen.queryByText(/^Good News!/)).not.toBeOnTheScreen();
  await press('Continue');
  const addresses = async () =>
    (await backEnd.requests('/deliveryAddressValidation')).map(
      ({ body }: { body: { address: string } }) => body.address,
    );
  await waitFor(async () =>
    expect(await addresses()).toEqual([
      '7 Beach Road Sea Point 8005',
      ...Array(2).fill('1 Kloof Street, Gardens, Cape Town, South Africa'),
    ]),
  );
  expect(await ordered()).toEqual([]);
});

const numbers = [{ number: ['A'] }, { number: ['B', 'C'] }];
const plumstead = { name: '777', displayName: 'Plumstead', phoneNumberLists: numbers };

test.each<[what: string, params: ScriptOrderParams, tap: string | undefined, pharmacy: object]>([
  ['the patient’s own', newScript, undefined, ['410', 'Halwen Sea Point', '021 555 0110']],
  ['the main member’s own', repeats, undefined, ['410', 'Halwen Sea Point', '021 555 0110']],
  ['one of the list', { ...newScript, store: plumstead }, 'Halwen Claremont', ['401', 'Halwen Claremont', 'B']],
  ['one of the store finder', { ...repeats, store: plumstead }, undefined, ['777', 'Plumstead', 'A']],
])('collected from %s: code, name and number belong together', async (_case, params, tap, pharmacy) => {
  const features = [{ value: 'Pharmacy' }];
  const stores = [
    { name: '401', displayName: 'Halwen Claremont', phoneNumberLists: numbers, features },
    { name: '402', displayName: 'No pharmacy', features: [{ value: 'pharmacy' }] },
  ];
  await backEnd.control({ answer: { path: '/stores', json: { stores } } });
  await open(params);
  await collect();
  expect(await screen.findByText('1 pharmacies near you')).toBeOnTheScreen();
  if (tap) await userEvent.press(screen.getByRole('radio', { name: new RegExp(tap) }));
  await press('Continue');
  await waitFor(async () => expect(await sentNumbers()).not.toEqual([]));
  const [{ body }] = await backEnd.requests('/onlinescripts/rfm');
  const { storeId, pharmacyName, pharmacyContactNumber } = body.script.pharmacy;
  expect([storeId, pharmacyName, pharmacyContactNumber]).toEqual(pharmacy);
});

test('pharmacies that could not be sought are sought again', async () => {
  await backEnd.control({ answer: { path: '/stores', cut: 'before', times: 0 } });
  await open(newScript);
  await collect();
  expect(await screen.findByText(/^Please try again/)).toBeOnTheScreen();
  expect(screen.queryByText('0 pharmacies near you')).toBeNull();
  await backEnd.control({ reset: true });
  await collect();
  expect(await screen.findByText(/^[1-9]\d* pharmacies near you/)).toBeOnTheScreen();
});

test('without a pharmacy nothing is ordered', async () => {
  await open({ ...newScript, patient: dependants[2] }); // Zola has none on file
  await collect();
  await press('Continue');
  // The heading, and now the message too
  await waitFor(() => expect(screen.getAllByText('Choose a pharmacy to collect from')).toHaveLength(2));
  expect(await sentNumbers()).toEqual([]);
});

test('a new prescription that was never answered is sent again only if its customer wants that', async () => {
  const path = '/onlinescripts/rfm';
  await backEnd.control({
    answer: [
      { path, cut: 'before' },
      { path, json: { code: '01', message: ['Store 401 does not exist'] } },
    ],
  });
  await open(newScript);
  await screen.findByText(/^Good News!/);
  await press('Continue');
  expect(await screen.findByText(/^We could not find out whether/)).toBeOnTheScreen();
  expect(await sentNumbers()).toHaveLength(1);
  await press('Continue');
  await userEvent.press(await screen.findByRole('button', { name: 'Not now' }));
  expect(await sentNumbers()).toHaveLength(1);
  await press('Continue');
  await userEvent.press(await screen.findByRole('button', { name: 'Yes, order again' }));
  expect(await screen.findByText('Pharmacy unaivalable currently')).toBeOnTheScreen();
  await press('Continue'); // what was refused needs no question
  await waitFor(() => expect(openRoute()?.name).toBe('MedicationOrderSubmittedPage'));
  expect(openRoute()?.params).toEqual({
    orderID: expect.stringMatching(/^\d+$/),
    name: 'Thandi',
    scriptImage: 'photo',
    isDelivery: 'Delivery',
    acceptGeneric: true,
    multipleScript: false,
    deliveryPharmacy: 'Halwen Sea Point',
    deliveryPharmacyNumber: '021 555 0110',
  });
  expect(new Set(await sentNumbers()).size).toBe(3);
});

test('of several orders the taken ones count; of the others each is named for what became of it', async () => {
  const rfm = { path: '/onlinescripts/rfm' };
  const refused = { json: { code: '04', message: ['x'] } };
  await backEnd.control({
    answer: [
      { ...rfm, delay: 1 },
      { ...rfm, ...refused },
      { ...rfm, cut: 'before' },
    ],
  });
  await open({ ...repeats, repeatData: [kardolin, syrup, lungella] });
  await screen.findByText(/^Good News!/);
  await press('Continue');
  await waitFor(() => expect(openRoute()?.name).toBe('MedicationOrderSubmittedPage'));
  const [, second, third] = (await backEnd.requests(rfm.path)).map(
    ({ body }: { body: ScriptRequest }) =>
      `${body.script.scriptLines?.[0].name} (${body.patient.patientDetails.firstName})`,
  );
  expect(openRoute()?.params).toMatchObject({
    orderID: [expect.any(String)],
    notSubmitted: [second],
    unclear: [third],
  });
});
