import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { YourDependantMedicalProfilePage } from './YourDependantMedicalProfilePage';

const press = (name: string, role = 'button') => userEvent.press(screen.getByRole(role, { name }));

test('a child is there once, also when the answer was lost', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await renderPage('YourDependantMedicalProfilePage', YourDependantMedicalProfilePage);
  await userEvent.press(screen.getByLabelText('Title'));
  await press('Mr', 'option');
  await userEvent.type(screen.getByLabelText('First name'), 'Refused');
  await userEvent.type(screen.getByLabelText('Surname'), 'Nkosi');
  await userEvent.type(screen.getByLabelText('ID number'), '2002035009087');
  await userEvent.press(screen.getByLabelText('Gender'));
  await press('Male', 'option');
  await press('Continue');
  expect(await screen.findByText('This name is refused')).toBeOnTheScreen();

  await userEvent.clear(screen.getByLabelText('First name'));
  await userEvent.type(screen.getByLabelText('First name'), 'Themba');
  await backEnd.control({ answer: { path: '/register/dependant', cut: 'after' } });
  await press('Continue');

  await waitFor(() => expect(openRoute()?.name).toBe('PreviousPage'));
  const { patient } = await backEnd.customer('thandi@example.com');
  const names = patient.dependants.map((child: { patientDetails: object }) => child.patientDetails);
  expect(names).toMatchObject([{}, {}, {}, { firstName: 'Themba', linkedOstrandId: 'OST-1001' }]);
  expect(names).toHaveLength(4);
});
