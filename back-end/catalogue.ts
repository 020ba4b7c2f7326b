/*
 * Turns products into the records that answers show, and serves many of them in one request.
 * commonFields gathers what the records share, and productRecord, listedProduct and dealProduct
 * each reshape it for their kind of list. Prices, stock, promotions and delivery times are worked
 * out by small functions that other code can call on their own. An unknown code is skipped in the
 * batch route, but knownProduct throws for it.
 */
import { withoutGaps } from '../src/data/samples/pieces';
import { type BackEnd, daysAgo, Refusal, shopBase, shopTime } from './backEnd';
import { mediaAddress } from './medias/medias';
import { amountText, decimalText, toCents } from './money';
import { type Product, productOf, promotions } from './seeds/products';
import { ratingOf } from './seeds/reviews';

export const pictureOf = ({ code, name, brand, pack }: Product, view = 0) =>
  mediaAddress('product', { code, name, brand, kind: pack, view });

const sticker = (name: string) => mediaAddress('sticker', { name }, `${name}.svg`);

/** What one piece costs today. */
export const priceOf = ({ price, promotionPrice }: Product) => promotionPrice ?? price;

export const isSoldOut = ({ stock }: Product) => stock === 'outOfStock';

/**
 * Always gives the regular price, even during a promotion; commonFields adds the promotion price
 * beside it. The space after the R is a no-break one.
 */
export const priceRecord = (product: Product, priceType = 'BUY') => ({
  currencyIso: 'ZAR',
  formattedValue: `R\u00a0${amountText(product.price)}`,
  priceType,
  value: product.price,
});

/** Medicines don't tell how many there are. */
export const stockRecord = ({ stock, nappiCode }: Product) => ({
  ...(!nappiCode && { stockLevel: stock ? { lowStock: 4, outOfStock: 0 }[stock] : 39 }),
  stockLevelStatus: stock ?? 'inStock',
});

/** Promotions run until the end of next month. */
function lastDay(): Date {
  const now = daysAgo(0);
  // Day 0 of a month is the last day of the month before, so two months ahead gives the end of the
  // next one. In January this is the last day of February, and in December the year rolls over to
  // 31 January. 21:59:59 UTC is 23:59:59 in South Africa.
  return new Date(Date.UTC(now.getFullYear(), now.getMonth() + 2, 0, 21, 59, 59));
}

/** Pictures of the stickers that a promotion puts on its products. */
export const stickersOf = ({ promotion }: Product) =>
  promotions[promotion ?? '']?.stickers.map((name) => sticker(name));

function promotionsOf({ promotion: code }: Product) {
  if (!code) return undefined;
  const { description, stickers } = promotions[code];
  const until = lastDay();
  // Formatted in UTC, where the moment falls on the same date, so the text doesn't depend on the
  // time zone of the machine.
  const day = until.toLocaleDateString('en-GB', { day: 'numeric', month: 'long', year: 'numeric', timeZone: 'UTC' });
  const text = `${description}. Valid until ${day}`;
  return [
    {
      code,
      description: text,
      promotionDescription: text,
      startDate: shopTime(daysAgo(10)),
      endDate: shopTime(until),
      stickerMediaUrls: stickers.map(sticker),
      stickers,
    },
  ];
}

/** Working days to a postal code; two more to places far from the store house. */
export function deliveryTo(postalCode: string, { delivery = [2, 4] }: Product) {
  // A product without a delivery entry takes 2 to 4 days by the default above; an empty value such
  // as null skips that default and means no delivery times at all.
  if (!delivery) return undefined;
  // Only a full code of four digits that starts with neither 7 nor 8 is far. With times of 2 and
  // 4, 4001 gives 4 and 6, while 8001 or a missing code gives 2 and 4.
  const isFar = /^\d{4}$/.test(postalCode) && !/^[78]/.test(postalCode);
  const [minimumETA, maximumETA] = delivery.map((days) => days + (isFar ? 2 : 0));
  return { minimumETA, maximumETA };
}

/** What every answer about a product tells, be it one of many or the one on the page. */
export const commonFields = (product: Product, postalCode: string) => ({
  code: product.code,
  brand: product.brand,
  name: product.name,
  price: { ...priceRecord(product), grossPriceWithPromotionApplied: product.promotionPrice },
  potentialPromotions: promotionsOf(product),
  nonPromoStickerUrls: product.isNew ? [sticker('new-sticker')] : undefined,
  averageRating: ratingOf(product),
  stock: stockRecord(product),
  otcFlag: !!product.nappiCode,
  onlineOnly: !!product.onlineOnly,
  vendorCode: product.vendor ?? 'OTD',
  ETADetails: deliveryTo(postalCode, product),
});

/**
 * The code is set after the spread to replace the common one: it may be a batch code such as
 * 100008-1, while sku keeps the plain 100008.
 */
export const productRecord = (product: Product, postalCode: string) =>
  withoutGaps({
    ...commonFields(product, postalCode),
    code: product.batchCode ?? product.code,
    sku: product.code,
    description: product.name,
    images: product.noPictures ? undefined : [{ url: pictureOf(product) }],
  });

export function listedProduct(product: Product, postalCode: string, place: number) {
  // Stock and onlineOnly are taken out of the common fields because this list tells them in
  // another form: the status alone in lower case, as in "outofstock", and a flag under another
  // name.
  const { stock, onlineOnly, ...common } = commonFields(product, postalCode);
  const picture = { imageType: 'PRIMARY', url: pictureOf(product) };
  return withoutGaps({
    ...common,
    id: product.code,
    sku: product.code,
    description: `${product.brand} ${product.name}`,
    images: product.noPictures ? undefined : ['product', 'productListing'].map((format) => ({ ...picture, format })),
    otherVariant: !!product.family,
    position: `${place}`,
    stockStatus: stock.stockLevelStatus.toLowerCase(),
    onlineOnlyFlag: onlineOnly,
  });
}

/** A product as the deals of the loyalty card list it. */
export function dealProduct(product: Product) {
  // No postal code is at hand and none is needed, as the delivery times aren't passed on. The
  // price becomes a single text with the promotion price where there is one.
  const { code, brand, name, averageRating, otcFlag, stock, ...common } = commonFields(product, '');
  return withoutGaps({
    code,
    brand,
    name,
    imageUrl: product.noPictures ? undefined : pictureOf(product),
    pricevalue: `R${decimalText(toCents(priceOf(product)))}`,
    potentialPromotions: common.potentialPromotions,
    nonPromoStickerUrls: common.nonPromoStickerUrls,
    averageRating,
    stockStatus: stock.stockLevelStatus.toLowerCase(),
    otcFlag,
  });
}

/** The product of a code that a request names. */
export function knownProduct(code: string): Product {
  const product = productOf(code);
  if (!product) throw new Refusal(400, 'UnknownIdentifierError', `Product with code '${code}' not found!`);
  return product;
}

/** Several products at once, for carousels, lists and carts. */
export function catalogue({ routes }: BackEnd) {
  const batchPath = `${shopBase}/multiplesku/`;

  routes.get(`${batchPath}*`, (context) => {
    // Decoding comes before splitting, so an encoded comma separates codes too.
    const codes = decodeURIComponent(new URL(context.req.url).pathname.slice(batchPath.length)).split(',');
    const postalCode = context.req.query('postalCode') ?? '';
    // An empty list in place of a missing product makes flatMap drop it. Order and repeats stay as
    // asked for.
    const found = codes.flatMap((code) => productOf(code.trim()) ?? []);
    return context.json({ multiSKUData: found.map((product) => productRecord(product, postalCode)) });
  });
}
