import { DataCategory, DataCategoryNew } from '../../src/data/samples/listings';
import { type OfferCode, offers } from '../../src/data/samples/offers';
import {
  DataNonOTC,
  DataOTC,
  DataPromotions,
  DataSize,
  DataSizeAndStyle,
  DataStyle,
  type SampleDetails,
} from '../../src/data/samples/productDetails';
import { stockOf, type Variant, variants } from '../../src/data/samples/variants';
import type { Kind } from '../medias/products';
import { rangeProducts } from './ranges';
import type { Facts, shelves } from './shelves';

export type Promotion = {
  /** Without its last day, which follows from the day of the start. */
  description: string;
  stickers: string[];
  /** The kind that the listings filter by. */
  type: keyof typeof promotionTypes;
};

export type Product = {
  code: string;
  brand: string;
  name: string;
  price: number;
  shelf: keyof typeof shelves;
  /** A key of `promotions`; `promotionPrice` only where the promotion lowers the price of a single piece. */
  promotion?: string;
  promotionPrice?: number;
  stock?: 'lowStock' | 'outOfStock';
  /** As many as one order may hold. */
  atMost?: number;
  /** Who sends it; "OTD" is the shop itself. */
  vendor?: string;
  /** Working days to a near address; null: nobody knows. */
  delivery?: [least: number, most: number] | null;
  /** A medicine: it goes into the medication cart. */
  nappiCode?: string;
  reviews?: number;
  /** Where it is not the mean of the reviews. */
  rating?: number;
  isNew?: boolean;
  onlineOnly?: boolean;
  onlyAtHalwen?: boolean;
  /** Beside those of its shelf. */
  facts?: Facts;
  /** What its picture shows, where the name does not tell. */
  pack?: Kind;
  /** Products of one family are each other's sizes and styles. */
  family?: string;
  size?: string;
  style?: string;
  packSize?: string;
  inPack?: number;
  noPictures?: boolean;
  noPickup?: boolean;
  /** The batch look-up knows it by this code, beside its `sku`. */
  batchCode?: string;
};

/** The names are those of the listing's filter. */
export const promotionTypes = {
  0: 'Christmas 3for2 Purple Sticker',
  1: 'Discount offers',
  3: '3 for 2 offers',
  4: 'Buy one get one free offers',
  6: 'Combo offers',
  10: 'Perkline member offers',
};

/** A promotion of the sample answers. */
const offered = (code: OfferCode, type: Promotion['type']): Promotion => ({
  description: offers[code].text.replaceAll('  ', ' '),
  stickers: offers[code].stickers,
  type,
});

// biome-ignore format: one promotion a line
export const promotions: Record<string, Promotion> = {
  '202210142345231135': { ...offered('202210142345231135', 0), description: 'Buy any 3 festive gifts, cheapest 1 FREE' },
  '202211182345131046': offered('202211182345131046', 4),
  '202210202345501163': offered('202210202345501163', 3),
  '202211042347291617': offered('202211042347291617', 3),
  '202211042347301621': offered('202211042347301621', 3),
  '202211212345081017': offered('202211212345081017', 3),
  '202212200644471420': offered('202212200644471420', 3),
  '202210062345461178': offered('202210062345461178', 3),
  '202210062346241387': offered('202210062346241387', 3),
  '202210062346301420': offered('202210062346301420', 1),
  '202210192345151028': offered('202210192345151028', 1),
  '202210062347101644': offered('202210062347101644', 1),
  '202210062346471513': offered('202210062346471513', 3),
  '202301090600000101': { description: 'Save 30% on Maison Karoo fragrances', stickers: ['save30'], type: 1 },
  '202301090600000102': { description: 'Save R299.50 on the Brillo Sonic Toothbrush', stickers: ['priceoff'], type: 1 },
  '202301090600000103': { description: 'Save 10% on Karoo Care masks', stickers: ['save10'], type: 1 },
  '202301090600000201': { description: 'Save on everyday soaps', stickers: ['priceoff'], type: 1 },
  '202301090600000206': { description: 'Combine any 4 soaps and pay for 3', stickers: ['4for3'], type: 6 },
  '202301090600000301': { description: 'Buy any 3 marked beauty, home or health products, cheapest 1 FREE', stickers: ['3for2'], type: 3 },
  '202301090600000210': { description: 'Double points on soaps for Perkline members', stickers: ['double-points'], type: 10 },
};

