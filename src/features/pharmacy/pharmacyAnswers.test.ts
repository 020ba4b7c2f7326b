import { fetchFail } from '../../core/serviceAnswer';
import {
  deliveryVerdict,
  dependantEditRefusal,
  dependantRefusal,
  profileMessage,
  registrationRefusal,
  scriptRefusal,
} from './pharmacyAnswers';

const callCentre = 'Please contact our call center';
const tooOld = 'Dependent should be under 18 years of age.';
const offline = fetchFail('No connection');
const tryAgain = expect.stringMatching(/^Please try again, come back later or call/);

test.each([
  [{ code: 'Success' }, undefined],
  [{ code: '01', message: ['patientDetails.idNumber'] }, 'Please provide valid idNumber'],
  [{ code: '01', message: [] }, 'Something went wrong!'],
  [{ code: '03' }, callCentre],
  [{ code: '04', message: ['unknown'] }, callCentre],
  [{ code: '08', message: 'The profile could not be saved' }, 'The profile could not be saved'],
  [{ errors: [{ message: 'NullPointer' }] }, 'Something went wrong!'],
  [offline, 'Something went wrong!'],
])('registration: %j', (answer, message) => expect(registrationRefusal(answer)).toBe(message));

test.each([
  [{ code: 'Success' }, undefined],
  [{ code: '01', message: ['patientDetails.idNumber'] }, 'Please provide a valid idNumber'],
  [{ code: 'DependantOver16' }, tooOld],
  [{ code: 'DependantOver18' }, tooOld],
  [{ code: '9', message: ['Dependent must be under 18 years'] }, tooOld],
  [{ code: '9', message: ['Refused'] }, 'Refused'],
  [{}, 'Could not create dependent, please try again'],
  [offline, 'No connection'],
])('new dependant: %j', (answer, message) => expect(dependantRefusal(answer)).toBe(message));

test.each([
  [{}, undefined],
  [{ patient: { result: { message: 'Refused' } } }, 'Refused'],
  [{ errors: [{ message: 'Not found' }] }, 'Not found'],
  [{ errors: [{}] }, tryAgain],
  [offline, 'No connection'],
])('changed dependant: %j', (answer, message) => expect(dependantEditRefusal(answer)).toEqual(message));

test.each([
  [{ code: 'Success', RFM: '700001' }, undefined],
  [{ code: '01', message: ['Store does not exist'] }, 'Pharmacy unaivalable currently'],
  [{ code: '04', message: ['Script image is not readable'] }, 'Script image is not readable'],
  [{ code: 'ServiceError', message: 'Closed' }, 'Closed'],
  [{ code: 'Exception', message: ['Broken'] }, 'Broken'],
  [{ errors: [{}, { message: 'Refused' }, { message: 'Rolled back' }] }, 'Refused'],
  [{ code: '04' }, 'Unable to submit script'],
  [offline, 'No connection'],
])('script order: %j', (answer, message) => expect(scriptRefusal(answer)).toBe(message));

test.each([
  [{ result: { code: '0' }, patient: {} }, undefined],
  [{ result: { code: '10', message: 'Please use my medicine' } }, undefined],
  [{ result: { code: '8', message: 'Blocked' }, patient: {} }, undefined],
  [{ result: { code: '14' } }, tryAgain],
  [{ result: { code: '7', message: 'Please use my medicine' } }, 'Please register for pharmacy services.'],
  [{ result: { code: '8', message: 'Blocked' } }, 'Blocked'],
  [{ result: { code: '8', message: null } } as object, tryAgain],
  [{}, tryAgain],
  [null, tryAgain],
  [offline, 'No connection'],
])('patient record: %j', (answer, message) => expect(profileMessage(answer)).toEqual(message));

test.each([
  [
    { isDeliveryPossible: true, storeID: '410', storeName: 'Halwen Sea Point', storeContactNumber: '021' },
    {
      isPossible: true,
      pharmacy: { storeId: '410', pharmacyName: 'Halwen Sea Point', pharmacyContactNumber: '021' },
    },
  ],
  [{ isDeliveryPossible: false }, { isPossible: false }],
  [{ isDeliveryPossible: null }, { isPossible: false }],
  [{ errors: [{ message: 'x' }] }, { message: tryAgain }],
  [offline, { message: 'No connection' }],
])('delivery: %j', (answer, verdict) => expect(deliveryVerdict(answer)).toEqual(verdict));
