import type { Undescribed } from '../../shell/routes';

/** The parameters of this area's screens. */
export type LoyaltyRoutes = Undescribed<
  | 'PerklineLandingPage'
  | 'OnBoardingStructure'
  | 'CashbackWalletPage'
  | 'PerklinePointsDetailPage'
  | 'TransactionLandingPage'
  | 'CyclePage'
>;
