import { useSelector } from 'react-redux';
import { eventListener } from '../../core/eventListener';
import { getProductItem } from '../../core/productEvents';
import { sameSignIn } from '../../core/signIn';
import type { AppState } from '../../core/store';
import { useReading } from '../../shell/useReading';
import { loadProduct } from './product';

/** The product of a page, read again at each visit and when the order goes elsewhere. Each reading counts as a look at it. */
export function useProduct(productCode: string) {
  const destination = useSelector((state: AppState) => state.upfrontData);
  const read = async () => {
    const isSame = await sameSignIn();
    const product = await loadProduct(productCode);
    if (product && (await isSame())) {
      eventListener.viewItem(product);
      getProductItem(productCode, 'logViewItem', product);
    }
    return product;
  };
  const { value: product, isReading, retry } = useReading(productCode, read, { again: [destination] });
  return { product, isReading, retry };
}
