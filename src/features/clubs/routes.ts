import type { Undescribed } from '../../shell/routes';

/** The parameters of this area's screens. */
export type ClubRoutes = Undescribed<
  | 'Clubpage'
  | 'WelcomeBabyClubPage'
  | 'BabyClubHomePage'
  | 'AddEditChildPage'
  | 'ClubLandingPage'
  | 'SeniorsClubPage'
  | 'PartnersLandingPage'
  | 'PartnerCategoryPage'
  | 'DealsLockedPage'
  | 'PerklineDealsPage'
  | 'PerklineDealsLandingPage'
>;
