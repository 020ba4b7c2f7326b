import type { NavNode } from './categoryTree';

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

/** One level of the shop's menu. */
export type DepartmentNavigationParams = {
  title: string;
  /** The categories of this level. */
  data?: NavNode[];
  links?: NavNode['links'];
  /** For the listings below, as `CategoryListingParams` describe them. A department's own level has no `trackTitle`. */
  breadCrumb: string[];
  trackTitle?: string;
};

/** Without a page of its own the screen shows all promotions. */
type PromotionParams = { promoNavigationUrl?: string; [more: string]: unknown } | undefined;

/** The parameters of this area's screens. */
export type CatalogueRoutes = {
  ShoppingLandingPage: undefined;
  DepartmentsPage: undefined;
  AlgoliaSearchPage: undefined;
  /** None for a department that the menu doesn't have. */
  DepartmentNavigationPage: DepartmentNavigationParams | undefined;
  /** `code` holds the code of a category, whose makers show. */
  BrandAtoZLandingPage: { code?: string; [more: string]: unknown } | undefined;
  PromotionLandingPage: PromotionParams;
  PromoNavigationPage: PromotionParams;
  CategoryListingPage: CategoryListingParams;
  CategoryLandingPage: { code: string; [more: string]: unknown };
};
