import { TrackError } from '../platform/trackError';
import { spacedMoneyText, toCents } from './money';
import { recordsIn } from './records';

/** What a tile tells of its product, whatever record that came from. */
export type TileProduct = {
  /** Opens the product's page. */
  id: string;
  /** The product's line in its cart: what is counted, and what is changed. */
  sku: string;
  brand?: string;
  name?: string;
  /** A path of the back end, or a whole address of ours. */
  image?: string;
  /** "R 89.90" */
  price: string;
  /** "4,3"; empty for a product that nobody has rated. */
  rating: string;
  isSoldOut: boolean;
  /** Over-the-counter medicine has a cart of its own. */
  otcFlag: boolean;
  /** Sold out online, it may still be found in a store. */
  showFind: boolean;
  isOnPromotion: boolean;
  /** Each leads to its products. */
  promotions: Pick<Promotion, 'code' | 'promotionDescription'>[];
  /** The paths of the small round signs on the picture. */
  stickers: string[];
  /** "Delivery in 2-4 days"; empty where nobody knows. */
  estimate: string;
};

export type Promotion = {
  code?: string;
  promotionDescription?: string;
  /** The same from the look-up of products. */
  description?: string;
  stickerMediaUrls?: string[];
  stickers?: string[];
};

/** What the look-up of products and the listing say of a product in the same words. */
export type CatalogueRecord = {
  sku?: string;
  name?: string;
  brand?: string;
  images?: ({ url?: string } | null)[] | null;
  averageRating?: number | string;
  potentialPromotions?: Promotion[] | null;
  nonPromoStickerUrls?: string[] | null;
  otcFlag?: boolean;
  vendorCode?: string;
  /** Whole days. */
  ETADetails?: { minimumETA?: number; maximumETA?: number } | null;
};

/** Makes the tiles of a list of records. One that cannot be read doesn't cost the list the others. */
export function tilesOf<R extends object, Tile extends TileProduct>(
  records: readonly R[] | undefined,
  describe: (record: R) => Tile,
) {
  return recordsIn(records).flatMap((record) => {
    try {
      return [describe(record)];
    } catch (error) {
      TrackError(error);
      return [];
    }
  });
}

export const commonOf = (record: CatalogueRecord) => ({
  brand: record.brand,
  name: record.name,
  image: (record.images?.[1] ?? record.images?.[0])?.url,
  rating: ratingText(record.averageRating),
  otcFlag: !!record.otcFlag,
  isOnPromotion: !!record.potentialPromotions,
  promotions: recordsIn(record.potentialPromotions),
  stickers: stickersOf(record),
  estimate: estimateText(record.ETADetails),
});

/** The price after a promotion, where there is one, else the usual price. */
export function priceText(promotional: unknown, usual: unknown): string {
  const cents = toCents(promotional || usual);
  return cents === undefined ? '' : spacedMoneyText(cents);
}

export const isOutOfStock = (status: string | undefined) => status?.toLowerCase() === 'outofstock';

/** Only what we stock ourselves, and not for the web alone, can stand in a store; medicine is never looked for. */
export const canBeInStore = (record: { otcFlag?: boolean; vendorCode?: string }, isOnlineOnly: boolean | undefined) =>
  !record.otcFlag && record.vendorCode === 'OTD' && !isOnlineOnly;

export function ratingText(average: number | string | undefined): string {
  const rating = Math.round(Number(average) * 10) / 10;
  return rating ? rating.toFixed(1).replace('.', ',') : '';
}

/** At most two of the first promotion, then the product's own. */
function stickersOf({ potentialPromotions, nonPromoStickerUrls }: CatalogueRecord): string[] {
  const promotion = potentialPromotions?.[0];
  const stickers = promotion?.stickerMediaUrls ?? promotion?.stickers ?? [];
  return [...stickers.slice(0, 2), ...(nonPromoStickerUrls ?? [])];
}

const deliveryIn = { start: 'Delivery in ', end: ' days' };

/** "Delivery in 2-4 days", or the same between other words; a single day does without the last letter. */
export function estimateText(days: CatalogueRecord['ETADetails'], words = deliveryIn): string {
  const { minimumETA: first, maximumETA: last } = days ?? {};
  if (!last) return '';
  if (first === last || !first) return words.start + last + (last === 1 ? words.end.slice(0, -1) : words.end);
  return `${words.start}${first}-${last}${words.end}`;
}
