import { useSelector } from 'react-redux';
import { getExistingCart, getOTCCart, quantityIn } from '../../core/cartLookups';
import type { AppState } from '../../core/store';
import { useReading } from '../../shell/useReading';

/** The lines of a cart; undefined where it couldn't be read, so that what shows of it stays. */
async function readShopping() {
  const answer = await getExistingCart();
  return answer.fetch_status === 'Fail' ? undefined : (answer.cart?.products ?? []);
}

async function readMedication() {
  const answer = await getOTCCart();
  return answer.fetch_status === 'Fail' ? undefined : (answer.products ?? []);
}

/**
 * How many units of a product its cart holds, undefined until that is known; read again at each visit of the screen and
 * at each change of a cart. One call serves all products of a screen.
 */
export function useCartLines() {
  const change = useSelector((state: AppState) => state.cartItem);
  const { value: shopping } = useReading('shopping cart', readShopping, { again: [change] });
  const { value: medication } = useReading('medication cart', readMedication, { again: [change] });
  return (code: string | undefined, isMedication: boolean | undefined) => {
    const lines = isMedication ? medication : shopping;
    return lines && quantityIn(lines, code);
  };
}
