import { appConstants } from '../../core/appConstants';
import { inRands, moneyText } from '../../core/money';
import { AmountSheet } from './AmountSheet';
import { checkoutTexts } from './texts';

export type ApplyCashbackOverlayProps = {
  modalVisible: boolean;
  /** The member's balance, in cents. */
  cashback: number;
  /** What the order costs, in cents. */
  total: number;
  closeModal: () => void;
  /** Gets an amount that can be used, as the member entered it, and what to say about it. The caller closes the sheet. */
  handleApplied: (amount: string, message: string) => void;
};

/** Asks how much of the cashback shall go towards an order. */
export const ApplyCashbackOverlay = ({ cashback, total, handleApplied, ...sheet }: ApplyCashbackOverlayProps) => (
  <AmountSheet
    {...sheet}
    whole={cashback}
    facts={() => [`${appConstants.Reedem}${cashback ? inRands(cashback) : ''} ${appConstants.CashBackAvailable}`]}
    button={appConstants.UseCashBack}
    refusal={(amount) => {
      if (amount > cashback) return checkoutTexts.AboveCashback;
      return amount > total ? checkoutTexts.AboveOrder : undefined;
    }}
    onUse={(text, amount) => handleApplied(text, checkoutTexts.Using + moneyText(amount) + checkoutTexts.Cashback)}
  />
);
