import { appConstants } from '../../../core/appConstants';
import { inRands, toCents } from '../../../core/money';
import { textOf } from '../../../core/records';
import { useAction } from '../../../shell/useAction';
import { Feedback } from '../../../shell/widgets/Feedback';
import { openSheet } from '../../../shell/widgets/openSheet';
import { AmountSheet } from '../../checkout/AmountSheet';
import { EBucksOTP } from './EBucksOTP';
import { askEBucksRecord, type EBucksAccount } from '../../checkout/eBucks';
import { paymentTexts } from '../texts';

type EBucksAmountProps = {
  account: EBucksAccount;
  sessionKey: string;
  /** What eBucks may pay at most, in cents. */
  cartTotal: number;
  /** Gets the amount in rand, once it has been paid. */
  onAnswer: (amount?: string) => void;
};

/** What an amount in cents is worth in eBucks. */
const inEBucks = (cents: number) => inRands(cents * 10);

/** Asks how much to pay from an eBucks account, and has a one-time PIN confirm it: a sheet for `openSheet`. */
export function EBucksAmount({ account, sessionKey, cartTotal, onAnswer }: EBucksAmountProps) {
  const { start, feedback } = useAction();
  const { accountNumber, accountBalence = 0 } = account;
  const balance = toCents(accountBalence) ?? 0;

  const handleCashBackUsed = async (amount: number) => {
    const eBucks = inEBucks(amount);
    const key = encodeURIComponent(sessionKey);
    const url = `/eBucksService/generateOTP?eBucksAmount=${eBucks}&eBucksZarAmount&source=${appConstants.Source}&key=${key}`;
    const mobile = textOf((await askEBucksRecord(url))?.eBucksData?.otpMobileNumber);
    if (mobile.length <= 2) return paymentTexts.OtpNotSent;
    openSheet<boolean>((answer) => (
      <EBucksOTP
        url={url}
        sessionKey={sessionKey}
        accountNumber={accountNumber}
        eBucks={eBucks}
        lastDigits={mobile.slice(-4)}
        onAnswer={answer}
      />
    )).then((isPaid) => isPaid && onAnswer(inRands(amount)));
    return undefined;
  };

  return (
    <AmountSheet
      heading={appConstants.EnterAnAmount}
      whole={cartTotal}
      facts={(amount) => [
        ...(amount > 0 ? [paymentTexts.EB + inEBucks(amount)] : []),
        `${paymentTexts.EB}${accountBalence} ${appConstants.EBucksAvailable}`,
        `${appConstants.Account} ${accountNumber}`,
      ]}
      button={appConstants.UseEBucks}
      refusal={(amount) => {
        if (!(amount <= cartTotal)) return paymentTexts.AboveTotal;
        return amount * 10 > balance ? paymentTexts.AboveEBucks : undefined;
      }}
      onUse={(_text, amount) => start(() => handleCashBackUsed(amount))}
      onClose={() => onAnswer()}
    >
      <Feedback {...feedback} />
    </AmountSheet>
  );
}
