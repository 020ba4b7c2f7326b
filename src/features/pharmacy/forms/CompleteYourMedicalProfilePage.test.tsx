import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { CompleteYourMedicalProfilePage } from './CompleteYourMedicalProfilePage';

const newlands = { name: '402', displayName: 'Halwen Newlands', phoneNumberLists: [] };
const patient = '/onlinescripts/patient';
const press = (name: string, role = 'button') => userEvent.press(screen.getAllByRole(role, { name }).at(-1) as never);

/** Pieter is no patient yet. */
async function fillIn() {
  await screen.findByDisplayValue('7907045123089');
  for (const [field, option] of [
    ['Title', 'Mr'],
    ['Gender', 'Male'],
  ]) {
    await userEvent.press(screen.getByLabelText(field));
    await press(option, 'option');
  }
  await press('Add physical address');
  await userEvent.type(screen.getByLabelText('Address line 1'), '1 Kloof Street');
  await userEvent.type(screen.getByLabelText('Suburb'), 'Gardens');
  await userEvent.type(screen.getByLabelText('Postal code'), '8001');
  await press('Add physical address');
  await screen.findByText('1 Kloof Street');
}

test('a new prescription leaves the allergies and the medical aid on file as they are', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await renderPage('CompleteYourMedicalProfilePage', CompleteYourMedicalProfilePage, {
    params: { scriptImage: 'photo' },
  });
  await screen.findByDisplayValue('Dr Adams');
  const before = (await backEnd.customer('thandi@example.com')).patient.patient.patientDetails;

  await press('Continue');

  await waitFor(() => expect(openRoute()?.name).toBe('WhoIsTheScriptForPage'));
  expect(openRoute()?.params).toMatchObject({ params: { scriptImage: 'photo', newPatient: true } });
  expect(await backEnd.requests('/updatePatient')).toHaveLength(1);
  expect((await backEnd.customer('thandi@example.com')).patient.patient.patientDetails).toMatchObject(before);
});

test('what the customer has typed stays when the record comes late', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await backEnd.control({ answer: { path: patient, hold: 'record' } });
  await renderPage('CompleteYourMedicalProfilePage', CompleteYourMedicalProfilePage, { store: newlands });
  const name = await screen.findByDisplayValue('Thandi');
  await userEvent.clear(name);
  await userEvent.type(name, 'Thandiwe');

  await act(() => backEnd.control({ release: { name: 'record' } }));

  expect(await screen.findByText('7 Beach Road')).toBeOnTheScreen();
  expect(screen.getByLabelText('First name')).toHaveDisplayValue('Thandiwe');
  expect(screen.getByLabelText('Preferred Pharmacy')).toHaveAccessibilityValue({ text: 'Halwen Newlands' });
});

test.each([
  ['the registration’s answer is lost', [{ path: '/register', cut: 'after' }], 'Something went wrong!', 1],
  [
    'the new record cannot be read',
    [
      { path: patient, delay: 1 },
      { path: patient, cut: 'before' },
    ],
    'Profile created successfully',
    0,
  ],
])('nobody gets two records when %s', async (_case, answer, message, updates) => {
  const backEnd = localBackEnd();
  await signIn('pieter');
  await renderPage('CompleteYourMedicalProfilePage', CompleteYourMedicalProfilePage, { store: newlands });
  await fillIn();
  await backEnd.control({ answer });

  await press('Continue');
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(openRoute()?.name).toBe('CompleteYourMedicalProfilePage');
  await press('Continue');

  await waitFor(() => expect(openRoute()?.name).toBe('MedicationTypePage'));
  expect(await backEnd.requests('/register')).toHaveLength(1);
  expect(await backEnd.requests('/updatePatient')).toHaveLength(updates);
});
