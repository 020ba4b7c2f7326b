import { area } from '../../src/shell/area';
import { pages as original } from '../../src/shell/pages';
export { warmUpPages } from '../../src/shell/pages';
export const pages = {
  ...original,
  MyHalwenLandingPage: area(async () => (await import('./Home')).Home),
  MyHalwen: area(async () => (await import('./Home')).Home),
  ProductDetailsPage: area(async () => (await import('./Product')).Product),
};
