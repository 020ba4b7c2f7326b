import { localBackEnd } from '../../../test/backEnd';
import { signIn } from '../../../test/signIn';
import { apiConstants } from '../../core/apiConstants';
import { fetchPatient, fetchScripts, type PatientProfile, type PatientScripts } from '../../core/patientRecords';
import type { ServiceAnswer } from '../../core/serviceAnswer';
import { postService } from '../../core/services';
import type { Built } from './built';
import { dependantRegistration } from './dependants';
import { collectionStore, dependant, otcCheckout, otcOutcome, payLater } from './otcOrder';
import { patientForm, patientRegistration, savePatientUrl } from './patientRegistration';
import { dependantRefusal, registrationRefusal, scriptRefusal } from './pharmacyAnswers';
import { pharmacyFrom } from './pharmacyStore';
import { refillRows } from './refillRows';
import { savePatient } from './savePatient';
import { createMultpleScriptRequest, createNewRequest } from './scriptOrder';

const store = { name: '401', displayName: 'Halwen Claremont' };

const post = <T>(path: string, body: object): Promise<ServiceAnswer<T>> => postService.serviceCall<T>(path, body, true);

function bodyOf<T>(built: Built<T>): T {
  if (built.missing) throw new Error(`missing: ${built.missing}`);
  return built.body;
}

test('somebody registers and then adds a child', async () => {
  localBackEnd();
  await signIn('pieter');
  const form = {
    ...patientForm({ firstName: 'Pieter', lastName: 'Botha', idNumber: '7907045123089', isResident: true }),
    pharmacy: pharmacyFrom(store),
  };
  const profile = (await fetchPatient()) as PatientProfile;
  expect(registrationRefusal(await post(savePatientUrl(profile), patientRegistration(form, {})))).toBeUndefined();

  const { patient } = (await fetchPatient()) as PatientProfile;
  const child = {
    title: 'Miss',
    firstName: 'Anna',
    lastName: 'Botha',
    isCitizen: false,
    birthDate: new Date(2021, 4, 5),
    idNumber: '',
    gender: 'Female' as const,
    doctor: '',
  };
  const added = await post(apiConstants.RegisterDependentAPI, bodyOf(dependantRegistration(child, patient)));
  expect(dependantRefusal(added)).toBeUndefined();
  expect(await fetchPatient()).toMatchObject({
    dependants: [{ patientDetails: { firstName: 'Anna', dateOfBirth: '2021-05-05', preferredPharmacy: '401' } }],
  });
});

test.each([
  ['asks to come back later', { result: { code: '14' } }],
  ['only complains', { errors: [{ message: 'Busy' }] }],
])('nobody registers while the pharmacy %s and may have their record', async (_case, json) => {
  const backEnd = localBackEnd();
  await signIn('johan');
  await backEnd.control({ answer: { path: '/onlinescripts/patient', json } });
  const form = patientForm({ firstName: 'Johan', lastName: 'Smit', idNumber: '5502085123081', isResident: true });
  expect(await savePatient(form)).toEqual({ refusal: expect.stringMatching(/^Please try again, come back later/) });
  expect(await backEnd.requests('/register')).toHaveLength(0);
});

test('medicine for a child is booked for the child, from the shelf and by prescription', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  const { dependants = [] } = (await fetchPatient()) as PatientProfile;
  const cart = {
    cartID: 'a',
    modifiedProducts: [{ sku: '300001', quantity: 1, nappiCode: '712345001' }],
    totalPrice: 'R 72.99',
  };
  const order = { ...cart, ...dependant(dependants[1]), ...collectionStore(store) };
  const answer = await post(apiConstants.OTCCheckoutUrl, bodyOf(otcCheckout(order, payLater, { orderNo: 'order-1' })));
  expect(otcOutcome(answer)).toMatchObject({ isVoucherSuccess: true, result: { storeDetails: { storeId: '401' } } });

  const scriptHistory = (await fetchScripts()) as PatientScripts;
  const repeats = createMultpleScriptRequest({
    params: { isRepeatScript: true, repeatData: refillRows(scriptHistory), scriptHistory, payfromMedicalAid: true },
    isDelivery: 'Collection',
    selectedPharmacy: { storeId: '410' },
    deliveryNote: '',
    isPrePayUsingSMS: true,
  });
  for (const request of createNewRequest(bodyOf(repeats))) {
    expect(scriptRefusal(await post(apiConstants.SubmitScript, request))).toBeUndefined();
  }

  const { medicationOrders } = await backEnd.customer('thandi@example.com');
  const patients = medicationOrders.map(({ body }: { body: { rfmDetails?: object; patient?: object } }) => {
    const { patient } = (body.rfmDetails ?? body) as { patient: { patientIdentifier: { ostrandId: string } } };
    return patient.patientIdentifier.ostrandId;
  });
  expect(patients).toEqual(['OST-1002', 'OST-1001', 'OST-1001', 'OST-1002']);
});