/** The products of a sample listing, on one shelf; `reviews` says how many each of them has. */
const listed = (listing: typeof DataCategory | typeof DataCategoryNew, shelf: Product['shelf'], reviews: number[]) =>
  listing.products.map(
    (product, place): Product => ({
      code: product.sku,
      brand: product.brand,
      name: product.name,
      price: Number(product.price.value.toFixed(2)),
      shelf,
      stock: product.stockStatus === 'lowstock' ? 'lowStock' : undefined,
      promotion: product.potentialPromotions?.[0].code,
      isNew: !!product.nonPromoStickerUrls,
      reviews: reviews[place] || undefined,
    }),
  );

const eyeshadows = listed(DataCategoryNew, 'eyeshadow', [3, 4, 2, 4, 1, 0, 5, 2, 3, 5, 1, 2]);
const lipGlosses = listed(DataCategory, 'lips', [4, 2, 3, 1, 2, 3, 4, 1, 5, 2, 4, 0]);

// biome-ignore format: one product a line
const novelties: Product[] = [
  { code: '100002', brand: 'Maison Karoo', name: 'Velvet Eau de Parfum 50ml', price: 350, shelf: 'perfume', promotion: '202301090600000101', promotionPrice: 245, reviews: 5, rating: 4.3, family: 'velvet', size: '50ml', style: 'Velvet', packSize: '50 ml' },
  { code: '100001', brand: 'Novara', name: 'Silk Shampoo 400ml', price: 52.99, shelf: 'shampoo', reviews: 4, packSize: '400 ml' },
  { code: '100003', brand: 'Karoo Care', name: 'Rooibos Hand Cream', price: 89.9, shelf: 'skincare', delivery: [1, 1], isNew: true, reviews: 4, packSize: '75 ml' },
  { code: '100005', brand: 'Novara', name: 'Aloe Body Wash 500ml', price: 95, shelf: 'bodyWash', reviews: 2, packSize: '500 ml' },
  { code: '100004', brand: 'Brillo', name: 'Sonic Toothbrush', price: 1299, shelf: 'toothbrush', promotion: '202301090600000102', promotionPrice: 999.5, reviews: 3, packSize: '1 Pack' },
  { code: '100006', brand: 'Kaapse Hare', name: 'Bamboo Brush Set', price: 100, shelf: 'brushes', reviews: 2, vendor: 'KHR', delivery: [5, 7], packSize: '5 brushes' },
  { code: '100007', brand: 'Novara', name: 'Silk Conditioner 400ml', price: 52.99, shelf: 'shampoo', reviews: 3, packSize: '400 ml' },
  { code: '100008', brand: 'Karoo Care', name: 'Clay Mask 100ml', price: 99.99, shelf: 'skincare', promotion: '202301090600000103', promotionPrice: 89.99, reviews: 5, rating: 4.6, batchCode: '100008-1', packSize: '100 ml' },
  { code: '100009', brand: 'Karoo Care', name: 'Night Balm 50ml', price: 60.3, shelf: 'skincare', delivery: [1, 1], reviews: 3, packSize: '50 ml' },
  { code: '100010', brand: 'Brillo', name: 'Lip Tint', price: 45, shelf: 'lips', delivery: null, noPictures: true },
  { code: '100011', brand: 'Novara', name: 'Body Mist', price: 79.95, shelf: 'bodyMist', reviews: 3, onlineOnly: true, packSize: '150 ml' },
  { code: '100012', brand: 'Novara', name: 'Travel Kit', price: 150, shelf: 'gifts', reviews: 2, packSize: '4 x 75 ml' },
];

type Own = Partial<Product> & Pick<Product, 'shelf'>;

const stockNamed = (status: string) => (status === 'lowStock' || status === 'outOfStock' ? status : undefined);

/** The product of a sample answer, with what that doesn't tell. */
const detailed = (answer: SampleDetails, own: Own): Product => ({
  code: answer.code,
  brand: answer.brand,
  name: answer.name,
  price: answer.price.value,
  promotion: answer.potentialPromotions[0].code,
  promotionPrice: answer.price.grossPriceWithPromotionApplied,
  stock: stockNamed(answer.stock.stockLevelStatus),
  packSize: answer.packSize,
  inPack: Number(answer.qtyinPack ?? 1),
  noPickup: !answer.availableForPickup,
  ...own,
});

const sampleVariants: Variant[] = Object.values(variants).flat();

