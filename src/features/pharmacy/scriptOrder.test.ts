import { seedPatients } from '../../../back-end/seeds/patients';
import type { PatientMember, PatientProfile, PatientScripts } from '../../core/patientRecords';
import { refillRows } from './refillRows';
import {
  createMultpleScriptRequest,
  createNewRequest,
  createScriptRequest,
  type NewScriptOrder,
  type RepeatOrder,
  type ScriptOrderParams,
  type ScriptRequest,
  type ScriptRequestContext,
} from './scriptOrder';

// Thandi with the medicines 5001 to 5003, her son Sipho with 5004; Lerato has no identifier.
const records = seedPatients()['thandi@example.com'];
const pharmacyProfile = records.patient as PatientProfile;
const scriptHistory = records.scripts as PatientScripts;
const [thandi, lerato, sipho, zola] = [
  pharmacyProfile.patient,
  ...(pharmacyProfile.dependants ?? []),
] as PatientMember[];
const rows = refillRows(scriptHistory);
const row = (itemId: number) => rows.filter(({ _itemId }) => _itemId === itemId);

const chosen = { storeId: '401', pharmacyName: 'Halwen Claremont', pharmacyContactNumber: '021 555 0101' };
const context = <Order extends ScriptOrderParams>(
  params: Order,
  more: Partial<ScriptRequestContext> = {},
): ScriptRequestContext<Order> => ({
  isDelivery: 'Collection',
  selectedPharmacy: chosen,
  deliveryNote: '',
  isPrePayUsingSMS: true,
  pharmacyProfile,
  ...more,
  params,
});
const bodyOf = <T>(built: { body: T } | { missing: string }): T => {
  if (!('body' in built)) throw new Error(`missing: ${built.missing}`);
  return built.body;
};
const typedAid = { code: 'C', name: 'C', number: '8', dependantCode: '0', scriptImage: [null, null] };

test('a photographed prescription for a child', () => {
  const params = {
    patient: sipho,
    isForSelf: false,
    scriptImage: 'PHOTO',
    allergies: ['Aspirin', 'Nuts'],
    specialInstuction: ['Small tablets', 'Call me'],
    acceptGeneric: true,
    includeRepeats: false,
  };
  const delivered = {
    isDelivery: 'Delivery' as const,
    deliveryAddressText: '7 Beach Road Sea Point 8005',
    deliveryNote: 'Gate 2',
  };
  const { patientDetails } = sipho;
  expect(bodyOf(createScriptRequest(sipho, context(params, delivered)))).toEqual({
    isForSelf: false,
    patient: {
      patientIdentifier: { ostrandId: 'OST-1002', hybrisId: 'P1001' },
      patientDetails: {
        acceptGeneric: true,
        allergies: 'Aspirin, Nuts',
        contactNumber: '0821234567',
        dateOfBirth: patientDetails?.dateOfBirth,
        firstName: 'Sipho',
        lastName: 'Nkosi',
        gender: 'M',
        title: 'Mr',
        physicalAddress: patientDetails?.physicalAddress,
        myMedicinePatient: true,
        relationship: 'Child',
        isNewPatient: false,
        medicalAid: patientDetails?.medicalAid,
        linkedOstrandId: 'OST-1001',
        preferredPharmacy: '401',
      },
    },
    script: {
      medicalAid: { name: 'PRIVATE', code: 0, number: '0', dependantCode: 0, scriptImage: null },
      orderNo: expect.stringMatching(/^[\da-f-]{36}$/),
      pharmacy: chosen,
      scriptImage: ['PHOTO'],
      specialInstructions: '',
      additionalComments: 'Small tablets, Call me',
      addOnOTCProducts: '',
      otcPaymentType: '',
      isConsentOnOtcProducts: true,
      isRPSSubscribed: false,
    },
    rfmDelivery: {
      paymentMethod: 'card',
      isPrePayUsingSMS: true,
      isNewOrRepeatScriptDeliveryRequest: true,
      deliveryAddress: '7 Beach Road Sea Point 8005',
      isOTCCollection: false,
      isOTCDelivery: false,
      deliveryNote: 'Gate 2',
    },
  });
});

test.each<[string, string[] | undefined, string]>([
  ['none added', undefined, 'Penicillin'],
  ['added to those on file', ['Aspirin', 'penicillin'], 'Penicillin, Aspirin'],
])('the pharmacist hears of every allergy: %s', (_case, allergies, text) =>
  expect(bodyOf(createScriptRequest(thandi, context({ allergies }))).patient.patientDetails.allergies).toBe(text),
);

test('an aid that was typed is claimed from; photos go only with their number', () => {
  const onFile = { code: 'A', name: 'B', number: '7', dependantCode: '2', scriptImage: ['old', null] };
  const patient = { ...sipho, patientDetails: { ...sipho.patientDetails, medicalAid: onFile } };
  const claim = (medicalAid: typeof typedAid) =>
    bodyOf(createScriptRequest(patient, context({ medicalAid, isMedicalAidPayment: true }))).script.medicalAid;
  expect(claim(typedAid)).toEqual(typedAid);
  expect(claim({ ...typedAid, number: '7' }).scriptImage).toEqual(['old', null]);
  expect(claim({ ...typedAid, name: '', code: '', number: '', dependantCode: '' })).toMatchObject({
    name: 'PRIVATE',
    code: 0,
    number: '0',
    dependantCode: 0,
  });
});

