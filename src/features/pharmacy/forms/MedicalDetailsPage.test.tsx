import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { backEndAnswers } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { useForm } from '../../../shell/forms/useForm';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { medicalDetailsRules, patientForm } from '../patientRegistration';
import { pharmacyFrom } from '../pharmacyStore';
import { MedicalDetailsPage } from './MedicalDetailsPage';

const lerato = { patientDetails: { firstName: 'Lerato', lastName: 'Nkosi' } };
const sipho = { ...lerato, patientIdentifier: { ostrandId: 'OST-1002' }, patientDetails: { firstName: 'Sipho' } };
const medicalAid = { code: 'SHP01', name: 'Sample Health Plan', number: '7', dependantCode: 0 };
const openDependant = jest.fn();

function Owner() {
  const form = useForm(patientForm({ isResident: true }, { patientDetails: { medicalAid } }), medicalDetailsRules);
  return (
    <>
      <MedicalDetailsPage form={form} dependants={[lerato, sipho]} openDependant={openDependant} />
      <CustomButton
        onPress={() => form.change({ pharmacy: pharmacyFrom({ name: '401', displayName: 'Halwen Claremont' }) })}
      >
        Claremont
      </CustomButton>
      <CustomButton onPress={form.validate}>Save</CustomButton>
    </>
  );
}

test('the medical details show the family, what is missing, and the rules for each pharmacy', async () => {
  backEndAnswers({ 'GET /rest/v2/halwen/titles': { titles: [{ name: 'Mrs' }] } });
  await renderPage('EditProfilePage', Owner);
  const closeRules = async () => {
    await screen.findByText('Please note');
    await userEvent.press(screen.getByRole('button', { name: 'Close' }));
    await waitFor(() => expect(screen.queryByText('Please note')).toBeNull());
  };
  await closeRules();
  expect(screen.queryByRole('button', { name: /Sample Health Plan/ })).toBeNull(); // it only tells

  await userEvent.press(screen.getByRole('button', { name: /Sipho/ }));
  await userEvent.press(screen.getByRole('button', { name: 'Add dependent' }));
  expect(openDependant.mock.calls).toEqual([[sipho], []]);

  await userEvent.press(screen.getByRole('button', { name: 'Save' }));
  expect(screen.getByText('Please provide your Address')).toBeOnTheScreen();
  expect(screen.getByText('Please provide your preferred pharmacy')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Claremont' }));
  await closeRules();
  expect(screen.queryByText('Please provide your preferred pharmacy')).toBeNull();

  await userEvent.press(screen.getByRole('button', { name: /Halwen Claremont/ }));
  expect(openRoute()).toMatchObject({ name: 'StoreLocatorPage', params: { fromPage: 'pharmacy-account' } });
});
