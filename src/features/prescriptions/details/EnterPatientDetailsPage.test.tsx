import { screen, userEvent } from '@testing-library/react-native';
import { renderPage } from '../../../../test/renderPage';
import { EnterPatientDetailsPage } from './EnterPatientDetailsPage';

const complaints = () => screen.queryAllByText(/^Invalid/).map(({ props }) => props.children);
const press = (name: string, role = 'button') => userEvent.press(screen.getByRole(role, { name }));

test('a patient’s details are checked; only a citizen needs an ID number', async () => {
  await renderPage('EnterPatientDetailsPage', EnterPatientDetailsPage);
  await userEvent.type(screen.getByLabelText('First Name'), 'Anne-Marie');
  await userEvent.type(screen.getByLabelText('Surname'), 'Nkosi');
  await userEvent.type(screen.getByLabelText('Contact number'), '0821234567');
  await userEvent.type(screen.getByLabelText('ID number'), '850312');
  await press('Continue');
  expect(screen.getByLabelText('Contact number')).toHaveDisplayValue('082 123 4567');
  expect(complaints()).toEqual(['Invalid first name', 'Invalid ID number']);

  await userEvent.clear(screen.getByLabelText('First Name'));
  await userEvent.type(screen.getByLabelText('First Name'), 'Anne');
  await userEvent.press(screen.getByText('No'));
  await press('Continue');
  expect(complaints()).toEqual(['Invalid Date of Birth']);
});
