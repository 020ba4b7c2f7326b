import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { seedPatients } from '../../../../back-end/seeds/patients';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { clearAllOfCustomer, clearLogoutCache } from '../../../core/cacheGroups';
import type { PatientProfile, PatientScripts } from '../../../core/patientRecords';
import { Utility } from '../../../core/Utility';
import { type RefillRow, refillRows } from '../../pharmacy/refillRows';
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
const collected = { ...wishes, isDelivery: 'Collection', selectedPharmacy: { storeId: '401' } } as const;

const newScript = { patient: thandi, isForSelf: true, scriptImage: 'photo' };
const repeat = { isRepeatScript: true, scriptHistory, repeatData: refillRows(scriptHistory).slice(0, 1) } as const;

const path = '/onlinescripts/rfm';

beforeEach(() => Utility.clearSecureValue('OpenMedicineOrders'));

const order = { params: newScript, ...collected };
const answerQuestion = async (answer: string) => userEvent.press(await screen.findByRole('button', { name: answer }));

test.each<[what: string, answer: object]>([
  ['is lost', { cut: 'after' }],
  ['never comes, as the order never arrived', { cut: 'before' }],
  ['comes from somebody else', { status: 502, text: '<h1>Bad gateway</h1>' }],
  ['says nothing', { json: {} }],
  ['tells only of a failed server', { json: { errors: [{ message: 'Read timed out' }] }, status: 500 }],
  ['says nothing but null', { json: { code: null, RFM: null } }],
  ['tells of no errors, and of nothing else', { json: { errors: [] } }],
])('an order whose answer %s is sent once, and its customer hears that nobody knows', async (_case, answer) => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await backEnd.control({ answer: { path, ...answer } });
  expect(await submitScript(order)).toMatch(/^We could not find out/);
  expect(await backEnd.requests(path)).toHaveLength(1);
});

test.each([
  ['Not now', 1],
  ['Yes, order again', 2],
])('a repeat that may be on its way comes again only if the customer wants that: %s', async (answer, count) => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await renderPage('PrescriptionPage', () => null);
  await backEnd.control({ answer: { path, cut: 'after' } });
  const [kardolin, glukanor] = refillRows(scriptHistory);
  const repeats = (repeatData: RefillRow[]) =>
    submitMultpleScript({ params: { isRepeatScript: true, scriptHistory, repeatData }, ...collected });
  expect(await repeats([kardolin])).toMatch(/^We could not find out/);
  // A pharmacy may count a repeat only when it dispenses it.
  await backEnd.control({ customer: { 'thandi@example.com': { scripts: scriptHistory } } });
  const sent = repeats([glukanor, kardolin]);
  await answerQuestion(answer);
  expect(await sent).toBeUndefined();
  expect((await backEnd.customer('thandi@example.com')).medicationOrders).toHaveLength(count);
});

test('a medicine taken off an order that arrived unnoticed doesn’t bring the others twice', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await renderPage('PrescriptionPage', () => null);
  await backEnd.control({ answer: { path, cut: 'after' } });
  const [kardolin, glukanor] = refillRows(scriptHistory); // of one doctor, so that they are one order
  const repeats = (repeatData: RefillRow[]) =>
    submitMultpleScript({ params: { isRepeatScript: true, scriptHistory, repeatData }, ...collected });
  expect(await repeats([kardolin, glukanor])).toMatch(/^We could not find out/);
  expect(await act(() => repeats([glukanor]))).toBeUndefined();
  expect((await backEnd.customer('thandi@example.com')).medicationOrders).toHaveLength(1);
});

test('of an unanswered order, what wasn’t ordered again is still asked about', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await renderPage('PrescriptionPage', () => null);
  await backEnd.control({ answer: { path, cut: 'after' } });
  const [kardolin, glukanor] = refillRows(scriptHistory);
  const repeats = async (repeatData: RefillRow[]) => {
    await backEnd.control({ customer: { 'thandi@example.com': { scripts: scriptHistory } } });
    return submitMultpleScript({ params: { isRepeatScript: true, scriptHistory, repeatData }, ...collected });
  };
  expect(await repeats([kardolin, glukanor])).toMatch(/^We could not find out/);
  const first = repeats([kardolin]);
  await answerQuestion('Yes, order again');
  await first;
  const second = repeats([glukanor]);
  await answerQuestion('Not now');
  await second;
  expect((await backEnd.customer('thandi@example.com')).medicationOrders).toHaveLength(2);
});

const noProfile = { path: '/current/new', status: 503, text: 'Service Unavailable' };

