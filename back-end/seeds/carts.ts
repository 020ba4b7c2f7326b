import type { CustomerRecord } from '../backEnd';

/** What customers go shopping with at the start. */
export const seedCarts: Record<string, Partial<CustomerRecord>> = {
  'thandi@example.com': {
    eBucks: { cardNumber: '5110001234567890', accountNumber: '4000100', accountName: 'eBucks', balance: 5000 },
  },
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
