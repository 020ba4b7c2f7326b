import { standWithNulls } from '../../../test/nullMembers';
import { cartPages } from './pages';

standWithNulls(cartPages, { CartLandingPage: undefined, ShoppingCartPage: undefined, OTCCartPage: undefined });
