/*
 * Multiplies a short table of ranges out into seed products, one for each maker, kind and size,
 * then numbers them and spreads them out in a fixed order. Price, promotion, stock and review
 * count come by arithmetic from the position in those three lists, so the same table gives the
 * same products on every run. Codes are handed out before the mixing and so follow the order of
 * the table: a range added at the end leaves the other codes alone, while one inserted or removed
 * earlier shifts all that come after it.
 */
import type { Kind } from '../medias/products';
import type { Product } from './products';
import type { Facts, shelves } from './shelves';

/** One thing that several makers offer in several kinds and sizes. */
type Range = {
  /**
   * The type follows the keys of shelves, so renaming an entry there changes what may be written
   * here. Only types are imported, so nothing of shelves is loaded at run time for it.
   */
  shelf: keyof typeof shelves;
  thing: string;
  pack: Kind;
  /**
   * Position counts as well as name, since productsOf derives the price level from it. In a range
   * that takes hairMakers.slice(1), Kaapse Hare stands at 0 and sells at the base price, though
   * its shampoo costs 30 % more than the base.
   */
  makers: string[];
  /**
   * The whole kind is the key into told: 'Kids SPF 50' has its own entry beside 'SPF 50', and a
   * kind without one, such as 'Steel', leaves facts undefined.
   */
  kinds: string[];
  /**
   * The price is the base for the first maker, before rounding. An empty size suits things sold
   * singly: the name is trimmed, size becomes undefined and packSize '1 Pack'.
   */
  sizes: [size: string, price: number][];
};

/** What a word in a product's name says about it. */
const told: Record<string, Facts> = {
  Amber: { fragranceFamily: 'oriental' },
  Cedar: { fragranceFamily: 'woody' },
  Citrus: { fragranceFamily: 'citrus & florals' },
  Fig: { fragranceFamily: 'fruity' },
  Jasmine: { fragranceFamily: 'floral' },
  Protea: { fragranceFamily: 'floral' },
  Vanilla: { fragranceFamily: 'gourmand' },
  'Sea Salt': { fragranceFamily: 'fresh' },
  Curl: { concerns: 'curly hair' },
  Repair: { concerns: 'damaged hair' },
  Volume: { concerns: 'fine hair' },
  Keratin: { concerns: 'frizz' },
  Oat: { skinType: 'sensitive' },
  Aloe: { skinType: 'dry' },
  Clay: { skinType: 'oily' },
  'Vitamin C': { concerns: 'dark spots' },
  Cherry: { colour: 'red' },
  Ruby: { colour: 'red' },
  Coral: { colour: 'orange' },
  Peach: { colour: 'orange' },
  Terracotta: { colour: 'orange' },
  Copper: { colour: 'orange' },
  Berry: { colour: 'pink' },
  Rosewood: { colour: 'pink' },
  'Rose Gold': { colour: 'pink' },
  Plum: { colour: 'purple' },
  Midnight: { colour: 'blue' },
  Olive: { colour: 'green' },
  Granite: { colour: 'grey' },
  Cocoa: { colour: 'brown' },
  Bronze: { colour: 'brown' },
  Sand: { colour: 'nude' },
  'SPF 20': { sunProtection: 'spf 20' },
  'SPF 30': { sunProtection: 'spf 30' },
  'SPF 50': { sunProtection: 'spf 50' },
  'Kids SPF 50': { sunProtection: 'spf 50', age: '4 - 12 years' },
  'Size 1': { nappieSize: 'size 1' },
  'Size 2': { nappieSize: 'size 2' },
  'Size 3': { nappieSize: 'size 3' },
  'Size 4': { nappieSize: 'size 4' },
  'Size 5': { nappieSize: 'size 5' },
};

const hairMakers = ['Novara', 'Kaapse Hare', 'Fynveld', 'Suikerveld', 'Oryxa', 'Halwen'];
const makeUpMakers = ['Tuinroos', 'Lumela', 'Vaalbos', 'Oryxa', 'Dassieklip', 'Halwen'];
const skinMakers = ['Karoo Care', 'Duinsand', 'Zuurberg', 'Umoyana', 'Halwen'];
const scentMakers = ['Maison Karoo', 'Tuinroos', 'Zest & Co', 'Vaalbos', 'Umoyana'];
const homeMakers = ['Lumela', 'Karoo Care', 'Zest & Co', '7 Dunes'];
const electricMakers = ['Brillo', 'Voltana', 'Halwen'];
const babyMakers = ['Little Heron', 'Halwen'];

