/*
 * Expands compact descriptions of six products into full answers of a product page. Each export
 * calls answerOf, which takes pictures from imagesOf, the promotion from promotionOf and the
 * entries for sizes and styles from the helpers in variants. Members that a product leaves out
 * come out as undefined and are removed at the end, so the samples differ in which members they
 * have. All of it runs once, when the module loads.
 */
import { type OfferCode, offers } from './offers';
import { media, price, withoutGaps } from './pieces';
import { sizeEntry, stockOf, styleEntry, type Variant, variants } from './variants';

/**
 * The name comes first here, the reverse of Crumb in the listings. The code becomes the address
 * with a slash before it, such as "/OH30763".
 */
type Category = [name: string, code: string];

/**
 * What a sample has to state; answerOf adds the texts and flags that are the same for all or
 * follow from these members.
 */
type Product = {
  /**
   * Also seeds the digests in the picture addresses, so a changed code changes every picture of
   * the product, though not the swatches, which go by the variant's code.
   */
  code: string;
  brand: string;
  name: string;
  category: Category;
  superCategory: Category;
  /**
   * The price before the offer. It is given as a number and formatted with two decimals, so 105 is
   * shown as 105.00 while value stays 105.
   */
  price: number;
  /**
   * Required, so every answer has exactly one entry in potentialPromotions.
   */
  offer: OfferCode;
  /** What is paid for one piece once the offer is applied, if that lowers it. */
  offerPrice?: number;
  /**
   * Left out where nobody counts the pieces; stockOf then receives undefined, which is not the
   * same as 0.
   */
  stock?: number;
  /**
   * Phrased as a negative so that leaving it out means the product can be collected.
   */
  noPickup?: boolean;
  packSize: string;
  packageType?: string;
  qtyinPack?: string;
  /** How many pictures the gallery has, and which of them is the main one. */
  gallery: [count: number, main: number];
  /** File names of pictures that stand for many products. */
  files?: { product: string; cartIcon: string; swatch: string };
  /**
   * Only seeds the digest; no file name is passed on, so the address has nothing between
   * "/medias/" and the question mark.
   */
  sticker?: string;
  /**
   * The sizes share one style, whose name is handed to sizeEntry with each of them.
   */
  sizes?: { of: Variant[]; style: string };
  styles?: Variant[];
  /** The longer title. */
  title: string;
  /** A paragraph in HTML. */
  copy: string;
  /**
   * Joined with line breaks into one text, so a claim should not contain one itself.
   */
  claims: string[];
  about?: string;
  /**
   * Decides isIngredientsDataAvailable as well: without it the flag is false, and the text is
   * missing from the answer.
   */
  ingredients?: string;
  /**
   * Sets isUsageDataAvailable in the same way; warnings and storage have no such flag.
   */
  usage?: string;
  warnings?: string;
  storage?: string;
};

/**
 * The main picture appears twice, as the primary one and in its place in the gallery, with the
 * same address both times. A gallery of [7, 1] gives 9 entries: view 1, the cart icon and views 0
 * to 6. Main counts from 0 and has to stay below count, or the primary picture is not in the
 * gallery.
 */
function imagesOf({ code, name, gallery: [count, main], files }: Product) {
  const picture = (view: number) => media(`${code} ${view}`, files?.product);
  const product = { altText: name, format: 'product' };
  return [
    { ...product, imageType: 'PRIMARY', url: picture(main) },
    { altText: name, format: 'cartIcon', imageType: 'PRIMARY', url: media(`${code} cartIcon`, files?.cartIcon) },
    ...Array.from({ length: count }, (_, galleryIndex) => ({
      ...product,
      ...{ galleryIndex, imageType: 'GALLERY', url: picture(galleryIndex) },
    })),
  ];
}

/**
 * The dates are the same for every code, so they suit only offers that run until 17 November 2022,
 * as those used below do. The sticker addresses end in "&attachment=true", unlike those in the
 * listings, and no blank follows the full stop in the description.
 */
function promotionOf(code: OfferCode) {
  const { text, until, template, stickers } = offers[code];
  return {
    code,
    description: `${text}.Valid until ${until}`,
    endDate: '2022-11-17T23:59:59+02:00',
    promotionTemplate: template,
    startDate: '2022-10-20T00:00:00+02:00',
    stickerMediaUrls: stickers.map((name) => media(name, `${name}.png`, '&attachment=true')),
    stickers,
  };
}

/**
 * Because withoutGaps runs last, optional members can simply be undefined here, while flags that
 * are false remain. The offer price is copied and not worked out, so it has to be kept in step
 * with the offer by hand: 350 less 30 percent is 245 for the sticker save30. Swatches depend on
 * the variant's code, so a variant listed under both sizes and styles gets the same picture in
 * each.
 */
