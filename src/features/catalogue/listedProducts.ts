import {
  type CatalogueRecord,
  canBeInStore,
  commonOf,
  isOutOfStock,
  priceText,
  type TileProduct,
} from '../../core/tileProduct';

/** A product of a listing; the fields that we read. */
export type PlpProduct = CatalogueRecord & {
  id: string;
  sku: string;
  /** In rand. */
  price?: { value?: number; grossPriceWithPromotionApplied?: number } | null;
  stockStatus?: string;
  onlineOnlyFlag?: boolean;
};

export const listedProduct = (product: PlpProduct): TileProduct => ({
  ...commonOf(product),
  id: product.id,
  sku: product.sku,
  price: priceText(product.price?.grossPriceWithPromotionApplied, product.price?.value),
  isSoldOut: isOutOfStock(product.stockStatus),
  showFind: canBeInStore(product, product.onlineOnlyFlag),
});
