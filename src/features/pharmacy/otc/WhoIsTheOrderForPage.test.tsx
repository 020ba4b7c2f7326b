import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { getCustomerDetails } from '../../../core/customerProfile';
import { fetchPatient, type PatientProfile } from '../../../core/patientRecords';
import { ReturningUserOTCPage } from './ReturningUserOTCPage';
import { WhoIsTheOrderForPage } from './WhoIsTheOrderForPage';

const request = { cartID: 'cart-1', modifiedProducts: [{ sku: '300001', quantity: 1 }], totalPrice: 'R 72.99' };
const press = async (name: string | RegExp, role = 'button') =>
  userEvent.press((await screen.findAllByRole(role, { name })).at(-1) as never);

test('a patient whom the cart took for somebody new still orders for their child', async () => {
  localBackEnd();
  await signIn('thandi');
  await renderPage('WhoIsTheOrderForPage', WhoIsTheOrderForPage, { fromPage: 'OTC', request, newUser: true });
  await userEvent.type(await screen.findByDisplayValue('Nkosi'), 'x');
  await press('Dependents', 'radio');
  await press('Continue');
  expect(await screen.findByText('Please select a dependant.')).toBeOnTheScreen();
  await press('Myself', 'radio');
  expect(screen.getByLabelText('Surname')).toHaveDisplayValue('Nkosi');
  await press('Dependents', 'radio');
  await press('Sipho', 'radio');
  await press('Continue');
  await waitFor(() => expect(openRoute()?.name).toBe('StoreSearchPage'));
  const order = { ...request, isForSelf: false, ostrandId: 'OST-1002', firstName: 'Sipho', relationship: 'Child' };
  expect(openRoute()?.params).toMatchObject({ request: order });
});

test('nothing is ordered from a pharmacy that the patient has not chosen', async () => {
  localBackEnd();
  await signIn('ayesha');
  await getCustomerDetails();
  const patientDetails = (await fetchPatient()) as PatientProfile;
  await renderPage('ReturningUserOTCPage', ReturningUserOTCPage, { request, total: 'R72.99', patientDetails });
  await press('Confirm order');
  expect((await screen.findAllByText('Please select a store')).length).toBeGreaterThan(0);
  await press('Continue');
  expect(openRoute()?.name).toBe('ReturningUserOTCPage');

  await press('Store name, suburb or postcode');
  await userEvent.type(screen.getAllByLabelText('Store name, suburb or postcode').at(-1) as never, 'Claremont');
  await press(/Claremont/);
  await press(/Halwen Newlands/, 'radio');
  await press('Continue');
  await press('Confirm order');
  await waitFor(() => expect(openRoute()?.name).toBe('ClaimFromMedicalAid'));
  expect(openRoute()?.params).toMatchObject({ request: { ostrandId: 'OST-1004', storeId: '402' } });
});

test('a patient finds their own e-mail address in the order, also right after the sign-in', async () => {
  localBackEnd();
  await signIn('thandi');
  const patientDetails = (await fetchPatient()) as PatientProfile;
  await renderPage('ReturningUserOTCPage', ReturningUserOTCPage, { request, total: 'R72.99', patientDetails });
  await press(/Who is the order for/);
  expect(await screen.findByDisplayValue('thandi@example.com')).toBeOnTheScreen();
});
