import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { seedPatients } from '../../../../back-end/seeds/patients';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { clearLogoutCache } from '../../../core/cacheGroups';
import type { PatientProfile, PatientScripts } from '../../../core/patientRecords';
import { Utility } from '../../../core/Utility';
import { type RefillRow, refillRows } from '../../pharmacy/refillRows';
import type { ScriptRequest } from '../../pharmacy/scriptOrder';
import { openTakenOrder } from '../../pharmacy/submission';
import { submitMultpleScript, submitScript } from './submitScript';

jest.mock('../../pharmacy/submission', () => ({
  ...jest.requireActual('../../pharmacy/submission'),
  openTakenOrder: jest.fn(),
}));

const { patient, scripts } = seedPatients()['thandi@example.com'];
const { patient: thandi } = patient as PatientProfile;
const scriptHistory = scripts as PatientScripts;
const wishes = { deliveryNote: '', isPrePayUsingSMS: true };
const brought = {
  ...wishes,
  isDelivery: 'Delivery',
  selectedPharmacy: { storeId: '410', pharmacyName: 'Halwen Sea Point' },
} as const;
const collected = { ...wishes, isDelivery: 'Collection', selectedPharmacy: { storeId: '401' } } as const;

const newScript = { patient: thandi, isForSelf: true, scriptImage: 'photo' };
const repeat = { isRepeatScript: true, scriptHistory, repeatData: refillRows(scriptHistory).slice(0, 1) } as const;

test('a new prescription that is changed after its answer was lost is not booked twice', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await backEnd.control({ answer: { path: '/onlinescripts/rfm', cut: 'after', times: 2 } });
  expect(await submitScript({ params: newScript, ...brought })).toMatch(/^We could not find out/);
  expect(await submitScript({ params: newScript, ...collected })).toBeUndefined();
  expect(openTakenOrder).toHaveBeenLastCalledWith(
    'PharmacyNavigator',
    'MedicationOrderSubmittedPage',
    expect.objectContaining({ changedLate: ['Prescription (Thandi): Halwen Sea Point'] }),
  );
  const { medicationOrders } = await backEnd.customer('thandi@example.com');
  expect(medicationOrders).toMatchObject([{ body: { script: { pharmacy: { storeId: '410' } } } }]);
});

test('a medicine taken off an order that arrived unnoticed doesn’t bring the others twice', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await renderPage('PrescriptionPage', () => null);
  await backEnd.control({ answer: { path: '/onlinescripts/rfm', cut: 'after', times: 2 } });
  const [kardolin, glukanor] = refillRows(scriptHistory); // of one doctor, so that they are one order
  const repeats = (repeatData: RefillRow[]) =>
    submitMultpleScript({ params: { isRepeatScript: true, scriptHistory, repeatData }, ...collected });
  expect(await repeats([kardolin, glukanor])).toMatch(/^We could not find out/);
  expect(await act(() => repeats([glukanor]))).toBeUndefined();
  expect((await backEnd.customer('thandi@example.com')).medicationOrders).toHaveLength(1);
});

const order = { params: newScript, ...collected };
const path = '/onlinescripts/rfm';

test('an order that was refused goes out anew once it is corrected', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  expect(await submitScript({ ...order, params: { ...newScript, specialInstuction: ['errors'] } })).toBe(
    'The order was refused',
  );
  expect(await submitScript(order)).toBeUndefined();
  expect((await backEnd.customer('thandi@example.com')).medicationOrders).toHaveLength(1);
});

test('an error of the server says nothing of an order that it has booked', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await backEnd.control({
    answer: [
      { path, cut: 'after' },
      { path, json: { errors: [{ message: 'Busy' }] }, status: 500 },
    ],
  });
  expect(await submitScript(order)).toBeUndefined();
  expect((await backEnd.customer('thandi@example.com')).medicationOrders).toHaveLength(1);
});

test('errors after a lost answer don’t refuse the order, which may be booked', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  const busy = { path, json: { errors: [{ message: 'Busy' }] }, status: 500 };
  await backEnd.control({ answer: [{ path, cut: 'after' }, busy, busy] });
  expect(await submitScript(order)).toMatch(/^We could not find out/);
  expect(await submitScript(order)).toBeUndefined();
  expect((await backEnd.customer('thandi@example.com')).medicationOrders).toHaveLength(1);
});

test('an unanswered order is known again on a phone whose storage is full', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  const { setItem } = AsyncStorage;
  AsyncStorage.setItem = () => Promise.reject(new Error('The disk is full'));
  await backEnd.control({ answer: { path, cut: 'after', times: 2 } });
  expect(await submitScript(order)).toMatch(/^We could not find out/);
  expect(await submitScript(order)).toBeUndefined();
  AsyncStorage.setItem = setItem;
  expect((await backEnd.customer('thandi@example.com')).medicationOrders).toHaveLength(1);
});

