import { screen, userEvent } from '@testing-library/react-native';
import { seedPatients } from '../../../../back-end/seeds/patients';
import { openRoute, renderPage } from '../../../../test/renderPage';
import type { PatientScripts } from '../../../core/patientRecords';
import { refillRows } from '../../pharmacy/refillRows';
import { YourOrderPage } from './YourOrderPage';

const scriptHistory = seedPatients()['thandi@example.com'].scripts as PatientScripts;
const [kardolin, glukanor] = refillRows(scriptHistory);

const open = () =>
  renderPage('YourOrderPage', YourOrderPage, {
    selectedScript: [kardolin, glukanor],
    scriptHistory,
    isRepeatScript: true,
  });

test('what the customer wants goes on with the refills that are left', async () => {
  await open();
  await userEvent.press(screen.getByRole('button', { name: /^Remove Kardolin/ }));
  expect(screen.getByText('1 added')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('switch', { name: 'Automatic refills' }));
  await userEvent.press(screen.getByText('Accept generic substitutions?')); // the row counts like its switch
  await userEvent.press(screen.getByRole('button', { name: 'Add instructions for pharmacist' }));
  await userEvent.type(screen.getByLabelText('Special instructions'), 'x'.repeat(130));
  await userEvent.press(screen.getByRole('button', { name: 'Add instructions' }));
  await userEvent.press(screen.getByRole('button', { name: 'Order now' }));
  expect(openRoute()).toEqual({
    name: 'DoYouWantToClaimMedicationPage',
    params: {
      selectedScript: [glukanor],
      scriptHistory,
      isRepeatScript: true,
      additionalComments: 'x'.repeat(128),
      repeats: true,
      generic: true,
    },
  });
});

test('nothing is left to order: back to the scripts', async () => {
  await open();
  for (const name of [/^Remove Kardolin/, /^Remove Glukanor/]) {
    await userEvent.press(screen.getByRole('button', { name }));
  }
  expect(openRoute()?.name).toBe('PreviousPage');
});
