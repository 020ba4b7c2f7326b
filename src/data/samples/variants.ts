/*
 * Keeps the bare facts of the sample variants and turns one of them into the entry that a product
 * lists for a size or a style. `sizeEntry` and `styleEntry` both take price, stock and page
 * address from `entryOf`, and add the code and the qualifiers that tell the options apart. Nothing
 * here is changed after loading; each call builds a new entry.
 */
import { pagePath, price } from './pieces';

/**
 * A `stock` of 0 means sold out, while one left out means that it isn't counted; `stockOf` treats
 * the two differently.
 */
export type Variant = { code: string; brand: string; name: string; label: string; price: number; stock?: number };

/**
 * The codes aren't whole numbers, so `Object.entries` gives them in the order written here, which
 * becomes the order of the spray styles.
 */
const scents = {
  ...{ '0002H9GT': 'Adrenalin', '0002H9GU': 'Musk', '0002H9GV': 'Wild Spice', '0002H9GX': 'Excite' },
  ...{ '0002H9GY': 'Apollo', '0002H9GZ': 'Black', '0002H9H2': 'Gold', '0002H9H3': 'Ice Chill' },
};
const spray = 'Aerosol Deodorant Body Spray';
const blazer = 'English Blazer Green Eau De Parfum';
const eyepen = 'Gel Retractble Eyepen';

/** The sizes and styles in which the sample products are sold. */
// biome-ignore format: one variant a line
export const variants = {
  spraySizes: [
    { code: '124627', brand: 'AXE', name: `${spray} Dark Temptation 150ml`, label: '150ml', price: 39.99, stock: 23 },
    { code: '193346', brand: 'AXE', name: `${spray} Dark Temptation 200ml`, label: '200ml', price: 52.99, stock: 39 },
  ],
  sprayStyles: Object.entries(scents).map(([code, label]) => ({ code, brand: 'AXE', name: `${spray} ${label} 150ml`, label, price: 39.99, stock: 0 })),
  blazerSizes: [
    { code: '235982', brand: 'Yardley', name: `${blazer} 50ml`, label: '50ml', price: 350, stock: 4 },
    { code: '235983', brand: 'Yardley', name: `${blazer} 100ml`, label: '100ml', price: 450, stock: 4 },
  ],
  eyepenStyles: [
    { code: '0000TLFE', brand: 'Yardley', name: `${eyepen} Black Smudge`, label: 'Black Smudge', price: 139.95, stock: 0 },
    { code: '0000TLFG', brand: 'Yardley', name: `${eyepen} Brown Smudge`, label: 'Brown Smudge', price: 139.95, stock: 0 },
  ],
  tabletSizes: [
    { code: '3506', brand: 'Somnil', name: 'Tablets 12  Tablets', label: '12  Tablets', price: 53.99 },
    { code: '3507', brand: 'Somnil', name: 'Tablets 24  Tablets', label: '24  Tablets', price: 105 },
  ],
} satisfies Record<string, Variant[]>;

/** Nobody counts the medicines, of which there are always some. */
export function stockOf(stockLevel?: number) {
  // Zero is below 5 too, which is why the next line asks for it first: 0 gives 'outOfStock', 4
  // 'lowStock', 5 'inStock', and undefined 'inStock'.
  const isLow = stockLevel !== undefined && stockLevel < 5;
  return { stockLevel, stockLevelStatus: stockLevel === 0 ? 'outOfStock' : isLow ? 'lowStock' : 'inStock' };
}

const entryOf = (variant: Variant, priceType: string) => {
  const { currencyIso, formattedValue, value } = price(variant.price);
  return {
    priceData: { currencyIso, formattedValue, priceType, value },
    stock: stockOf(variant.stock),
    url: pagePath(variant),
  };
};

const styleNamed = (value: string, swatch: string) => ({
  image: { format: '30Wx30H', url: swatch },
  ...{ name: 'Style', qualifier: 'style', value },
});

/**
 * The size itself is told by `optionsString`, such as '200ml'; the style comes from the caller
 * because a size variant's label doesn't name one.
 */
export const sizeEntry = (variant: Variant, style: string, swatch: string) => ({
  ...{ code: variant.code, optionsString: variant.label },
  ...entryOf(variant, 'BUY'),
  variantOptionQualifiers: [{ name: 'Size', qualifier: 'size', value: '' }, styleNamed(style, swatch)],
});

/**
 * Here the label is the style, so it goes into the qualifier, and the price is marked 'FROM'
 * instead of 'BUY'.
 */
export const styleEntry = (variant: Variant, swatch: string) => ({
  code: variant.code,
  ...entryOf(variant, 'FROM'),
  variantOptionQualifiers: [styleNamed(variant.label, swatch)],
});
