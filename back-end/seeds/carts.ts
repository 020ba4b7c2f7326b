import type { CustomerRecord } from '../backEnd';

/** Whose carts hold something at the start. */
export const seedCarts: Record<string, Partial<CustomerRecord>> = {
  'ayesha@example.com': {
    cart: [
      ['100001', 1],
      ['100002', 2],
    ],
    medicationCart: [['300001', 2]],
  },
  'siobhan@example.com': {
    cart: [
      ['100001', 1],
      ['100002', 3],
    ],
  },
};