/**
 * The order matters: Hair Oil takes hair.slice(0, 6), Argan to Keratin, so a kind put among the
 * first six joins that range and pushes another out.
 */
const hair = ['Argan', 'Aloe', 'Coconut', 'Honey', 'Marula', 'Keratin', 'Volume', 'Repair', 'Curl'];
const skin = ['Aloe', 'Rooibos', 'Marula', 'Honey', 'Rose', 'Oat', 'Vitamin C'];
/**
 * Each of these, like those in eyes and scents, has an entry in told, from which the product gets
 * its colour or fragranceFamily. A new shade without one has no colour.
 */
const lips = ['Coral', 'Rosewood', 'Cherry', 'Sand', 'Berry', 'Terracotta', 'Plum', 'Peach', 'Cocoa', 'Ruby'];
const eyes = ['Granite', 'Bronze', 'Plum', 'Olive', 'Midnight', 'Sand', 'Copper', 'Rose Gold'];
const scents = ['Amber', 'Protea', 'Citrus', 'Vanilla', 'Jasmine', 'Cedar', 'Fig', 'Sea Salt'];

// biome-ignore format: one range a line
const ranges: Range[] = [
  { shelf: 'shampoo', thing: 'Shampoo', pack: 'bottle', makers: hairMakers, kinds: hair, sizes: [['250ml', 49.99], ['400ml', 69.99]] },
  { shelf: 'conditioner', thing: 'Conditioner', pack: 'bottle', makers: hairMakers, kinds: hair, sizes: [['250ml', 52.99], ['400ml', 74.99]] },
  { shelf: 'hairTreatment', thing: 'Hair Mask', pack: 'jar', makers: hairMakers, kinds: hair, sizes: [['300ml', 99.99]] },
  { shelf: 'hairTreatment', thing: 'Hair Oil', pack: 'dropper', makers: hairMakers.slice(1), kinds: hair.slice(0, 6), sizes: [['50ml', 89.99]] },
  { shelf: 'hairStyling', thing: 'Hair Spray', pack: 'aerosol', makers: hairMakers, kinds: ['Volume', 'Curl', 'Firm Hold'], sizes: [['300ml', 64.99]] },
  { shelf: 'lipstick', thing: 'Lipstick', pack: 'lipstick', makers: makeUpMakers, kinds: lips, sizes: [['4g', 99.95]] },
  { shelf: 'lips', thing: 'Lip Gloss', pack: 'gloss', makers: makeUpMakers, kinds: lips, sizes: [['6ml', 79.95]] },
  { shelf: 'eyeshadow', thing: 'Eyeshadow Palette', pack: 'palette', makers: makeUpMakers, kinds: eyes, sizes: [['8g', 149.95]] },
  { shelf: 'eyeliner', thing: 'Eye Pencil', pack: 'pencil', makers: makeUpMakers, kinds: eyes, sizes: [['1g', 69.95]] },
  { shelf: 'mascara', thing: 'Mascara', pack: 'gloss', makers: makeUpMakers, kinds: ['Smoky Volume', 'Smoky Long Lash', 'Smoky Waterproof'], sizes: [['9ml', 119.95]] },
  { shelf: 'cheeks', thing: 'Powder Blush', pack: 'palette', makers: makeUpMakers, kinds: ['Coral', 'Peach', 'Rosewood', 'Berry'], sizes: [['5g', 109.95]] },
  { shelf: 'perfume', thing: 'Eau de Parfum', pack: 'perfume', makers: scentMakers, kinds: scents, sizes: [['30ml', 249.95], ['50ml', 379.95]] },
  { shelf: 'bodyMist', thing: 'Body Mist', pack: 'spray', makers: scentMakers, kinds: scents, sizes: [['150ml', 79.95]] },
  { shelf: 'cleansers', thing: 'Face Wash', pack: 'tube', makers: skinMakers, kinds: skin, sizes: [['150ml', 74.99]] },
  { shelf: 'cleansers', thing: 'Toner', pack: 'bottle', makers: skinMakers, kinds: skin, sizes: [['200ml', 84.99]] },
  { shelf: 'skincare', thing: 'Day Cream', pack: 'jar', makers: skinMakers, kinds: skin, sizes: [['50ml', 119.99]] },
  { shelf: 'skincare', thing: 'Night Cream', pack: 'jar', makers: skinMakers, kinds: skin, sizes: [['50ml', 129.99]] },
  { shelf: 'serums', thing: 'Serum', pack: 'dropper', makers: skinMakers, kinds: skin, sizes: [['30ml', 169.99]] },
  { shelf: 'serums', thing: 'Face Mask', pack: 'jar', makers: skinMakers, kinds: ['Clay', 'Honey', 'Oat', 'Rose'], sizes: [['100ml', 99.99]] },
  { shelf: 'sunCare', thing: 'Sunscreen', pack: 'tube', makers: skinMakers, kinds: ['SPF 20', 'SPF 30', 'SPF 50', 'Kids SPF 50'], sizes: [['125ml', 109.99], ['200ml', 149.99]] },
  { shelf: 'bodyCare', thing: 'Body Lotion', pack: 'pump', makers: skinMakers, kinds: skin, sizes: [['400ml', 69.99]] },
  { shelf: 'bodyCare', thing: 'Hand Cream', pack: 'tube', makers: skinMakers.slice(1), kinds: skin, sizes: [['75ml', 49.99]] },
  { shelf: 'bodyWash', thing: 'Body Wash', pack: 'bottle', makers: skinMakers, kinds: [...skin, 'Sea Salt'], sizes: [['500ml', 64.99]] },
  { shelf: 'candles', thing: 'Scented Candle', pack: 'candle', makers: homeMakers, kinds: scents, sizes: [['200g', 129.99]] },
  { shelf: 'towels', thing: 'Towel', pack: 'towels', makers: ['Lumela', '7 Dunes'], kinds: ['Sand Hand', 'Sand Bath', 'Olive Hand', 'Olive Bath', 'White Hand', 'White Bath'], sizes: [['', 149.99]] },
  { shelf: 'cleaning', thing: 'Cleaner', pack: 'cleaner', makers: ['Zest & Co', 'Halwen'], kinds: ['Lemon Kitchen', 'Eucalyptus Bathroom', 'Lavender Floor', 'Streak-Free Glass'], sizes: [['750ml', 39.99]] },
  { shelf: 'kitchen', thing: 'Kettle', pack: 'kettle', makers: electricMakers, kinds: ['Steel', 'Glass', 'Travel'], sizes: [['1.7l', 449.99]] },
  { shelf: 'hairTools', thing: 'Hairdryer', pack: 'hairDryer', makers: electricMakers, kinds: ['Ionic', 'Travel', 'Salon', 'Curl'], sizes: [['', 499.99]] },
  { shelf: 'grooming', thing: 'Shaver', pack: 'shaver', makers: electricMakers, kinds: ['Close', 'Wet & Dry', 'Travel', 'Beard & Body'], sizes: [['', 699.99]] },
  { shelf: 'toothbrush', thing: 'Electric Toothbrush', pack: 'toothbrush', makers: electricMakers, kinds: ['Gentle', 'Whitening', 'Kids'], sizes: [['', 599.99]] },
  { shelf: 'batteries', thing: 'Batteries', pack: 'batteries', makers: ['Voltana', 'Halwen'], kinds: ['AA', 'AAA', 'C', 'D', '9V'], sizes: [['4s', 59.99], ['8s', 99.99]] },
  { shelf: 'nappies', thing: 'Nappies', pack: 'nappies', makers: babyMakers, kinds: ['Size 1', 'Size 2', 'Size 4', 'Size 5'], sizes: [['36s', 129.99], ['72s', 229.99]] },
  { shelf: 'feeding', thing: 'Baby Bottle', pack: 'babyBottle', makers: babyMakers, kinds: ['Newborn', 'Calm', 'Toddler'], sizes: [['150ml', 69.99], ['240ml', 79.99]] },
  { shelf: 'baby', thing: 'Baby Lotion', pack: 'pump', makers: babyMakers, kinds: ['Aloe', 'Honey', 'Lavender'], sizes: [['400ml', 69.99]] },
  { shelf: 'toys', thing: 'Teddy Bear', pack: 'teddy', makers: ['Little Heron', '7 Dunes'], kinds: ['Little', 'Sleepy', 'Big'], sizes: [['', 149.99]] },
  { shelf: 'vitamins', thing: 'Capsules', pack: 'capsules', makers: ['Halwen', 'Zuurberg', 'Somnil'], kinds: ['Vitamin C', 'Vitamin D', 'Zinc', 'Magnesium', 'Omega 3', 'Iron', 'Multivitamin'], sizes: [['30s', 89.99], ['60s', 149.99]] },
  { shelf: 'firstAid', thing: 'First Aid Kit', pack: 'firstAid', makers: ['Halwen', 'Somnil'], kinds: ['Home', 'Travel', 'Car'], sizes: [['', 199.99]] },
];

