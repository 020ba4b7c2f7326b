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

// biome-ignore format: one promotion a line
export const promotions: Record<string, Promotion> = {
  '202210142345231135': { description: 'Buy any 3 festive gifts, cheapest 1 FREE', stickers: ['Christmas-3f2-90x90', 'new'], type: 0 },
  '202211182345131046': { description: 'Buy One Get One Free on Yardley Lips and Eye colour products', stickers: ['bogof'], type: 4 },
  '202210202345501163': { description: 'Buy any 3 Revolution Eyes & Lips & Nails, cheapest 1 FREE', stickers: ['3for2'], type: 3 },
  '202211042347291617': { description: 'Buy any 3 Sorbet Makeup and cheapest 1 FREE', stickers: ['3for2'], type: 3 },
  '202211042347301621': { description: 'Buy any 3 Wet n Wild Eyes, Lips, Nails or face and Cheapest 1 Free', stickers: ['3for2'], type: 3 },
  '202211212345081017': { description: 'Buy any 3 Smudge Eyes-lips-Nail and get Cheapest 1 FREE', stickers: ['3for2'], type: 3 },
  '202212200644471420': { description: 'Buy any 3 Rimmel Product and get cheapest 1 Free', stickers: ['3for2'], type: 3 },
  '202210062345461178': { description: 'Buy any 3 Axe Aerosols 200 ml, cheapest 1 FREE', stickers: ['3for2'], type: 3 },
  '202210062346241387': { description: 'Buy any 3 The Body Shop fragrances, bath and body or men\'s products, cheapest 1 FREE', stickers: ['3for2'], type: 3 },
  '202210062346301420': { description: 'English Blazer EDP or EDT Spray 50 ml', stickers: ['save30'], type: 1 },
  '202210192345151028': { description: 'Eye, Lip and Nail Products', stickers: ['save20'], type: 1 },
  '202210062347101644': { description: 'SAVE on selected products', stickers: ['priceoff'], type: 1 },
  '202210062346471513': { description: 'Buy any 3 Halwen vitamins, cheapest 1 FREE', stickers: ['3for2'], type: 3 },
  '202301090600000101': { description: 'Save 30% on Maison Karoo fragrances', stickers: ['save30'], type: 1 },
  '202301090600000102': { description: 'Save R299.50 on the Brillo Sonic Toothbrush', stickers: ['priceoff'], type: 1 },
  '202301090600000103': { description: 'Save 10% on Karoo Care masks', stickers: ['save10'], type: 1 },
  '202301090600000201': { description: 'Save on everyday soaps', stickers: ['priceoff'], type: 1 },
  '202301090600000206': { description: 'Combine any 4 soaps and pay for 3', stickers: ['4for3'], type: 6 },
  '202301090600000301': { description: 'Buy any 3 marked beauty, home or health products, cheapest 1 FREE', stickers: ['3for2'], type: 3 },
  '202301090600000210': { description: 'Double points on soaps for Perkline members', stickers: ['double-points'], type: 10 },
};

// biome-ignore format: one product a line
const eyeshadows: Product[] = [
  { code: '359785', brand: 'Portia M', name: 'Smokey Eye Set', price: 159.99, shelf: 'eyeshadow', promotion: '202210142345231135', reviews: 3 },
  { code: '272178', brand: 'Yardley', name: 'Mono Eyeshadow Husk', price: 119.95, shelf: 'eyeshadow', promotion: '202211182345131046', reviews: 4 },
  { code: '326526', brand: 'Yardley', name: 'Quad Eyeshadow Vexed', price: 159.95, shelf: 'eyeshadow', promotion: '202211182345131046', reviews: 2 },
  { code: '199818', brand: 'Revlon', name: 'Colorstay 16 Hour Quad Eye Shadow Moonlit 4.8g', price: 249.95, shelf: 'eyeshadow', stock: 'lowStock', reviews: 4 },
  { code: '304163', brand: 'The Body Shop', name: 'Bronze Shimmer Waves 01 8.2g', price: 420, shelf: 'eyeshadow', reviews: 1 },
  { code: '272257', brand: 'The Body Shop', name: 'Eye Colour Stick Cairo Granite', price: 210, shelf: 'eyeshadow', stock: 'lowStock' },
  { code: '309301', brand: 'Revolution', name: 'SophX Eyeshadow Palette Ultra', price: 275, shelf: 'eyeshadow', stock: 'lowStock', promotion: '202210202345501163', reviews: 5 },
  { code: '290522', brand: 'Sorbet', name: 'Eye To Eye Eyeshadow Quad Cocoa Crush 6g', price: 170, shelf: 'eyeshadow', stock: 'lowStock', promotion: '202211042347291617', reviews: 2 },
  { code: '309535', brand: 'Wet n Wild', name: 'Color Icon Eyeshadow Sugar', price: 49.95, shelf: 'eyeshadow', promotion: '202211042347301621', reviews: 3 },
  { code: '303802', brand: 'Maybelline', name: 'The Nudes Eyeshadow', price: 339.95, shelf: 'eyeshadow', stock: 'lowStock', reviews: 5 },
  { code: '315920', brand: 'Smudge', name: 'Quad Eyeshadow Smokey', price: 49.99, shelf: 'eyeshadow', promotion: '202211212345081017', reviews: 1 },
  { code: '317372', brand: 'Revolution', name: 'SophX Eyeshdow Palette Extra Spice', price: 275, shelf: 'eyeshadow', stock: 'lowStock', promotion: '202210202345501163', reviews: 2 },
];

