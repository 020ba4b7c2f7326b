import { loadProducts, lookedUpProduct, type MultiSkuProduct } from '../../core/multiSkuProducts';
import { recordsIn } from '../../core/records';
import { type TileProduct, tilesOf } from '../../core/tileProduct';
import { codesText } from './lists';

/** A product of a list; `code` is what the list calls it. */
export type ListedProduct = TileProduct & { code: string };

const describe =
  (codes: readonly string[]) =>
  (record: MultiSkuProduct): ListedProduct => {
    const product = lookedUpProduct(record);
    const promotions = recordsIn(record.potentialPromotions);
    return {
      ...product,
      code: codes.includes(record.code) ? record.code : product.sku,
      image: record.images?.[0]?.url,
      promotions: promotions.map(({ code, description }) => ({ code, promotionDescription: description })),
      stickers: promotions.flatMap(({ stickerMediaUrls }) => stickerMediaUrls?.slice(0, 1) ?? []),
    };
  };

/** The products of a list as they are sold today; undefined when they can't be had. */
export async function lookUp(codes: readonly string[]): Promise<ListedProduct[] | undefined> {
  if (codes.length === 0) return [];
  const records = await loadProducts(codesText(codes));
  return records && tilesOf(records, describe(codes));
}
