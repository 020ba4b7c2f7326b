/** The parameters of this area's screens. */
export type ProductRoutes = {
  /** Callers may pass more, which nobody reads. */
  ProductDetailsPage: { productCode: string; [more: string]: unknown };
  /** `sku` is the code of the product that the review is about. */
  ReviewPage: { sku: string };
};
