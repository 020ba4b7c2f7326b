import { act, screen, userEvent } from '@testing-library/react-native';
import { seedPatients } from '../../../../back-end/seeds/patients';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { navigationRef } from '../../../core/navigationRef';
import { forgetPatient, type PatientScripts } from '../../../core/patientRecords';
import { Utility } from '../../../core/Utility';
import { sourceOf } from '../../pharmacy/refillRows';
import type { RepeatOrder } from '../../pharmacy/scriptOrder';
import { YourScriptsPage } from './YourScriptsPage';

const refills = () => screen.findAllByRole('checkbox', { name: /^Order refill/ });

/** What the next page gets, found again in the scripts that go along. */
async function ordered() {
  await userEvent.press(screen.getByRole('button', { name: /^View order/ }));
  const { selectedScript = [], scriptHistory = {} } = (openRoute()?.params ?? {}) as Partial<RepeatOrder>;
  return selectedScript.map((row) => {
    const { patient, line } = sourceOf(row, scriptHistory) ?? {};
    return [line?.name, patient?.patientDetails?.firstName];
  });
}

test('the same medicine of the same person stays chosen, wherever the next answer has it', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await renderPage('YourScriptsPage', YourScriptsPage);
  const [kardolin, glukanor, notDue, syrup] = await refills();
  await userEvent.press(syrup);
  await userEvent.press(notDue);
  expect(screen.getByText('This script is not yet due for repeat')).toBeOnTheScreen();
  for (const refill of [glukanor, kardolin, glukanor]) await userEvent.press(refill);
  const chosen = [
    ['Brontela Syrup 100ml', 'Sipho'],
    ['Kardolin 20mg Tablets 30 units', 'Thandi'],
  ];
  expect(await ordered()).toEqual(chosen);

  // Another child comes first now, with the same medicine, and Thandi has a new prescription.
  const { patient, dependants = [] } = seedPatients()['thandi@example.com'].scripts as PatientScripts;
  const [lerato, sipho, zola] = dependants;
  const [first] = patient?.scriptCurrent ?? [];
  const added = { ...first, prescriptionDetails: { ...first.prescriptionDetails, scriptNo: '990001' } };
  const scripts = {
    patient: { ...patient, scriptCurrent: [added, ...(patient?.scriptCurrent ?? [])] },
    dependants: [{ ...zola, scriptCurrent: sipho.scriptCurrent }, lerato, sipho],
  };
  await backEnd.control({ customer: { 'thandi@example.com': { scripts } } });
  await forgetPatient();
  await act(async () => navigationRef.goBack());
  expect(await refills()).toHaveLength(7);
  expect(await ordered()).toEqual(chosen);
});

test.each([
  ['somebody who is no patient', 'pieter', 'Please register for pharmacy services.', 'Register'],
  [
    'somebody whom the pharmacy can’t find just now',
    'johan',
    'Please try again, come back later or call the Call Centre on 0860123456',
    'Retry',
  ],
  ['a patient whom the pharmacy has not checked yet', 'ayesha', 'Validation Pending', 'Close'],
] as const)('%s learns what to do', async (_case, name, message, action) => {
  localBackEnd();
  await signIn(name);
  await renderPage('YourScriptsPage', YourScriptsPage);
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: action })).toBeOnTheScreen();
});

test('who isn’t registered can do so, whatever the scripts’ answer complains of', async () => {
  const backEnd = localBackEnd();
  await signIn('pieter');
  await backEnd.control({ answer: { path: '/onlinescripts/scripts', json: { errors: [{ message: 'No patient' }] } } });
  await renderPage('YourScriptsPage', YourScriptsPage);
  await userEvent.press(await screen.findByRole('button', { name: 'Register' }));
  expect(openRoute()?.name).toBe('CompleteYourMedicalProfilePage');
});

test('a visitor is asked to sign in', async () => {
  localBackEnd();
  await Utility.setValue('IsLoggedIn', false);
  await renderPage('YourScriptsPage', YourScriptsPage);
  expect(await screen.findByText('Sign in to see your scripts')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Sign in' }));
  expect(openRoute()?.name).toBe('LoginPage');
});

test('a patient without scripts may submit one', async () => {
  const backEnd = localBackEnd();
  const { scripts } = await backEnd.customer('thandi@example.com');
  const { scriptCurrent: _none, ...patient } = scripts.patient;
  await backEnd.control({ customer: { 'thandi@example.com': { scripts: { patient } } } });
  await signIn('thandi');
  await renderPage('YourScriptsPage', YourScriptsPage);
  expect(await screen.findByText('No Scripts available, please submit a new script.')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Add Script' })).toBeOnTheScreen();
});

test.each([
  ['a lost answer', { cut: 'before' }],
  ['an error', { json: { errors: [{ message: 'Closed' }] }, status: 500 }],
  ['an answer that names nobody', { json: {} }],
])('%s doesn’t mean that there are no scripts', async (_case, answer) => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await backEnd.control({ answer: { path: '/onlinescripts/scripts', ...answer } });
  await renderPage('YourScriptsPage', YourScriptsPage);
  await userEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  expect(await refills()).toHaveLength(4);
});
