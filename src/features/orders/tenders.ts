import { appConstants } from '../../core/appConstants';
import { imageConstants, type PictureSource } from '../../core/imageConstants';

export type PaidWith =
  | { name: string; amount: string; isMarked?: boolean }
  /** A card; `number` as far as the back end shows it. */
  | { name: string; number: string; picture: PictureSource };

const cards = [
  { mark: 'visa', name: 'Visa', picture: () => imageConstants.VisacardSVG },
  { mark: 'amex', name: 'Amex', picture: () => imageConstants.AmericanExpress },
  { mark: 'master', name: 'Master', picture: () => imageConstants.MastercardSVG },
];

/**
 * What an order was paid with, of a text such as "eBucks:R 100.00::|payu:R 250.00" or "visa:4000********1091". Cashback
 * that paid for a part of it isn't named there.
 */
export function tendersIn(payType = ''): PaidWith[] {
  const words = payType
    .toLowerCase()
    .split(/[|:\s]+/)
    .filter((word) => word && word !== 'r');
  const after = (name: string) => (words.includes(name) ? (words[words.indexOf(name) + 1] ?? '') : undefined);
  const row = (name: string, label: string, isMarked?: boolean): PaidWith[] => {
    const amount = after(name);
    return amount === undefined
      ? []
      : [{ name: label, amount: amount && `${appConstants.Reedem} ${amount}`, isMarked }];
  };

  const online = row('payu', appConstants.PayU);
  const eBucks = row('ebucks', appConstants.EBucks, true);
  if (eBucks.length > 0) return [...eBucks, ...online];
  const card = cards.find(({ mark }) => words.includes(mark));
  if (card) return [{ name: card.name, number: spaced(after(card.mark)), picture: card.picture() }];
  return online.length > 0 ? online : row('cashback', appConstants.Cashback);
}

/** "4000 **** **** 1091", as it stands on the card. */
const spaced = (number = '') => (number.length === 16 ? number.replace(/(.{4})(?=.)/g, '$1 ') : number);
