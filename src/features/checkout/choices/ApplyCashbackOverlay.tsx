import { appConstants } from '../../../core/appConstants';
import { inRands, moneyText } from '../../../core/money';
import { AmountSheet } from '../AmountSheet';
import { checkoutTexts } from '../texts';

export type ApplyCashbackOverlayProps = {
  /** The member's balance, in cents. */
  cashback: number;
  /** What the order costs, in cents. */
  total: number;
  /** Gets an amount that can be used, as the member entered it, and what to say about it. */
  onAnswer: (applied?: { amount: string; message: string }) => void;
};

/** Asks how much of the cashback shall go towards an order: a sheet for `openSheet`. */
export const ApplyCashbackOverlay = ({ cashback, total, onAnswer }: ApplyCashbackOverlayProps) => (
  <AmountSheet
    whole={cashback}
    facts={() => [`${appConstants.Reedem}${cashback ? inRands(cashback) : ''} ${appConstants.CashBackAvailable}`]}
    button={appConstants.UseCashBack}
    refusal={(amount) => {
      if (amount > cashback) return checkoutTexts.AboveCashback;
      return amount > total ? checkoutTexts.AboveOrder : undefined;
    }}
    onUse={(amount, cents) =>
      onAnswer({ amount, message: checkoutTexts.Using + moneyText(cents) + checkoutTexts.Cashback })
    }
    onClose={() => onAnswer()}
  />
);
