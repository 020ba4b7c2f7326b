import { onlyShown } from './onlyShown';
import { apiConstants } from './apiConstants';
import { getService } from './services';
import { type CatalogueRecord, canBeInStore, commonOf, isOutOfStock, priceText, type TileProduct } from './tileProduct';

/** A product as the look-up of several products gives it; the fields that we read. */
export type MultiSkuProduct = CatalogueRecord & {
  code: string;
  description?: string;
  price?: { formattedValue?: string; grossPriceWithPromotionApplied?: number } | null;
  stock?: { stockLevelStatus?: string } | null;
  onlineOnly?: boolean;
};

/** The products of a list of codes, separated by commas; nothing when the answer holds no list. */
export async function loadProducts(codes: string): Promise<MultiSkuProduct[] | undefined> {
  const answer = await onlyShown(
    getService.serviceCall<{ multiSKUData?: MultiSkuProduct[] }>(apiConstants.MultipleSkuURL + codes, {}, true),
  );
  return answer?.fetch_status === 'Fail' ? undefined : answer?.multiSKUData;
}

/** The code by which the carts and the product's page know it: `code` may name a batch that only look-ups know. */
const codeOf = ({ sku, code }: MultiSkuProduct) => sku || code;

export const lookedUpProduct = (product: MultiSkuProduct): TileProduct => ({
  ...commonOf(product),
  id: codeOf(product),
  sku: codeOf(product),
  name: product.name ?? product.description,
  price: priceText(product.price?.grossPriceWithPromotionApplied, product.price?.formattedValue),
  isSoldOut: isOutOfStock(product.stock?.stockLevelStatus),
  showFind: canBeInStore(product, product.onlineOnly),
});