// biome-ignore format: one product a line
const lipGlosses: Product[] = [
  { code: '36680', brand: 'Max Factor', name: 'Lipfinity Lip Colour Caffeinated', price: 165.95, shelf: 'lips', stock: 'lowStock', reviews: 4 },
  { code: '224934', brand: 'Max Factor', name: 'Colour Elixir Gloss Lustrous Sand', price: 159.95, shelf: 'lips', reviews: 2 },
  { code: '237863', brand: 'Rimmel', name: 'Oh My Gloss Crystal Clear Lip Gloss 6.5ml', price: 89.95, shelf: 'lips', stock: 'lowStock', promotion: '202212200644471420', reviews: 3 },
  { code: '237864', brand: 'Rimmel', name: 'London Oh My Gloss Lip gloss 6.5ml', price: 89.95, shelf: 'lips', stock: 'lowStock', promotion: '202212200644471420', reviews: 1 },
  { code: '213758', brand: 'Black Opal', name: 'Color Splurge Patent Lip Gloss Impassionate Pink', price: 170, shelf: 'lips', stock: 'lowStock', reviews: 2 },
  { code: '235328', brand: 'Smudge', name: 'Lip Gloss Pink Parfait 15ml', price: 35.99, shelf: 'lips', stock: 'lowStock', isNew: true, reviews: 3 },
  { code: '226900', brand: 'Max Factor', name: 'Lipfinity Lip Colour Just Bewitching', price: 165.95, shelf: 'lips', stock: 'lowStock', isNew: true, reviews: 4 },
  { code: '236439', brand: 'Yardley', name: 'Stayfast Liquid Matte Lip Vinyl Electric Tangerine 8ml', price: 119.95, shelf: 'lips', stock: 'lowStock', reviews: 1 },
  { code: '245840', brand: "L'Oreal", name: 'Infallible Lip Gloss U Know You Love Me', price: 159, shelf: 'lips', stock: 'lowStock', reviews: 5 },
  { code: '259863', brand: "L'Oreal", name: 'Lipgloss Infallible Matte Fx Oops I Pink It', price: 179.95, shelf: 'lips', isNew: true, reviews: 2 },
  { code: '237262', brand: 'NYX Professional Makeup', name: 'Butter Gloss Devil Food Cake 8.0ml', price: 130, shelf: 'lips', stock: 'lowStock', reviews: 4 },
  { code: '254022', brand: 'Black Opal', name: 'Coloursplurge LipGloss Violicious', price: 170, shelf: 'lips', stock: 'lowStock', isNew: true },
];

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

  { code: '193346', brand: 'AXE', name: 'Aerosol Deodorant Body Spray Dark Temptation 200ml', price: 52.99, shelf: 'mensDeodorant', promotion: '202210062345461178', family: 'axe', size: '200ml', style: 'Dark Temptation', packSize: '200 ml', reviews: 4 },
  { code: '124627', brand: 'AXE', name: 'Aerosol Deodorant Body Spray Dark Temptation 150ml', price: 39.99, shelf: 'mensDeodorant', family: 'axe', size: '150ml', style: 'Dark Temptation', packSize: '150 ml' },
  { code: '41481', brand: 'The Body Shop', name: 'Olive Shower Gel 250ml', price: 125, shelf: 'bodyWash', promotion: '202210062346241387', packSize: '250 ml (8.4 US fl oz)', reviews: 3 },
  { code: '235982', brand: 'Yardley', name: 'English Blazer Green Eau De Parfum 50ml', price: 350, shelf: 'mensPerfume', reviews: 2, stock: 'lowStock', promotion: '202210062346301420', promotionPrice: 245, family: 'blazer', size: '50ml', style: 'English Blazer Green Eau De Parfum', packSize: '50 ml e' },
  { code: '235983', brand: 'Yardley', name: 'English Blazer Green Eau De Parfum 100ml', price: 450, shelf: 'mensPerfume', stock: 'lowStock', family: 'blazer', size: '100ml', style: 'English Blazer Green Eau De Parfum', packSize: '100 ml e' },
  { code: '315680', brand: 'Yardley', name: 'Gel Retractble Eyepen Grey Smudge', price: 139.95, shelf: 'eyeliner', reviews: 1, stock: 'lowStock', promotion: '202210192345151028', promotionPrice: 111.96, family: 'eyepen', style: 'Grey Smudge', packSize: '1 Pack' },
  { code: '0000TLFE', brand: 'Yardley', name: 'Gel Retractble Eyepen Black Smudge', price: 139.95, shelf: 'eyeliner', stock: 'outOfStock', family: 'eyepen', style: 'Black Smudge', packSize: '1 Pack' },
  { code: '0000TLFG', brand: 'Yardley', name: 'Gel Retractble Eyepen Brown Smudge', price: 139.95, shelf: 'eyeliner', stock: 'outOfStock', family: 'eyepen', style: 'Brown Smudge', packSize: '1 Pack' },
  { code: '3507', brand: 'Somnil', name: 'Tablets 24  Tablets', price: 105, shelf: 'sleep', reviews: 3, promotion: '202210062347101644', promotionPrice: 89.99, nappiCode: '712345024', family: 'somnil', size: '24  Tablets', style: 'Tablets', packSize: '24 Tablets' },
  { code: '3506', brand: 'Somnil', name: 'Tablets 12  Tablets', price: 53.99, shelf: 'sleep', reviews: 2, nappiCode: '712345012', family: 'somnil', size: '12  Tablets', style: 'Tablets', packSize: '12 Tablets' },
  { code: '302834', brand: 'Halwen', name: 'Vitamins 1000mg L-Lysine 30 Tablets', price: 102, shelf: 'immunity', promotion: '202210062346471513', packSize: '30 Tablets', inPack: 30, noPickup: true, reviews: 2 },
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

