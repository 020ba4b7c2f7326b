/*
 * Puts together the page of a product and serves it, along with the avatars, the reviews and the
 * interests of customers. pageOf merges the common fields, the ratings, the variants and the texts
 * of the product's shelf into one record. Of what customers send, only interests are kept, on the
 * customer's own record; a review is checked and answered but not stored. Product codes in
 * requests go through knownProduct before they are used.
 */
import { pagePath, withoutGaps } from '../src/data/samples/pieces';
import { type BackEnd, fieldsOf, shopBase, textOf } from './backEnd';
import { commonFields, knownProduct, pictureOf, priceRecord, stockRecord } from './catalogue';
import { shelfOf } from './filters';
import { mediaAddress } from './medias/medias';
import { familyOf, type Product } from './seeds/products';
import { reviewsOf } from './seeds/reviews';

/**
 * The first two entries share one picture and differ in format; the four of the gallery replace
 * its url with that of their own view, 0 to 3. A product without pictures gives undefined, which
 * JSON leaves out.
 */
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

function variantsOf(product: Product) {
  // The order by price carries over to the filtered lists below, so the sizes appear cheapest
  // first.
  const family = familyOf(product).sort((a, b) => a.price - b.price);
  const sizes = family.filter(({ style }) => style === product.style);
  // Of another style the same size is offered, if there is one.
  const others = family.filter(({ style }) => style !== product.style);
  const inSameSize = others.filter(({ size }) => size === product.size);
  // A later entry of a Map replaces an earlier one with the same key. Those of the same size come
  // last and therefore win their style: if a style has a small and a large one and the page shows
  // a small one, the small one stays. A style without that size is still offered through another
  // of its products.
  const styles = new Map([...others, ...inSameSize].map((other) => [other.style, other]));
  const entry = (variant: Product, priceType: string, named: object[]) => ({
    code: variant.code,
    priceData: priceRecord(variant, priceType),
    stock: stockRecord(variant),
    url: pagePath(variant),
    variantOptionQualifiers: [
      ...named,
      {
        image: { format: '30Wx30H', url: mediaAddress('swatch', { name: variant.style ?? '' }) },
        name: 'Style',
        qualifier: 'style',
        value: variant.style,
      },
    ],
  });
  // The sizes include the product itself, so a single one leaves nothing to choose and is left
  // out. The product's own style was filtered away before, so one other style is enough for a
  // list.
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

const pageOf = (product: Product, postalCode: string) => {
  // The category and its parent are pairs: the name to show comes first, then the path, which gets
  // a slash in front to make the URL.
  const shelf = shelfOf(product);
  // The fields written out below come after the three spreads, so they replace fields of the same
  // name from them.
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

/**
 * Made once when the module loads and shared by all requests, as the list depends on no customer.
 * The codes run from emoji-1.svg to emoji-5.svg.
 */
const avatars = [1, 2, 3, 4, 5].map((number) => {
  const code = `emoji-${number}.svg`;
  return { code, downloadUrl: mediaAddress('avatar', { name: code }, code) };
});

/** What is shown of one product, and what customers do there besides buying it. */
export function productPage(backEnd: BackEnd) {
  const { routes } = backEnd;

  routes.get(`${shopBase}/productsDetails/:code`, (context) =>
    context.json(pageOf(knownProduct(context.req.param('code')), context.req.query('postalCode') ?? '')),
  );

  routes.get(`${shopBase}/products/avatars`, (context) => context.json({ avatarList: avatars }));

  // Somebody reads a review before it is published, so it does not show here.
  routes.post(`${shopBase}/products/:code/reviews`, (context) => {
    backEnd.customerOf(context);
    // The product itself is not needed; an unknown code ends the request here, before the review
    // is looked at.
    knownProduct(context.req.param('code'));
    const review = fieldsOf(context);
    const isWhole = ['headline', 'comment', 'alias'].every((field) => textOf(review[field]).trim());
    // The rating must be exactly one digit from 1 to 5, so "6", "4.5" and an empty text are all
    // refused. The avatar is not checked.
    if (!isWhole || !/^[1-5]$/.test(textOf(review.rating))) {
      return context.json({ code: '01', message: 'Title, description, name and rating are needed' });
    }
    return context.json({ code: '00' });
  });

  const interestsPath = `${shopBase}/users/current/productinterests`;
  const interest = (code: string) => ({ product: { code } });

  routes.get(interestsPath, (context) =>
    context.json({ results: backEnd.customerOf(context).interests.map(interest) }),
  );

  routes.post(interestsPath, (context) => {
    const customer = backEnd.customerOf(context);
    const { code } = knownProduct(context.req.query('productCode') ?? '');
    // The Set drops a code that is already there and keeps its first place, so following a product
    // twice leaves one entry. A new code goes to the end.
    customer.interests = [...new Set([...customer.interests, code])];
    // Only the interest just asked for is returned, whether it was new or not; the whole list
    // comes from the GET route.
    return context.json({ productInterestEntry: [interest(code)] });
  });
}
