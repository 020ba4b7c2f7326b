import { area } from '../../src/shell/area';
import { pages as original } from '../../src/shell/pages';
export { warmUpPages } from '../../src/shell/pages';
export const pages = {
  ...original,
  ShoppingLandingPage: area(async () => (await import('../../src/features/catalogue/ShoppingLandingPage')).ShoppingLandingPage),
  CategoryLandingPage: area(async () => (await import('../../src/features/catalogue/CategoryLandingPage')).CategoryLandingPage),
};
