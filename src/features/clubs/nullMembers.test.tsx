/*
 * Hands the clubs' page table to the shared null check, with the route parameters for the pages it
 * names.
 */
import { standWithNulls } from '../../../test/nullMembers';
import { clubsPages } from './pages';

standWithNulls(clubsPages, {
  PartnerCategoryPage: { linkUrl: '/cms/page/perkline/partner/umoya-gym' },
  PerklineDealsLandingPage: { promo: { promotionID: 'PD1001' } },
  ClubLandingPage: undefined,
  SeniorsClubPage: undefined,
  Clubpage: undefined,
  AddEditChildPage: undefined,
  BabyClubHomePage: undefined,
});
