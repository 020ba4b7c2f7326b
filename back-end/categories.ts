import { brandCodeOf, shelfOf } from './filters';
import { categoryAbove } from '../src/data/samples/departmentTree';
import { brandCodes, slugOf } from '../src/data/samples/brands';
import { isNewInBeauty, type Product, products, samples } from './seeds/products';

/** Categories whose products do not follow from the shelves. */
const picked: Record<string, (product: Product) => boolean> = {
  OH10010: ({ shelf }) => shelf === 'soap',
  OH300278: ({ code }) => ['600001', '600002', '600003'].includes(code),
  OH10099: () => false,
};

const categoriesOf = (product: Product) => {
  const { category, parent, under } = shelfOf(product);
  return [
    ...['OH1', category[1], parent[1], ...under, brandCodeOf(product)],
    ...(isNewInBeauty(product) ? ['OH10001'] : []),
  ];
};

const byCategory = new Map<string, Product[]>();
for (const product of products) {
  for (const code of new Set(categoriesOf(product))) {
    const list = byCategory.get(code) ?? [];
    list.push(product);
    byCategory.set(code, list);
  }
}
for (const [code, isPicked] of Object.entries(picked)) byCategory.set(code, products.filter(isPicked));

/** Pages of the web shop that are named, not numbered. */
const named: Record<string, string | undefined> = {
  'assisted-living-products': 'OH20104',
  'professional-hair': 'OH10013',
  'brands/luxurybeauty': 'OH10012',
  ...Object.fromEntries(
    Object.entries(brandCodes).flatMap(([brand, code]) => pageNames(brand).map((name) => [name, code])),
  ),
};
function pageNames(brand: string) {
  const slug = slugOf(brand.replaceAll('&', 'and').replaceAll("'", ''));
  return [slug, `brands/${slug}`];
}

/**
 * The products of a category or maker. A category without any shows those of the category above it. Where one is
 * narrowed down to others, the last of them counts.
 */
export function productsIn(...codes: string[]): Product[] {
  const known = (code?: string): Product[] | undefined =>
    code ? (byCategory.get(code) ?? known(categoryAbove.get(code))) : undefined;
  for (const code of [...codes].reverse()) {
    const found = known(named[code] ?? code);
    if (found) return found;
  }
  return samples;
}
