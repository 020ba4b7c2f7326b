import type { Undescribed } from '../../shell/routes';

/** The parameters of this area's screens. */
export type ClubRoutes = {
  /** Links of content pages bring what a product listing would need. */
  Clubpage: object | undefined;
  /** `joined`: to change a membership, not to begin one. */
  AddEditChildPage: { joined?: boolean } | undefined;
  /** What the back end says to a new member; `media` is the picture's path. */
  WelcomeBabyClubPage: { title?: string; description?: string; media?: string } | undefined;
  BabyClubHomePage: undefined;
  ClubLandingPage: undefined;
  SeniorsClubPage: { SeniorsClub?: boolean } | undefined;
} & Undescribed<
  'PartnersLandingPage' | 'PartnerCategoryPage' | 'DealsLockedPage' | 'PerklineDealsPage' | 'PerklineDealsLandingPage'
>;
