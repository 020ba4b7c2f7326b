/** The parameters of this area's screens. */
export type LoyaltyRoutes = {
  PerklineLandingPage: undefined;
  OnBoardingStructure: undefined;
  CashbackWalletPage: undefined;
  PerklinePointsDetailPage: undefined;
  TransactionLandingPage: { categories?: string[] } | undefined;
  CyclePage: undefined;
};
