import type { PageTable } from '../../shell/routes';

export const loyaltyPages = {
  PerklineLandingPage: async () => (await import('./home/PerklineLandingPage')).PerklineLandingPage,
  CashbackWalletPage: async () => (await import('./wallet/CashbackWalletPage')).CashbackWalletPage,
  PerklinePointsDetailPage: async () => (await import('./wallet/PerklinePointsDetailPage')).PerklinePointsDetailPage,
  OnBoardingStructure: async () => (await import('./greeting/OnBoardingPage')).OnBoardingPage,
  TransactionLandingPage: async () => (await import('./samples/TransactionHistory')).TransactionHistory,
  CyclePage: async () => (await import('./samples/CyclePage')).CyclePage,
} satisfies PageTable;
