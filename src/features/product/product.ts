import { onlyShown } from '../../core/onlyShown';
import { apiConstants } from '../../core/apiConstants';
import type { ProductFacts } from '../../core/eventListener';
import { toCents } from '../../core/money';
import { recordsIn } from '../../core/records';
import { getService } from '../../core/services';
import { type CatalogueRecord, canBeInStore, isOutOfStock } from '../../core/tileProduct';
import { pictureAddress } from '../content/contentLinks';
import { readPostalCode } from '../location/shoppingMode';

type Picture = { url?: string };

export type Review = {
  /** 1 to 5. */
  rating?: number;
  headline?: string;
  comment?: string;
  /** Who says so. */
  alias?: string;
  /** "2023-03-05T…" */
  date?: string;
};

/** A product as its own page shows it; the fields that we read. */
export type PdpData = ProductFacts &
  Pick<CatalogueRecord, 'potentialPromotions' | 'nonPromoStickerUrls' | 'vendorCode' | 'ETADetails'> & {
    code: string;
    name?: string;
    /** In rand; the second is there only while a promotion lowers the price. */
    price?: { value?: number; grossPriceWithPromotionApplied?: number };
    images?: (Picture & { imageType?: string })[];
    onlineOnly?: boolean;
    reviews?: Review[];
    /** Other colours or scents. */
    variantStyles?: { code?: string; variantOptionQualifiers?: { image?: Picture; value?: string }[] }[];
    variantSizes?: { code?: string; optionsString?: string }[];

    // What the product information tells
    otherDescription?: string;
    packSize?: string;
    qtyinPack?: string;
    marketingDescription?: string;
    isUsageDataAvailable?: boolean;
    usageInstructions?: string;
    warnings?: string;
    isIngredientsDataAvailable?: boolean;
    ingredients?: string;
  };

/** A product with its stock and delivery time for the place where the order goes; undefined when it can't be had. */
export async function loadProduct(productCode: string): Promise<PdpData | undefined> {
  const postalCode = encodeURIComponent(await readPostalCode());
  const path = `${apiConstants.PDPUrl}${encodeURIComponent(productCode)}?postalCode=${postalCode}`;
  const answer = await onlyShown(getService.serviceCall<Partial<PdpData>>(path, {}, true));
  // An unknown product is answered with errors.
  if (answer.fetch_status === 'Fail' || !answer.code) return undefined;
  return { ...answer, code: answer.code };
}

/** In cents, after a promotion; 0 where nobody knows. */
export const priceOf = ({ price }: PdpData): number =>
  toCents(price?.grossPriceWithPromotionApplied || price?.value) ?? 0;

export const isSoldOut = ({ stock }: PdpData) => isOutOfStock(stock?.stockLevelStatus);

/** Whether it can be looked for in stores. */
export const isInStores = (product: PdpData) => canBeInStore(product, product.onlineOnly);

/** The whole addresses of its pictures. */
export const picturesOf = ({ images }: PdpData): string[] =>
  recordsIn(images)
    .filter(({ imageType }) => imageType === 'GALLERY')
    .map(pictureAddress);

/** What a search in stores shows of it. */
export const soughtProduct = (product: PdpData) => ({
  sku: product.code,
  brand: product.brand,
  name: product.name,
  picture: picturesOf(product).at(0) ?? pictureAddress({}),
});