test('of two orders the refused one is named as refused', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  const refused = { path, json: { errors: [{ message: 'The order was refused' }] } };
  await backEnd.control({ answer: [refused, { path, delay: 1 }, refused] });
  const [kardolin, , , syrup] = refillRows(scriptHistory);
  await submitMultpleScript({
    params: { isRepeatScript: true, scriptHistory, repeatData: [kardolin, syrup] },
    ...collected,
  });
  expect(openTakenOrder).toHaveBeenLastCalledWith(
    'PharmacyNavigator',
    'MedicationOrderSubmittedPage',
    expect.objectContaining({ notSubmitted: ['Kardolin 20mg Tablets 30 units (Thandi)'], unclear: [] }),
  );
});

test('an order whose token was refused isn’t sent again', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  const errors = [{ type: 'InvalidTokenError' }];
  await backEnd.control({ answer: { path, json: { errors }, status: 401 } });
  await submitScript(order);
  expect(await backEnd.requests(path)).toHaveLength(1);
});

test('an order isn’t sent again as the next customer', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await backEnd.control({ answer: { path, hold: 'order' } });
  const sent = submitScript(order);
  await waitFor(async () => expect(await backEnd.requests(path)).toHaveLength(1));
  await clearLogoutCache();
  await signIn('pieter');
  await backEnd.control({ release: { name: 'order', json: { errors: [{ message: 'Busy' }] }, status: 500 } });
  expect(await sent).toBeUndefined();
  expect(await backEnd.requests(path)).toHaveLength(1);
});

const numbers = async (backEnd: ReturnType<typeof localBackEnd>) =>
  (await backEnd.requests(path)).map(({ body }: { body: ScriptRequest }) => body.script.orderNo);

test('an unanswered order keeps its number for its customer alone, also after a sign-out', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await backEnd.control({ answer: { path, cut: 'before', times: 2 } });
  expect(await submitScript(order)).toMatch(/^We could not find out/);
  for (const name of ['pieter', 'thandi'] as const) {
    await clearLogoutCache();
    await signIn(name);
    await submitScript(order);
  }
  const [first, again, ofPieter, afterwards] = await numbers(backEnd);
  expect([again, afterwards]).toEqual([first, first]);
  expect(ofPieter).not.toBe(first);
});

test.each([
  ['the same', 'Yes, the same', 1],
  ['another one', 'No, another one', 2],
])('a new photo after a lost answer may show %s prescription', async (_case, answer, count) => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await renderPage('PrescriptionPage', () => null);
  await backEnd.control({ answer: { path, cut: 'after', times: 2 } });
  await submitScript(order);
  const sent = submitScript({ ...order, params: { ...newScript, scriptImage: 'clearer' } });
  await userEvent.press(await screen.findByRole('button', { name: answer }));
  expect(await sent).toBeUndefined();
  expect((await backEnd.customer('thandi@example.com')).medicationOrders).toHaveLength(count);
});

test.each([
  ['from the start', []],
  ['after a try that never arrived', [{ path, cut: 'before', times: 2 }]],
])('repeats that another phone has ordered lead back to the list, %s', async (_case, answer) => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await renderPage('HowWouldYouLikeToGetYourMedicationPage', () => null, repeat);
  await backEnd.control({ answer });
  if (answer.length) expect(await submitMultpleScript({ params: repeat, ...collected })).toMatch(/^We could not/);
  const { dependants = [], patient: own } = scriptHistory;
  const [first, ...others] = own?.scriptCurrent ?? [];
  const scriptLines = first.scriptLines?.map((line) => ({ ...line, blockRepeatScript: true }));
  const ordered = { patient: { ...own, scriptCurrent: [{ ...first, scriptLines }, ...others] }, dependants };
  await backEnd.control({ customer: { 'thandi@example.com': { scripts: ordered } } });

  await act(() => submitMultpleScript({ params: repeat, ...collected }));
  expect(openRoute()?.name).toBe('YourScriptsPage');
  expect(await screen.findByText(/^Some of this medicine has been ordered already/)).toBeOnTheScreen();
  expect((await backEnd.customer('thandi@example.com')).medicationOrders).toEqual([]);
});

test('repeats whose list can’t be read again aren’t ordered', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await backEnd.control({ answer: { path: '/onlinescripts/scripts', json: {} } });
  expect(await submitMultpleScript({ params: repeat, ...collected })).toMatch(/^Please try again/);
  expect(await backEnd.requests(path)).toEqual([]);
});

test('who ordered hears that it was taken though the sign-in has run out meanwhile', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await renderPage('HowWouldYouLikeToGetYourMedicationPage', () => null, repeat);
  await backEnd.control({ answer: { path, hold: 'order' } });
  const sent = submitMultpleScript({ params: repeat, ...collected });
  await waitFor(async () => expect(await backEnd.requests(path)).toHaveLength(1));
  await Utility.clearSecureValue('AccessToken'); // as after its eleven hours
  await backEnd.control({ release: { name: 'order' } });
  await act(() => sent);
  expect(openRoute()?.name).toBe('LoginPage');
  expect(await screen.findByText('Medication order submitted!')).toBeOnTheScreen();
});
