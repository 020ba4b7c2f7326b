import type { PageTable } from '../../shell/routes';

export const cataloguePages = {
  ShoppingLandingPage: async () => (await import('./ShoppingLandingPage')).ShoppingLandingPage,
  CategoryLandingPage: async () => (await import('./CategoryLandingPage')).CategoryLandingPage,
  CategoryListingPage: async () => (await import('./CategoryListingPage')).CategoryListingPage,
  DepartmentsPage: async () => (await import('./browse/DepartmentsPage')).DepartmentsPage,
  DepartmentNavigationPage: async () => (await import('./browse/DepartmentNavigationPage')).DepartmentNavigationPage,
  BrandAtoZLandingPage: async () => (await import('./browse/BrandAtoZLandingPage')).BrandAtoZLandingPage,
  // Cards of promotions lead to pages of more promotions.
  PromotionLandingPage: async () => (await import('./browse/PromotionsPage')).PromotionsPage,
  PromoNavigationPage: async () => (await import('./browse/PromotionsPage')).PromotionsPage,
  AlgoliaSearchPage: async () => (await import('./search/AlgoliaSearchPage')).AlgoliaSearchPage,
} satisfies PageTable;
