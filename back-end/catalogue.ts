import { type BackEnd, daysAgo, Refusal, shopBase, shopTime } from './backEnd';
import { mediaAddress } from './medias/medias';
import { amountText } from './money';
import { familyOf, type Product, productOf, promotions } from './seeds/products';
import { ratingOf, reviewsOf } from './seeds/reviews';
import { type Shelf, shelves } from './seeds/shelves';

export const pictureOf = ({ code, name, brand, pack }: Product, view = 0) =>
  mediaAddress('product', { code, name, brand, kind: pack, view });

const sticker = (name: string) => mediaAddress('sticker', { name }, `${name}.svg`);

/** What one piece costs today. */
export const priceOf = ({ price, promotionPrice }: Product) => promotionPrice ?? price;

export const isSoldOut = ({ stock }: Product) => stock === 'outOfStock';

const priceRecord = (product: Product, priceType = 'BUY') => ({
  currencyIso: 'ZAR',
  formattedValue: `R\u00a0${amountText(product.price)}`,
  priceType,
  value: product.price,
});

/** Medicines don't tell how many there are. */
const stockRecord = ({ stock, nappiCode }: Product) => ({
  ...(!nappiCode && { stockLevel: stock ? { lowStock: 4, outOfStock: 0 }[stock] : 39 }),
  stockLevelStatus: stock ?? 'inStock',
});

/** Promotions run until the end of next month. */
function lastDay(): Date {
  const now = daysAgo(0);
  return new Date(Date.UTC(now.getFullYear(), now.getMonth() + 2, 0, 21, 59, 59));
}

/** Pictures of the stickers that a promotion puts on its products. */
export const stickersOf = ({ promotion }: Product) =>
  promotions[promotion ?? '']?.stickers.map((name) => sticker(name));

function promotionsOf({ promotion: code }: Product) {
  if (!code) return undefined;
  const { description, stickers } = promotions[code];
  const until = lastDay();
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
  if (!delivery) return undefined;
  const isFar = /^\d{4}$/.test(postalCode) && !/^[78]/.test(postalCode);
  const [minimumETA, maximumETA] = delivery.map((days) => days + (isFar ? 2 : 0));
  return { minimumETA, maximumETA };
}

const withoutGaps = <T extends object>(record: T): T => JSON.parse(JSON.stringify(record));

/** What every answer about a product tells, be it one of many or the one on the page. */
const commonFields = (product: Product, postalCode: string) => ({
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

export const productRecord = (product: Product, postalCode: string) =>
  withoutGaps({
    ...commonFields(product, postalCode),
    code: product.batchCode ?? product.code,
    sku: product.code,
    description: product.name,
    images: product.noPictures ? undefined : [{ url: pictureOf(product) }],
  });

/** "instock", "lowstock" or "outofstock", as the listings and the search write it. */
export const stockStatusOf = ({ stock }: Product) => (stock ?? 'inStock').toLowerCase();

export function listedProduct(product: Product, postalCode: string, place: number) {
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
    stockStatus: stockStatusOf(product),
    onlineOnlyFlag: onlineOnly,
  });
}

function imagesOf(product: Product) {
  if (product.noPictures) return undefined;
  const picture = { altText: product.name, format: 'product', url: pictureOf(product) };
  return [
    { ...picture, imageType: 'PRIMARY' },
    { ...picture, format: 'cartIcon', imageType: 'PRIMARY' },
    ...[0, 1, 2, 3].map((view) => ({
      ...picture,
      galleryIndex: view,
      imageType: 'GALLERY',
      url: pictureOf(product, view),
    })),
  ];
}

const pagePath = ({ brand, name, code }: Product) =>
  `/${[brand, name].map((words) => words.toLowerCase().trim().split(/\s+/).join('-')).join('_')}/p/${code}`;

