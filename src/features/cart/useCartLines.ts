import { useSelector } from 'react-redux';
import type { AppState } from '../../shell/store';
import { useReading } from '../../shell/useReading';
import { type CartLine, getExistingCart, getOTCCart } from './cartLookups';

type CountedLine = Pick<CartLine, 'sku' | 'quantity'>;
type CartLines = { shopping: CountedLine[]; medication: CountedLine[] };

let reading: Promise<CartLines> | undefined;

/** Reads both carts once for all the blocks that ask at the same moment. Later askers want to see later changes. */
function readCartLines() {
  if (!reading) {
    reading = Promise.all([getExistingCart(), getOTCCart()]).then(([shopping, medication]) => ({
      shopping: (shopping.fetch_status !== 'Fail' && shopping.cart?.products) || [],
      medication: (medication.fetch_status !== 'Fail' && medication.products) || [],
    }));
    setTimeout(() => {
      reading = undefined;
    });
  }
  return reading;
}

/** How many units of a product its cart holds; read again at each visit of the screen and at each change of a cart. */
export function useCartLines() {
  const change = useSelector((state: AppState) => state.cartItem);
  const { value: lines } = useReading('carts', readCartLines, { again: [change] });
  return (code: string | undefined, isMedication: boolean | undefined) =>
    lines?.[isMedication ? 'medication' : 'shopping'].find((line) => line.sku === code)?.quantity ?? 0;
}
