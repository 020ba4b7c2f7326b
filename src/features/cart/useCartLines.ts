import { useSelector } from 'react-redux';
import type { ServiceAnswer } from '../../core/serviceAnswer';
import type { AppState } from '../../shell/store';
import { useReading } from '../../shell/useReading';
import { type CartLine, getExistingCart, getOTCCart, type OtcCartData, type PwaCartData } from './cartLookups';

type CountedLine = Pick<CartLine, 'sku' | 'quantity'>;

/** The lines of an answer; undefined where a cart could not be read, so that what shows of it stays. */
const linesOf = <T extends object>(answer: ServiceAnswer<T>, lines: (answer: T) => CountedLine[] | undefined) =>
  answer.fetch_status === 'Fail' || 'errors' in answer || 'error' in answer ? undefined : (lines(answer) ?? []);

const readShopping = async () => linesOf<PwaCartData>(await getExistingCart(), ({ cart }) => cart?.products);
const readMedication = async () => linesOf<OtcCartData>(await getOTCCart(), ({ products }) => products);

/** How many units of a product its cart holds; read again at each visit of the screen and at each change of a cart. */
export function useCartLines() {
  const change = useSelector((state: AppState) => state.cartItem);
  const { value: shopping } = useReading('shopping cart', readShopping, { again: [change] });
  const { value: medication } = useReading('medication cart', readMedication, { again: [change] });
  return (code: string | undefined, isMedication: boolean | undefined) =>
    Number((isMedication ? medication : shopping)?.find((line) => line.sku === code)?.quantity ?? 0);
}