/** Some of them are on promotion: for less, or as a set of three. */
const offers = { less: '202210062347101644', threeForTwo: '202301090600000301' };

/**
 * Rounds to a whole number and takes off a cent, so 64.987 becomes 64.99, and 99.95 from the table
 * is sold at 99.99. A price below 0.50 would come out as -0.01.
 */
const inRand = (price: number) => Math.round(price) - 0.01;

/**
 * Goes through makers, then kinds, then sizes, and the codes given out afterwards follow that
 * order: Novara's Argan shampoo gets 700001 and 700002 for its two sizes, its Aloe shampoo 700003.
 * The code is left out here because one range cannot know how many products come before it. An
 * empty list of makers, kinds or sizes yields no products.
 */
function productsOf({ shelf, thing, pack, makers, kinds, sizes }: Range): Omit<Product, 'code'>[] {
  return makers.flatMap((brand, maker) =>
    kinds.flatMap((kind, k) =>
      sizes.map(([size, price], s): Omit<Product, 'code'> => {
        // Not unique, only a number for the remainders below to work on: maker 3 with kind 0 and
        // maker 0 with kind 5 both give 15. It starts again at 0 in each range, so the first
        // product of a range is on promotion for less.
        const place = maker * 5 + k * 3 + s;
        // Makers 0 to 5 add 0, 30, 10, 40, 20 and again 0 %, so neighbours in the list differ in
        // price. The second maker's 250ml shampoo is 49.99 * 1.3 = 64.987, sold at 64.99.
        const own = inRand(price * (1 + ((maker * 3) % 5) / 10));
        // All kinds and sizes of one maker's thing share a family; style and size tell them apart.
        // The review count runs from 0 to 5. A spread whose test is false adds nothing. Multiples
        // of 11 go for less, 49.99 becoming 39.99. The threeForTwo test leaves them out, because
        // its later spread would replace promotion yet keep promotionPrice; 66 is the first place
        // where both could meet. By the same order, outOfStock would win over lowStock.
        return {
          brand,
          name: `${kind} ${thing} ${size}`.trim(),
          price: own,
          shelf,
          pack,
          facts: told[kind],
          family: `${brand} ${thing}`,
          style: kind,
          size: size || undefined,
          packSize: size || '1 Pack',
          reviews: (place * 7) % 6,
          ...(place % 11 === 0 && { promotion: offers.less, promotionPrice: inRand(own * 0.8) }),
          ...(place % 7 === 3 && place % 11 !== 0 && { promotion: offers.threeForTwo }),
          ...(place % 13 === 5 && { stock: 'lowStock' }),
          ...(place % 29 === 7 && { stock: 'outOfStock' }),
        };
      }),
    ),
  );
}

/** Mixed, as customers meet them: neighbours are of different makers and kinds. */
function mixed<T>(list: T[]): T[] {
  // Entries 0 to 5 land at 0, 0.618, 0.236, 0.854, 0.472 and 0.090, so a list of six comes out as
  // 0, 5, 2, 4, 1, 3. The index alone decides, and sort works on the array that map made, so the
  // caller's list keeps its order.
  const place = (i: number) => (i * 0.618034) % 1; // steps of the golden ratio never come close to an earlier one
  return list
    .map((entry, i) => ({ entry, place: place(i) }))
    .sort((a, b) => a.place - b.place)
    .map(({ entry }) => entry);
}

/** More than a thousand for the beauty department, and some for every other. */
export const rangeProducts: Product[] = mixed(
  ranges.flatMap(productsOf).map((product, i) => ({ ...product, code: `${700001 + i}` })),
);
