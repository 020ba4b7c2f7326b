import { appConstants } from '../../../core/appConstants';
import { moneyText } from '../../../core/money';
import { MoneyRow } from '../../../shell/widgets/MoneyRow';
import { openSheet } from '../../../shell/widgets/openSheet';
import { SmallButton } from '../../../shell/widgets/SmallButton';
import { useAsked } from '../../checkout/useAsked';
import { EBucksLogin } from './EBucksLogin';

type EBucksProps = {
  /** What has been paid with eBucks, in cents. */
  eBucks: number;
  /** What eBucks may pay at most, in cents. */
  cartTotal: number;
  cartID: string;
  /** Gets the amount in rand, once it has been paid. */
  handleValid: (amount: string) => void;
  /** Takes the payment back. */
  handleCancel: () => void;
};

/** The part of a cart that is paid with eBucks, the currency of a bank's rewards: ten of them are one rand. */
export function EBucks({ eBucks, cartTotal, cartID, handleValid, handleCancel }: EBucksProps) {
  const handleEbucksOpen = useAsked(
    () => openSheet<string>((answer) => <EBucksLogin cartID={cartID} cartTotal={cartTotal} onAnswer={answer} />),
    handleValid,
  );
  if (eBucks > 0) {
    return (
      <MoneyRow
        kind="cashback"
        label={appConstants.EBucks}
        amount={moneyText(-eBucks)}
        link={appConstants.Remove}
        onLink={handleCancel}
      />
    );
  }
  return (
    <MoneyRow label={appConstants.EBucks}>
      <SmallButton onPress={handleEbucksOpen}>{appConstants.UseEBucks}</SmallButton>
    </MoneyRow>
  );
}
