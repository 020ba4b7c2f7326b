import { inBlocks } from '../../core/errorConstants';
import { settings } from '../../platform/settings';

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
  Balance: 'Balance',
  Earned: 'Earned',
  CurrentBalance: 'Current Balance',
  History: 'History',
  DoesCashbackExpire: 'Does my cashback expire?',
  CashbackExpires: `Yes, your cashback will expire 12 months from date of issue. The date your cashback was issued can be seen in the My Rewards Activity section of the Halwen website, the Perkline section of the Halwen app or by contacting the Customer Service Centre on ${inBlocks(settings.supportNumber)} or ${settings.secondSupportNumber}.`,
  HalwenShopping: 'Halwen Shopping',
  HalwenPharmacy: 'Halwen Pharmacy',
  QualifyingCycle: 'Qualifying cycle',
  EarnedLastYear: 'Total earned the last 12 months',
  WayToEarnPoints: 'Way to earn Perkline points',
  WayToEarn: 'Way to earn Perkline',
  PartnerPoints: 'Partner Points',

  // The greeting of new members
  Personalise: 'Personalise my Perkline',
  ChooseFirst: 'Please Select Any Preferences',

  // Sketches
  Cycle: 'Cycle 9',
  TransactionHistory: 'Transaction history',
  AllTransactions: 'All transactions',
  Transactions: 'Transactions',
};