const scents = ['Adrenalin', 'Musk', 'Wild Spice', 'Excite', 'Apollo', 'Black', 'Gold', 'Ice Chill'];
const scentCodes = ['0002H9GT', '0002H9GU', '0002H9GV', '0002H9GX', '0002H9GY', '0002H9GZ', '0002H9H2', '0002H9H3'];
const deodorants = scents.map(
  (style, i): Product => ({
    code: scentCodes[i],
    brand: 'AXE',
    name: `Aerosol Deodorant Body Spray ${style} 150ml`,
    price: 39.99,
    shelf: 'mensDeodorant',
    stock: 'outOfStock',
    family: 'axe',
    size: '150ml',
    style,
    packSize: '150 ml',
  }),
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

/** Eight digits and capital letters for each maker. */
export const brandCodes: Record<string, string> = {
  'Black Opal': '00000K6O',
  "L'Oreal": '000000AX',
  'Max Factor': '00000B4R',
  Maybelline: '000009ZW',
  'NYX Professional Makeup': '00008NMV',
  'Portia M': '0000LJ37',
  Revlon: '000003XO',
  Revolution: '0000MVRI',
  Rimmel: '00000DUP',
  Smudge: '00000NSM',
  Sorbet: '00000J8F',
  'The Body Shop': '000007X4',
  'Wet n Wild': '00000LY8',
  Yardley: '0000032O',
  AXE: '000002AX',
  Novara: '0000NVRA',
  'Maison Karoo': '0000MKRO',
  'Karoo Care': '0000KRCR',
  Brillo: '0000BRLO',
  'Kaapse Hare': '0000KHRE',
  Halwen: '0000HLWN',
  Somnil: '0000SMNL',
  Duinsand: '0000DNSD',
  Lumela: '0000LMLA',
  Zuurberg: '0000ZRBG',
  Tuinroos: '0000TNRS',
  'Little Heron': '0000LHRN',
  'Zest & Co': '0000ZSTC',
  '7 Dunes': '0000SVND',
  Dassieklip: '0000DSKL',
  Fynveld: '0000FNVL',
  Oryxa: '0000RYXA',
  Suikerveld: '0000SKVL',
  Umoyana: '0000MYNA',
  Vaalbos: '0000VLBS',
  Voltana: '0000VLTN',
};
