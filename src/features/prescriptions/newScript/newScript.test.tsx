import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { refillRows } from '../../pharmacy/refillRows';
import { DoYouWantToClaimMedicationPage } from './DoYouWantToClaimMedicationPage';
import { MedicationTypePage } from './MedicationTypePage';
import { UploadingScriptPage } from './UploadingScriptPage';
import { WhoIsTheScriptForPage } from './WhoIsTheScriptForPage';
import { YourMedicalInfoPage } from './YourMedicalInfoPage';

const patient = '/onlinescripts/patient';
const press = async (name: string, role = 'button') => userEvent.press(await screen.findByRole(role, { name }));
const photo = { scriptImage: 'photo' };

/** The photo has been shown for its five seconds. */
async function upload() {
  jest.useFakeTimers();
  await renderPage('UploadingScriptPage', UploadingScriptPage, photo);
  await act(() => jest.advanceTimersByTimeAsync(5100));
  jest.useRealTimers();
}

test.each([
  ['thandi', true, 'YourScriptsPage'],
  ['ayesha', true, 'MedicationTypePage'], // the pharmacy hasn't checked her yet
  ['maria', false, ''], // no patient
] as const)('%s may order repeats: %s', async (who, isOffered, page) => {
  localBackEnd();
  await signIn(who);
  await renderPage('MedicationTypePage', MedicationTypePage);
  await press('Close');
  expect(!!screen.queryByRole('button', { name: 'Order a refill/repeat' })).toBe(isOffered);
  if (!isOffered) return;
  await press('Order a refill/repeat');
  expect(openRoute()?.name).toBe(page);
  expect(!!screen.queryByText('Validation Pending')).toBe(who === 'ayesha');
});

test('a patient whose record cannot be read keeps the photo, and is not registered again', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await backEnd.control({ answer: { path: patient, cut: 'before' } });
  await upload();
  await press('Retry');
  await waitFor(() => expect(openRoute()?.name).toBe('WhoIsTheScriptForPage'));
  expect(openRoute()?.params).toMatchObject({ scriptImage: 'photo', patientDetails: { result: { code: '0' } } });
});

test.each([
  ['maria', 'CompleteYourMedicalProfilePage', { params: { scriptImage: 'photo' } }],
  ['johan', 'UploadingScriptPage', photo], // is asked to come back later
] as const)('%s goes on to %s', async (who, name, params) => {
  localBackEnd();
  await signIn(who);
  await upload();
  await waitFor(() => expect(openRoute()).toEqual({ name, params }));
  if (who === 'johan') expect(await screen.findByText(/^Please try again, come back later/)).toBeOnTheScreen();
});

test('nothing is ordered for a child whom the pharmacy has no number for', async () => {
  localBackEnd();
  await signIn('thandi');
  await renderPage('WhoIsTheScriptForPage', WhoIsTheScriptForPage, { scriptImage: 'photo' });
  await press('Lerato Nkosi');
  expect(await screen.findByText(/^We can't order for this dependent yet/)).toBeOnTheScreen();
  expect(openRoute()?.name).toBe('WhoIsTheScriptForPage');

  await press('Sipho Nkosi');
  expect(openRoute()).toMatchObject({
    name: 'YourMedicalInfoPage',
    params: { isForSelf: false, scriptImage: 'photo', patient: { patientIdentifier: { ostrandId: 'OST-1002' } } },
  });
});

test('who has just registered orders with the medical aid of the registration', async () => {
  localBackEnd();
  await signIn('thandi');
  const registered = {
    medicalAidNewPatient: { code: 'A', name: 'B', number: '7', dependantCode: 0 },
    newPatient: true,
  };
  const params = { params: { scriptImage: 'photo', ...registered } };
  await renderPage('WhoIsTheScriptForPage', WhoIsTheScriptForPage, params);
  await press('Thandi Nkosi');
  expect(openRoute()?.params).toMatchObject({ isForSelf: true, scriptImage: 'photo', ...registered });
});

test('the pharmacist reads what was added and what was only typed, without emoji', async () => {
  localBackEnd();
  await renderPage('YourMedicalInfoPage', YourMedicalInfoPage, { isForSelf: true });
  await press('Continue');
  expect(screen.queryByText('Please provide an option')).toBeNull(); // the terms come first
  await press('I hereby accept the terms and conditions', 'checkbox');
  await press('Continue');
  expect(screen.getAllByText('Please provide an option')).toHaveLength(2);

  for (const answer of screen.getAllByRole('radio', { name: 'No' })) await userEvent.press(answer);
  const allergies = screen.getAllByLabelText('Add allergies')[0];
  await userEvent.type(allergies, 'Penicillin 😀', { submitEditing: true });
  await userEvent.type(allergies, 'Nuts');
  await press('Continue');
  expect(openRoute()).toMatchObject({
    name: 'ClaimMedicalAidForOrderPage',
    params: { allergies: ['Penicillin', 'Nuts'], specialInstuction: [], acceptGeneric: false, includeRepeats: false },
  });
});

test.each([
  ['each patient has a medical aid', {}, 'HowWouldYouLikeToGetYourMedicationPage'],
  ['one of them has none', { medicalAid: null }, 'AddMedicalAidPage'],
])('a claim for two people, when %s', async (_case, changed, page) => {
  const member = (ostrandId: string, details: object) => ({
    patient: {
      patientIdentifier: { ostrandId },
      patientDetails: {
        firstName: ostrandId,
        medicalAid: { code: 'A', name: 'B', number: '7', dependantCode: 0 },
        ...details,
      },
    },
    scriptCurrent: [{ prescriptionDetails: { scriptNo: ostrandId }, scriptLines: [{ itemId: 1, name: 'Kardolin' }] }],
  });
  const scriptHistory = { patient: member('main', {}), dependants: [member('child', changed)] };
  const params = { isRepeatScript: true, scriptHistory, selectedScript: refillRows(scriptHistory) } as const;
  await renderPage('DoYouWantToClaimMedicationPage', DoYouWantToClaimMedicationPage, params);
  await press('Yes, claim from medical aid');
  expect(openRoute()).toMatchObject({
    name: page,
    params: { repeatData: params.selectedScript, isRepeatScript: true },
  });
});
