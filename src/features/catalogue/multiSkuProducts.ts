import { apiConstants } from '../../core/apiConstants';
import { getService } from '../../core/services';

/** A product as the look-up of several products gives it; the fields that we read. */
export type MultiSkuProduct = {
  code: string;
  sku?: string;
  name?: string;
  description?: string;
  brand?: string;
  images?: { url?: string }[];
  price?: { formattedValue?: string; grossPriceWithPromotionApplied?: number };
  averageRating?: number | string;
  potentialPromotions?: {
    code?: string;
    promotionDescription?: string;
    stickerMediaUrls?: string[];
    stickers?: string[];
  }[];
  nonPromoStickerUrls?: string[];
  stock?: { stockLevelStatus?: string };
  otcFlag?: boolean;
};

/** The products of a list of codes, separated by commas; nothing when the answer holds no list. */
export async function loadProducts(codes: string): Promise<MultiSkuProduct[] | undefined> {
  const answer = await getService.serviceCall<{ multiSKUData?: MultiSkuProduct[] }>(
    apiConstants.MultipleSkuURL + codes,
    {},
    true,
  );
  return answer?.fetch_status === 'Fail' ? undefined : answer?.multiSKUData;
}

/** "R 1299.00": the price after a promotion, else the display price without its thousands separators. */
export function priceText({ price }: MultiSkuProduct): string {
  const displayed = Number.parseFloat((price?.formattedValue ?? '').replace('R', '').replaceAll(',', ''));
  const amount = price?.grossPriceWithPromotionApplied || displayed;
  return Number.isFinite(amount) ? `R ${amount.toFixed(2)}` : '';
}

export const isSoldOut = ({ stock }: MultiSkuProduct) => stock?.stockLevelStatus?.toLowerCase() === 'outofstock';

/** "4,3"; nothing for a product that nobody has rated. */
export function ratingText({ averageRating }: MultiSkuProduct): string {
  const rating = Math.round(Number(averageRating) * 10) / 10;
  return rating ? rating.toFixed(1).replace('.', ',') : '';
}

/** The paths of the small round signs on a product's picture: at most two of its first promotion, then its own. */
export function stickersOf({ potentialPromotions, nonPromoStickerUrls }: MultiSkuProduct): string[] {
  const promotion = potentialPromotions?.[0];
  const stickers = promotion?.stickerMediaUrls ?? promotion?.stickers ?? [];
  return [...stickers.slice(0, 2), ...(nonPromoStickerUrls ?? [])];
}
