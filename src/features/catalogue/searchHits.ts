import { canBeInStore, isOutOfStock, priceText, ratingText, type TileProduct } from '../../core/tileProduct';

/** A product of the search index; the fields that we read. */
export type SearchHit = {
  /** The product's code. */
  objectID: string;
  /** Another one whenever the index has something new to tell of the product. */
  data_id?: unknown;
  brandName?: string;
  productName?: string;
  img300Wx300H?: string;
  /** In rand. */
  price?: number;
  promoWithAppliedGrossPriceValue?: number;
  reviewAvgRating?: number;
  stockLevelStatus?: string;
  stickerUrls?: string[];
  /** The code of its main promotion, blank without one. */
  promoPrimaryCode?: string;
  otcFlag?: boolean;
  vendorCode?: string;
  onlineOnlyFlag?: boolean;
  /** Its texts, with "<em>" around what was sought. */
  _highlightResult?: { [attribute: string]: { value?: string } | undefined };
};

/** The index knows neither what a promotion says nor when a product would arrive. */
export function foundProduct(hit: SearchHit): TileProduct {
  const code = `${hit.promoPrimaryCode ?? ''}`.trim() && `${hit.promoPrimaryCode}`;
  return {
    id: hit.objectID,
    sku: hit.objectID,
    brand: hit.brandName,
    name: hit.productName,
    image: hit.img300Wx300H,
    price: priceText(hit.promoWithAppliedGrossPriceValue, hit.price),
    rating: ratingText(hit.reviewAvgRating),
    isSoldOut: isOutOfStock(hit.stockLevelStatus),
    otcFlag: !!hit.otcFlag,
    showFind: canBeInStore(hit, hit.onlineOnlyFlag),
    isOnPromotion: !!code,
    promotions: code ? [{ code }] : [],
    stickers: (hit.stickerUrls ?? []).slice(0, 2),
    estimate: '',
  };
}
