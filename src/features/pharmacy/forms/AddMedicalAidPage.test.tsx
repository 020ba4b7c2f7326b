import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { askMedicationCart } from '../../../core/cartLookups';
import { AddMedicalAidPage } from './AddMedicalAidPage';

const onFile = { code: 'A', name: 'B', number: '7', dependantCode: 2 };

test.each([
  ['a new prescription', { patient: { patientDetails: { medicalAid: onFile } } }, { isMedicalAidPayment: true }],
  ['somebody who has just registered', { newPatient: true, medicalAidNewPatient: onFile }, {}],
  [
    'repeats',
    { isRepeatScript: true, medicalAidData: onFile, generic: true },
    { payfromMedicalAid: true, generic: true },
  ],
])('%s goes on with the aid on file', async (_case, params, handedOn) => {
  localBackEnd();
  await renderPage('AddMedicalAidPage', AddMedicalAidPage, params);
  await userEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(openRoute()).toMatchObject({
    name: 'HowWouldYouLikeToGetYourMedicationPage',
    params: { ...handedOn, medicalAid: { ...onFile, dependantCode: '2' } },
  });
});

test('medicine from the shelf is ordered with the aid that was typed', async () => {
  const backEnd = localBackEnd();
  await signIn('ayesha');
  const cart = await askMedicationCart();
  const params = {
    forPage: 'otcCart',
    request: {
      cartID: (cart.fetch_status !== 'Fail' && cart.cartID) || '',
      modifiedProducts: [{ sku: '300001', quantity: 2, nappiCode: '712345001' }],
      totalPrice: 'R 145.98',
      isForSelf: true,
      firstName: 'Ayesha',
      storeId: '401',
    },
  };
  await renderPage('AddMedicalAidPage', AddMedicalAidPage, params);
  await userEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(screen.getByText('Please provide a valid medicalaid provider')).toBeOnTheScreen();
  await userEvent.type(screen.getByLabelText('Medical aid scheme'), 'Sample Plan');
  await userEvent.type(screen.getByLabelText('Dependent code'), '01');
  await userEvent.type(screen.getByLabelText('Membership number'), '123');
  await userEvent.press(screen.getByRole('button', { name: 'Continue' }));

  await waitFor(() => expect(openRoute()?.name).toBe('SuccessPage'));
  expect(openRoute()?.params).toMatchObject({ isVoucherSuccess: true });
  const { medicationOrders } = await backEnd.customer('ayesha@example.com');
  const medicalAid = { code: '', name: 'Sample Plan', dependantCode: '01' };
  expect(medicationOrders).toMatchObject([{ body: { rfmDetails: { script: { medicalAid } } } }]);
});
