/** The parameters of this area's screens. */
export type ProductRoutes = {
  ProductDetailsPage: { productCode: string };
  /** `sku` is the code of the product that the review is about. */
  ReviewPage: { sku: string };
};