function variantsOf(product: Product) {
  const family = familyOf(product).sort((a, b) => a.price - b.price);
  const sizes = family.filter(({ style }) => style === product.style);
  const styles = new Map(family.filter(({ style }) => style !== product.style).map((other) => [other.style, other]));
  const entry = (variant: Product, priceType: string, named: object[]) => ({
    code: variant.code,
    priceData: priceRecord(variant, priceType),
    stock: stockRecord(variant),
    url: pagePath(variant),
    variantOptionQualifiers: [
      ...named,
      {
        image: { format: '30Wx30H', url: pictureOf(variant, 3) },
        name: 'Style',
        qualifier: 'style',
        value: variant.style,
      },
    ],
  });
  return {
    variantSizes:
      sizes.length > 1
        ? sizes.map((variant) => ({
            ...entry(variant, 'BUY', [{ name: 'Size', qualifier: 'size', value: '' }]),
            optionsString: variant.size,
          }))
        : undefined,
    variantStyles: styles.size
      ? [...styles.values()].sort((a, b) => (a.code < b.code ? -1 : 1)).map((variant) => entry(variant, 'FROM', []))
      : undefined,
  };
}

const productPage = (product: Product, postalCode: string) => {
  const shelf: Shelf = shelves[product.shelf];
  return withoutGaps({
    ...commonFields(product, postalCode),
    ...reviewsOf(product),
    ...variantsOf(product),
    availableForPickup: !product.noPickup,
    category: shelf.category[0],
    categoryURL: `/${shelf.category[1]}`,
    superCategory: shelf.parent[0],
    superCategoryURL: `/${shelf.parent[1]}`,
    halwenAndCollectDescription: 'Collect your order at a Halwen store, free of charge.',
    standardDeliveryDescription: 'Door-to-door courier countrywide R60.',
    copyWriteDescription: `<p>${shelf.claims.join(' ')}</p>`,
    description: `${product.brand} ${product.name}`,
    images: imagesOf(product),
    marketingDescription: shelf.claims.join('\n'),
    otherDescription: shelf.about,
    isIngredientsDataAvailable: !!shelf.ingredients,
    ingredients: shelf.ingredients,
    isUsageDataAvailable: !!shelf.usage,
    usageInstructions: shelf.usage,
    warnings: shelf.warnings,
    storageInstructions: shelf.storage,
    packSize: product.packSize,
    packageType: shelf.packageType,
    qtyinPack: `${product.inPack ?? 1}`,
    purchasable: 'true',
    url: `/halwen/products/${product.code}`,
  });
};

function knownProduct(code: string): Product {
  const product = productOf(code);
  if (!product) throw new Refusal(400, 'UnknownIdentifierError', `Product with code '${code}' not found!`);
  return product;
}

export function catalogue(backEnd: BackEnd) {
  const { routes } = backEnd;

  routes.get(`${shopBase}/multiplesku/:codes`, (context) => {
    const found = context.req
      .param('codes')
      .split(',')
      .flatMap((code) => productOf(code.trim()) ?? []);
    const postalCode = context.req.query('postalCode') ?? '';
    return context.json({ multiSKUData: found.map((product) => productRecord(product, postalCode)) });
  });

  routes.get(`${shopBase}/productsDetails/:code`, (context) =>
    context.json(productPage(knownProduct(context.req.param('code')), context.req.query('postalCode') ?? '')),
  );

  const interestsPath = `${shopBase}/users/current/productinterests`;
  const interest = (code: string) => ({ product: { code } });

  routes.get(interestsPath, (context) =>
    context.json({ results: backEnd.customerOf(context).interests.map(interest) }),
  );

  routes.post(interestsPath, (context) => {
    const customer = backEnd.customerOf(context);
    const { code } = knownProduct(context.req.query('productCode') ?? '');
    customer.interests = [...new Set([...customer.interests, code])];
    return context.json({ productInterestEntry: [interest(code)] });
  });

  routes.get(`${shopBase}/list/load`, (context) =>
    context.json({
      wishList: backEnd.customerOf(context).lists.map(({ id, name, type, products }) => ({
        listId: id ?? name,
        listName: name,
        listType: type,
        skuList: products.map((code) => `${code},`).join(''),
      })),
    }),
  );
}