function answerOf(product: Product) {
  const { code, sizes, styles, files } = product;
  const { currencyIso, formattedValue, value } = price(product.price);
  const swatch = (variant: Variant) => media(`${variant.code} swatch`, files?.swatch);
  return withoutGaps({
    availableForPickup: !product.noPickup,
    brand: product.brand,
    category: product.category[0],
    categoryURL: `/${product.category[1]}`,
    halwenAndCollectDescription: 'Collect your order in-store R15 or FREE for orders over R150.',
    code,
    copyWriteDescription: `<p>${product.copy}</p>`,
    description: product.title,
    images: imagesOf(product),
    ingredients: product.ingredients,
    isIngredientsDataAvailable: !!product.ingredients,
    isUsageDataAvailable: !!product.usage,
    marketingDescription: product.claims.join('\n'),
    name: product.name,
    nonPromoStickerUrls: product.sticker && [media(product.sticker)],
    otherDescription: product.about,
    packSize: product.packSize,
    packageType: product.packageType,
    potentialPromotions: [promotionOf(product.offer)],
    price: {
      ...{ currencyIso, formattedValue },
      ...{ grossPriceWithPromotionApplied: product.offerPrice, priceType: 'BUY', value },
    },
    purchasable: 'true',
    qtyinPack: product.qtyinPack,
    standardDeliveryDescription: 'Door-to-door courier countrywide R70 or FREE for orders over R550.',
    stock: stockOf(product.stock),
    storageInstructions: product.storage,
    superCategory: product.superCategory[0],
    superCategoryURL: `/${product.superCategory[1]}`,
    url: `/halwen/products/${code}`,
    usageInstructions: product.usage,
    variantSizes: sizes?.of.map((variant) => sizeEntry(variant, sizes.style, swatch(variant))),
    variantStyles: styles?.map((variant) => styleEntry(variant, swatch(variant))),
    warnings: product.warnings,
  });
}
/**
 * Follows answerOf by itself. Optional members stay in the type as possibly undefined, although
 * withoutGaps has removed them from the object.
 */
export type SampleDetails = ReturnType<typeof answerOf>;

/** Sold in sizes and in styles, none of the other styles in stock. */
export const DataSizeAndStyle = answerOf({
  ...{ code: '193346', brand: 'AXE', name: 'Aerosol Deodorant Body Spray Dark Temptation 200ml' },
  category: ["Men's Deodorants and Anti-Perspirant Spray", 'OH30763'],
  superCategory: ["Men's Deodorants", 'OH20101'],
  ...{ price: 52.99, stock: 39, offer: '202210062345461178' },
  ...{ packSize: '200 ml', packageType: '[Pack]', qtyinPack: '1', gallery: [7, 1] },
  sizes: { of: variants.spraySizes, style: 'Dark Temptation' },
  styles: variants.sprayStyles,
  title: 'AXE Aerosol Deodorant Body Spray Dark Temptation 200ml',
  copy: ' A body spray with the warm scent of dark chocolate and amber. It keeps you fresh from the first lecture to the last song, and it dries before your shirt is on.',
  claims: ['Warm scent of chocolate and amber.', 'Fresh for up to 48 hours.', 'Dries at once.'],
  about:
    'Dark Temptation&#39;s scent begins sweet and ends in warm wood.\n\nTwo short sprays are enough for a whole day. The can is made of aluminium and can be recycled again and again.\n\nwww.axe.example',
  ingredients: 'Butane, Isobutane, Propane, Alcohol Denat., Parfum, Coumarin, Limonene, Linalool.',
  usage: 'Shake well. Hold the can 15 cm away from the body and spray in a room with fresh air.',
  warnings: 'Caution:\nPressurised container. Keep away from heat, sparks and open flames. Do not spray near the eyes.',
});

/** An offer for several pieces, which lowers no price. */
export const DataPromotions = answerOf({
  ...{ code: '41481', brand: 'The Body Shop', name: 'Olive Shower Gel 250ml' },
  category: ['Body Wash', 'OH300284'],
  superCategory: ['Bath & Shower', 'OH200048'],
  ...{ price: 125, stock: 39, offer: '202210062346241387' },
  ...{ packSize: '250 ml (8.4 US fl oz)', packageType: '[Dispenser]', qtyinPack: '1', gallery: [1, 0] },
  title: 'The Body Shop Olive Shower Gel 250ml',
  copy: 'A soap-free shower gel with olive oil from small groves. It lathers richly, rinses off quickly and leaves skin soft, clean and lightly scented after every shower.',
  claims: ['With olive oil.', 'Free from soap.', 'Suitable for vegans.'],
  about: 'A green, fresh scent for the morning. Questions? Write to care@thebodyshop.example or call 0800 000 111.',
  ingredients: 'Aqua, Sodium Laureth Sulfate, Cocamidopropyl Betaine, Glycerin, Olea Europaea Fruit Oil, Parfum.',
  warnings: 'Avoid contact with the eyes. Rinse well with water if it gets into them.',
});

