import { standWithNulls } from '../../../test/nullMembers';
import { cataloguePages } from './pages';

standWithNulls(cataloguePages, {
  ShoppingLandingPage: undefined,
  CategoryListingPage: { title: 'Beauty', linkURL: 'OH10001' },
  DepartmentsPage: undefined,
  BrandAtoZLandingPage: undefined,
  PromotionLandingPage: undefined,
  AlgoliaSearchPage: undefined,
});
