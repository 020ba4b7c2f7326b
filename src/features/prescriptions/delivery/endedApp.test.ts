import { seedPatients } from '../../../../back-end/seeds/patients';
import { localBackEnd } from '../../../../test/backEnd';
import type { PatientProfile, PatientScripts } from '../../../core/patientRecords';

const { patient, scripts } = seedPatients()['thandi@example.com'];
const { patient: thandi } = patient as PatientProfile;
const scriptHistory = scripts as PatientScripts;
const place = { isDelivery: 'Collection', selectedPharmacy: { storeId: '401' }, deliveryNote: '' } as const;
const way = { ...place, isPrePayUsingSMS: true };

/** "Order it again?" */
const askYesNo = jest.fn(async () => false);

/** Starts the app anew: its memory is gone, and what it has stored stays. */
function startApp() {
  const storages = ['@react-native-async-storage/async-storage', '../../../platform/secureStore'];
  const kept = storages.map((name) => [name, require(name)]);
  jest.resetModules();
  for (const [name, storage] of kept) jest.doMock(name, () => storage);
  jest.doMock('../../payment/afterResult', () => ({ openOverStart() {} })); // there are no pages
  jest.doMock('../../../shell/widgets/ConfirmCard', () => ({ askYesNo }));
  const { fetch } = globalThis;
  const app = {
    ...(require('../../pharmacy/sendOtcOrder') as typeof import('../../pharmacy/sendOtcOrder')),
    ...(require('../../pharmacy/otcOrder') as typeof import('../../pharmacy/otcOrder')),
    ...(require('../../pharmacy/refillRows') as typeof import('../../pharmacy/refillRows')),
    ...(require('../../../core/cartLookups') as typeof import('../../../core/cartLookups')),
    ...(require('../../../../test/signIn') as typeof import('../../../../test/signIn')),
    ...(require('./submitScript') as typeof import('./submitScript')),
  };
  globalThis.fetch = fetch; // Expo has put its own in place
  return app;
}

type App = ReturnType<typeof startApp>;

test.each([
  [
    'a repeat',
    '/onlinescripts/rfm',
    ({ submitMultpleScript, refillRows }: App) => {
      const repeatData = refillRows(scriptHistory).slice(0, 1);
      return submitMultpleScript({ params: { isRepeatScript: true, scriptHistory, repeatData }, ...way });
    },
  ],
  [
    'a photographed prescription',
    '/onlinescripts/rfm',
    ({ submitScript }: App) =>
      submitScript({ params: { patient: thandi, isForSelf: true, scriptImage: 'photo' }, ...way }),
  ],
  [
    'the medicine cart',
    '/pwaCart/otcCartCheckOut',
    async ({ askMedicationCart, sendOtcOrder, mainMember, collectionStore, payLater }: App) => {
      const cart = await askMedicationCart();
      if (cart.fetch_status === 'Fail') throw new Error(cart.fetch_message);
      const { cartID = '', products: modifiedProducts = [], totalPrice = '' } = cart;
      const store = collectionStore({ name: '401', displayName: 'Halwen Claremont' });
      return sendOtcOrder({ cartID, modifiedProducts, totalPrice, ...mainMember(thandi ?? {}), ...store }, payLater);
    },
  ],
])('%s isn’t ordered again without a question when the app has ended before the answer', async (_case, path, order) => {
  const backEnd = localBackEnd();
  const app = startApp();
  await app.signIn('thandi');
  await backEnd.control({
    customer: { 'thandi@example.com': { medicationCart: [['300001', 1]] } },
    answer: { path, hold: 'order' },
  });
  order(app); // never hears of its end
  while (!(await backEnd.requests(path)).length) await new Promise((resolve) => setTimeout(resolve, 10));

  askYesNo.mockClear();
  expect(await order(startApp())).toBeUndefined();
  expect(askYesNo).toHaveBeenCalledTimes(1);
  await backEnd.control({ release: { name: 'order' } });
  expect((await backEnd.customer('thandi@example.com')).medicationOrders).toHaveLength(1);
});