test.each([
  ['first', [noProfile, { path, cut: 'after' }], []],
  ['second', [{ path, cut: 'after' }], [noProfile]],
])('an unanswered order is known again though the profile was missing at the %s', async (_case, before, after) => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await renderPage('PrescriptionPage', () => null);
  await backEnd.control({ answer: before });
  expect(await submitScript(order)).toMatch(/^We could not find out/);
  await clearLogoutCache();
  await signIn('thandi');
  await backEnd.control({ answer: after });
  const sent = submitScript(order);
  await answerQuestion('Not now');
  await sent;
  expect((await backEnd.customer('thandi@example.com')).medicationOrders).toHaveLength(1);
});

test('an order that was refused goes out anew once it is corrected', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  expect(await submitScript({ ...order, params: { ...newScript, specialInstuction: ['errors'] } })).toBe(
    'The order was refused',
  );
  expect(await submitScript(order)).toBeUndefined();
  expect((await backEnd.customer('thandi@example.com')).medicationOrders).toHaveLength(1);
});

test('an unanswered order is known again on a phone whose storage is full', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  const { setItem } = AsyncStorage;
  AsyncStorage.setItem = () => Promise.reject(new Error('The disk is full'));
  await renderPage('PrescriptionPage', () => null);
  await backEnd.control({ answer: { path, cut: 'after' } });
  expect(await submitScript(order)).toMatch(/^We could not find out/);
  const sent = submitScript(order);
  await answerQuestion('Not now');
  expect(await sent).toBeUndefined();
  AsyncStorage.setItem = setItem;
  expect((await backEnd.customer('thandi@example.com')).medicationOrders).toHaveLength(1);
});

test('of two orders the refused one is named as refused', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  const refused = { path, json: { errors: [{ message: 'The order was refused' }] } };
  await backEnd.control({ answer: refused });
  const [kardolin, , , syrup] = refillRows(scriptHistory);
  await submitMultpleScript({
    params: { isRepeatScript: true, scriptHistory, repeatData: [kardolin, syrup] },
    ...collected,
  });
  const [{ body }] = await backEnd.requests(path); // either of the two may arrive first
  const name = `${body.script.scriptLines[0].name} (${body.patient.patientDetails.firstName})`;
  expect(openTakenOrder).toHaveBeenLastCalledWith(
    'PharmacyNavigator',
    'MedicationOrderSubmittedPage',
    expect.objectContaining({ notSubmitted: [name], unclear: [] }),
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

test('an unanswered order is remembered for its customer alone, also when another one’s account has ended', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await renderPage('PrescriptionPage', () => null);
  await backEnd.control({ answer: { path, cut: 'before' } });
  expect(await submitScript(order)).toMatch(/^We could not find out/);
  await clearLogoutCache();
  await signIn('pieter');
  await submitScript(order); // is asked nothing
  await clearAllOfCustomer();
  await signIn('thandi');
  const sent = submitScript(order);
  await answerQuestion('Not now');
  await sent;
  expect(await backEnd.requests(path)).toHaveLength(2);
});

/** Another phone of the customer's orders the repeats. */
async function orderElsewhere(backEnd: ReturnType<typeof localBackEnd>) {
  const { dependants = [], patient: own } = scriptHistory;
  const [first, ...others] = own?.scriptCurrent ?? [];
  const scriptLines = first.scriptLines?.map((line) => ({ ...line, blockRepeatScript: true }));
  const ordered = { patient: { ...own, scriptCurrent: [{ ...first, scriptLines }, ...others] }, dependants };
  await backEnd.control({ customer: { 'thandi@example.com': { scripts: ordered } } });
}

test.each([
  ['from the start', []],
  ['after a try that never arrived', [{ path, cut: 'before' }]],
])('repeats that another phone has ordered lead back to the list, %s', async (_case, answer) => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await renderPage('HowWouldYouLikeToGetYourMedicationPage', () => null, repeat);
  await backEnd.control({ answer });
  if (answer.length) expect(await submitMultpleScript({ params: repeat, ...collected })).toMatch(/^We could not/);
  await orderElsewhere(backEnd);

  await act(() => submitMultpleScript({ params: repeat, ...collected }));
  expect(openRoute()?.name).toBe('YourScriptsPage');
  expect(await screen.findByText(/^Some of this medicine has been ordered already/)).toBeOnTheScreen();
  expect((await backEnd.customer('thandi@example.com')).medicationOrders).toEqual([]);
});

test('repeats that another phone orders during the question whether to order again don’t come twice', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await renderPage('HowWouldYouLikeToGetYourMedicationPage', () => null, repeat);
  await backEnd.control({ answer: { path, cut: 'before' } });
  await submitMultpleScript({ params: repeat, ...collected });
  const sent = submitMultpleScript({ params: repeat, ...collected });
  await screen.findByText('Order it again?');
  await orderElsewhere(backEnd);
  await answerQuestion('Yes, order again');
  await act(() => sent);
  expect(openRoute()?.name).toBe('YourScriptsPage');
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