/** Another size or style of such a product. */
function variant(code: string, own: Own): Product {
  const found = sampleVariants.find((each) => each.code === code);
  if (!found) throw new Error(`No sample has the variant ${code}`);
  const { brand, name, price, stock } = found;
  return { code, brand, name, price, stock: stockNamed(stockOf(stock).stockLevelStatus), ...own };
}

// biome-ignore format: one product a line
const others: Product[] = [
  { code: '100021', brand: 'Maison Karoo', name: 'Velvet Eau de Parfum 30ml', price: 240, shelf: 'perfume', family: 'velvet', size: '30ml', style: 'Velvet', packSize: '30 ml' },
  { code: '100022', brand: 'Maison Karoo', name: 'Velvet Amber Eau de Parfum 50ml', price: 350, shelf: 'perfume', reviews: 3, family: 'velvet', size: '50ml', style: 'Amber', packSize: '50 ml' },
  { code: '100023', brand: 'Maison Karoo', name: 'Velvet Rose Eau de Parfum 50ml', price: 350, shelf: 'perfume', stock: 'lowStock', family: 'velvet', size: '50ml', style: 'Rose', packSize: '50 ml' },
  { code: '200001', brand: 'Karoo Care', name: 'Rose Toner', price: 120, shelf: 'skincare', stock: 'outOfStock', reviews: 2, packSize: '200 ml' },
  { code: '200002', brand: 'Karoo Care', name: 'Mint Scrub', price: 80, shelf: 'skincare', stock: 'outOfStock', vendor: 'KHR', packSize: '150 ml' },
  { code: '300001', brand: 'Somnil', name: 'Painaway Tablets 24s', price: 72.99, shelf: 'pain', reviews: 3, nappiCode: '712345001', packSize: '24 Tablets', inPack: 24 },
  { code: '300002', brand: 'Somnil', name: 'Coughless Syrup', price: 45.99, shelf: 'coughs', reviews: 2, nappiCode: 'N/A', packSize: '100 ml' },
  { code: '300003', brand: 'Somnil', name: 'Sneezeless Spray', price: 65, shelf: 'coughs', stock: 'outOfStock', nappiCode: '712345003', packSize: '20 ml' },
  { code: '300004', brand: 'Somnil', name: 'Jointwell Capsules 120s', price: 1250, shelf: 'joints', reviews: 4, nappiCode: '712345004', packSize: '120 Capsules', inPack: 120 },

  detailed(DataSizeAndStyle, { shelf: 'mensDeodorant', family: 'axe', size: '200ml', style: 'Dark Temptation', reviews: 4 }),
  variant('124627', { shelf: 'mensDeodorant', family: 'axe', size: '150ml', style: 'Dark Temptation', packSize: '150 ml' }),
  detailed(DataPromotions, { shelf: 'bodyWash', reviews: 3 }),
  detailed(DataSize, { shelf: 'mensPerfume', family: 'blazer', size: '50ml', style: 'English Blazer Green Eau De Parfum', reviews: 2 }),
  variant('235983', { shelf: 'mensPerfume', family: 'blazer', size: '100ml', style: 'English Blazer Green Eau De Parfum', packSize: '100 ml e' }),
  detailed(DataStyle, { shelf: 'eyeliner', family: 'eyepen', style: 'Grey Smudge', reviews: 1 }),
  variant('0000TLFE', { shelf: 'eyeliner', family: 'eyepen', style: 'Black Smudge', packSize: '1 Pack' }),
  variant('0000TLFG', { shelf: 'eyeliner', family: 'eyepen', style: 'Brown Smudge', packSize: '1 Pack' }),
  detailed(DataOTC, { shelf: 'sleep', nappiCode: '712345024', family: 'somnil', size: '24  Tablets', style: 'Tablets', reviews: 3 }),
  variant('3506', { shelf: 'sleep', nappiCode: '712345012', family: 'somnil', size: '12  Tablets', style: 'Tablets', packSize: '12 Tablets', reviews: 2 }),
  detailed(DataNonOTC, { shelf: 'immunity', reviews: 2 }),
];

