import { standWithNulls } from '../../../test/nullMembers';
import { loyaltyPages } from './pages';

standWithNulls(loyaltyPages, {
  PerklineLandingPage: undefined,
  CashbackWalletPage: undefined,
  PerklinePointsDetailPage: undefined,
  CyclePage: undefined,
});
