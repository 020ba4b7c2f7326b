import type { Undescribed } from '../../shell/routes';

/** Opens a listing. A link from outside gives nothing but the query; callers may pass more, which nobody reads. */
export type CategoryListingParams = {
  title?: string;
  /** The listing query, also the one to which "Clear all" of the filters returns. */
  linkURL?: string;
  /** The way to the listing as analytics knows it: "Beauty|Makeup". */
  trackTitle?: string;
  /** What a promotion says. */
  promotionText?: string;
  /** Titles of the departments on the way, in lower case. */
  breadCrumb?: string[];
  /** "landing": there is nothing to go back to, so Back opens the home tab. */
  type?: string;
  [more: string]: unknown;
};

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
  CategoryListingPage: CategoryListingParams;
  CategoryLandingPage: { code: string; [more: string]: unknown };
};
