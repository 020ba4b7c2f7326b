import { appConstants } from '../../core/appConstants';
import { moneyText } from '../../core/money';
import { MoneyRow } from '../../shell/widgets/MoneyRow';
import { openSheet } from '../../shell/widgets/openSheet';
import { SmallButton } from '../../shell/widgets/SmallButton';
import { ApplyCashbackOverlay } from './choices/ApplyCashbackOverlay';
import type { useTenders } from './tenders';
import { useAsked } from './useAsked';

type CashbackRowProps = {
  tenders: ReturnType<typeof useTenders>;
  /** The member's balance, in cents. */
  balance: number;
  /** What the order costs, in cents. */
  total: number;
  /** Tells what was applied. */
  onApplied: (message: string) => void;
};

/** The cashback that an order can be paid with, or is. Not beside eBucks. */
export function CashbackRow({ tenders, balance, total, onApplied }: CashbackRowProps) {
  const { cashbackUsed, eBucksUsed, apply } = tenders;
  const choose = useAsked(
    () =>
      openSheet<{ amount: string; message: string }>((answer) => (
        <ApplyCashbackOverlay cashback={balance} total={total} onAnswer={answer} />
      )),
    async ({ amount, message }) => {
      await apply({ cashback: amount });
      onApplied(message);
    },
  );
  const label = `${moneyText(balance - cashbackUsed)} ${appConstants.CashBackAvailable}`;
  if (cashbackUsed > 0) {
    return (
      <MoneyRow
        kind="cashback"
        label={label}
        amount={moneyText(-cashbackUsed)}
        link={appConstants.Remove}
        onLink={() => apply({ cashback: '0.00' })}
      />
    );
  }

  const canUse = balance > 0 && eBucksUsed === 0;
  return (
    <MoneyRow label={label}>
      <SmallButton look={canUse ? 'filled' : 'grey'} onPress={() => canUse && choose()}>
        {appConstants.UseCashBack}
      </SmallButton>
    </MoneyRow>
  );
}