/** Sold in sizes, with few left of each, at a lowered price. */
export const DataSize = answerOf({
  ...{ code: '235982', brand: 'Yardley', name: 'English Blazer Green Eau De Parfum 50ml' },
  category: ['Eau de Parfum', 'OH400177'],
  superCategory: ['Men', 'OH300032'],
  ...{ price: 350, offerPrice: 245, stock: 4, offer: '202210062346301420' },
  ...{ packSize: '50 ml e', packageType: '[Box]', qtyinPack: '1', gallery: [3, 0] },
  sizes: { of: variants.blazerSizes, style: 'English Blazer Green Eau De Parfum' },
  title: 'Yardley English Blazer Green Eau De Parfum 50ml',
  copy: '\tA green scent for men who like it classic: bergamot and mint at first, then lavender, and at the end cedar wood that stays on the skin until the evening.',
  claims: ['Fresh and woody.', 'Lasts until the evening.'],
  about: 'English Blazer® has stood in bathrooms for generations.\n\nwww.yardley.example, or call us on 0800 000 222.',
  ingredients: 'Alcohol Denat., Aqua, Parfum, Limonene, Linalool, Geraniol, Citral.',
  warnings: 'Flammable. Keep away from flames and out of reach of children.',
});

/** Sold in shades, at a lowered price. */
export const DataStyle = answerOf({
  ...{ code: '315680', brand: 'Yardley', name: 'Gel Retractble Eyepen Grey Smudge' },
  category: ['Eye Liner', 'OH400015'],
  superCategory: ['Eyes', 'OH300004'],
  ...{ price: 139.95, offerPrice: 111.96, stock: 2, offer: '202210192345151028' },
  ...{ packSize: '1 Pack', packageType: '[Re-Closable Packaging]', qtyinPack: '1', gallery: [2, 0] },
  styles: variants.eyepenStyles,
  title: 'Yardley Gel Retractble Eyepen Grey Smudge',
  copy: ' A soft gel pen that never needs a sharpener. Draw a fine line or smudge it with the sponge at its end for a smoky look that stays in place all day and night.',
  claims: ['Glides on in one stroke.', 'Never needs a sharpener.'],
  about: 'Smudge it within thirty seconds, then it stays. More looks on www.yardley.example.',
});

/** A medicine, of which nobody counts the stock. */
export const DataOTC = answerOf({
  ...{ code: '3507', brand: 'Somnil', name: 'Tablets 24  Tablets' },
  category: ['Sedative Hypnotics (Glossary : Sleep Assistance)', 'OH31664'],
  superCategory: [' OTC Medication ', 'OH20223'],
  ...{ price: 105, offerPrice: 89.99, offer: '202210062347101644', packSize: '24 Tablets', gallery: [1, 0] },
  files: {
    product: 'Urgent-Medication-500x500.png',
    cartIcon: 'Urgent-Medication-65.png',
    swatch: 'Urgent-Medication-30.png',
  },
  sticker: 'medicine',
  sizes: { of: variants.tabletSizes, style: 'Tablets' },
  title: 'Somnil Tablets 24 Tablets',
  copy: 'For nights without sleep. With <a href="https://www.halwen.example/health/medicines/article-view/doxylamine-succinate">doxylamine succinate</a>, for adults only.',
  claims: ['Helps you fall asleep.'],
  ingredients: 'Doxylamine succinate 25 mg per tablet',
});

/** A supplement that no store hands out. */
export const DataNonOTC = answerOf({
  ...{ code: '302834', brand: 'Halwen', name: 'Vitamins 1000mg L-Lysine 30 Tablets' },
  category: ['Cold Sores, Sore Lips and Mouth', 'OH30361'],
  superCategory: ['Coughs, Colds & Flu', 'OH20049'],
  ...{ price: 102, stock: 58, noPickup: true, offer: '202210062346471513' },
  ...{ packSize: '30 Tablets', packageType: '[Re-Closable Packaging]', qtyinPack: '30', gallery: [1, 0] },
  title: 'Halwen Vitamins 1000mg L-Lysine 30 Tablets',
  copy: 'L-lysine is an amino acid that the body needs and cannot make by itself. One tablet a day, taken with a meal, adds to what you get from fish, eggs and beans.',
  claims: ['1000 mg of L-lysine in one tablet.', 'Free from gluten, lactose and sugar.', 'Suitable for vegetarians.'],
  about: 'Made in South Africa and tested by pharmacists.\n\nwww.halwen.example',
  usage: 'Take one tablet a day with a meal.',
  warnings: 'A supplement does not replace a balanced diet. Ask your doctor first if you are pregnant.',
  storage: 'Store in a cool, dry place below 25 °C.',
});
