import { waitFor } from '@testing-library/react-native';
import { seedPatients } from '../../../../back-end/seeds/patients';
import { localBackEnd } from '../../../../test/backEnd';
import { signIn } from '../../../../test/signIn';
import { clearLogoutCache } from '../../../core/cacheGroups';
import type { PatientProfile, PatientScripts } from '../../../core/patientRecords';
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
const brought = {
  ...wishes,
  isDelivery: 'Delivery',
  selectedPharmacy: { storeId: '410', pharmacyName: 'Halwen Sea Point' },
} as const;
const collected = { ...wishes, isDelivery: 'Collection', selectedPharmacy: { storeId: '401' } } as const;

type Way = typeof brought | typeof collected;
const newScript = { patient: thandi, isForSelf: true, scriptImage: 'photo' };
const repeat = { isRepeatScript: true, scriptHistory, repeatData: refillRows(scriptHistory).slice(0, 1) } as const;

test.each([
  ['a new prescription', (way: Way) => submitScript({ params: newScript, ...way }), 'Prescription'],
  ['a repeat', (way: Way) => submitMultpleScript({ params: repeat, ...way }), 'Kardolin 20mg Tablets 30 units'],
])('%s that is changed after its answer was lost is not booked twice', async (_case, submit, medicine) => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await backEnd.control({ answer: { path: '/onlinescripts/rfm', cut: 'after', times: 2 } });
  expect(await submit(brought)).toMatch(/^We could not find out/);
  expect(await submit(collected)).toBeUndefined();
  expect(openTakenOrder).toHaveBeenLastCalledWith(
    'PharmacyNavigator',
    'MedicationOrderSubmittedPage',
    expect.objectContaining({ changedLate: [`${medicine} (Thandi): Halwen Sea Point`] }),
  );
  const { medicationOrders } = await backEnd.customer('thandi@example.com');
  expect(medicationOrders).toMatchObject([{ body: { script: { pharmacy: { storeId: '410' } } } }]);
});

test('a medicine taken off an order that arrived unnoticed doesn’t bring the others twice', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await backEnd.control({ answer: { path: '/onlinescripts/rfm', cut: 'after', times: 2 } });
  const [kardolin, glukanor] = refillRows(scriptHistory); // of one doctor, so that they are one order
  const repeats = (repeatData: RefillRow[]) =>
    submitMultpleScript({ params: { isRepeatScript: true, scriptHistory, repeatData }, ...collected });
  expect(await repeats([kardolin, glukanor])).toMatch(/^We could not find out/);
  expect(await repeats([glukanor])).toBeUndefined();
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
