import type { Undescribed } from '../../shell/routes';

/** The parameters of this area's screens. */
export type ProductRoutes = Undescribed<'ReviewPage'> & {
  ProductDetailsPage: { productCode: string; [more: string]: unknown };
};
