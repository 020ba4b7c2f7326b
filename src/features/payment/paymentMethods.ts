import { imageConstants, type PictureSource } from '../../core/imageConstants';

/** The mark of a payment brand; all are 22 high. */
type Mark = { picture: PictureSource; width: number };

export type PaymentMethod = {
  id: number;
  title: string;
  images: Mark[];
  /** What the back end calls it. */
  value: 'CREDITCARD' | 'EFT_PRO' | 'VISACARD' | 'MOBICRED' | 'RCS';
  /** Pays for carts alone. */
  isForCarts?: boolean;
};

const visa: Mark = { picture: imageConstants.VisacardSVG, width: 37 };
const mastercard: Mark = { picture: imageConstants.MastercardSVG, width: 78 };
const americanExpress: Mark = { picture: imageConstants.AmericanExpress, width: 45 };
const eft: Mark = { picture: imageConstants.Eft, width: 34 };
const mobicred: Mark = { picture: imageConstants.MobicredSVG, width: 64 };
const rcs: Mark = { picture: imageConstants.RCSlogo, width: 36 };

export const PaymentMethodTable: PaymentMethod[] = [
  { id: 1, title: 'Credit card', images: [visa, mastercard, americanExpress], value: 'CREDITCARD' },
  { id: 2, title: 'EFT Pro', images: [eft], value: 'EFT_PRO', isForCarts: true },
  { id: 3, title: 'Visa Checkout', images: [visa], value: 'VISACARD' },
  { id: 5, title: 'Mobicred', images: [mobicred], value: 'MOBICRED', isForCarts: true },
  { id: 6, title: 'RCS', images: [rcs], value: 'RCS', isForCarts: true },
];

/** The method as a payment's request names it. */
export const payTypeOf = ({ value }: PaymentMethod) => (value === 'VISACARD' ? 'CREDITCARD_VCO' : value);
