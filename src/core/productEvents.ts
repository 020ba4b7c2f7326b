import { onlyShown } from './onlyShown';
import { logEvent } from '../platform/analytics';
import { TrackError } from '../platform/trackError';
import { apiConstants } from './apiConstants';
import type { ProductFacts } from './eventListener';
import { getService } from './services';
import { sameSignIn } from './signIn';

type ProductEvent = 'logAddToWishlist' | 'logAddToCart' | 'logRemoveFromCart' | 'logViewItem';

const eventNames: Record<ProductEvent, string> = {
  logAddToWishlist: 'add_to_wishlist',
  logAddToCart: 'add_to_cart',
  logRemoveFromCart: 'remove_from_cart',
  logViewItem: 'view_item',
};

/** What is known of the products whose details were read since the app began, by their codes. */
const knownProducts = new Map<string, ProductFacts>();

/** Logs a standard shopping event with the product's details, which are looked up unless they were read before. */
export async function getProductItem(productCode: string, event: ProductEvent, known?: ProductFacts) {
  try {
    const product = known ?? knownProducts.get(productCode) ?? (await lookUp(productCode));
    if (!product?.code) return;
    knownProducts.set(productCode, factsOf(product));
    const record = eventRecord(product);
    logEvent(eventNames[event], record);
    if (event === 'logViewItem') {
      const { item_id, item_name, item_brand, item_category } = record.items[0];
      logEvent('select_item', {
        item_list_name: item_category,
        item_list_id: product.categoryURL || unnamed,
        items: [{ item_id, item_name, item_brand, item_category }],
      });
    }
    return record;
  } catch (error) {
    TrackError(error);
  }
}

async function lookUp(productCode: string): Promise<ProductFacts | undefined> {
  const isSame = await sameSignIn(); // the next customer has done nothing with it
  const path = apiConstants.PDPUrl + encodeURIComponent(productCode);
  const answer = await onlyShown(getService.serviceCall<ProductFacts>(path, {}, true));
  return answer.fetch_status === 'Fail' || !(await isSame()) ? undefined : answer;
}

/** Few enough to be kept: a page's product brings its reviews and texts along. */
const factsOf = ({ code, description, brand, category, categoryURL, price }: ProductFacts): ProductFacts => ({
  code,
  description,
  brand,
  category,
  categoryURL,
  price,
});

const unnamed = 'Halwen';

function eventRecord(product: ProductFacts) {
  const price = Math.round(product.price?.value ?? 0);
  const item = {
    item_id: product.code || unnamed,
    item_name: product.description || unnamed,
    quantity: 1,
    item_brand: product.brand || unnamed,
    item_category: product.category ?? product.brand ?? unnamed,
    price,
  };
  return { value: price, currency: 'ZAR', items: [item] };
}
