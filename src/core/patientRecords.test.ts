import NetInfo from '@react-native-community/netinfo';
import { localBackEnd } from '../../test/backEnd';
import { signIn } from '../../test/signIn';
import { checkPharmacyProfile } from '../app/backgroundRefresh';
import { clearAccountCache } from './cacheGroups';
import { getPharmacyProfile, getScripts } from './patientRecords';
import { Utility } from './Utility';

test('a registered patient is asked for once, and renewed when the record has grown old', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  for (let i = 0; i < 2; i++) {
    expect(await getPharmacyProfile()).toHaveProperty('patient.patientIdentifier.ostrandId', 'OST-1001');
    expect(await getScripts()).toHaveProperty('patient.scriptCurrent');
  }
  await checkPharmacyProfile();
  expect(await backEnd.requests('/patient')).toHaveLength(1);
  expect(await backEnd.requests('/scripts')).toHaveLength(1);

  await Utility.clearSecureValue('PharmacyProfile');
  await checkPharmacyProfile();
  expect(await backEnd.requests('/patient')).toHaveLength(2);
});

test('who is no patient is asked for each time', async () => {
  const backEnd = localBackEnd();
  await signIn('pieter');
  for (let i = 0; i < 2; i++) {
    expect(await getPharmacyProfile()).toHaveProperty('result.code', '10');
    expect(await getScripts()).not.toHaveProperty('patient');
  }
  expect(await backEnd.requests('/onlinescripts/*')).toHaveLength(4);
});

test('an answer that says nothing of the customer is no news of one who isn’t registered', async () => {
  const backEnd = localBackEnd();
  await signIn('pieter');
  await backEnd.control({ answer: { path: '/onlinescripts/patient', json: {} } });
  expect(await getPharmacyProfile()).toHaveProperty('fetch_status', 'Fail');
  expect(await getPharmacyProfile()).toHaveProperty('result.code', '10');
});

test('numbers among a patient’s facts are read as texts, which pages check as such', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  const facts = { physicalAddress: { line1: '7 Beach Road', postalCode: 8005 }, medicalAid: { code: 0, number: 123 } };
  const member = { patientDetails: { allergies: null, ...facts } };
  await backEnd.control({ answer: { path: '/patient', json: { result: { code: '0' }, patient: member } } });
  expect(await getPharmacyProfile()).toHaveProperty('patient.patientDetails', {
    allergies: null,
    physicalAddress: { line1: '7 Beach Road', postalCode: '8005' },
    medicalAid: { code: 0, number: '123' },
  });
});

test('a kept record serves offline and gives the customer’s id back after a clearing', async () => {
  localBackEnd();
  await signIn('thandi');
  await getPharmacyProfile();
  await clearAccountCache();
  jest.mocked(NetInfo.fetch).mockResolvedValue({ isConnected: false } as never);
  expect(await getPharmacyProfile()).toHaveProperty('patient');
  expect(await Utility.getSecureValue('OstrandId')).toBe('OST-1001');
  expect(await getScripts()).toHaveProperty('fetch_status', 'Fail');

  await Utility.setValue('IsLoggedIn', false);
  expect(await getPharmacyProfile()).toBeNull();
});
