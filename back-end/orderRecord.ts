import { type CartLine, type Order, shopTime } from './backEnd';
import { linesOf, totalsOf } from './basket';

export const orderCategories = ['Shopping Orders', 'Over-the-Counter orders', 'Gift Voucher Orders'] as const;
export const orderStates = ['processing', 'completed'] as const;

/** What a courier asks, in cents; collecting an order costs nothing. */
export const deliveryFee = 6000;

export const feeOf = ({ category, storeCode }: Pick<Order, 'category' | 'storeCode'>) =>
  category === 'Shopping Orders' && !storeCode ? deliveryFee : 0;

/** A whole order from what is known about it: by default one placed just now, paid once, for a courier to bring. */
export function newOrder({ orderNumber, ...known }: Partial<Order> & { orderNumber: string }): Order {
  const products: CartLine[] = known.products ?? [];
  const { category = 'Shopping Orders', storeCode, voucher = 0 } = known;
  const goods = totalsOf(linesOf(products), voucher).total;
  return {
    orderNumber,
    category,
    status: 'processing',
    placed: shopTime(new Date()),
    products,
    total: goods + feeOf({ category, storeCode }),
    charged: 1,
    ...known,
  };
}