const store = { name: '409', displayName: 'Halwen Green Point', phoneNumberLists: [{ number: ['021 555 0109'] }] };
test.each<[string, PatientMember, Partial<ScriptRequestContext>, NewScriptOrder, object | undefined]>([
  ['the chosen one', sipho, {}, { store }, chosen],
  [
    'that of the store locator, with its own number',
    sipho,
    { selectedPharmacy: {} },
    { store: { ...store, phoneNumberLists: [] } },
    { storeId: '409', pharmacyName: 'Halwen Green Point', pharmacyContactNumber: null },
  ],
  [
    'the patient’s own',
    sipho,
    { selectedPharmacy: undefined },
    {},
    { storeId: '410', pharmacyName: 'Halwen Sea Point', pharmacyContactNumber: '021 555 0110' },
  ],
  ['none, when the patient has none', zola, { selectedPharmacy: undefined }, {}, undefined],
  ['none, when nobody delivers', sipho, { selectedPharmacy: undefined, isDelivery: 'Delivery' }, {}, undefined],
])('the pharmacy is %s', (_case, patient, more, params, pharmacy) => {
  const built = createScriptRequest(patient, context({ patient, ...params }, more));
  if (pharmacy) expect(bodyOf(built).script.pharmacy).toEqual(pharmacy);
  else expect(built).toMatchObject({ missing: 'pharmacy', message: 'Choose a pharmacy to collect from' });
});

const repeats = (itemIds: number[], params: Partial<RepeatOrder> = {}) =>
  createMultpleScriptRequest(
    context({
      isRepeatScript: true,
      repeatData: itemIds.flatMap(row),
      scriptHistory,
      payfromMedicalAid: true,
      ...params,
    }),
  );

test('each repeat is for whose medicine it is, under their own medical aid', () => {
  const before = JSON.stringify(scriptHistory);
  expect(bodyOf(repeats([5001, 5004], { generic: true, repeats: true }))).toMatchObject([
    {
      isForSelf: true,
      patient: { patientIdentifier: { ostrandId: 'OST-1001' }, patientDetails: { allergies: 'Penicillin' } },
      script: {
        medicalAid: { number: '901234567', dependantCode: '0' },
        prescriptionDetails: { scriptNo: '880011', scriptType: 'REPEAT' },
        scriptLines: [{ itemId: 5001, repeatNumber: 3, ostrandScriptNo: '880011', Dispense: true }],
        isRPSSubscribed: true,
      },
      rfmDelivery: null,
    },
    {
      isForSelf: false,
      patient: {
        patientIdentifier: { ostrandId: 'OST-1002' },
        patientDetails: { firstName: 'Sipho', linkedOstrandId: 'OST-1001', acceptGeneric: true },
      },
      script: { medicalAid: { number: '901234567', dependantCode: '2' } },
    },
  ]);
  expect(JSON.stringify(scriptHistory)).toBe(before);
});

test.each<[string, Partial<RepeatOrder>, object[]]>([
  [
    'corrected',
    { medicalAid: typedAid },
    [
      { number: '8', dependantCode: '0' },
      { number: '8', dependantCode: '2' },
    ],
  ],
  ['left out', { payfromMedicalAid: false }, [{ name: 'PRIVATE', scriptImage: null }, { name: 'PRIVATE' }]],
])('the medical aid of repeats, when it is %s', (_case, params, aids) =>
  expect(bodyOf(repeats([5001, 5004], params)).map(({ script }) => script.medicalAid)).toMatchObject(aids),
);

test('one repeat that cannot be ordered stops them all', () => {
  const [scripts] = scriptHistory.dependants?.slice(1) ?? [];
  const withSipho = (patient: PatientMember) => ({ ...scriptHistory, dependants: [{}, { ...scripts, patient }] });
  expect(repeats([5001, 5004], { scriptHistory: withSipho(lerato) })).toMatchObject({ missing: 'patient' });
  expect(repeats([5001, 5004], { scriptHistory: { patient: scriptHistory.patient } })).toMatchObject({
    missing: 'script',
  });
  const uninsured = { ...sipho, patientDetails: { ...sipho.patientDetails, medicalAid: undefined } };
  expect(repeats([5001, 5004], { scriptHistory: withSipho(uninsured) })).toMatchObject({ missing: 'medicalAid' });
});

const [template] = bodyOf(repeats([5001]));
const request = (keys: string, itemId: number): ScriptRequest => ({
  ...template,
  patient: { ...template.patient, patientIdentifier: { ostrandId: keys.slice(0, 2) } },
  script: {
    ...template.script,
    orderNo: `${itemId}`,
    prescriptionDetails: { doctorDetails: { name: keys.slice(2) } },
    scriptLines: [{ itemId, name: '', Dispense: true }],
  },
});

test.each([
  ['P1D1 P1D1', ['0,1']],
  ['P1D1 P1D2 P1D1', ['0', '1', '2']],
  ['P1D1 P2D1', ['0', '1']],
  ['P1D1 P2D2 P3D2', ['0', '1', '2']],
  ['P1D1 P1D2 P1D1 P1D1', ['0,3', '1', '2']],
])('orders for %s', (keys, lines) => {
  const merged = createNewRequest(keys.split(' ').map(request));
  expect(merged.map(({ script }) => `${script.scriptLines?.map(({ itemId }) => itemId)}`)).toEqual(lines);
  expect(merged.map(({ script }) => script.orderNo)).toEqual(lines.map((line) => line[0]));
});
