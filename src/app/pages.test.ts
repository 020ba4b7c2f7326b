import { pageOf } from './pages';

const mockLost = () => {
  throw new TypeError('Loading failed');
};
jest.mock('../platform/WebFrame', () => ({}));
jest.mock('../features/payment/SuccessPage', () => mockLost());
jest.mock('../features/prescriptions/delivery/MedicationOrderSubmittedPage', () => mockLost());

test.each([
  'SelectPaymentPage',
  'PaymentPage',
  'ClaimFromMedicalAid',
  'ExistingMedicalAidPage',
  'AddMedicalAidPage',
  'HowWouldYouLikeToGetYourMedicationPage',
] as const)('nobody orders on %s whom the app couldn’t tell the result', async (name) => {
  await expect(pageOf(name).warmUp()).rejects.toThrow('Loading failed');
});
