import { fetchFail } from '../../core/serviceAnswer';
import {
  claimFrom,
  collectionStore,
  dependant,
  mainMember,
  newcomer,
  type OtcOrderRequest,
  otcCheckout,
  otcOutcome,
  payLater,
} from './otcOrder';

const cart = {
  cartID: 'cart-1',
  modifiedProducts: [{ sku: '300001', quantity: 2, nappiCode: '712345001', title: 'Painaway Tablets 24s' }],
  totalPrice: 'R 145.98',
};
const store = collectionStore({ name: '410', displayName: 'Halwen Sea Point', address: { line1: 'Main Road' } });
const about = { orderNo: 'order-1', perklineNumber: '0211111111111' };

const thandi = {
  patientIdentifier: { ostrandId: 'OST-1001' },
  validated: true,
  patientDetails: {
    firstName: 'Thandi',
    lastName: 'Nkosi',
    gender: 'F',
    contactNumber: '082 123 4567',
    linkedOstrandId: 'OST-0001',
    medicalAid: { code: 'A', name: 'B', number: '7', dependantCode: '0' },
  },
};
const sipho = {
  patientIdentifier: { ostrandId: 'OST-1002' },
  validated: true,
  patientDetails: {
    firstName: 'Sipho',
    lastName: 'Nkosi',
    linkedOstrandId: 'OST-1001',
    myMedicinePatient: false,
    physicalAddress: { line1: '7 Beach Road', postalCode: '8005' },
  },
};

test('an order that is paid for in the store', () => {
  const form = {
    title: 'Mr',
    firstName: 'Pieter',
    lastName: 'Botha',
    gender: 'Male' as const,
    contactNumber: '083 234 5678',
    address: { line1: '1 Kloof Street', pinCode: '8001' },
    allergies: ['Penicillin', 'Aspirin'],
  };
  const order = otcCheckout({ ...cart, ...newcomer(form, '1979-07-04'), ...store }, payLater, about);
  expect(order).toEqual({
    body: {
      cartDetails: { ...cart, source: 'HalwenApp' },
      rfmDetails: {
        isForSelf: true,
        patient: {
          patientDetails: {
            contactNumber: '0832345678',
            dateOfBirth: '1979-07-04',
            firstName: 'Pieter',
            gender: 'M',
            lastName: 'Botha',
            medicalAid: { code: 'PR', dependantCode: 0, name: 'PRIVATE', number: '0' },
            acceptGeneric: false,
            myMedicinePatient: false,
            perklineId: '0211111111111',
            relationship: null,
            physicalAddress: { line1: '1 Kloof Street', line2: ' ', postalCode: '8001', suburb: 'suburb' },
            preferredPharmacy: '410',
            title: 'Mr',
            allergies: 'Penicillin, Aspirin',
          },
          patientIdentifier: { hybrisId: '', ostrandId: 'ME' },
        },
        script: {
          isRPSSubscribed: false,
          medicalAid: { code: '', dependantCode: 0, name: '', number: '' },
          orderNo: 'order-1',
          pharmacy: {
            ramsNumber: '383813',
            storeId: '410',
            line1: 'Main Road',
            line2: '1333',
            suburb: 'Halwen Sea Point',
            town: '1333',
            postalCode: '1333',
            closingTime: 'closingTime',
          },
          scriptLines: [
            {
              itemId: 712345001,
              name: 'Painaway Tablets 24s',
              quantity: 2,
              repeatNumber: 0,
              schedule: 0,
              scriptLineNo: 0,
            },
          ],
        },
      },
    },
  });
});

test.each([
  [
    'a child',
    dependant(sipho),
    'OST-1002',
    { linkedOstrandId: 'OST-1001', relationship: 'Child', myMedicinePatient: false },
  ],
  [
    'the customer',
    mainMember(thandi),
    'OST-1001',
    { relationship: null, myMedicinePatient: true, contactNumber: '0821234567' },
  ],
  ['the customer under a corrected name', mainMember(thandi, { lastName: 'Dube' }), 'OST-1001', { lastName: 'Dube' }],
])('everything about %s comes from one record', (_case, recipient, ostrandId, details) => {
  expect(
    otcCheckout({ ...cart, ...recipient, ...store }, claimFrom(thandi.patientDetails.medicalAid), about),
  ).toMatchObject({
    body: { rfmDetails: { patient: { patientIdentifier: { ostrandId }, patientDetails: details } } },
  });
});

const complete: OtcOrderRequest = { ...cart, ...dependant(sipho), ...store };
test.each<[string, Partial<OtcOrderRequest>, string]>([
  ['a child without an identifier', { ostrandId: undefined }, 'patient'],
  ['a child as the customer', { ostrandId: 'ME' }, 'patient'],
  ['nobody', { isForSelf: true, firstName: '', lastName: undefined }, 'patient'],
  ['no store', { storeId: '' }, 'pharmacy'],
])('an order for %s is not built', (_case, gap, missing) =>
  expect(otcCheckout({ ...complete, ...gap }, payLater, about)).toEqual({ missing, message: expect.any(String) }),
);

test('a product without a number is still ordered', () => {
  const modifiedProducts = [{ ...cart.modifiedProducts[0], nappiCode: 'N/A' }];
  expect(otcCheckout({ ...complete, modifiedProducts }, payLater, about)).toMatchObject({
    body: { rfmDetails: { script: { scriptLines: [{ itemId: null }] } } },
  });
});

test.each([
  [{ result: { code: '0' }, orderNumber: '700001' }, 'Medication order submitted!', '700001'],
  [{ result: { code: '1' }, orderNumber: '700001' }, 'Medication order not submitted!', undefined],
  [{}, 'Medication order not submitted!', undefined],
  [fetchFail('No connection'), 'Medication order not submitted!', undefined],
])('the outcome of %j', (answer, headerText, orderNumber) => {
  const { result, isVoucherSuccess, ...outcome } = otcOutcome(answer);
  expect(outcome).toMatchObject({ headerText, forPage: 'otcCart' });
  expect([isVoucherSuccess, result.orderNumber]).toEqual([orderNumber !== undefined, orderNumber]);
});
