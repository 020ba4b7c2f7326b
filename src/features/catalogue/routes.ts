import type { Undescribed } from '../../shell/routes';

/** The parameters of this area's screens. */
export type CatalogueRoutes = Undescribed<
  | 'ShoppingLandingPage'
  | 'DepartmentsPage'
  | 'DepartmentNavigationPage'
  | 'PromoNavigationPage'
  | 'BrandAtoZLandingPage'
  | 'PromotionLandingPage'
  | 'AlgoliaSearchPage'
> & {
  /** `linkURL` is the listing query; a link from outside gives nothing else. */
  CategoryListingPage: { linkURL: string; title?: string; trackTitle?: string; [more: string]: unknown };
  CategoryLandingPage: { code: string; [more: string]: unknown };
};
