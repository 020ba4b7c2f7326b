/*
 * Maps each page name to a function that imports the page's module and picks the component out of
 * it. Reading the table loads no page; calling an entry does.
 */
import type { PageTable } from '../../shell/routes';

/**
 * The pages are named exports, so an entry has to follow when its component is renamed.
 * `satisfies` checks the table but keeps its exact keys in the type.
 */
export const clubsPages = {
  ClubLandingPage: async () => (await import('./ClubLandingPage')).ClubLandingPage,
  SeniorsClubPage: async () => (await import('./SeniorsClubPage')).SeniorsClubPage,
  Clubpage: async () => (await import('./babyClub/Clubpage')).Clubpage,
  AddEditChildPage: async () => (await import('./babyClub/AddEditChildPage')).AddEditChildPage,
  WelcomeBabyClubPage: async () => (await import('./babyClub/WelcomeBabyClubPage')).WelcomeBabyClubPage,
  BabyClubHomePage: async () => (await import('./babyClub/BabyClubHomePage')).BabyClubHomePage,
  PartnersLandingPage: async () => (await import('./partners/PartnersLandingPage')).PartnersLandingPage,
  PartnerCategoryPage: async () => (await import('./partners/PartnerCategoryPage')).PartnerCategoryPage,
  DealsLockedPage: async () => (await import('./deals/DealsLockedPage')).DealsLockedPage,
  PerklineDealsPage: async () => (await import('./deals/PerklineDealsPage')).PerklineDealsPage,
  PerklineDealsLandingPage: async () => (await import('./deals/PerklineDealsLandingPage')).PerklineDealsLandingPage,
} satisfies PageTable;
