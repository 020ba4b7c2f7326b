import type { Undescribed } from '../../shell/routes';

/** The parameters of this area's screens. */
export type LoyaltyRoutes = Undescribed<'TransactionLandingPage'> & {
  PerklineLandingPage: undefined;
  OnBoardingStructure: undefined;
  CashbackWalletPage: undefined;
  PerklinePointsDetailPage: undefined;
  CyclePage: undefined;
};
