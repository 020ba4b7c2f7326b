import type { CmsPage } from '../content/contentPage';
import type { Promo, PromoData } from '../loyalty/promotions';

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
  /** The content page of all partners. */
  PartnersLandingPage: { data?: Partial<CmsPage> } | undefined;
  /** The partner's content page, as a path below the app's own endpoints. */
  PartnerCategoryPage: { linkUrl?: string } | undefined;
  DealsLockedPage: { promoData?: PromoData } | undefined;
  PerklineDealsPage: { promoData?: PromoData } | undefined;
  PerklineDealsLandingPage: { promo?: Promo } | undefined;
};
