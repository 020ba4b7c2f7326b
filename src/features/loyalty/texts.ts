/** Texts that only the loyalty card's pages show. */
export const loyaltyTexts = {
  // The card's home
  CashbackBalance: 'Cashback balance',
  ViewDetails: 'View details',
  VirtualPerkline: 'Virtual Perkline',
  PointsToQualify: ' points to qualify',
  Partners: 'Partners',
  BabyClub: 'Baby Club',
  SeniorsClub: 'Seniors Club',
  Active: 'Active',
  Join: 'Join',
  View: 'View',
  OnlineStore: 'ONLINE STORE',
  HalwenOnline: 'Halwen Online',

  // Cashback and points
  WaysToEarn: 'Ways to earn',
  LearnAboutPartners: 'Learn about our partners',
};
