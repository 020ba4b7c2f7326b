import { standWithNulls } from '../../../test/nullMembers';
import { pharmacyPages } from './pages';

standWithNulls(pharmacyPages, {
  PharmacyLandingPageNew: undefined,
  CompleteYourMedicalProfilePage: undefined,
  WhoIsTheOrderForPage: {
    request: { cartID: 'c1', modifiedProducts: [], totalPrice: 'R 9.00' },
  },
});