// biome-ignore format: one product a line
const forTheHouse: Product[] = [
  { code: '100031', brand: 'Halwen', name: 'Soft Nappies Size 3 54s', price: 189.99, shelf: 'baby', promotion: '202210062347101644', promotionPrice: 159.99, packSize: '54 nappies', reviews: 4 },
  { code: '100032', brand: 'Little Heron', name: 'Baby Bottle 260ml', price: 84.99, shelf: 'baby', packSize: '260 ml', reviews: 2 },
  { code: '100033', brand: 'Little Heron', name: 'Gentle Baby Wash 400ml', price: 69.99, shelf: 'baby', promotion: '202210062347101644', promotionPrice: 54.99, packSize: '400 ml', reviews: 3 },
  { code: '100034', brand: 'Little Heron', name: 'Oat Baby Lotion 400ml', price: 79.99, shelf: 'baby', reviews: 4, packSize: '400 ml' },
  { code: '100035', brand: 'Halwen', name: 'Sensitive Baby Wipes 80s', price: 29.99, shelf: 'baby', promotion: '202210062347101644', promotionPrice: 22.99, packSize: '80 wipes', reviews: 5 },
  { code: '100036', brand: 'Little Heron', name: 'Cuddly Teddy', price: 149.99, shelf: 'baby', packSize: '1 Pack' },
  { code: '100041', brand: 'Karoo Care', name: 'Rooibos Candle', price: 129.99, shelf: 'home', packSize: '200 g', reviews: 3 },
  { code: '100042', brand: 'Lumela', name: 'Cotton Bath Towel', price: 199.99, shelf: 'home', reviews: 2, promotion: '202210062347101644', promotionPrice: 149.99, packSize: '1 Pack' },
  { code: '100043', brand: 'Brillo', name: 'Kettle 1.7l', price: 449.99, shelf: 'home', promotion: '202210062347101644', promotionPrice: 379.99, packSize: '1 Pack', reviews: 2 },
];

const deodorants = variants.sprayStyles.map(({ code, label }) =>
  variant(code, { shelf: 'mensDeodorant', family: 'axe', size: '150ml', style: label, packSize: '150 ml' }),
);

const soapMakers = [
  ...['Novara', 'Karoo Care', 'Brillo', 'Kaapse Hare', 'Maison Karoo', 'Halwen'],
  ...['Duinsand', 'Lumela', 'Zuurberg', 'Tuinroos', 'Little Heron', 'Zest & Co'],
];
const soapFormats = ['bar', 'liquid', 'foam', 'cream', 'gel', 'oil'];
const soapPromotions = ['202301090600000201', '202301090600000206', '202301090600000210'];

/** Enough for several pages of a listing. */
const soaps = Array.from(
  { length: 48 },
  (_, i): Product => ({
    code: `${600001 + i}`,
    brand: soapMakers[i % soapMakers.length],
    name: `Everyday Soap ${`${i + 1}`.padStart(2, '0')}`,
    price: 10 + i,
    shelf: 'soap',
    promotion: soapPromotions[i % soapPromotions.length],
    onlyAtHalwen: i % 3 === 2,
    facts: { format: soapFormats[i % soapFormats.length] },
    packSize: '100 g',
  }),
);

/** The new ones of the beauty department, whatever shelf they stand on. */
const news = [...novelties, ...eyeshadows, ...lipGlosses];
/** They fill categories that have no products of their own. */
export const samples = [...eyeshadows, ...lipGlosses];
const newCodes = new Set(news.map(({ code }) => code));
export const isNewInBeauty = ({ code }: Product) => newCodes.has(code);

/** Those that customers look for most come first. */
export const products: Product[] = [...news, ...others, ...forTheHouse, ...deodorants, ...soaps, ...rangeProducts];

const byCode = new Map(products.map((product) => [product.code, product]));
for (const product of products) if (product.batchCode) byCode.set(product.batchCode, product);

/**
 * A product by its code. The codes 9100NN to 9600NN are products too: what is done with them brings the answer NN, 91 in
 * a change of the shopping cart, 92 at checkout, 93 at a payment, 94 and 95 as medicines, 96 after the payment.
 */
export function productOf(code: string): Product | undefined {
  if (!/^9[1-6]00\d\d$/.test(code)) return byCode.get(code);
  const medicine = /^9[45]/.test(code) ? { nappiCode: `7${code}00` } : {};
  const atMost = code === '910000' ? { atMost: 0 } : /^9[14]0002$/.test(code) ? { atMost: 2 } : {};
  return { code, brand: 'Halwen', name: `Test item ${code}`, price: 10, shelf: 'tests', ...medicine, ...atMost };
}

/** Those that differ from a product only in size or style. */
export const familyOf = ({ family }: Product) =>
  family ? products.filter((product) => product.family === family) : [];
